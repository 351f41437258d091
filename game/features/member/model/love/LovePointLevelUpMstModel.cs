/*
 * Reads the master table of love levels, with one level as the key of a row. The factory also
 * turns whole arrays of records into models. The Rank of a level is what
 * LovePointRankTitleMstModelRepository takes to find its title.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.LovePoint;

/// <summary>A love level: what it takes to leave it, and what it brings.</summary>
public sealed class LovePointLevelUpMstModel(LovePointLevelUpMstRecord record)
{
    public LovePointLevelUpMstRecord lovePointLevelUpMstRecord => record;
    public int Level => record.level;
    public int LevelUpExp => record.levelUpExp;
    public int Rank => record.rank;
    public int HpBonusValue => record.hpBonusValue;
}

public sealed class LovePointLevelUpMstModelFactory()
    : ModelFactory<LovePointLevelUpMstModelFactory, LovePointLevelUpMstRecord, LovePointLevelUpMstModel>(static row => new(row))
{
    /// <summary>
    /// Null gives an empty list, and the order is kept. The inner Create is the inherited one for a
    /// single record.
    /// </summary>
    public List<LovePointLevelUpMstModel> Create(LovePointLevelUpMstRecord[]? records) => [.. (records ?? []).Select(row => Create(row))];
}

public sealed class LovePointLevelUpMstModelRepository()
    : MstModelRepository<LovePointLevelUpMstModelRepository, LovePointLevelUpMstRecord, LovePointLevelUpMstModel>(
        static row => new(row), static row => row.level)
{
    /// <summary>
    /// Null for a level without a row, such as one beyond the end of the table.
    /// </summary>
    public LovePointLevelUpMstModel? GetByLevel(int level) => Find(level);
}
