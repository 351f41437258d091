namespace Duzoru.Config;

/// <summary>The servers of one deployment, as hosts without a scheme, and its credentials at the maker's SDK.</summary>
public interface IEnvironmentDefine
{
    string GetGameServerDomain();

    /// <summary>The game server as the relay reaches it.</summary>
    string GetGameServerDomainInternal();

    string GetCdnServerDomain();
    string GetChatReflectorServerDomain();
    string GetGvgReflectorServerDomain();
    string GetQuestReflectorServerDomain();
    string GetResourceFileServerDomain();

    /// <summary>Asset bundles, loose files and version files, over plain HTTP.</summary>
    string GetResourceFileWebContentsServerDomain();

    /// <summary>The whole address at which the store tells what it has published of this game.</summary>
    string GetStoreLookupUrl();

    string GetPaymentAppId();
    string GetPaymentAppSecret();
    string GetModerationAppId();
    string GetModerationAppSecret();
}
