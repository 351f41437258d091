/*
 * Writes the guild's ranking, wins and points, or fallbacks when there is no tally yet, and swaps
 * the rank for a notice if it is to be hidden.
 */
using Duzoru.Net.Http.GvgBattleEvent;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>The own guild's place and points at the last tally.</summary>
public sealed class GvgBattleEventStanding : Component
{
    [Authored] Text guildRankText = null!;
    [Authored] Text guildWinText = null!;
    [Authored] Text guildPointText = null!;
    [Authored] Text lastModifiedText = null!;
    [Authored] Node guildRankParts = null!;
    [Authored] Node hideRankingViewText = null!;

    /// <param name="standing">None before the first tally.</param>
    public void Show(GvgWarmootRankingData? standing, bool isRankHidden, string lastModified)
    {
        // A missing standing and a place of 0 or less both give a dash.
        guildRankText.Content = standing is { ranking: > 0 } ? standing.ranking.Grouped() : "-";
        guildWinText.Content = (standing?.winPoint ?? 0).Grouped();
        guildPointText.Content = (standing?.point).Grouped();
        // Without a standing there is nothing to hide, so the rank part stays and shows its dash.
        hideRankingViewText.Active = isRankHidden && standing != null;
        guildRankParts.Active = !hideRankingViewText.Active;
        lastModifiedText.Content = lastModified;
    }
}
