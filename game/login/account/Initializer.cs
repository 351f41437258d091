using HarkinGameLib;
using Zephan.GameLib.Login;
using Zephan.Http;

namespace Zephan.GameLib;

/// <summary>Starts the SDK, once in a process, with the credentials of the environment that is bound by then.</summary>
public static class Initializer
{
    static ref bool initialized => ref RunningGame.Keeps<bool>();

    public static void Initialize()
    {
        if (initialized) return;
        var config = DefaultContainer.Resolve<IGameLibLoginConfig>();
        Payment.initialize(config.PaymentAppId, config.PaymentAppSecret, config.PaymentConfigKeys);
        HarkinGameLib.KeywordFilter.Service.InitializeService(
            config.ModerationAppId, config.ModerationAppSecret, config.ModerationConfigKeys);
        if (Payment.getUUID() is { Length: > 0 } uuid) NubboUserInfo.UUID = uuid;
        initialized = true;
    }
}
