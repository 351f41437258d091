/*
 * Plays guild battles by script while a callback looks at the client and, through OnServer, at the
 * referee in the server that runs with it. Some callbacks compare or measure, others change the
 * referee's state to force a change of mode, a loss of SP or a draw. A callback can't end the
 * play, so it notes what it sees in fields or locals, and the assertions read these when Play is
 * done.
 */
using App.Steps;
using Duzoru.Controller.GvgBattle;
using Duzoru.Controller.GvgBattle.GvgBattleFsm;
using Duzoru.Data.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.View.GvgBattle;
using Engine;
using Server;
using Server.Battles;
using Server.GuildBattle;
using static Duzoru.Model.GvgBattle.GvgBattleNow;
using World = Engine.World;

namespace Tests;

/// <summary>A guild battle as the client holds and shows it, beside the referee's own.</summary>
[Collection(nameof(Watched))]
public class GuildBattleAgreementTests
{
    const string Entry = """
        dismiss
        tap Menu/GuildBattle
        wait object View/Cards within 30

        """;

    /// <summary>A hand that the player has just played from is ahead of the server's, and a tick is on its way for a moment.</summary>
    const double SecondsToAgree = 2.5;

    /// <summary>
    /// The seed is fixed, so the same calls bring the same choices of when to compare and what to
    /// press.
    /// </summary>
    readonly Random whim = new(1);
    /// <summary>
    /// World time at which both sides last gave the same text, or at which there was last nothing
    /// to compare.
    /// </summary>
    double agreedAt;
    int comparisons;
    /// <summary>
    /// The first disagreement that lasted too long. It stays null in a good run, and later ones
    /// don't replace it.
    /// </summary>
    string? quarrel;

    [Theory]
    [InlineData("")]
    [InlineData("tap View/Auto\n")]
    public async Task Her_numbers_and_her_hand_are_the_servers_also_after_she_was_away(string start)
    {
        // The client loses its state in two ways: by a restart with 50 seconds skipped, and by a
        // relay that is cut for 6 seconds. The seconds after each give Watch the time to find a
        // difference that stays.
        await Play("21:01", Watch, Entry + start + $"""
            advance 45
            restart
            skip 50s
            {Entry}advance 30
            trouble relay=cut
            advance 6
            trouble ""
            advance 40
            """);

        Assert.Null(quarrel);
        // Without a single match the run would prove nothing, for quarrel is also null when
        // Compare was never reached.
        Assert.NotEqual(0, comparisons);
    }

    /// <summary>Else everybody would be busy for half a minute with blows that are long past.</summary>
    [Fact]
    public async Task Nothing_is_replayed_after_the_window_was_put_away()
    {
        // For each user the time at which the figure was last seen without an action.
        Dictionary<int, double> restedAt = [];
        var longest = 0.0;
        await Play("21:01", NoteRest, Entry + """
            advance 5
            away 1m
            advance 15
            """);
        // The lower bound shows that somebody did act, and the upper one that no figure worked
        // through a queue of old blows.
        Assert.InRange(longest, 1, 8);

        void NoteRest(World world)
        {
            foreach (var (id, figure) in world.Find<GvgBattlePlayManager>()?.StageCharacterDataList
                .Select(static entry => (entry.userId, entry.charActionView)) ?? [])
            {
                // The mark moves along while the figure rests and stands still while it acts. One
                // that rests at 10.0 and is still busy at 13.5 has a stretch of 3.5. A figure seen
                // for the first time starts at zero, even in the midst of an action.
                if (!figure.IsRunningAction() || !restedAt.ContainsKey(id)) restedAt[id] = world.Now;
                longest = Math.Max(longest, world.Now - restedAt[id]);
            }
        }
    }

    /// <summary>The server opens a mode without asking whether the client's stage is ready.</summary>
    [Fact]
    public async Task Between_two_modes_there_is_time_to_change_the_stage()
    {
        List<string> changes = [], late = [];
        await Play("21:01", world =>
        {
            NoteChange(world);
            // Hurry stops at the fourth change, since the assertion wants exactly four.
            if (GvgBattleModelRepository.Instance.FindCurrent() != null && changes.Count < 4) OnServer(world, Hurry);
        }, Entry + """
            wait object GvgLostLightBall within 60
            wait enabled View/Cards/Attack within 30
            wait object GvgLightBall within 60
            wait enabled View/Cards/Attack within 30
            """);

        Assert.Equal(4, changes.Count);
        Assert.Empty(late);

        // the player's front row falls, then the other guild's, and a statue breaks as soon as it stands
        bool Hurry(Call call)
        {
            var referee = call.Player.Get<LatestMeeting>().Meeting!.Referee!;
            if (referee.Mode == GvgBattleSiegeMode.Siege) referee.Siege!.Hp = 0;
            if (referee.Mode == GvgBattleSiegeMode.Field)
                foreach (var member in (changes.Count < 2 ? referee.Home : referee.Away).Front) member.Hp = 0;
            return true;
        }

        void NoteChange(World world)
        {
            if (world.Find<GvgBattleController>() is not { Behaviour: GvgBattleModeDramaFsm drama }) return;
            var (change, mode) = (drama.Node.Name, OwnGuild.SiegeMode);
            // A drama goes on for many calls, so a name counts only when it differs from the one
            // before.
            if (changes.LastOrDefault() != change) changes.Add(change);
            // A mode that is already open while the drama still plays means that the server left
            // too little time for it.
            if (mode is GvgBattleSiegeMode.Field or GvgBattleSiegeMode.Siege or GvgBattleSiegeMode.Recovery) late.Add($"{change}: {mode}");
        }
    }

