/*
 * Holds the loading steps that follow a login, each a thin wrapper around a repository or a web
 * call. Where such a call hands over an error, it's dropped, and the caller learns only that the
 * step failed. The user, the config and the push settings are put where other code reads them
 * before onSuccess runs, so the next step can rely on them.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Model.Card;
using Duzoru.Model.Deck;
using Duzoru.Model.Penalty;
using Duzoru.Model.User;
using Duzoru.Net.Http.Coin;
using Duzoru.Net.Http.Config;
using Duzoru.Net.Http.Mst;
using Duzoru.Net.Http.Tips;
using Duzoru.Util;
using Engine;

namespace Duzoru.Model.Login;

// What is loaded after a login. Each step calls one of its two actions when it ends; only what came by this very call
// counts, never what an earlier player has left behind.
public sealed partial class LoginModel
{
    /// <summary>
    /// Has no yield of its own, so the log line is written at the call and not when the routine is
    /// first stepped.
    /// </summary>
    public IEnumerator AsyncGetMstData(Action onSuccess, Action onError)
    {
        Log.Debug("マスタデータのバージョンチェック");
        return MstUpdate.Run(onSuccess, _ => onError());
    }

    /// <summary>
    /// As an iterator it does nothing until it's stepped.
    /// </summary>
    public IEnumerator AsyncGetUserData(Action onSuccess, Action onError)
    {
        yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(user =>
        {
            // GameStatus reads this and is 0 until then, so it's set before onSuccess.
            userModel = user;
            onSuccess();
        }, _ => onError(), isBackgroundConnection: true);
    }

    [Spare]
    public IEnumerator AsyncGetDeckDetailData(Action onSuccess, Action onError) =>
        DeckDetailModelRepository.Instance.GetAllFromDownload(_ => onSuccess(), _ => onError(), isWithoutMask: true);

    [Spare]
    public IEnumerator AsyncGetCardData(Action onSuccess, Action onError) =>
        CardModelRepository.Instance.GetAllFromDownload(_ => onSuccess(), _ => onError(), isBlock: true);

    public IEnumerator AsyncGetConfig(Action onSuccess, Action onError) => ConfigApi.GetConfig(answer =>
    {
        // Set first, because onSuccess may lead to code that reads the config.
        LoadedConfig.SetLoadedConfig(answer);
        onSuccess();
    }, _ => onError());

    public IEnumerator AsyncGetCoin(Action onSuccess, Action onError) => CoinApi.Instance.GetCoinFromGameLib(onSuccess, onError);

    public IEnumerator AsyncGetTipsMstList(Action onSuccess, Action onError) => TipsApi.GetTipsMstList(_ => onSuccess(), _ => onError());

    public IEnumerator AsyncGetPenaltyUserData(Action onSuccess, Action onError)
    {
        yield return PenaltyModelRepository.Instance.GetPenaltyUserDataFromCacheOrDownload(_ => onSuccess(), _ => onError());
    }

    public IEnumerator AsyncGetPushNotificationConfig(Action onSuccess, Action onError) => ConfigApi.GetPushNotificationConfig(answer =>
    {
        // Kept in a static place; on failure whatever stood there stays.
        NotificationHelper.GetPushNotificationConfigRes = answer;
        onSuccess();
    }, _ => onError());
}
