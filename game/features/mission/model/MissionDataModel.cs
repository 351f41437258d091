/*
 * Holds the player's progress in missions and decides whether a reward is waiting. The repository
 * reads the stored rows or requests them first, and the factory wraps each in a MissionDataModel.
 * Receivable then joins a row with its master step, from which the mission page derives its
 * badges.
 */
using System.Collections;
using Duzoru.Data.Mission;
using Duzoru.Net.Http.Mission;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Mission;

/// <summary>How far the player has come in a chain of missions.</summary>
public sealed class MissionDataModel(MissionDataRecord missionDataRecord)
{
    const int Received = 1;

    [Spare] public int MissionDataId => missionDataRecord.missionDataId;

    /// <summary>The step that is due.</summary>
    public int MissionMstId => missionDataRecord.missionMstId;

    public int MissionUniqueId => missionDataRecord.missionUniqueId;
    /// <summary>
    /// Measured against the step's ConditionsCount: for a step that needs 5, a count of 4 is too
    /// low and 5 is enough.
    /// </summary>
    public int Count => missionDataRecord.count;
    public int Status => missionDataRecord.status;
    public bool IsReceived => Status == Received;

    /// <summary>The step, if its reward can be collected now.</summary>
    public MissionMstModel? Receivable =>
        Status == 0 && MissionMstModelRepository.Instance.GetByMissionMstId(MissionMstId) is { IsRunning: true } step
        && step.ConditionsCount <= Count ? step : null;
}

public sealed class MissionDataModelFactory()
    : ModelFactory<MissionDataModelFactory, MissionDataRecord, MissionDataModel>(static row => new(row));

public sealed class MissionDataModelRepository()
    : ModelRepository<MissionDataModelRepository, MissionDataRecord, MissionDataModel>(MissionDataModelFactory.Instance.Create!)
{
    /// <summary>Asks the server only when nothing is stored.</summary>
    public IEnumerator GetMissionData(Action<List<MissionDataModel>> callback, Errors? onError) =>
        Get(GetAll().Count > 0, callback, onError);

    /// <summary>
    /// Passing false forces a request even when rows are stored, so progress made since then shows.
    /// </summary>
    public IEnumerator GetMissionDataWithoutLocalCache(Action<List<MissionDataModel>> callback, Errors? onError) =>
        Get(isStored: false, callback, onError);

    /// <summary>
    /// Wraps the rows of an answer directly, without reading the store.
    /// </summary>
    public List<MissionDataModel> GetByRecord(IEnumerable<MissionDataRecord> records) =>
        [.. records.Select(static row => MissionDataModelFactory.Instance.Create(row))];

    [Spare]
    public MissionDataModel? GetMissionDataId(int missionDataId) =>
        Read(row => row.missionDataId == missionDataId).FirstOrDefault();

    /// <summary>
    /// Clears the mission progress, not presents. GetMissionData then finds nothing stored and asks
    /// the server.
    /// </summary>
    public void DebugDeletePresentBoxDataRecord() => Rdb.Instance.DeleteAll<MissionDataRecord>();

    /// <summary>
    /// The answer itself is ignored; the models come from GetAll.
    /// </summary>
    IEnumerator Get(bool isStored, Action<List<MissionDataModel>> callback, Errors? onError) =>
        CacheOrDownload.Get(isStored, GetAll, done => MissionApi.GetMissionDataList(_ => done(), onError), callback);
}
