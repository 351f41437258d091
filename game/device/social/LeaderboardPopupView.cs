/*
 * Writes the best scores into two texts, one line for each leaderboard. Names and scores match
 * line by line because keys and values of one dictionary come in the same order.
 */
using Duzoru;
using Duzoru.View.Common;
using Engine;

namespace Zephan.Social;

/// <summary>The best score that was reported to each leaderboard.</summary>
public sealed class LeaderboardPopupView : PopupView
{
    public static readonly PlainPopup Popup = new("LeaderboardPopup");

    [Authored] Text names = null!;
    [Authored] Text scores = null!;
    [Authored] Node empty = null!;

    protected override void OnStarted()
    {
        var best = GameServices.Instance.BestScores;
        names.Content = string.Join('\n', best.Keys);
        scores.Content = string.Join('\n', best.Values.Select(static score => score.Grouped()));
        empty.Active = best.Count == 0;
    }
}
