/*
 * Tests the debug calls that bend a running battle: they are refused when there is nothing to
 * bend, change the state without earning points and are still in force after a restart. One battle
 * is carried through all steps, so each step builds on the state the one before it left.
 */
using Duzoru.Data.GvgBattle;
using Server;
using Server.GuildBattle;
using static Duzoru.Net.Http.GvgBattle.GvgBattleDebugApi;

namespace Tests;

public class ArenaDebugTests : InArena
{
    /// <summary>
    /// Read anew each time, so that after the restart the checks see the referee of the restarted
    /// server.
    /// </summary>
    Referee Referee => Do(call => Arena.Of(call).Referee);

    [Fact]
    public async Task Bends_earn_nothing_have_their_consequences_and_outlast_a_restart()
    {
        await Enter(AccountKind.Veteran, debug: true);
        Assert.NotEqual(0, (await Visitor.Call(ownSpRecoverUrl)).Code);
        MoveTo(Evening.AddSeconds(20));
        // At second 20 there is no siege to shorten, and nobody has the id 0.
        Assert.NotEqual(0, (await Visitor.Call(shorteningSiegeTimeUrl)).Code);
        Assert.NotEqual(0, (await Visitor.Call($"{targetUserDeadUrl}?targetUserId=0")).Code);

        var art = Referee.Player.Entrant.Arts[0];
        // Uses the art up first, so that the reset has two marks to clear: the player's and her
        // side's.
        Do(call => Arena.Of(call).Take(Move.Art, art));
        await Ask(artResetDebugUrl);
        Assert.Equal((0, false), (Referee.Player.UsedArt, Referee.HasUsed(Referee.Home, art)));

        var points = Referee.Sides.Select(side => side.Points).ToList();
        await Ask($"{targetUserDeadUrl}?targetUserId={Visitor.UserId}");
        Assert.False(Referee.Player.Stands);
        await Ask(ownAllDeadDamageUrl);
        Assert.True(Referee.Home.IsDown);
        await Ask(ownAllReviveUrl);
        await Ask(ownSpRecoverUrl);
        await Ask(enemyAllDeadDamageUrl);
        Assert.All(Referee.Home.Members, member => Assert.Equal(member.MaxHp, member.Hp));
        Assert.Equal(200, Referee.Player.Sp);
        // Both sides went down in between, yet the points are those from before.
        Assert.Equal(points, Referee.Sides.Select(side => side.Points));

        MoveTo(Evening.AddSeconds(28));
        await Ask(shorteningSiegeTimeUrl);
        await Restart(Evening.AddSeconds(29));
        // Shortened at second 28, the siege ends at 38, ten seconds later. The restart at 29
        // changes neither the end nor the attacker.
        Assert.Equal((GvgBattleSiegeMode.Siege, Referee.Home, 38), (Referee.Mode, Referee.Siege!.Attacker, Referee.Siege.Ends));
    }
}
