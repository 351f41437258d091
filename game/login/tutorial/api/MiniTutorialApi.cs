/*
 * Fetches the tips of a mini tutorial, and reads or updates the record of those the player has
 * finished. The tip lists go straight to the caller. The two calls that bring a
 * UserMiniTutorialDataRecord put it into the local database first and only then call back, so a
 * callback that reads the database finds the new record.
 */
using Duzoru.Data.Mst;
using Duzoru.Data.PresentBox;
using Duzoru.Data.Tutorial;
using Duzoru.Net.Common;
using LumoCommon.Core.Local;
using Zephan.Http;

namespace Duzoru.Net.Http.Tutorial;

/// <summary>The first explanations of each screen, and which of them the player has seen.</summary>
public static class MiniTutorialApi
{
    public sealed class GetMiniTutorialTipsMstListReq : AppReqBase
    {
        public int miniTutorialMstId { get; set; }
    }

    public sealed class GetMiniTutorialTipsMstListRes : AppResBase
    {
        public MiniTutorialTipsMstRecord[]? miniTutorialTipsMstList { get; set; }
    }

    public sealed class GetUserMiniTutorialDataRes : AppResBase
    {
        public UserMiniTutorialDataRecord? userMiniTutorialData { get; set; }
    }

    public sealed class FinishMiniTutorialReq : AppReqBase
    {
        public int miniTutorialMstId { get; set; }
    }

    public sealed class FinishMiniTutorialRes : AppResBase
    {
        public bool success { get; set; }
        public string? message { get; set; }
        public UserMiniTutorialDataRecord? userMiniTutorialData { get; set; }
        public PresentBoxValue? presentBoxValue { get; set; }
    }

    public static INubboAPI GetMiniTutorialTipsMstList(int miniTutorialMstId, Action<GetMiniTutorialTipsMstListRes?> callback,
        Errors? onError) =>
        AppMsgPackDataApi.Post("/api/tutorial/get_mini_tutorial_tips_mst_list",
            new GetMiniTutorialTipsMstListReq { miniTutorialMstId = miniTutorialMstId }, callback, onError);

    /// <summary>
    /// Sends no id, unlike the call above, but answers with the same type, so callers can treat
    /// both lists alike.
    /// </summary>
    public static INubboAPI GetGvgMiniTutorialTipsMstList(Action<GetMiniTutorialTipsMstListRes?> callback,
        Errors? onError) =>
        AppMsgPackDataApi.Post("/api/tutorial/get_gvg_mini_tutorial_tips_mst_list", callback, onError);

    public static INubboAPI GetUserMiniTutorialData(Action<GetUserMiniTutorialDataRes?>? callback,
        Errors? onError) =>
        AppMsgPackDataApi.Post<GetUserMiniTutorialDataRes>("/api/tutorial/get_user_mini_tutorial_data", answer =>
        {
            // Runs even when the caller gave no callback, so the call can serve just to refresh
            // the stored record.
            Replace(answer?.userMiniTutorialData);
            callback?.Invoke(answer);
        }, onError);

    public static INubboAPI FinishMiniTutorial(int miniTutorialMstId, Action<FinishMiniTutorialRes?>? callback,
        Errors? onError) =>
        AppMsgPackDataApi.Post<FinishMiniTutorialReq, FinishMiniTutorialRes>("/api/tutorial/finish_mini_tutorial",
            new() { miniTutorialMstId = miniTutorialMstId }, answer =>
            {
                // An answer without success leaves the database and the present box value as they
                // were. It still reaches the callback, which has to look at success and message
                // itself.
                if (answer is { success: true })
                {
                    Replace(answer.userMiniTutorialData);
                    // The present box value comes with the same answer and is stored before the
                    // callback too.
                    Kvs.Instance.SetData(answer.presentBoxValue);
                }
                callback?.Invoke(answer);
            }, onError);

    static void Replace(UserMiniTutorialDataRecord? finished)
    {
        // An answer without a record keeps the one already stored.
        if (finished != null) Rdb.Instance.Replace([finished]);
    }
}
