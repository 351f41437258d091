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
        Add("おしらせ", () => OnShowOkPopup("れんしゅう、おつかれさまっす！", null, null));
        Add("ポップアップの上に", () => OnShowConfirmPopup("もうひとつ ひらくっす？", () => OnShowOkPopup("ひらいたっす！", null, null), null, null));
        Add("もっと上に", () => OnShowConfirmPopup("この上に ひらくっす。", null, null, () => OnShowOkPopup("上に のったっす！", null, null)));
        Add("ごちゅうい", () => OnShowDisclaimerPopup(null, null, null));
        Add("おしはらい", () => OnShowPopup("CommonPaymentConfirmPopup",
            new CommonPaymentConfirmPopupView.InitData("トリベルを 10回 引きます", false, "1,500 こ", 12_345, 10_845, null, null), null));
        Add("アイテム", () => OnShowPopup("CommonItemDetailPopup", 1, null));
        Add("クリスタル", () => OnShowPopup("CommonItemDetailPopup", new CommonObjectDetailPopupData(ObjectAssetLoader.Type.Crystal), null));
        Add("通信エラー", () => OnShowErrorRetryPopup("サーバーへの接続に失敗しました\nリトライしますか？", static () => { }, isLock: false));
        Add("タイトルへ もどる", () => OnCommonBackToTopPopup("データの更新がありました\nタイトル画面に戻ります"));
        Add("メンテナンス", () => OnShowPopup(MaintenancePopupName, new MaintenancePopupView.InitData("12月26日 10:00～15:00", null), null));
        Add("バージョンアップ", OnForceUpdatePopup);
        Add("アカウント停止", () => OnShowBanPopup(isForeverBan: false));
        Add("ない画面へ", () => OnTransitionSceneStart("NoSuchScene"));
    }

    public void ChangePage(int page) => pager.UpdatePageIndex(page);
}
