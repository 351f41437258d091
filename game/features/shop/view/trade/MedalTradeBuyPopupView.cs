/*
 * Shows what a chosen number of trades will cost and what is left, then waits for the player's
 * yes. Show keeps the offer's id and the count in properties, and MedalTradeTradeButton reads them
 * from the popup above it when clicked.
 */
using Duzoru.EventHandler.MedalTrade;
using Duzoru.View.Common;
using Duzoru.View.Shop;
using Engine;

namespace Duzoru.View.MedalTrade;

/// <summary>The last question before a trade.</summary>
public sealed class MedalTradeBuyPopupView : PopupView
{
    /// <param name="medalNum">Held.</param>
    /// <param name="requiredNum">For all the trades together.</param>
    public sealed record MedalTradeBuyPopupViewData(int medalTradeMstId, string message, Sprite? PossesMedalImage, int count, int medalNum,
        int requiredNum, string requiredMedalName, Action? action);

    [Authored] Text messageText = null!, possesNumText = null!, afterNumText = null!, requireMedalNameText = null!;
    [Authored] Image possesMedalImage = null!;
    [Authored] ButtonTwins okButton = null!;

    public int MedalTradeMstId { get; private set; }
    public int TradeCount { get; private set; }

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not MedalTradeBuyPopupViewData trade) return;
        // Kept for the trade button, which has no data of its own.
        MedalTradeMstId = trade.medalTradeMstId;
        TradeCount = trade.count;
        messageText.Content = trade.message;
        requireMedalNameText.Content = $"消費{trade.requiredMedalName}:{trade.requiredNum}";
        possesNumText.Content = trade.medalNum.Grouped();
        // requiredNum is already the total, so it isn't multiplied by the count. With 30 held and
        // 20 required, 10 are left.
        afterNumText.Content = (trade.medalNum - trade.requiredNum).Grouped();
        // Holding exactly the required number is enough.
        okButton.Switch(trade.medalNum >= trade.requiredNum);
        base.Show(container, data, action);
        possesMedalImage.Fit(trade.PossesMedalImage);
    }
}

public sealed class MedalTradeTradeButton : BaseButton<IMedalTradeEventHandler>
{
    public override void Execute(IMedalTradeEventHandler controller)
    {
        // Needs a MedalTradeBuyPopupView above it; without one the click fails on null.
        var question = Node.FindUp<MedalTradeBuyPopupView>()!;
        controller.OnTradeButton(question.MedalTradeMstId, question.TradeCount);
    }
}
