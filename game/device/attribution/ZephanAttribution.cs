/*
 * The static front of AttributionService. Create takes config and receiver from the container and
 * starts the service; it has to run before TrackEvent and TrackRevenue, whose events are dropped
 * until then.
 */
namespace Zephan.Attribution;

/// <summary>Starts the counting of installs, and is where the game tells of its milestones.</summary>
public static class ZephanAttribution
{
    public static void Create()
    {
        var config = DefaultContainer.Resolve<IZephanAttributionConfig>();
        var receiver = DefaultContainer.Resolve<IZephanAttributionCallback>();
        AttributionService.Instance.Start(new(config.GetAppToken(), config.GetAttributionEnvironment)
        {
            LogLevel = config.GetAttributionLogLevel,
            SendInBackground = config.GetSendInBackground(),
            LaunchDeferredDeeplink = config.GetLaunchDeferredDeeplink(),
            Receiver = receiver,
        });
    }

    public static void TrackEvent(string token) => AttributionService.Instance.Track(token, "");

    /// <summary>
    /// The text starts with a blank because Track joins it straight to the token: abc with 1.5 USD
    /// is noted as "event abc revenue 1.5 USD". The invariant format keeps the decimal point in
    /// every locale.
    /// </summary>
    public static void TrackRevenue(string token, double amount, string currency) =>
        AttributionService.Instance.Track(token, FormattableString.Invariant($" revenue {amount} {currency}"));
}
