using Duzoru.Data.Mst;
using Server.Social;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;

namespace Server.Quest;

sealed record Clears(int Count, DateTime First);

/// What a coach has done for good, or in one run of an event.
sealed class QuestLedger
{
    public Dictionary<int, Clears> ByStage { get; set; } = [];
    public int Points { get; set; }
}

sealed class QuestProgress
{
    public QuestLedger Lasting { get; set; } = new();

    /// By event and the day on which it began. Past runs stay, so that a clock set back pays no first clear twice.
    public Dictionary<string, QuestLedger> Runs { get; set; } = [];
}

/// How far the caller has come. An event's clears and points are those of the run that the call's week has.
sealed class Quests(Call call)
{
    readonly QuestProgress progress = call.Player.Get<QuestProgress>();

    /// The event of an area, running or ended.
    public QuestEventMstRecord? EventOf(int areaId) =>
        call.Master.Rows<QuestEventMstRecord>().FirstOrDefault(row => row.questAreaMstId == areaId);

    public int Clears(QuestStage stage) => Find(stage)?.Count ?? 0;
    public bool IsCleared(QuestStage stage) => Find(stage) != null;
    public bool IsOpen(QuestStage stage) => stage.Before == null || IsCleared(stage.Before);
    public bool WasOpen(QuestStage stage, DateTime then) => stage.Before == null || Find(stage.Before)?.First <= then;

    public StageStatus Status(QuestStage stage) => Clears(stage) switch
    {
        0 => IsOpen(stage) ? StageStatus.New : StageStatus.None,
        var count => stage.Sheet.Count > 0 && count >= stage.Sheet.Count ? StageStatus.Complete : StageStatus.Clear,
    };

    public QuestAreaStatus Status(IReadOnlyList<QuestStage> area) =>
        area.All(stage => Status(stage) == StageStatus.Complete) ? QuestAreaStatus.Complete
        : area.All(IsCleared) ? QuestAreaStatus.Clear
        : area.Any(IsCleared) ? QuestAreaStatus.None
        : QuestAreaStatus.New;

    /// Counts it and tells how often the stage is cleared now. Paying and announcing are the caller's.
    public int RecordClear(QuestStage stage, int times = 1)
    {
        var before = Find(stage) ?? new(0, call.Now.DateTime);
        return (Ledger(EventOf(stage.AreaId)).ByStage[stage.Id] = before with { Count = before.Count + times }).Count;
    }

    public int Points(int eventId) => Ledger(call.Master.Row<QuestEventMstRecord>(eventId)).Points;

    /// Tells the new sum. Whoever has points has a place, for which she is paid in the end.
    public int AddPoints(int eventId, int points)
    {
        var contest = call.Master.Row<QuestEventMstRecord>(eventId);
        PlacePrize.Expect(call, contest);
        return Ledger(contest).Points += points;
    }

    /// What a place or a number of points brings.
    public IEnumerable<Reward> Prizes(QuestRankingMstRecord reached) =>
        call.Master.Rows<QuestRankingRewardMstRecord>().Where(prize => prize.questRankingMstId == reached.questRankingMstId)
            .Select(prize => new Reward(prize.objectType, prize.objectId, prize.num));

    public bool CountsPoints(int eventId) => call.Master.Rows<QuestRankingMstRecord>().Any(row => row.questEventMstId == eventId);

    Clears? Find(QuestStage stage) => Ledger(stage.IsStory ? null : EventOf(stage.AreaId)).ByStage.GetValueOrDefault(stage.Id);

    QuestLedger Ledger(QuestEventMstRecord? of)
    {
        if (of == null) return progress.Lasting;
        var run = FormattableString.Invariant($"{of.questEventMstId} {of.startTime:yyyy-MM-dd}");
        return progress.Runs.TryGetValue(run, out var ledger) ? ledger : progress.Runs[run] = new();
    }
}
