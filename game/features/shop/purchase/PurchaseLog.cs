/*
 * Writes failures and the alert setting to the log.
 */
using System.Runtime.CompilerServices;
using Engine;
using HarkinGameLib;
using Zephan.GameLib;

namespace Zephan.Purchase;

static class PurchaseLog
{
    /// <summary>
    /// The compiler fills in the calling method's name, so callers leave the second argument out.
    /// </summary>
    public static void Failed(GameLibErrorModel error, [CallerMemberName] string answer = "") =>
        Log.Warning($"[{error.paymentError.ErrorCode}]{answer}: {error.reason}");

    public static void Told(PurchaseAlertSetting setting) =>
        Log.Info($"OnQueryPurchaseAlertSetting: {(setting.AlertPurchase ? "設定中" : "未設定中")},  設定額 : {setting.ThresholdAmount}");
}
