/*
 * Turns stored tip rows into read-only models and hands out those fit to show. The factory wraps
 * one row, the repository reads them all, and its lookups by type, by id and at random build on
 * the filtered GetAll, so a tip of a member who isn't current reaches none of them.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Tips;

/// <summary>Where a tip is shown.</summary>
public enum TipsType
{
    All = 1,
    Gvg = 2,
    Quest = 3,
}

/// <summary>Something to read while the game loads.</summary>
public sealed class TipsMstModel(TipsMstRecord tipsMstRecord)
{
    public int TipsMstId => tipsMstRecord.tipsMstId;
    public string? Title => tipsMstRecord.title;
    public string? Tips => tipsMstRecord.tips;
    public TipsType Type => (TipsType)tipsMstRecord.type;

    /// <summary>How often it is drawn beside the others.</summary>
    public int Rate => tipsMstRecord.rate;

    public int QiraMemberMstId => tipsMstRecord.qiraMemberMstId;
    public string? ResourceName => tipsMstRecord.resourceName;
    public string? AssetBundleName => tipsMstRecord.assetBundleName;
}

public sealed class TipsMstModelFactory() : ModelFactory<TipsMstModelFactory, TipsMstRecord, TipsMstModel>(static row => new(row));

/// <summary>Leaves out the tips of members who have graduated.</summary>
public sealed class TipsMstModelRepository()
    : ModelRepository<TipsMstModelRepository, TipsMstRecord, TipsMstModel>(static row => TipsMstModelFactory.Instance.Create(row))
{
    const int RANDOM_GET_COUNT = 5;

    /// <summary>
    /// Hides the inherited method rather than overriding it: a call through the base type gets the
    /// unfiltered tips.
    /// </summary>
    public new List<TipsMstModel> GetAll()
    {
        var members = Ties.CurrentMembers().ToHashSet();
        return [.. base.GetAll().Where(tip => members.Contains(tip.QiraMemberMstId))];
    }

    /// <summary>
    /// Gvg gives the tips of types 2 and 1; asking for All gives only those of type 1.
    /// </summary>
    public List<TipsMstModel> GetTypeGroup(TipsType type) => [.. GetAll().Where(tip => tip.Type == type || tip.Type == TipsType.All)];

    [Spare] public TipsMstModel? GetByTipsMstId(int tipsMstId) => GetAll().Find(tip => tip.TipsMstId == tipsMstId);

    /// <summary>
    /// With three tips left after filtering it returns three, not five.
    /// </summary>
    public List<TipsMstModel> GetRandom() => [.. GetAll().Shuffle().Take(RANDOM_GET_COUNT)];

    public void DebugDeleteTipsMstRecord() => Rdb.Instance.DeleteAll<TipsMstRecord>();
}
