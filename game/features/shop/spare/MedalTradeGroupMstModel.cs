/*
 * Wraps the rows of medal trade groups in models. The repository passes the factory's Create to
 * its base class, which makes the models with it.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.MedalTrade;

public sealed record MedalTradeGroupMstModel(MedalTradeGroupMstRecord Record);

public sealed class MedalTradeGroupMstModelFactory()
    : ModelFactory<MedalTradeGroupMstModelFactory, MedalTradeGroupMstRecord, MedalTradeGroupMstModel>(static row => new(row));

public sealed class MedalTradeGroupMstModelRepository()
    : ModelRepository<MedalTradeGroupMstModelRepository, MedalTradeGroupMstRecord, MedalTradeGroupMstModel>(
        MedalTradeGroupMstModelFactory.Instance.Create)
{
    /// <summary>
    /// Clears the stored rows of the type, with no filter by group.
    /// </summary>
    public void DebugDeleteMedalTradeGroupMstRecord() => Rdb.Instance.DeleteAll<MedalTradeGroupMstRecord>();
}
