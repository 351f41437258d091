using Duzoru.Data.User;
using Duzoru.Net.Common;
using LumoCommon.Core.Local;
using Zephan.Http;

namespace Duzoru.Net.Http.Profile;

public static class ProfileApi
{
    public sealed class GetUserNameChangeLogListRes : AppResBase
    {
        public UserNameChangeLogRecord[]? userNameChangeLogList { get; set; }
    }

    public static INubboAPI GetUserNameChangeLogList(Action<GetUserNameChangeLogListRes?> callback, Action<IEnumerable<NubboResError>>? onError = null) =>
        AppMsgPackDataApi.Post<GetUserNameChangeLogListRes>("/api/profile/get_user_name_change_data_list", answer =>
        {
            Rdb.Instance.DeleteAll<UserNameChangeLogRecord>();
            Rdb.Instance.RegistrationDataAtLocalDB(answer);
            callback(answer);
        }, onError);
}
