using Duzoru.Net.Common;
using Zephan.Http;

namespace Duzoru.Net.Http.Maintenance;

public static class MaintenanceApi
{
    public sealed class MaintenanceRes : AppResBase
    {
        public bool isMaintenance { get; set; }
    }

    public static INubboAPI IsMaintenance(Action<MaintenanceRes> callback, Errors? onError) =>
        AppMsgPackDataApi.Post<MaintenanceRes>("/api/maintenance/is_maintenance", answer => callback(answer!), onError);
}
