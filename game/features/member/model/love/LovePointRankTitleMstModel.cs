/*
 * Finds the title that belongs to a rank. Levels have no title of their own: a caller first takes
 * the Rank from the level's LovePointLevelUpMstModel and then asks here.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.LovePoint;

/// <summary>What a few love levels in a row are called.</summary>
public sealed class LovePointRankTitleMstModel(LovePointRankTitleMstRecord record)
{
    public LovePointRankTitleMstRecord lovePointRankTitleMstRecord => record;
    public int Rank => record.rank;
    public string? RankTitle => record.rankText;
}

public sealed class LovePointRankTitleMstModelFactory()
    : ModelFactory<LovePointRankTitleMstModelFactory, LovePointRankTitleMstRecord, LovePointRankTitleMstModel>(static row => new(row))
{
    /// <summary>
    /// Null counts as no records and gives an empty list.
    /// </summary>
    public List<LovePointRankTitleMstModel> Create(LovePointRankTitleMstRecord[]? records) =>
        [.. (records ?? []).Select(row => Create(row))];
}

public sealed class LovePointRankTitleMstModelRepository()
    : MstModelRepository<LovePointRankTitleMstModelRepository, LovePointRankTitleMstRecord, LovePointRankTitleMstModel>(
        static row => new(row), static row => row.rank)
{
    /// <summary>
    /// Takes a rank, not a level. The result is null for an unknown rank, and its RankTitle can be
    /// null too.
    /// </summary>
    public LovePointRankTitleMstModel? GetByRank(int rank) => Find(rank);
}
