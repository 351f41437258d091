/*
 * Sums a team's attack and defence before and after a change, shows the result in the team's row
 * and totals it over the rows. The static Show drives this: it initializes a row first and only
 * then reads the two sums that the row has stored.
 */
using Duzoru.Net.Http.Deck;
using Engine;

namespace Duzoru.View.Deck;

/// <summary>One team's row.</summary>
public sealed class DeckBatchTotalTeamParts : Component
{
    [Authored] DeckFigure totalPower = null!;

    int beforeSubDeckTotalPower, afterSubDeckTotalPower;

    public void Initialize(TeamSubDeckPower teamSubDeckPower)
    {
        beforeSubDeckTotalPower = teamSubDeckPower.beforeSubDeckTotalAttack + teamSubDeckPower.beforeSubDeckTotalDefence;
        afterSubDeckTotalPower = teamSubDeckPower.afterSubDeckTotalAttack + teamSubDeckPower.afterSubDeckTotalDefence;
        totalPower.Show(afterSubDeckTotalPower, beforeSubDeckTotalPower);
    }

    public int SetBeforeSubDeckTotalPower() => beforeSubDeckTotalPower;

    /// <returns>The power of all teams together.</returns>
    public static (int Before, int After) Show(IEnumerable<DeckBatchTotalTeamParts> rows, IEnumerable<TeamSubDeckPower> teams)
    {
        var (before, after) = (0, 0);
        // Zip pairs by position and stops at the shorter side, so a team without a row isn't
        // counted. Rows going from 100 to 120 and from 50 to 40 give (150, 160).
        foreach (var (row, team) in rows.Zip(teams))
        {
            row.Initialize(team);
            before = before + row.SetBeforeSubDeckTotalPower();
            after += row.afterSubDeckTotalPower;
        }
        return (before, after);
    }
}
