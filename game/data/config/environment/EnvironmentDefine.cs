/*
 * Holds the one deployment in use and passes questions about hosts and app credentials on to it.
 * Bind has to come before the first question, since Instance throws while nothing is bound;
 * AppConfig.Initialize binds production only if IsBound is still false. The getters store nothing,
 * so after another Bind they answer from the new deployment at once.
 */
using Zephan;

namespace Duzoru.Config;

/// <summary>
/// Picks the relay in GetReflectorConnectionUrl: the Gvg and Quest hosts go through Filled with the
/// server's id, the Chat host is used as it stands, and an undefined value gives an empty string.
/// </summary>
public enum ReflectorType
{
    Gvg,
    Chat,
    Quest,
}

/// <summary>The deployment that the game plays on. It is asked anew for every address, because a review build changes it.</summary>
public static class EnvironmentDefine
{
    static ref IEnvironmentDefine? instance => ref RunningGame.Keeps<IEnvironmentDefine?>();

    public static IEnvironmentDefine Instance => instance ?? throw new InvalidOperationException("No servers are chosen yet");
    public static bool IsBound => instance != null;

    /// <summary>
    /// Notifies nobody: the bound server configurations are renewed by
    /// AppConfig.UpdateGameServerDomain, and the game server's domain that AppUrl keeps by
    /// AppUrl.UpdateGameServerDomain.
    /// </summary>
    public static void Bind(IEnvironmentDefine environment)
    {
        instance = environment;
    }

    public static string GetGameServerDomain() => Instance.GetGameServerDomain();
    public static string GetGameServerDomainInternal() => Instance.GetGameServerDomainInternal();
    public static string GetCdnServerDomain() => Instance.GetCdnServerDomain();
    public static string GetChatReflectorServerDomain() => Instance.GetChatReflectorServerDomain();
    public static string GetGvgReflectorServerDomain() => Instance.GetGvgReflectorServerDomain();
    public static string GetQuestReflectorServerDomain() => Instance.GetQuestReflectorServerDomain();
    public static string GetResourceFileServerDomain() => Instance.GetResourceFileServerDomain();
    public static string GetResourceFileWebContentsServerDomain() => Instance.GetResourceFileWebContentsServerDomain();
    public static string GetPaymentAppId() => Instance.GetPaymentAppId();
    public static string GetPaymentAppSecret() => Instance.GetPaymentAppSecret();
    public static string GetModerationAppId() => Instance.GetModerationAppId();
    public static string GetModerationAppSecret() => Instance.GetModerationAppSecret();

    /// <summary>The relay's host for a room. Battle relays may carry the server's number in their name.</summary>
    public static string GetReflectorConnectionUrl(ReflectorType reflectorType, string reflectorServerId) => reflectorType switch
    {
        ReflectorType.Gvg => GetGvgReflectorServerDomain().Filled(reflectorServerId),
        ReflectorType.Quest => GetQuestReflectorServerDomain().Filled(reflectorServerId),
        ReflectorType.Chat => GetChatReflectorServerDomain(),
        _ => "",
    };
}
