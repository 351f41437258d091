/*
 * Describes the two kinds of extra item, medals and bonus items, each with the period in which it
 * applies. The base class holds the item and checks the period, and the two models only pass their
 * record's values up to it. Each kind has its own factory and repository.
 */
using Duzoru.Data.Gacha;
using LumoCommon.Core.Local;
using Zephan.Http.Util;

namespace Duzoru.Model.Gacha;

/// <summary>An item that comes with the cards for a time.</summary>
public abstract class GachaExtraModel(int itemMstId, DateTime startTime, DateTime endTime)
{
    /// <summary>
    /// The values are taken from the record when the model is made, so a later change to the record
    /// doesn't show here.
    /// </summary>
    public int ItemMstId => itemMstId;
    public DateTime StartTime => startTime;
    public DateTime EndTime => endTime;

    /// <summary>Within its period, both ends included. An end that isn't set is open.</summary>
    public bool IsGetMedal() => startTime <= ServerTime.Now && (endTime == DateTime.MinValue || ServerTime.Now <= endTime);
}

public sealed class GachaMedalModel(GachaMedalRecord medal) : GachaExtraModel(medal.itemMstId, medal.startTime, medal.endTime);

/// <summary>
/// IsGetMedal answers for bonus items too, whatever its name says.
/// </summary>
public sealed class GachaBonusItemModel(GachaBonusItemRecord item) : GachaExtraModel(item.itemMstId, item.startTime, item.endTime);

public sealed class GachaMedalModelFactory()
    : ModelFactory<GachaMedalModelFactory, GachaMedalRecord, GachaMedalModel>(static row => new(row));

public sealed class GachaBonusItemModelFactory()
    : ModelFactory<GachaBonusItemModelFactory, GachaBonusItemRecord, GachaBonusItemModel>(static row => new(row));

public sealed class GachaMedalModelRepository()
    : ModelRepository<GachaMedalModelRepository, GachaMedalRecord, GachaMedalModel>(GachaMedalModelFactory.Instance.Create!)
{
    /// <summary>
    /// The first row or null. The period isn't checked here, so the caller has to ask IsGetMedal.
    /// </summary>
    public GachaMedalModel? GetGachaModel() => GetAll().FirstOrDefault();
}

public sealed class GachaBonusItemModelRepository()
    : ModelRepository<GachaBonusItemModelRepository, GachaBonusItemRecord, GachaBonusItemModel>(GachaBonusItemModelFactory.Instance.Create!)
{
    public GachaBonusItemModel? GetGachaBonusItem() => GetAll().FirstOrDefault();
}
