using Duzoru.Data.Mst;

namespace Server.Members;

/// An award as it stood at its latest count.
sealed class AwardRanks
{
    public static readonly TimeSpan CountedAt = TimeSpan.FromHours(5);

    /// For the keenest fellow, who ends a season with about 60,000.
    const int PointsADay = 750;

    public AwardRanks(Call call, OrvendMstRecord award)
    {
        var latest = call.Calendar.Last(CountedAt);
        var last = new Calendar(award.endTime).Next(CountedAt);
        var count = latest < last ? latest : last;
        if (count < award.startTime) return;

        Time = count;
        var until = count < award.endTime ? count : award.endTime;
        Fellows =
        [
            .. Town.Of(call.Master).Fellows
                .Select(fellow => (int)(fellow.Effort(call, "award", award.startTime, until) * PointsADay)).Where(points => points > 0),
        ];
    }

    /// Unset until the first count.
    public DateTime Time { get; }

    /// The points of those who have any.
    public int[] Fellows { get; } = [];

    /// 0 without points. A tie goes to the lower id, which is always a fellow's.
    public int RankOf(int points) => points == 0 ? 0 : Fellows.Count(others => others >= points) + 1;
}
