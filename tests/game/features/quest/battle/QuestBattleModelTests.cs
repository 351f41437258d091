/*
 * Checks that battle member models read live from the shared snapshot, and that a skill model
 * splits its effect strings into lookups. Tests put member records into the snapshot singleton,
 * fetch models through the repository singleton and assert on what those models report. Both
 * singletons outlive a test method, so the class holds a GameWorld from construction to Dispose,
 * and xUnit builds a new instance for every test case.
 */
using Duzoru.Config.QuestBattle;
using Duzoru.Data.QuestBattle;
using Duzoru.Model.QuestBattle;

namespace Tests.Features.Quest.Battle;

public sealed class QuestBattleModelTests : IDisposable
{
    readonly GameWorld game = new();

    static QuestBattleDataManager Snapshot => QuestBattleDataManager.Instance;
    static QuestBattleMemberModelRepository Members => QuestBattleMemberModelRepository.Instance;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The side number doubles as guildDataId, which is how a member lands on a side. The last form
    /// goes in through the initializer because the constructor does not take it from the room data.
    /// </summary>
    static QuestBattleMemberRecord Member(int userId, SideType side, int hp = 100, int mode = 0, int lastMode = 0) =>
        new(new()
        {
            userId = userId, guildDataId = (int)side, memberRank = 1, hp = hp, maxHp = 100,
            modeType = mode
        })
        { maxModeChangeNum = lastMode };

    [Theory]
    [InlineData(0, 0, true, false)]
    [InlineData(1, 3, false, true)]
    [InlineData(3, 3, true, false)]
    [InlineData(2, 0, true, true)]
    public void A_shadow_without_hit_points_is_dead_in_its_last_form(int mode, int lastMode, bool dead, bool listed)
    {
        // The two answers are not opposites. Form 1 of 3 is neither dead nor dropped from the
        // living, while form 2 with a last form of 0 is dead and still listed.
        Snapshot.QuestBattleGuildMember.Add(Member(9, SideType.Rhs, hp: 0, mode, lastMode));
        Assert.Equal((dead, listed), (Members.FindBySide(SideType.Rhs)[0].IsDead(), Members.FindBySideIsAlive(SideType.Rhs).Count == 1));
    }

    [Fact]
    public void Models_are_views_that_follow_the_pushes_and_each_other()
    {
        // Both members get rank 1, so the rank lookup finds user 1 first and reaches user 2 once
        // user 1 has retired.
        Snapshot.QuestBattleGuildMember.AddRange([Member(1, SideType.Lhs), Member(2, SideType.Lhs)]);
        Snapshot.OwnUserId = 2;
        var (own, fellow) = (Members.FindOwn()!, Members.FindBySideAndMemberRank(1, SideType.Lhs)!);
        Snapshot.LoadSituation(new() { member = [new() { userId = 2, hp = 40, maxHp = 100 }] });
        Assert.Equal((40, 100), (own.Hp, fellow.Hp));

        // Both amounts overshoot on purpose: 40 + 500 stops at maxHp 100, and 100 - 500 stops at
        // 0.
        fellow.RecoveryMember(own, 500);
        own.AttackMember(fellow, 500);
        Assert.Equal([0, 100], Members.FindBySide(SideType.Lhs).Select(member => member.Hp));

        fellow.Retire();
        Assert.True(Members.FindBySideAndMemberRank(1, SideType.Lhs)!.IsOwn());
        Snapshot.Clear();
        Assert.Equal(0, Snapshot.OwnUserId);
    }

    [Fact]
    public void A_skill_finds_its_effects_by_event_and_kind_of_hit()
    {
        // An action entry reads event@place@name. An entry without a name yields no effect, and a
        // fourth part is ignored. A hit entry starts with its kind instead.
        var skill = new QuestEnemySkillMstModel(new()
        {
            actionEffectName = "EffectEvent@Eye@Glow,AttackEvent@root,AttackEvent@Mouth@Roar@more",
            hitEffectName = "damage@AttackEvent@Bite,Nonsense@AttackEvent@None",
        });
        Assert.Equal(["Glow", "Roar"], skill.FindActionEffectDataAll().Select(effect => effect.effectName));
        // Event keys are compared with their case.
        Assert.Empty(skill.FindActionEffectDataByActionEventKey("attackevent"));
        Assert.Equal("Bite", skill.FindHitEffectDataByActionEventKeyAndHitEffectType("AttackEvent", ActionDetailFlag.Damage)!.effectName);
        Assert.Null(skill.FindHitEffectDataByActionEventKeyAndHitEffectType("AttackEvent", ActionDetailFlag.Recovery));
    }
}
