/*
 * Wraps the master rows of missions and of their headings, and works out which step of each
 * mission chain is due. The repositories build their models through the factories and key them by
 * the row's own id. GetDueSteps joins the missions with the player's progress by missionUniqueId,
 * so at most one step comes out for each chain. It relies on the order of GetAll: the first step
 * of a chain stands for the chain's beginning and decides its tab.
 */
using Duzoru.Config;
using Duzoru.Data.Mst;
using Duzoru.Model.Common;
using LumoCommon.Core.Local;
using LumoCommon.Util;

namespace Duzoru.Model.Mission;

/// <summary>A goal and its reward: one step of a chain.</summary>
public sealed class MissionMstModel(MissionMstRecord missionMstRecord)
{
    public MissionMstRecord missionMstRecord { get; } = missionMstRecord;

    public int ConditionsCount => missionMstRecord.conditionsCount;

    /// <summary>Its tab, counted from 1.</summary>
    public int MissionType => missionMstRecord.missionType;

    public ObjectType ObjectType => (ObjectType)missionMstRecord.objectType;
    public int ObjectId => missionMstRecord.objectId;
    /// <summary>
    /// Built anew on each read from the type, the id and the row's num as the amount.
    /// </summary>
    public Reward Reward => new(ObjectType, ObjectId, missionMstRecord.num);

    public bool IsRunning => DateUtil.AreBothDatesValid(missionMstRecord.startTime, missionMstRecord.endTime);
}

/// <summary>What a group of event missions stands under.</summary>
public sealed class MissionTitleMstModel(MissionTitleMstRecord missionTitleMstRecord)
{
    public MissionTitleMstRecord missionTitleMstRecord { get; } = missionTitleMstRecord;
}

public sealed class MissionMstModelFactory()
    : ModelFactory<MissionMstModelFactory, MissionMstRecord, MissionMstModel>(static row => new(row));

public sealed class MissionTitleMstModelFactory()
    : ModelFactory<MissionTitleMstModelFactory, MissionTitleMstRecord, MissionTitleMstModel>(static row => new(row));

public sealed class MissionMstModelRepository() : MstModelRepository<MissionMstModelRepository, MissionMstRecord, MissionMstModel>(
    MissionMstModelFactory.Instance.Create!, static row => row.missionMstId)
{
    public MissionMstModel? GetByMissionMstId(int missionMstId) => Find(missionMstId);

    /// <summary>Of each running chain the step that is due, with the player's progress where there is any, and the chain's tab.</summary>
    public IEnumerable<(MissionMstModel Step, MissionDataModel? Progress, int Tab)> GetDueSteps(IEnumerable<MissionDataModel> progress)
    {
        // A lookup gives an empty sequence for an unknown key, so a chain that the player hasn't
        // begun needs no check of its own.
        var rows = progress.ToLookup(static row => row.MissionUniqueId);
        foreach (var chain in GetAll().GroupBy(static step => step.missionMstRecord.missionUniqueId))
        {
            var row = rows[chain.Key].FirstOrDefault();
            // Without progress the chain's first step is due, otherwise the one that the progress
            // row names. With steps 701 and 702, no row gives 701 and a row at 702 gives 702. A
            // row that names a step outside the chain gives null.
            var due = chain.FirstOrDefault(step => row == null || step.missionMstRecord.missionMstId == row.MissionMstId);
            // A chain whose due step is missing or out of its period is left out; no other step
            // takes its place. The tab comes from the first step, not the due one, and counts from
            // 0, so type 3 gives tab 2.
            if (due is { IsRunning: true }) yield return (due, row, chain.First().MissionType - 1);
        }
    }
}

public sealed class MissionTitleMstModelRepository()
    : MstModelRepository<MissionTitleMstModelRepository, MissionTitleMstRecord, MissionTitleMstModel>(
        MissionTitleMstModelFactory.Instance.Create!, static row => row.missionTitleMstId)
{
    [Spare] public MissionTitleMstModel? GetByMissionTitleMstId(int missionTitleMstId) => Find(missionTitleMstId);
}
