using Duzoru.Data.Mission;
using Duzoru.Data.PresentBox;
using Duzoru.Net.Common;
using LumoCommon.Core.Local;
using Zephan.Http;
using static Duzoru.Net.Common.FeatureApi;

namespace Duzoru.Net.Http.Mission;

public sealed class MissionDataListReq() : AppReqBase
{
    public MissionDataListReq(List<int> missionMstIds) : this() => distributeMstId = [.. missionMstIds];

    /// <summary>The missions whose rewards are asked for.</summary>
    public int[] distributeMstId { get; set; } = [];
}

public sealed class MissionDataListRes : AppResBase
{
    public MissionDataRecord[]? missionDataRecordList { get; set; }
}

public sealed class CountUpDataTranferMissionReq : AppReqBase;

public sealed class CountUpDataTranferMissionRes : AppResBase;

/// <summary>The server counts missions; the player only looks, and collects.</summary>
public static class MissionApi
{
    public const string GetMissionDataUrl = "/api/mission/get_data";
    public const string RecieveMissionCompleteUrl = "/api/mission/get_mission_reward";
    public const string CountUpDataTransferMissionUrl = "/api/mission/count_up_data_transfer_mission";

    public sealed class CompletedMissionPresentRes : AppResBase
    {
        public bool success { get; set; }
        public string? message { get; set; }

        /// <summary>Where the chains that were asked about stand now.</summary>
        public MissionDataRecord[]? missionDataRecordList { get; set; }

        public PresentBoxValue? presentBoxValue { get; set; }
    }

    public static INubboAPI GetMissionDataList(Action<MissionDataListRes>? callback, Errors? onError) =>
        Post(GetMissionDataUrl, callback, onError, static answer => Rdb.Instance.Replace(answer.missionDataRecordList ?? []));

    /// <summary>The rewards go to the present box.</summary>
    public static INubboAPI CompletedMissionPresent(List<int> completedMissionList, Action<CompletedMissionPresentRes>? callback,
        Errors? onError) =>
        Post(RecieveMissionCompleteUrl, new MissionDataListReq(completedMissionList), callback, onError, static answer =>
        {
            Rdb.Instance.RegistrationDataAtLocalDB(answer);
            Kvs.Instance.SetDataRecursive(answer);
        });

    /// <summary>The player has a transfer code now, which is a mission of its own.</summary>
    public static INubboAPI CountUpDataTranferMission(Action<CountUpDataTranferMissionRes>? callback, Errors? onError) =>
        Post(CountUpDataTransferMissionUrl, new CountUpDataTranferMissionReq(), callback, onError);
}
