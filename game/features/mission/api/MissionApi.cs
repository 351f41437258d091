using Duzoru.Net.Common;
using Zephan.Http;

namespace Duzoru.Net.Http.Mission;

public static class MissionApi
{
    /// <summary>The player has a transfer code now, which is a mission of its own.</summary>
    public static INubboAPI CountUpDataTranferMission(Action<CommonRes?> callback, Action<IEnumerable<NubboResError>>? onError) =>
        AppMsgPackDataApi.Post("/api/mission/count_up_data_transfer_mission", callback, onError);
}
