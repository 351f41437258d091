/*
 * Requests player data from one address in two ways: without a user id for the player's own
 * record, which replaces the stored one before the callback runs, and with an id for another
 * player's, which goes straight to the callback.
 */
using Duzoru.Data.User;
using Duzoru.Net.Common;
using LumoCommon.Core.Local;
using Zephan.Http;

namespace Duzoru.Net.Http.User;

public sealed class UserDataReq : AppReqBase
{
    public int userId { get; set; }
}

public sealed class UserDataRes : AppResBase
{
    public UserDataRecord? userData { get; set; }
}

public static class UserApi
{
    const string GetUserDataUrl = "/api/user/get_user_data";

    /// <summary>The player's own data, which replace the stored ones.</summary>
    public static INubboAPI GetUserData(Action<UserDataRes?>? callback, Errors? onError,
        bool isBackgroundConnection = false) =>
        AppMsgPackDataApi.Post<UserDataRes>(GetUserDataUrl, answer =>
        {
            // The old row has to go before the answer is stored, or the deletion would take the
            // new one too.
            Rdb.Instance.DeleteAll<UserDataRecord>();
            Rdb.Instance.RegistrationDataAtLocalDB(answer);
            callback?.Invoke(answer);
        }, onError, isWithoutMask: isBackgroundConnection);

    /// <summary>Somebody else's; nothing is stored.</summary>
    public static INubboAPI GetUserData(int userId, Action<UserDataRes?> callback, Errors? onError) =>
        AppMsgPackDataApi.Post(GetUserDataUrl, new UserDataReq { userId = userId }, callback, onError);
}
