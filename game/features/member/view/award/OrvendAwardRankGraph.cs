using System.Numerics;
using Engine;
using static Duzoru.Config.OrvendAward.OrvendAwardConfig;

namespace Duzoru.View.OrvendAward;

/// <summary>A rank as a place on a hill: the first stands on its top, the last at its foot.</summary>
public sealed class OrvendAwardRankGraph : Component
{
    /// <summary>Below these, the share of all who took part says more than the number.</summary>
    const int RankHigh = 10;

    [Authored] Node graphPointerParts = null!, graphTopPoint = null!, graphBottomPoint = null!;
    [Authored] Text rankText = null!;

    public static string Words(int rank, int lowestRank) => rank <= RankHigh
        ? RankDetailRankHighFormat.Filled(rank)
        : RankDetailRankLowFormat.Filled((rank * 100L + lowestRank - 1) / lowestRank);

    /// <param name="rank">0 while there is none.</param>
    public void Show(int rank, int joinNum)
    {
        var height = joinNum < 2 ? 1 : 1 - (rank - 1f) / (joinNum - 1);
        graphPointerParts.Active = rank > 0;
        graphPointerParts.Position = Vector3.Lerp(graphBottomPoint.Position, graphTopPoint.Position, height);
        if (rank > 0) UpdateRankText(rank, joinNum);
        else rankText.Content = "-";
    }

    public void UpdateRankText(int rank, int lowestRank)
    {
        if (lowestRank != 0) rankText.Content = Words(rank, lowestRank);
    }
}
