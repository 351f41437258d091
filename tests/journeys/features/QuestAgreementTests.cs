/*
 * Plays a quest with several seeds, by hand or on auto, and compares both sides whenever a wave
 * ends. Watch presses buttons during a wave and calls Compare when the behaviour turns into one of
 * the two closing dramas. Compare describes the client at once and asks the server for its own
 * state, whose answer completes the pair in waveEnds. Meanwhile Hear gathers complaints from the
 * log.
 */
using App;
using Duzoru.Controller.QuestBattle;
using Duzoru.Controller.QuestBattle.QuestBattleFsm;
using Duzoru.Data.QuestBattle;
using Duzoru.Model.QuestBattle;
using Duzoru.Net.Common;
using Duzoru.Net.Http.QuestBattle;
using Engine;

namespace Tests;

/// <summary>The client draws cards ahead of the server and shows blows long after it. Between two waves they must agree again.</summary>
[Collection(nameof(QuestAgreementTests)), CollectionDefinition(nameof(QuestAgreementTests), DisableParallelization = true)]
public class QuestAgreementTests
{
    const string Steps = """
        tap Page/Story
        tap text "第4章 ねじまき時計塔"
        tap Stage16
        tap QuestStartConfirmPopup/Window/Ok
        wait scene QuestPlayBattleController
        wait scene QuestOutBattleResult within 600
        """;

    readonly List<(string Client, string Server)> waveEnds = [];
    readonly List<string> complaints = [];
    /// <summary>
    /// The behaviour at the last call, by which Watch tells a drama that has just begun from one
    /// that goes on.
    /// </summary>
    QuestBattleFsmBase? last;
    bool isAutoAsked;

    [Theory]
    [InlineData(1, false), InlineData(2, true), InlineData(3, false), InlineData(4, true), InlineData(5, false)]
    public async Task Client_and_server_agree_at_the_end_of_every_wave(int seed, bool isAuto)
    {
        var file = Path.GetTempFileName();
        var whim = new Random(seed);
        Log.Written += Hear;
        try
        {
            await File.WriteAllTextAsync(file, Steps, TestContext.Current.CancellationToken);
            var options = Options.Read(["--show", "QuestMenuTop", "--player", "regular", "--seed", $"{seed}", "--steps", file]);
            await Watched.Play(options, world => Watch(world, isAuto, whim));
        }
        finally
        {
            // The handler has to go even if the play fails, or this instance would go on hearing
            // the lines of later tests.
            Log.Written -= Hear;
            File.Delete(file);
        }

        // Pairs arrive by callback, so a request without an answer would show here as a missing
        // wave.
        Assert.Equal(3, waveEnds.Count);
        Assert.All(waveEnds, end => Assert.Equal(end.Server, end.Client));
        Assert.Empty(complaints);
    }

    /// <summary>
    /// Both sides go through here, so equal states give equal texts. The cards are sorted, which
    /// means that their order in the hand doesn't count, and cards with a status other than Active
    /// are left out.
    /// </summary>
    static string Describe(IEnumerable<QuestBattleMemberRecord> members, IEnumerable<QuestBattleCardRecord> cards)
    {
        var own = members.Single(member => member.userId == QuestBattleDataManager.Instance.OwnUserId);
        var hand = cards.Where(card => card.status == (int)StatusType.Active).Select(card => card.cardDataId).Order();
        return $"HP {own.hp}, SP {own.questSp}, hand {string.Join(' ', hand)}";
    }

    void Hear(LogLevel level, string line)
    {
        if (line.Contains("time limit", StringComparison.Ordinal) || line.Contains("data was wrong", StringComparison.Ordinal))
            complaints.Add(line);
    }

    void Watch(World world, bool isAuto, Random whim)
    {
        if (world.Find<QuestBattleController>() is not { } battle) return;
        // Comes before last is set, and so compares once for each drama, however many calls it
        // lasts.
        if (battle.Behaviour != last && battle.Behaviour is QuestBattleRewardCollectDramaFsm or QuestBattleStageClearDramaFsm) Compare();
        last = battle.Behaviour;
        if (last is not QuestBattleWaveFsm) return;

        // The assignment passes true and sets the flag in one go, so auto is asked for a single
        // time.
        if (isAuto && !isAutoAsked) battle.OnClickChangeAiMode(isAutoAsked = true);
        // also too early and without the SP for it, as a restless finger would
        if (isAuto || whim.Next(40) != 0) return;
        var hand = QuestBattleCardModelRepository.Instance.FindByStatus(StatusType.Active);
        if (hand.Count == 0) battle.OnClickSupplyCard();
        else battle.OnClickUseSkillAttack(hand[whim.Next(hand.Count)].CardDataId, default);
    }

    void Compare()
    {
        var snapshot = QuestBattleDataManager.Instance;
        // The text is made before the request, because the client may have moved on by the time
        // the answer is there.
        var client = Describe(snapshot.QuestBattleGuildMember, snapshot.QuestBattleCard!);
        FeatureApi.Post<QuestBattleGetInfoRes>(QuestBattleApi.GetInfoUrl,
            told => waveEnds.Add((client, Describe(told.member!, told.card!))), null, isWithoutMask: true);
    }
}
