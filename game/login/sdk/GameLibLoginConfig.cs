namespace Zephan.GameLib.Login;

/// <summary>How the game introduces itself to the maker's SDK: once for payments, once for moderation.</summary>
public interface IGameLibLoginConfig
{
    string PaymentAppId { get; }
    string PaymentAppSecret { get; }
    Dictionary<string, string> PaymentConfigKeys { get; }

    /// <summary>Attempts to obtain the device's identity.</summary>
    int XuidRetryCount { get; }

    string ModerationAppId { get; }
    string ModerationAppSecret { get; }
    Dictionary<string, string> ModerationConfigKeys { get; }
}

public abstract class GameLibLoginDefaultConfig : IGameLibLoginConfig
{
    public abstract string PaymentAppId { get; }
    public abstract string PaymentAppSecret { get; }
    public virtual Dictionary<string, string> PaymentConfigKeys => Keys(isTestUser: true);
    public virtual int XuidRetryCount => 3;
    public abstract string ModerationAppId { get; }
    public abstract string ModerationAppSecret { get; }
    public virtual Dictionary<string, string> ModerationConfigKeys => Keys(isTestUser: true);

    /// <summary>A new map each time: the SDK may write into it.</summary>
    protected static Dictionary<string, string> Keys(bool isTestUser) => new()
    {
        ["storeType"] = "google",
        ["isTestUser"] = isTestUser ? "true" : "false",
    };
}
