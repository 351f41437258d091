/*
 * Lets the player choose how many times to make one trade. SetPopUpUI takes the offer and the
 * medals held and starts at 1; after that each button ends in Choose, which limits the count and
 * refreshes the numbers and buttons. MedalTradeConfirmButton reads the result from the popup above
 * it and asks its handler for the confirmation popup.
 */
using Duzoru.Config;
using Duzoru.Config.MedalTrade;
using Duzoru.EventHandler.MedalTrade;
using Duzoru.Model.MedalTrade;
using Duzoru.View.Common;
using Duzoru.View.Shop;
using Engine;

namespace Duzoru.View.MedalTrade;

/// <summary>Asks how many trades: no more than can be paid, are left, or fit into one request.</summary>
public class MedalTradePopupParts : PopupView
{
    public enum ShowDescription { Show = 0, None = 1 }

    [Authored] Text contentNameText = null!, possesNumText = null!, requireNumText = null!, countNumText = null!;
    [Authored] Text afterNumText = null!, noticeText = null!;
    [Authored] Image contentImage = null!, requiredMedalImage = null!;
    [Authored] ButtonTwins oKButton = null!, tradePopupPlusButton = null!, tradePopupMinusButton = null!, tradePopupAllButton = null!;
    /// <summary>
    /// Set in the layout: Show adds the description and rarity to the name, None leaves the name
    /// alone.
    /// </summary>
    [Authored] ShowDescription showDescription;

    int remainTradeNum, possesNum, requiredNum;

    public int MedalTradeMstId { get; private set; }
    public int Count { get; private set; } = 1;
    public Image ContentImage => contentImage;
    public Image MedalImage => requiredMedalImage;

    /// <summary>
    /// The smallest of three limits. With 25 medals, a price of 10 and 5 trades left, 25 / 10 gives
    /// 2, so 2 is the most if the config allows it. Math.Max keeps a price of 0 from dividing by
    /// zero.
    /// </summary>
    int Most => Math.Min(Math.Min(remainTradeNum, LoadedConfig.MaxMedalTradeNum), possesNum / Math.Max(requiredNum, 1));

    public void SetMedalTradeMstId(int id) => MedalTradeMstId = id;

    public virtual void SetPopUpUI(MedalTradeModel model, int medalNum, Sprite? image, Sprite? useMedalImage)
    {
        SetMedalTradeMstId(model.MedalTradeMstId);
        remainTradeNum = model.RemainTradeNum;
        possesNum = medalNum;
        requiredNum = model.RequiredNum;
        contentImage.Fit(image);
        requiredMedalImage.Fit(useMedalImage);
        contentNameText.Content = showDescription == ShowDescription.Show ? $"{model.Description}{model.Name} ★{model.Rarity}" : model.Name;
        possesNumText.Content = possesNum.Grouped();
        requireNumText.Content = $"必要{model.UseMedalItemName}：{requiredNum.Grouped()}";
        noticeText.Content = MedalTradeConfig.MedalTradeNoticeText.Filled(LoadedConfig.MaxMedalTradeNum);
        // Runs last, since Most and the texts depend on the numbers stored above.
        Choose(1);
    }

    public void Increase() => Choose(Count + 1);
    /// <summary>
    /// Never asks for less than 1, but Choose still lowers that to 0 if no trade is possible.
    /// </summary>
    public void Decrease() => Choose(Math.Max(Count - 1, 1));
    public void All() => Choose(Most);

    /// <summary>
    /// Tests the next trade, not the present count: at 2 trades of 10 medals, 30 must be held.
    /// </summary>
    public bool IsMoreCanTrade(int possesNum, int necessaryNum) =>
        possesNum > 0 && Count < LoadedConfig.MaxMedalTradeNum && possesNum >= necessaryNum * (Count + 1);

    /// <summary>
    /// Adds the check on trades left, which IsMoreCanTrade doesn't make. Plus and "all" share one
    /// condition, as both only raise the count.
    /// </summary>
    public void ButtonStateCheck(bool isMoreCanTrade)
    {
        tradePopupPlusButton.Switch(isMoreCanTrade && Count < remainTradeNum);
        tradePopupAllButton.Switch(isMoreCanTrade && Count < remainTradeNum);
    }

    void Choose(int count)
    {
        // Falls to 0 when nothing can be traded, which turns OK off below.
        Count = Math.Min(count, Most);
        ButtonStateCheck(IsMoreCanTrade(possesNum, requiredNum));
        tradePopupMinusButton.Switch(Count > 1);
        oKButton.Switch(Count > 0);
        countNumText.Content = Count.Grouped();
        afterNumText.Content = (possesNum - requiredNum * Count).Grouped();
    }
}

public sealed class LongPressCountButton : RepeatingButton;

public sealed class MedalTradeConfirmButton : BaseButton<IMedalTradeEventHandler>
{
    public override void Execute(IMedalTradeEventHandler controller)
    {
        // The popup is the one source of the id, the count and the medal picture, so the button
        // must lie below it.
        var choice = Node.FindUp<MedalTradePopupParts>()!;
        controller.OnShowConfirmPopup("MedalTradeBuyPopup", choice.MedalTradeMstId, choice.Count, choice.MedalImage.Sprite);
    }
}
