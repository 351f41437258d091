/*
 * Shows each guild's top contributor, or a panel saying that the ranking is still being
 * calculated. Init chooses by the own guild's top name: null or empty means calculating.
 */
using Duzoru.Data.GvgOutBattle;
using Engine;

namespace Duzoru.View.GvgOutBattle;

/// <summary>Who has done most in each guild.</summary>
public sealed class GvgOutBattleRankingPartsView : Component
{
    [Authored] Node resultRankingParts = null!, calculatingResultRankParts = null!;
    [Authored] Text myGuildTopRankNameText = null!, myGuildTopRankGuildPointText = null!;
    [Authored] Text enemyGuildTopRankNameText = null!, enemyGuildTopRankGuildPointText = null!;

    public void Init(GvgResultRecord gvgResult)
    {
        SetCalculateResult(string.IsNullOrEmpty(gvgResult.selfRankUserName));
        // SetCalculateResult has just set this, so while calculating the texts aren't touched.
        // Past this point only the enemy's name can be empty, and Contribution.Show then writes
        // that nobody qualifies.
        if (!resultRankingParts.Active) return;
        Contribution.Show(myGuildTopRankNameText, myGuildTopRankGuildPointText, gvgResult.selfRankUserName, gvgResult.selfRankGuildPoint);
        Contribution.Show(enemyGuildTopRankNameText, enemyGuildTopRankGuildPointText, gvgResult.enemyRankUserName,
            gvgResult.enemyRankGuildPoint);
    }

    public void SetCalculateResult(bool calculatingBool)
    {
        calculatingResultRankParts.Active = calculatingBool;
        resultRankingParts.Active = !calculatingBool;
    }
}
