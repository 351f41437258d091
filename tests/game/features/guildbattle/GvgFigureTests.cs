/*
 * Plays guild battle actions on a stage with figures, HP bars and a camera, and checks what is
 * seen at given moments. Act queues an action with its targets, Advance and Until let time pass,
 * and the tests then compare the shown HP, the fallen state and the place of a figure. Data
 * changes at once while the picture follows later, and most of the tests are about that gap.
 * Expected places come from CharacterPositionMap by way of Spot.
 */
using System.Numerics;
using Duzoru.Data.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.Model.GvgBattle;
using static Duzoru.Config.QuestBattle.ActionFlag;
using static Duzoru.Manager.GvgBattle.CharacterPositionMap;
using static Tests.Features.GuildBattle.GvgStageWorld;

namespace Tests.Features.GuildBattle;

public sealed class GvgFigureTests : IDisposable
{
    readonly GvgStageWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void She_stands_with_her_hp_until_the_blow_that_fells_her_has_landed()
    {
        var fallenMark = world.Bar(11).Node.Find("Fallen")!;
        // The death check comes right after the act, when the data already says she has fallen. At
        // 0.6 seconds the blow hasn't landed, so the bar still shows 1000 and she stands.
        world.Act(1, (11, Damage, FullHp));
        world.Stage.CheckDeadCondition(GvgBattleSiegeMode.Field);
        world.Advance(0.6f);
        Assert.Equal(("1000", false), (world.ShownHp(11), world.Figure(11).IsDeadStatus()));
        Assert.False(fallenMark.Active);

        // The mark appears together with the 0 on the bar, but the figure is given half a second
        // more to fall. After that the attacker must be back in her place.
        world.Until(() => world.ShownHp(11) == "0");
        Assert.True(fallenMark.Active);
        world.Advance(0.5f);
        Assert.True(world.Figure(11).IsDeadStatus());
        world.Advance(2);
        AssertAt(1, Spot(NormalOurFront, "pos1"));
    }

    [Fact]
    public void An_act_that_is_cut_off_brings_her_home_and_lets_go_of_its_target()
    {
        // grief has no way out but its own, so the blow is never struck
        world.Figure(1).PlayFailMotion();
        world.Act(1, (11, Damage, FullHp));
        // For 3.5 seconds nothing is taken from the target, as the act is still waiting. Two
        // seconds later it has been given up, and the pending loss has to be shown although no
        // blow landed.
        world.Advance(3.5f);
        Assert.Equal("1000", world.ShownHp(11));

        world.Advance(2);
        world.Stage.CheckDeadCondition(GvgBattleSiegeMode.Field);
        world.Advance(0.1f);
        AssertAt(1, Spot(NormalOurFront, "pos1"));
        Assert.Equal(("0", true), (world.ShownHp(11), world.Figure(11).IsDeadStatus()));
        // If the flag stayed set, the animator would start the abandoned action as soon as it
        // could.
        Assert.False(world.Figure(1).Animator.GetBool("Action"));
    }

    [Fact]
    public void Blows_of_a_guild_that_leaves_the_stage_hold_nobody_up()
    {
        world.Act(11, (1, Damage, FullHp));
        world.Act(11, (3, Damage, FullHp));
        world.Advance(0.2f);
        // The enemies leave while two of their blows are on the way. The HP still has to drop and
        // the targets to fall, without waiting for attackers who are gone.
        world.Stage.SetupMemberPosition(GvgBattleSiegeMode.Recovery);
        world.Stage.CheckDeadCondition(GvgBattleSiegeMode.Recovery);
        world.Advance(1.2f);
        Assert.All([1, 3], fallen => Assert.Equal(("0", true), (world.ShownHp(fallen), world.Figure(fallen).IsDeadStatus())));
    }

    [Fact]
    public void A_change_that_is_skipped_leaves_the_queue_with_its_action()
    {
        // The data already holds 750 when the art arrives. The bar must reach it within 0.4
        // seconds, or a change left in the queue would hold up later ones.
        world.Member(11).hp = 750;
        world.Stage.OnArtExecute([new() { receivedUserId = 11, artActionFlag = 2, actionFlag = (int)Damage, actionValue = 250 }]);
        world.Advance(0.4f);
        Assert.Equal("750", world.ShownHp(11));
    }

    [Fact]
    public void Changes_that_overlap_go_on_from_each_other_and_one_that_is_shown_already_is_not_queued()
    {
        var (bar, member) = (world.Bar(1), world.Member(1));
        // The bar and the data both say 1000, so there is nothing to show and -1 is returned
        // instead of a key for the queue.
        Assert.Equal(-1, bar.RegistHpVariationData(-200, 0, 9));
        member.hp = 800;
        var blow = bar.RegistHpVariationData(-200, 0, 10);
        member.hp = FullHp - 1;
        var heal = bar.RegistHpVariationData(300, 0, 11);
        // Registering alone moves nothing: after two seconds the bar still shows 1000. A change is
        // played when it is started with the key it was given.
        world.Advance(2);
        Assert.Equal((2, "1000"), (blow, world.ShownHp(1)));

        bar.StartUpdateHpFromVariationData(blow);
        Assert.Equal("800", world.ShownHp(1));
        // The heal goes on from the 800 on the bar: 800 + 300 = 1100, held at the full 1000. The
        // 999 in the data isn't what is shown.
        bar.StartUpdateHpFromVariationData(heal);
        Assert.Equal("1000", world.ShownHp(1));
    }

