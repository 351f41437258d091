/*
 * Runs the calls for the spending alert's setting as steps that report to the handler.
 */
using HarkinGameLib;

namespace Zephan.Purchase;

/// <summary>Reads and changes the warning against spending much.</summary>
public sealed class PurchaseGameLibAlertSequence(IPurchaseGameLibAlertEventHandler eventHandler) : PurchaseGameLibSequence(eventHandler)
{
    public void GetPurchaseAlertSetting() => Step<PurchaseAlertSetting>(PurchaseGameLibAlertManager.QueryPurchaseAlertSetting,
        eventHandler.OnQueryPurchaseAlertSetting, eventHandler.OnQueryPurchaseAlertSettingFailure);

    /// <summary>
    /// The success callback carries no setting; a screen that wants the stored values asks for them
    /// with GetPurchaseAlertSetting.
    /// </summary>
    public void UpdatePurchaseAlertSetting(bool alert, double thresholdAmount) => Step(
        (done, failed) => PurchaseGameLibAlertManager.UpdatePurchaseAlertSetting(alert, thresholdAmount, done, failed),
        eventHandler.OnUpdatePurchaseAlertSetting, eventHandler.OnUpdatePurchaseAlertSettingFailure);
}
