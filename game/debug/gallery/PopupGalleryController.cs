/*
 * Fills the list on start with rows that open the shared popups, using sample data and the base
 * controller's own methods, as a scene of the game would. Most callbacks are null, since there's
 * nothing to do after closing. The pager is separate from the rows and reports its page changes
 * through the handler interface.
 */
using Duzoru.AssetBundle.Object;
using Duzoru.EventHandler.Common;
using Duzoru.View.Common;
using Duzoru.View.Common.Popup;
using Engine;

namespace Duzoru.Controller.Common;

/// <summary>Opens every popup that all scenes share, to look at and to try.</summary>
public sealed class PopupGalleryController : ListGalleryController, IPagingEventHandler
{
    [Authored] PagingPartsView pager = null!;

    protected override void OnStarted()
    {
        pager.SetData(5, isSkipButton: true, 1, isInputText: false);
        Add("お知らせ", () => OnShowOkPopup("練習、おつかれさまっす！", null, null));
        // The inner popup hangs on the second argument here and on the fourth in the next row, so
        // the two try different callbacks.
        Add("ポップアップの上に", () => OnShowConfirmPopup("もうひとつ開くっす？", () => OnShowOkPopup("開いたっす！", null, null), null, null));
        Add("もっと上に", () => OnShowConfirmPopup("この上に開くっす。", null, null, () => OnShowOkPopup("上に乗ったっす！", null, null)));
        Add("ご注意", () => OnShowDisclaimerPopup(null, null, null));
        // The sample numbers agree: 12,345 less 1,500 leaves 10,845.
        Add("お支払い", () => OnShowPopup("CommonPaymentConfirmPopup",
            new CommonPaymentConfirmPopupView.InitData("トリベルを10回引きます", false, "1,500 個", 12_345, 10_845, null, null), null));
        // The same popup takes two kinds of data, a plain number here and an object in the next
        // row.
        Add("アイテム", () => OnShowPopup("CommonItemDetailPopup", 1, null));
        Add("クリスタル", () => OnShowPopup("CommonItemDetailPopup", new CommonObjectDetailPopupData(ObjectAssetLoader.Type.Crystal), null));
        Add("通信エラー", () => OnShowErrorRetryPopup("サーバーへの接続に失敗しました\nリトライしますか？", static () => { }, isLock: false));
        Add("タイトルへ戻る", () => OnCommonBackToTopPopup("データの更新がありました\nタイトル画面に戻ります"));
        Add("メンテナンス", () => OnShowPopup(MaintenancePopupName, new MaintenancePopupView.InitData("12月26日 10:00～15:00", null), null));
        Add("バージョンアップ", OnForceUpdatePopup);
        Add("アカウント停止", () => OnShowBanPopup(isForeverBan: false));
        Add("ない画面へ", () => OnTransitionSceneStart("NoSuchScene"));
    }

    /// <summary>
    /// Hands the page straight back to the pager, as no content changes with it.
    /// </summary>
    public void ChangePage(int page) => pager.UpdatePageIndex(page);
}
