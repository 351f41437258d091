/*
 * Passes questions about the account on to Payment and hands out the player's number as text.
 */
using HarkinGameLib;
using Zephan.GameLib.Login;

namespace Zephan.GameLib;

/// <summary>The account at a glance.</summary>
public static class GameLibAccount
{
    public static bool IsDeviceChanged() => Payment.isDeviceChanged();
    public static bool IsAuthorized() => Payment.isAuthorized();
    /// <summary>
    /// Resets Payment alone; GameLibLoginSequence.ResetAuthorization also clears the moderation's
    /// restrictions and NubboUserInfo.
    /// </summary>
    public static void ResetAuthorization() => Payment.resetAuthorization();

    /// <summary>
    /// The text is empty when the answer holds no number.
    /// </summary>
    public static void GetXuid(Action<string> onSuccess, Action<int, string> onFailure) =>
        Payment.queryXuid(xuid => onSuccess(xuid.getXuid()), onFailure);

    public static void GetXuidWithRetry(Action<string> onSuccess, Action<int, string> onFailure)
    {
        var retryCount = DefaultContainer.Resolve<IGameLibLoginConfig>().XuidRetryCount;
        Payment.queryXUserIdWithRetry(xuid => onSuccess(xuid.getXuid()), onFailure, retryCount);
    }
}
