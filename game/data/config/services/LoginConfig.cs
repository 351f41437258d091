using Zephan.GameLib.Login;

namespace Duzoru.Config;

public class LoginConfig : GameLibLoginDefaultConfig
{
    public override string PaymentAppId => EnvironmentDefine.GetPaymentAppId();
    public override string PaymentAppSecret => EnvironmentDefine.GetPaymentAppSecret();
    public override Dictionary<string, string> PaymentConfigKeys => Keys(isTestUser: false);
    public override string ModerationAppId => EnvironmentDefine.GetModerationAppId();
    public override string ModerationAppSecret => EnvironmentDefine.GetModerationAppSecret();
    public override Dictionary<string, string> ModerationConfigKeys => Keys(isTestUser: false);
}
