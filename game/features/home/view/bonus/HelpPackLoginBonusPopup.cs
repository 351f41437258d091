/*
 * Tells the player of a bought pack's crystals for the day. It stands apart from
 * BaseLoginBonusPopup and borrows only ShowMember from it. Show fills the texts, picks between the
 * popup's two states, then sets the frame and starts the pictures.
 */
using System.Globalization;
using Duzoru.AssetBundle.Object;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.MyPage;

/// <summary>The day's crystals of a pack that the player has bought, and how long it still pays.</summary>
public sealed class HelpPackLoginBonusPopup : PopupView, IReads<HelpPackLoginBonusPopupData>
{
    public const int IS_REPURCHASE = 1;

    const string LastDay = "このログインボーナスは今日で\n最後です!!「ショップ」の\n<color=\"#f3599f\">「スペシャルクリスタル購入」</color>\nから再度購入できますよ!!";

    [Authored] Node acceptance = null!, balloon = null!;
    [Authored] Image popupFrame = null!, itemIcon = null!, memberImage = null!;
    [Authored] Text lastdayText = null!, getCrystalText = null!, dateText = null!, cautionText = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Data of another type returns before base.Show, so neither the data nor the action is
        // passed on.
        if (data is not HelpPackLoginBonusPopupData pack) return;
        base.Show(container, data, action);
        SetData(pack);
        SetLastDayRepurchase(pack);
        // A null sprite keeps the template's frame; the crystal's picture below follows the same
        // rule.
        popupFrame.Sprite = pack.assetSprite ?? popupFrame.Sprite;
        Run(ObjectAssetLoader.Instance.LoadLSprite(ObjectAssetLoader.Type.Crystal, sprite => itemIcon.Sprite = sprite ?? itemIcon.Sprite));
        BaseLoginBonusPopup.ShowMember(pack.qiraMemberdMstList, pack.userModel.FavoriteQiraMember1, memberImage);
    }

    /// <summary>Through the scene's queue, which would otherwise wait for ever.</summary>
    public override void Close() => Get<HideHelpPackLoginBonusPopupButton>()!.OnPointerClick(World.Pointer);

    public void SetData(HelpPackLoginBonusPopupData data)
    {
        lastdayText.Content = LastDay;
        getCrystalText.Content = $"クリスタル × {data.amount}";
        dateText.Content = data.daysLeft;
        // The invariant culture keeps the slash, which other cultures may replace: 5 March gives
        // 03/05.
        cautionText.Content = $"※ログインボーナスの期限は{data.ticketEndDatetime.ToString("MM/dd", CultureInfo.InvariantCulture)}までです";
    }

    public void SetLastDayRepurchase(HelpPackLoginBonusPopupData data)
    {
        // 1 shows the balloon and hides acceptance and caution; any other value does the reverse.
        balloon.Active = data.allowNextPurchase == IS_REPURCHASE;
        acceptance.Active = cautionText.Node.Active = !balloon.Active;
    }
}
