/*
 * Checks the ranking filter's labels: a band gives its last rank and starts one past the band
 * before.
 */
using Duzoru.Controller.Ranking;

namespace Tests.Features.Social;

public class RankingBandTests
{
    [Fact]
    public void The_filter_offers_her_own_rank_then_each_band_then_all_beyond()
    {
        var labels = QuestEventRankingController.SetFilterTextList([(7, 1), (5, 3), (9, 1000)]);
        Assert.Equal([(0, "自分"), (7, "1位"), (5, "2〜3位"), (9, "4〜1,000位"), (-1, "1,001位〜")],
            labels.Select(label => (label.Key, label.Value)));
    }
}