    [Fact]
    public async Task The_quiz_counts_SP_that_she_loses_at_once()
    {
        const int less = 50;
        string? shown = null;
        await Play("21:01", Drain, Entry + """
            advance 3
            tap View/Cards/Attack
            advance 2
            tap View/Quiz
            wait enabled Yes
            advance 4
            """);
        Assert.Equal($"{less}", shown);

        void Drain(World world)
        {
            // The SP are taken only once the quiz shows its bar, so the loss falls into the time
            // when the bar has to follow.
            if (world.Find<GvgBattleQuizView>()?.Node.Find("SpBarParts") is not { ActiveInTree: true } bar) return;
            // Until the client's own count is 50, the server's is set to 50 again. On the first
            // call that finds the client at 50 the text of the bar is kept, and a bar that catches
            // up later doesn't mend it.
            if (OwnMember.GvgSp == less) shown ??= bar.Find("Amount")!.Get<Text>()!.Content;
            else OnServer(world, static call => call.Player.Get<LatestMeeting>().Meeting!.Referee?.Player.Sp = less);
        }
    }

    [Fact]
    public Task A_draw_is_announced_and_leads_to_the_result() => Play("21:09", LevelThePoints, Entry + """
        skip to 21:10
        wait text 引き分け in GvgDraw within 20
        tap Exit/Result
        wait scene GvgOutBattleResult
        """);

    static Task Play(string at, Action<World> watch, string steps) =>
        Watched.Play($"--show MyPage --player leader --at {at} --seed 1", steps, watch);

    /// <summary>
    /// Runs the rules in the server's world, with a call made in the name of the client's own user,
    /// and hands back their result. It needs a StepsPlayer whose game has its own server.
    /// </summary>
    static T OnServer<T>(World world, Func<Call, T> rules)
    {
        var (server, userId) = (world.Find<StepsPlayer>()!.Game!.OwnServer!, OwnMember.UserId);
        return server.World.Run(() => rules(new Call(server, "/test", null, null).As(userId)), true);
    }

    /// <summary>No luck brings a draw to order, so the report is changed before the client asks for it.</summary>
    static void LevelThePoints(World world)
    {
        // The report is touched only during the drama at the end of the time.
        if (world.Find<GvgBattleController>()?.Behaviour is not GvgTimeUpDramaFsm) return;
        OnServer(world, static call =>
        {
            var (reports, last) = (Diary.Of(call).Reports, Diary.Of(call).Reports[^1]);
            // With 120 points against 100 the lead is 20, which goes to Away's MovedPoints. If
            // Away is ahead the lead is negative and takes points from it.
            var lead = last.Home.Points - last.Away.Points;
            // The with expressions make copies, so the changed report has to be put back in the
            // last place of the list.
            return reports[^1] = last with { Away = last.Away with { MovedPoints = last.Away.MovedPoints + lead } };
        });
    }

    void Watch(World world)
    {
        if (world.Find<GvgBattleController>() is not { Behaviour: GvgBattleFieldFsm, Session.IsInRoom: true } battle)
        {
            // Outside the field battle nothing is compared, and this time mustn't count as
            // disagreement when the battle goes on.
            agreedAt = world.Now;
            return;
        }
        // About one call in ten compares and one in forty presses something. On auto the player's
        // finger rests.
        if (whim.Next(10) == 0) Compare(world);
        if (!OwnMember.IsAuto && whim.Next(40) == 0) Fidget(battle);
    }

    /// <summary>Also too early and without the SP for it, as a restless finger would.</summary>
    void Fidget(GvgBattleController battle)
    {
        if (OwnMember.IsDie) battle.OnClickUseRecoveryPlayer();
        else if (Hand is [_, ..] hand) battle.OnClickUseSkillAttack(hand[whim.Next(hand.Count)].CardDataId);
        else battle.OnClickSupplyCard();
    }

    /// <summary>
    /// Sets the client's text beside the server's. A difference is allowed for a while, because the
    /// two hear of a change at different moments.
    /// </summary>
    void Compare(World world)
    {
        var hud = GvgBattleUiManager.Instance!.Node;
        // The SP come from the text on the screen, not from the model, so a display that lags
        // behind is noticed too.
        var shownSp = hud.Find("Main/View/Sp/Amount")!.Get<Text>()!.Content;
        var client = Describe(OwnMember.Hp, shownSp, OwnGuild.Point, EnemyGuild.Point, Hand.Select(static card => card.CardDataId));
        var server = OnServer(world, static call =>
        {
            var referee = call.Player.Get<LatestMeeting>().Meeting!.Referee;
            // a refusal has just dropped it
            if (referee == null) return null;
            var hand = referee.Player.Cards.Hand.Select(static card => card.Id);
            return Describe(referee.Player.Hp, $"{referee.Player.Sp}", referee.Home.Points, referee.Away.Points, hand);
        });
        // With the last match at 100.0, a difference at 102.0 is let pass and one at 102.6 becomes
        // the quarrel. A missing referee gives null, which equals no text, so that too is a
        // quarrel if it lasts.
        if (client == server) (agreedAt, comparisons) = (world.Now, comparisons + 1);
        else if (world.Now - agreedAt > SecondsToAgree) quarrel ??= $"at {CurrentBattle.Time:T} she has {client}, the server {server}";
    }

    /// <summary>
    /// The cards stand in the order of the hand, so the same cards in another order are a
    /// difference.
    /// </summary>
    static string Describe(int hp, string sp, int points, int enemyPoints, IEnumerable<int> hand) =>
        $"HP {hp}, SP {sp}, points {points}:{enemyPoints}, hand {string.Join(' ', hand)}";
}
