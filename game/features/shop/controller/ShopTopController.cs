/*
 * Runs the shop's front scene: loads counts and terms, sets the badges, comes in and opens the
 * popup it was asked for. OnShowPopup is the crossing from which items, card expansion and crystal
 * purchases go their ways. Load must have run before the first two, as it fills the offers and the
 * expansion's price and limits. Purchases of items and of card room share onWorkFlag, Paid and
 * Refused, so both renew the player and free the flag in the same way.
 */
using System.Collections;
using Duzoru.Config.Shop;
using Duzoru.Controller.Coin;
using Duzoru.Data.Shop;
using Duzoru.Data.User;
using Duzoru.Model.Shop;
using Duzoru.Model.User;
using Duzoru.Net.Http.Shop;
using Duzoru.View.Common;
using Duzoru.View.Common.Footer;
using Duzoru.View.Shop;
using Engine;
using LumoCommon.Core.Local;
using LumoCommon.Manager.Sound;
using Zephan.Http;
using Zephan.Http.Util;
using static Duzoru.Config.Shop.ShopConfig;

namespace Duzoru.Controller.Shop;

/// <summary>The stall: items, crystals, the daily pack and room for cards.</summary>
public sealed partial class ShopTopController : ShopSceneController
{
    /// <param name="popupName">Opened when the shop stands.</param>
    public sealed record InitialData(string? popupName) : BaseInitialData;

    const int entryVoiceId = 30;
    const string ExpansionEntry = "ShopCardConfirmParts";

    static readonly Popup<ShopCalcConfirmDialogPopupView.InitData> ExpansionQuestion = new("ShopCalcConfirmDialog");
    static readonly Popup<ShopCalcResultDialogPopupView.InitData> ExpansionResult = new("ShopCalcResultDialog");

    [Authored] Node itemShopNewBadge = null!;
    [Authored] Node crystalBadge = null!;
    [Authored] PurchaseControllerExtension extension = null!;
    [Authored] SoundPlayData expandSound = null!;

    InitialData? initialData;
    /// <summary>
    /// The terms of the expansion: its price in crystals, the slots added by one purchase and the
    /// highest size allowed. Load sets them from the server's answer.
    /// </summary>
    int expandCardPrice, expandCardNum, expandMaxCardNum;

    /// <summary>From the request of a purchase until its result stands.</summary>
    bool onWorkFlag;

    /// <summary>
    /// Data of another kind becomes null, and the shop then opens without a popup.
    /// </summary>
    public override void Initialize(BaseInitialData data) => initialData = data as InitialData;

    public override void OnShowPopup(string pagePopupName, Action? action)
    {
        // The names handled here are tried first, then the extension's, and what neither knows
        // goes to the base class. A new popup of the shop needs its branch before that last one.
        if (pagePopupName == ItemList.Name) OpenItemList();
        else if (pagePopupName == ExpansionEntry) AskForExpansion();
        else if (!extension.TryOpen(pagePopupName)) base.OnShowPopup(pagePopupName, action);
        // Comes after the popup was asked for, and just while the badge is up, so the setting
        // isn't written again at each visit.
        if (pagePopupName == PurchaseControllerExtension.Packs.Name && crystalBadge.Active) TakeBadgeDown();
    }

    protected override IEnumerator Load()
    {
        ItemShopCountDataRecord[]? counts = null;
        ExpandMaxCardConfigValue? terms = null;
        // Both requests start before the wait, so neither holds up the other. Missing values
        // become empty ones, because a null would leave the wait below without an end.
        ShopApi.GetItemShopCountInfo(answer => counts = answer.itemShopCountDataList ?? [], GiveUp);
        ShopApi.GetExpandCardConfig(answer => terms = answer.expandMaxCardInfo ?? new(), GiveUp);
        yield return Wait.Until(() => counts != null && terms != null);

        expandCardPrice = terms!.expandMaxCardPrice;
        expandCardNum = terms.expandMaxCardNum;
        expandMaxCardNum = terms.maxCardNumLimit;
        // One reading of the server's clock serves for the whole selection of offers.
        itemShopDataModelCoinList =
            ItemShopDataModelRepository.Instance.GetItemShopDataModelList(counts!, PaymentType.Coin, ServerTime.Now);
        itemShopNewBadge.Active = IsNewItemShop(itemShopDataModelCoinList);
        // Shown until seven days after the tutorial: finished on a Monday at 10:00, it lasts
        // through the next Monday at 10:00, unless isWatchShop was stored before.
        crystalBadge.Active = ShopConfig.HasBadge(userModel);
        StartTransitionInAnimation();
        Greet(userModel.FavoriteQiraMember1, entryVoiceId);
        // Last, because the popup needs the offers and terms set above. A null or empty name opens
        // nothing.
        if (initialData?.popupName is { Length: > 0 } popupName) OnShowPopup(popupName, null);
    }

    /// <summary>
    /// The stored setting keeps the badge away on later visits; the two lines after it take it down
    /// at once, here and in the footer.
    /// </summary>
    void TakeBadgeDown()
    {
        Kvs.Instance.SetData(new ShopSettingValue { isWatchShop = true });
        crystalBadge.Active = false;
        FooterCanvas.Instance?.SetShopBadgeActive(false);
    }

    /// <summary>
    /// Checks the price before the room, so a player short of both hears about the crystals. With 5
    /// slots for each purchase and a limit of 100, a size of 95 may still grow, while 96 is
    /// refused.
    /// </summary>
    void AskForExpansion()
    {
        if (onWorkFlag) return;
        var (crystals, size) = (userModel.Coin, userModel.MaxCard);
        if (crystals < expandCardPrice) Say(CoinErrorMessage);
        else if (size + expandCardNum > expandMaxCardNum) Say(ExpandCardErrorMessage);
        else
            Open(ExpansionQuestion, new(ExpandCardConfirmMessage.Filled(expandCardPrice.Grouped(), expandCardNum),
                ExpandCardCautionMessage.Filled(expandMaxCardNum.Grouped()), PaymentType.Coin, crystals, crystals - expandCardPrice,
                size, size + expandCardNum, Expand));
    }

    void Expand()
    {
        // Has to be read before the request: Paid replaces userModel, and the result shows the old
        // size beside the new one.
        var before = userModel.MaxCard;
        onWorkFlag = true;
        ShopApi.ExpandMaxCardNum(answer =>
        {
            if (!Paid(answer.userData, expandSound)) return;
            Open(ExpansionResult, new(answer.message ?? "", ExpendType.Card, before, userModel.MaxCard), () => onWorkFlag = false);
        }, Refused);
    }

    /// <returns>Whether the player is still here to be told.</returns>
    bool Paid(UserDataRecord? user, SoundPlayData sound)
    {
        // Without a usable record the player known so far stays, so userModel doesn't become null.
        // This and the sound come before the check whether the scene still lives.
        userModel = UserModelRepository.Instance.GetByRecord(user) ?? userModel;
        SoundManager.Instance?.Play(sound);
        return this.IsAlive();
    }

    void Refused(IEnumerable<NubboResError> errors)
    {
        // No result popup follows a refusal, so the flag has to be cleared here, or the shop would
        // take no further purchase.
        onWorkFlag = false;
        OnShowErrorPopup(errors);
    }
}
