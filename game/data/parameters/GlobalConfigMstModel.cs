/*
 * Wraps timed switch rows from the local store and finds the one that applies now. The
 * repository's GetAll reads only rows whose period covers the server's present time, and GetNewest
 * picks from these the last updated one with the wanted key. The result is null when no such row
 * is in force, so callers need an answer of their own for that case.
 */
using System.Globalization;
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;
using Zephan.Http.Util;

namespace Duzoru.Model.GlobalConfig;

/// <summary>A switch that the server sets for a time.</summary>
public sealed class GlobalConfigMstModel(GlobalConfigMstRecord globalConfigMstRecord)
{
    [Spare] public int GlobalConfigMstId => globalConfigMstRecord.globalConfigMstId;
    public string KeyName => globalConfigMstRecord.keyName!;
    public string Value => globalConfigMstRecord.value!;
    public DateTime StartTime => globalConfigMstRecord.startTime;
    public DateTime EndTime => globalConfigMstRecord.endTime;
    public DateTime UpdatedTime => globalConfigMstRecord.updatedTime;

    /// <summary>
    /// Only the number 1 gives true; "0" and "2" both give false, and text that is no whole number
    /// makes int.Parse throw.
    /// </summary>
    public bool BoolValue => int.Parse(Value, CultureInfo.InvariantCulture) == 1;
    /// <summary>
    /// The start belongs to the period and the end doesn't: from 10:00 to 12:00 it is on at 10:00
    /// and off at 12:00.
    /// </summary>
    public bool IsEnable => StartTime <= ServerTime.Now && ServerTime.Now < EndTime;
}

public sealed class GlobalConfigMstModelFactory()
    : ModelFactory<GlobalConfigMstModelFactory, GlobalConfigMstRecord, GlobalConfigMstModel>(static row => new(row));

public sealed class GlobalConfigMstModelRepository()
    : ModelRepository<GlobalConfigMstModelRepository, GlobalConfigMstRecord, GlobalConfigMstModel>(
        static row => GlobalConfigMstModelFactory.Instance.Create(row))
{
    /// <summary>Called as the server's keys are.</summary>
    public enum GetKeyType
    {
        /// <summary>
        /// GetNewest compares these names with keyName letter by letter, so renaming one breaks its
        /// lookup.
        /// </summary>
        isSendNotificationAll,
        isGvgEnable,
    }

    /// <summary>The switches that apply now.</summary>
    public new List<GlobalConfigMstModel> GetAll()
    {
        // Taken once, so that all rows are measured against the same moment.
        var now = ServerTime.Now;
        return Read(row => row.startTime <= now && now < row.endTime);
    }

    public GlobalConfigMstModel? GetSendNotificationModel() => GetNewest(GetKeyType.isSendNotificationAll);
    public GlobalConfigMstModel? GetGvgEnableModel() => GetNewest(GetKeyType.isGvgEnable);

    /// <summary>
    /// Of two current rows with the same key, updated on day 1 and day 3, the one of day 3 wins. An
    /// expired row can't win however new it is, since GetAll has dropped it already.
    /// </summary>
    GlobalConfigMstModel? GetNewest(GetKeyType key) =>
        GetAll().OrderByDescending(model => model.UpdatedTime).FirstOrDefault(model => model.KeyName == key.ToString());
}
