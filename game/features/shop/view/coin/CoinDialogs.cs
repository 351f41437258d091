/*
 * Shows the popups around buying coins, from the birthday check to the new balance and the
 * spending warning. Those that override Show unpack their own InitialData, fill in their texts and
 * open through the base class. The spending warning is also an event handler: it sends its
 * requests through a PurchaseGameLibAlertSequence that reports back to the dialog itself.
 */
using System.Globalization;
using Duzoru.Config.Shop;
using Duzoru.View.Common;
using Engine;
using HarkinGameLib;
using LumoCommon.Manager.Sound;
using Zephan.GameLib;
using Zephan.Purchase;

namespace Duzoru.View.Coin;

public sealed class CoinAgeRegistrateDialogView : PopupView
{
    public sealed record InitialData;
}

public sealed class CoinBirthdayConfirmDialogView : PopupView
{
    public sealed record InitialData(DateTime birthday, bool isMinor);

    [Authored] CoinBirthdayConfirmOkButton coinBirthdayConfirmOkButton = null!;
    [Authored] Text birthdayText = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Data of another type, or null, returns before base.Show, so the dialog doesn't open and
        // action isn't handed on.
        if (data is not InitialData(var birthday, var isMinor)) return;
        coinBirthdayConfirmOkButton.SetData(birthday, isMinor);
        // The invariant culture keeps the year Gregorian on devices whose calendar counts eras.
        // Single M and d write no leading zero, so April is 4月.
        birthdayText.Content = birthday.ToString("yyyy年M月d日", CultureInfo.InvariantCulture);
        base.Show(container, data, action);
    }
}

public sealed class CoinBuyCautionDialogView : PopupView
{
    public sealed record InitialData(Product product, string cautionMessage);

    [Authored] CoinBuyCautionButton coinBuyCautionButton = null!;
    [Authored] Text bodyText = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitialData(var product, var caution)) return;
        coinBuyCautionButton.SetProduct(product);
        // An empty caution leaves the text that bodyText already holds.
        if (!string.IsNullOrEmpty(caution)) bodyText.Content = caution;
        base.Show(container, data, action);
    }
}

/// <summary>A pack and its price: for the parents' consent, and for the last question.</summary>
public sealed class CoinCalcConfirmDialogView : PopupView
{
    public sealed record InitialData(Product product);

    [Authored] Text itemName = null!, itemDescription = null!, itemPrice = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitialData(var product)) return;
        // Free coins are named when there is at least one: 100 paid and 0 free give (有償分100個), 100
        // and 20 give (有償分100個 ＋ 無償分20個).
        var amounts = product.getFree() < 1 ? "(有償分{0}個)" : "(有償分{0}個 ＋ 無償分{1}個)";
        itemName.Content = product.getName()?.Replace('星', '★') ?? "";
        itemDescription.Content = amounts.Filled(product.getCharge().Grouped(), product.getFree().Grouped());
        // The service has formatted the price already, currency included, so it gets a colour and
        // no grouping.
        itemPrice.Content = $"<color=#FFF600FF>{product.getFormattedPrice()}</color>";
        base.Show(container, data, action);
    }
}

/// <summary>The crystals pour into their jar while the balance counts up.</summary>
public sealed class CoinAfterBuyDialogView : PopupView
{
    public sealed record InitialData(int beforeBalance, int afterBalance);

    const float PouringSeconds = 1.8f;

    [Authored] Text beforeRemainCoinText = null!;
    [Authored] CountUpText afterRemainCoinText = null!;
    [Authored] SoundPlayData chime = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitialData(var before, var after)) return;
        base.Show(container, data, action);
        (beforeRemainCoinText.Content, afterRemainCoinText.Value) = (before.Grouped(), before);
        // Needs the old balance set as Value just before, so that the number climbs from it, say
        // from 100 to 150.
        afterRemainCoinText.CountTo(after, PouringSeconds);
        SoundManager.Instance?.Play(chime);
    }
}

/// <summary>Warns an adult who spends much in one month, and lets her switch that warning off.</summary>
public sealed class CoinTooMuchDialogView : PopupView, IPurchaseGameLibAlertEventHandler
{
    public sealed record InitialData;

    [Authored] Toggle IsSetAlert = null!;

    /// <summary>
    /// Made on first use, because a field initializer can't refer to this.
    /// </summary>
    PurchaseGameLibAlertSequence sequence => field ??= new(this);

    public override void DoShow(Node container, Action? action)
    {
        // The answer ends in the log, through OnQueryPurchaseAlertSetting; it doesn't move the
        // toggle.
        sequence.GetPurchaseAlertSetting();
        base.DoShow(container, action);
    }

    /// <summary>
    /// The toggle says "no more warnings", so its value is turned round: ticked sends false,
    /// unticked sends true. The threshold goes out as 0 either way.
    /// </summary>
    public void OnAlertSetExecClick() => sequence.UpdatePurchaseAlertSetting(!IsSetAlert.On, 0);

    public void OnProcessStart() { }
    /// <summary>
    /// Step leaves it to the handler to run the action. There is no busy sign to clear first, so it
    /// runs at once.
    /// </summary>
    public void OnProcessFinished(Action action) => action();
    public void OnQueryPurchaseAlertSetting(PurchaseAlertSetting setting) => PurchaseLog.Told(setting);
    public void OnUpdatePurchaseAlertSetting() => Log.Info("OnUpdatePurchaseAlertSetting");
    public void OnQueryPurchaseAlertSettingFailure(GameLibErrorModel error) => PurchaseLog.Failed(error);
    public void OnUpdatePurchaseAlertSettingFailure(GameLibErrorModel error) => PurchaseLog.Failed(error);
}
