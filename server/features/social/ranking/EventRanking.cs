using Duzoru.Data.Mst;
using Server.Quest;

namespace Server.Social;

/// Everybody with points in a quest event, each at a rank of her own. On a tie the lower id leads.
sealed class EventRanking(Call call, QuestEventMstRecord quest)
{
    public const int CountedEveryMinutes = 10;

    /// What a day of the town's keenest is worth, and how steeply the others fall behind her.
    const double PointsOfADay = 54_000, Steepness = 1.3;

    public sealed record Place(int Rank, Coach Coach, int Points);

    /// The fellows' points are those of this moment; players' are current.
    public DateTime Counted { get; } = call.Now.DateTime.AddTicks(-(call.Now.Ticks % TimeSpan.FromMinutes(CountedEveryMinutes).Ticks));

    public List<Place> Places => field ??=
    [
        .. call.Everybody.Select(coach => (Coach: coach, Points: PointsOf(coach))).Where(entry => entry.Points > 0)
            .OrderByDescending(entry => entry.Points).ThenBy(entry => entry.Coach.Id)
            .Select((entry, index) => new Place(index + 1, entry.Coach, entry.Points)),
    ];

    int PointsOf(Coach coach)
    {
        if (coach.Fellow is not { } fellow) return new Quests(call.As(coach.Id)).Points(quest.questEventMstId);
        var until = Counted < quest.endTime ? Counted : quest.endTime;
        var contest = FormattableString.Invariant($"event {quest.questEventMstId}");
        var effort = fellow.Effort(call, contest, quest.startTime, until);
        // what a fellow does in a whole day never changes, so her points only grow
        var pace = fellow.Effort(call, contest, quest.startTime, quest.startTime.AddDays(1));
        return (int)(PointsOfADay * effort * Math.Pow(pace, Steepness - 1));
    }
}
