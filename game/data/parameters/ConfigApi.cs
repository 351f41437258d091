using Duzoru.Net.Common;
using LumoCommon.Core.Local;
using Zephan.Http;
using Zephan.Records;

namespace Duzoru.Net.Http.Config;

public static class ConfigApi
{
    public static INubboAPI GetConfig(Action<GetConfigRes?>? callback, Errors? onError) =>
        AppMsgPackDataApi.Post<GetConfigRes>("/api/config/get_config", answer =>
        {
            Kvs.Instance.SetDataRecursive(answer);
            callback?.Invoke(answer);
        }, onError, isWithoutMask: true);

    public static INubboAPI GetPushNotificationConfig(Action<GetPushNotificationConfigRes?> callback,
        Errors? onError) =>
        AppMsgPackDataApi.Post("/api/user_config/get_user_config", callback, onError, isWithoutMask: true);

    public static INubboAPI UpdatePushNotificationConfig(GetPushNotificationConfigRes settings, Action<CommonRes?> callback,
        Errors? onError)
    {
        var switches = new ColumnNameList();
        switches.TakeAll(settings);
        var request = new UpdatePushNotificationConfigReq { columnNameList = switches };
        return AppMsgPackDataApi.Post("/api/user_config/update_user_config", request, callback, onError);
    }
}
