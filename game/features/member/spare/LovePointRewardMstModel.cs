/*
 * Reads the master table of rewards for love levels. The repository finds rows by their level, not
 * by lovePointRewardMstId, and answers with a single reward. What it consists of is told by
 * ObjectType, ObjectId and Num together.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.LovePoint;

/// <summary>What reaching a love level is rewarded with.</summary>
public sealed class LovePointRewardMstModel(LovePointRewardMstRecord record)
{
    public LovePointRewardMstRecord lovePointRewardMstRecord => record;
    public int LovePointRewardMstId => record.lovePointRewardMstId;
    public int Level => record.level;
    public int ObjectType => record.objectType;
    public int ObjectId => record.objectId;
    public int Num => record.num;
}

public sealed class LovePointRewardMstModelFactory()
    : ModelFactory<LovePointRewardMstModelFactory, LovePointRewardMstRecord, LovePointRewardMstModel>(static row => new(row))
{
    /// <summary>
    /// Null gives an empty list; otherwise each record becomes a model, in the same order.
    /// </summary>
    public List<LovePointRewardMstModel> Create(LovePointRewardMstRecord[]? records) => [.. (records ?? []).Select(row => Create(row))];
}

public sealed class LovePointRewardMstModelRepository()
    : MstModelRepository<LovePointRewardMstModelRepository, LovePointRewardMstRecord, LovePointRewardMstModel>(
        static row => new(row), static row => row.level)
{
    /// <summary>
    /// Null for a level that has no reward row.
    /// </summary>
    public LovePointRewardMstModel? GetByLevel(int level) => Find(level);
}
