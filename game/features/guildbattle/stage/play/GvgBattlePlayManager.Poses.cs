/*
 * Brings the figures' poses into line with the models, and plays revivals and the combo glitter.
 * CheckDeadCondition goes through the members and ApplyPose lets each figure fall or rise by the
 * model's IsDie. Back rows are filtered out on the way, except for those in aliveCheckUserIdList,
 * who are posed once and then forgotten.
 */
using Duzoru.Config.QuestBattle;
using Duzoru.Data.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.Net.Socket.GvgBattle.Response;
using Duzoru.View.Battle;
using Duzoru.View.Character;
using static Duzoru.Config.Battle.BattleConfig;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Manager.GvgBattle;

// Who lies, who stands, and who glitters.
public sealed partial class GvgBattlePlayManager
{
    /// <summary>Who has changed rows since the last check. Nobody else in a back row can have a pose that needs mending.</summary>
    readonly List<int> aliveCheckUserIdList = [];

    /// <summary>With every tick, since a figure that is busy doesn't fall until she is idle again.</summary>
    public void CheckDeadCondition(GvgBattleSiegeMode mode)
    {
        foreach (var member in Members.FindByGuildDataId(OwnGuild.GuildDataId)) ApplyDeadConditionSingle(member);
        // Enemies are hidden in the room. Leaving here also keeps the list uncleared, so those who
        // changed rows wait for the first check outside it.
        if (IsRoom(mode)) return;
        foreach (var member in Members.FindByGuildDataId(EnemyGuild.GuildDataId)) ApplyDeadConditionSingle(member);
        foreach (var userId in aliveCheckUserIdList)
            if (Members.FindByUserId(userId) is { } member) ApplyPose(member);
        aliveCheckUserIdList.Clear();
    }

    public void ApplyDeadConditionSingle(GvgBattleGuildMemberModel memberModel)
    {
        if (!memberModel.IsBack()) ApplyPose(memberModel);
    }

    public void OnUserActRecovery(GvgBattleUserActRes data)
    {
        // Exactly FrontMemberNum alive still passes; only more than that stops the revival.
        if (Members.CountAliveFrontMemberByGuildDataId(OwnGuild.GuildDataId) > FrontMemberNum) return;
        foreach (var influence in data.influence ?? [])
        {
            // An unknown actor has no side, which isn't Lhs either, so her influence is skipped
            // too.
            if (Entry(influence.actionUserId)?.side != SideType.Lhs || Entry(influence.receivedUserId) is not { } raised) continue;
            raised.charActionView.ActionRevive();
            GvgSounds.Play(static sounds => sounds.SeRecovery);
        }
    }

    /// <summary>
    /// The fallen don't glitter, but stopping reaches all, so one who fell since the start is
    /// stopped as well.
    /// </summary>
    public void PlayOwnQiraComboEffect() => PlayComboEffect(Side(isOurs: true).Where(static figure => !figure.IsDeadStatus()));
    public void PlayEnemyQiraComboEffect() => PlayComboEffect(Side(isOurs: false));
    public void StopOwnQiraComboEffect() => StopComboEffect(Side(isOurs: true));
    public void StopEnemyQiraComboEffect() => StopComboEffect(Side(isOurs: false));

    static void PlayComboEffect(IEnumerable<GvgCharacterActionView> figures)
    {
        foreach (var figure in figures) figure.Get<CharacterSlotView>()!.PlayComboQiraEffect();
        // Once for the whole group, even if nobody in it glitters.
        GvgSounds.Play(static sounds => sounds.SeComboQiraEffect);
    }

    static void StopComboEffect(IEnumerable<GvgCharacterActionView> figures)
    {
        foreach (var figure in figures) figure.Get<CharacterSlotView>()!.StopComboQiraEffect();
    }

    void ApplyPose(GvgBattleGuildMemberModel member)
    {
        if (FindCharacterActionViewByUserId(member.UserId) is not { } figure) return;
        // Only the model's state is known here, not the act behind it, so no slayer can be named.
        if (member.IsDie) figure.PlayerDeadProcess(UnknownAttackerId);
        else figure.PlayerRecoveryProcess();
    }
}