    [Theory]
    [InlineData(1, "CommonBuff03 CommonBuff03")]
    [InlineData(6, "CommonBuff01 CommonBuff02")]
    public void Two_buffs_on_one_member_become_one_effect_from_the_front_row(int actor, string effects)
    {
        // The damage to 11 stands between the two buffs on 3, so they must be found although they
        // aren't neighbours. For actor 1 they share the effect CommonBuff03, for actor 6 each
        // keeps its own.
        world.Act(actor, (3, DefenceBuff, 1), (11, Damage, 5), (3, AttackBuff, 1));
        world.Until(() => world.Effects.Any(IsBuff));
        Assert.Equal(effects, string.Join(' ', world.Effects.Where(IsBuff)));

        static bool IsBuff(string name) => name.Contains("Buff", StringComparison.Ordinal);
    }

    [Fact]
    public void When_the_player_goes_behind_the_front_row_makes_room_and_she_stays_in_sight_in_every_mode()
    {
        // the player is still out for an attack when the swap comes
        world.Act(Player, (11, Damage, 5));
        world.Advance(0.7f);
        // The data is swapped first and the stage is told afterwards, as it takes the new order
        // from the members.
        GvgBattleNow.OwnMember.ChangePartySequence(GvgBattleNow.Members.FindByUserId(7)!, usedSp: 0);
        world.Stage.OnPlayPositionChange(new() { changePartyInfluence = [new() { actionUserId = 7, receivedUserId = Player }] });
        // Three seconds are enough to finish the attack and the swap. The player must end in her
        // new place and not in the one she set out from.
        world.Advance(3);
        AssertAt(Player, Spot(NormalOurBack, "posPlayer"));
        AssertAt(7, Spot(NormalOurBack, "pos2"));
        AssertAt(3, Spot(NormalOurBack, "pos3"));

        // The recovery places are chosen before the mode is set up. The player moves to the front
        // of the scene, member 6 keeps her place, and the enemy's figure and bar are hidden.
        world.Stage.SetCharacterPositionRecovery();
        world.Stage.SetupMemberPosition(GvgBattleSiegeMode.TransitionDefensive);
        AssertAt(Player, Spot(CharacterPositionMap.Recovery, "posPlayer"));
        AssertAt(6, Spot(NormalOurBack, "pos6"));
        Assert.False(world.Figure(11).Node.Active || world.Bar(11).Node.Active);

        // The reset has to come before the normal mode, so that the usual places apply again and
        // the enemies return to theirs.
        world.Stage.ResetCharacterPosition();
        world.Stage.SetupMemberPosition(GvgBattleSiegeMode.TransitionNormal);
        AssertAt(Player, Spot(NormalOurBack, "posPlayer"));
        AssertAt(13, Spot(NormalEnemyFront, "pos3"));
    }

    [Fact]
    public void The_camera_moves_in_only_from_the_centre_and_takes_the_bars_along()
    {
        var (camera, rest) = (GvgBattleStageCameraManager.Instance!, world.Bar(1).Node.Position);
        // The camera goes there, stays and returns by itself: it has arrived after 0.5 seconds and
        // is back after 1.5. As it moves right, the bars have to shift left to stay over their
        // figures.
        camera.FocusPosition(new(2, 1, 0), 0.3f, 0.5f);
        world.Advance(0.5f);
        Assert.Equal(new(2, 1, 20), camera.Node.WorldPosition);
        Assert.InRange(world.Bar(1).Node.Position.X, rest.X - 80, rest.X - 10);
        world.Advance(1);
        Assert.InRange(Vector3.Distance(rest, world.Bar(1).Node.Position), 0, 0.1);

        camera.MoveRelative(GvgBattleStageCameraManager.DirectionType.Left);
        camera.MoveRelative(GvgBattleStageCameraManager.DirectionType.Left);
        // After two steps to the left the camera isn't in the centre, so the focus is ignored and
        // it stays at -16.
        camera.FocusPosition(new(2, 1, 0), 0, 0);
        world.Advance(0.5f);
        Assert.Equal(new(-16, 0, 0), camera.Node.WorldPosition);
    }

    /// <summary>
    /// Compares by distance with a tolerance of 0.01, as places reached by movement needn't be
    /// exact.
    /// </summary>
    void AssertAt(int userId, Vector3 spot) => Assert.InRange(Vector3.Distance(world.Figure(userId).Node.WorldPosition, spot), 0, 0.01);
}
