/*
 * Lets the player switch the monthly spending warning off. Opening the popup asks the service for
 * the current setting, and OnAlertSetExecClick sends the new one; both go through one sequence
 * that reports back to this view. Answers and failures are logged.
 */
using Duzoru.View.Common;
using Engine;
using HarkinGameLib;
using Zephan.GameLib;
using Zephan.Purchase;

namespace Duzoru.View.Coin;

/// <summary>Warns an adult who spends much in one month, and lets her switch that warning off.</summary>
public sealed class CoinTooMuchDialogView : PopupView, IPurchaseGameLibAlertEventHandler
{
    public sealed record InitialData;

    [Authored] Toggle IsSetAlert = null!;

    /// <summary>
    /// Created on first use, because a field initializer cannot pass this.
    /// </summary>
    PurchaseGameLibAlertSequence sequence => field ??= new(this);

    public override void DoShow(Node container, Action? action)
    {
        sequence.GetPurchaseAlertSetting();
        base.DoShow(container, action);
    }

    /// <summary>
    /// The toggle means "do not warn", so its value is inverted: ticked sends false, unticked sends
    /// true.
    /// </summary>
    public void OnAlertSetExecClick() => sequence.UpdatePurchaseAlertSetting(!IsSetAlert.On, 0);

    public void OnProcessStart() { }
    /// <summary>
    /// Has to run the step it is given, or the sequence would stop there.
    /// </summary>
    public void OnProcessFinished(Action action) => action();
    public void OnQueryPurchaseAlertSetting(PurchaseAlertSetting setting) => PurchaseLog.Told(setting);
    public void OnUpdatePurchaseAlertSetting() => Log.Info("OnUpdatePurchaseAlertSetting");
    public void OnQueryPurchaseAlertSettingFailure(GameLibErrorModel error) => PurchaseLog.Failed(error);
    public void OnUpdatePurchaseAlertSettingFailure(GameLibErrorModel error) => PurchaseLog.Failed(error);
}
