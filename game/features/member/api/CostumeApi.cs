/*
 * Fetches the player's costumes and changes the one worn. Both calls write the answer to Rdb
 * before they invoke the callback, so the callback can already read the new state there.
 */
using Duzoru.Data.Costume;
using Duzoru.Data.User;
using Duzoru.Net.Common;
using LumoCommon.Core.Local;
using Zephan.Http;

namespace Duzoru.Net.Http.Costume;

public static class CostumeApi
{
    const string GetCostumeDataListUrl = "/api/costume/get_costume_data_list";
    const string SetCostumeDataUrl = "/api/costume/set_costume_data";

    public sealed class CostumeDataRes : AppResBase
    {
        public CostumeDataRecord[]? costumeDataList { get; set; }
    }

    public sealed class SetCostumeDataReq : AppReqBase
    {
        public int costumeMstId { get; set; }
    }

    public sealed class SetCostumeDataRes : AppResBase
    {
        public bool success { get; set; }
        public string? message { get; set; }
        public UserDataRecord? userData { get; set; }
    }

    public static INubboAPI GetCostumeDataList(Action<CostumeDataRes?>? callback, Errors? onError) =>
        AppMsgPackDataApi.Post<CostumeDataRes>(GetCostumeDataListUrl, answer =>
        {
            // A missing answer or list is treated as an empty list, and the callback still gets
            // the answer as it came.
            Rdb.Instance.Replace(answer?.costumeDataList ?? []);
            callback?.Invoke(answer);
        }, onError);

    /// <summary>Wears another costume. A refusal comes with a message and changes nothing.</summary>
    public static INubboAPI SetCostumeData(int costumeMstId, Action<SetCostumeDataRes?>? callback,
        Errors? onError) =>
        AppMsgPackDataApi.Post<SetCostumeDataReq, SetCostumeDataRes>(SetCostumeDataUrl, new() { costumeMstId = costumeMstId }, answer =>
        {
            // Stored only if the answer is there, reports success and carries user data. The
            // callback runs in every case, so the caller has to look at success itself.
            if (answer is { success: true, userData: { } user }) Rdb.Instance.Replace([user]);
            callback?.Invoke(answer);
        }, onError);
}
