/*
 * Answers for a deployment from the values of a JSON entry, while the payment and moderation
 * credentials come from the bound DeploymentKeys. Named lets derived records load an entry of the
 * embedded environments.json. Fallbacks to GameServer are worked out when a domain is asked for,
 * so the properties keep showing what the file left out.
 */
using System.Text.Json;
using Zephan;

namespace Duzoru.Config;

/// <summary>A deployment out of a settings file. A server that the file leaves out is the game server.</summary>
public record EnvironmentSettings : IEnvironmentDefine
{
    /// <summary>
    /// The last fallback for the other servers: if an entry omits it, they come out empty too
    /// unless they are named themselves.
    /// </summary>
    public string GameServer { get; init; } = "";
    public string? GameServerInternal { get; init; }
    public string? Cdn { get; init; }
    public string? ChatRelay { get; init; }
    public string? GvgRelay { get; init; }
    public string? QuestRelay { get; init; }
    public string? ResourceFiles { get; init; }
    public string? WebContents { get; init; }
    public string StoreLookup { get; init; } = "https://store.kodama-stage.example/lookup?country=JP&id=" + AppDefine.AppleAppId;

    /// <summary>
    /// Resolved at each use, so an environment can be built and bound before Initialize has bound
    /// the keys; the credential getters need them bound.
    /// </summary>
    static DeploymentKeys Keys => DefaultContainer.Resolve<DeploymentKeys>();

    /// <summary>One of those that the game was built with.</summary>
    protected static EnvironmentSettings Named(string name)
    {
        using var file = typeof(EnvironmentSettings).Assembly.GetManifestResourceStream("environments.json")!;
        // Property names match in any case, but the entry's name must match exactly; an unknown
        // one throws KeyNotFoundException.
        return JsonSerializer.Deserialize<Dictionary<string, EnvironmentSettings>>(file, JsonSerializerOptions.Web)![name];
    }

    public string GetGameServerDomain() => GameServer;
    /// <summary>
    /// Only null falls back: a server left out yields GameServer, while an empty string in the file
    /// is returned as it is.
    /// </summary>
    public string GetGameServerDomainInternal() => GameServerInternal ?? GameServer;
    public string GetCdnServerDomain() => Cdn ?? GameServer;
    public string GetChatReflectorServerDomain() => ChatRelay ?? GameServer;
    public string GetGvgReflectorServerDomain() => GvgRelay ?? GameServer;
    public string GetQuestReflectorServerDomain() => QuestRelay ?? GameServer;
    /// <summary>
    /// Virtual, like the web contents getter below, so a derived record can choose these two hosts
    /// by a rule of its own.
    /// </summary>
    public virtual string GetResourceFileServerDomain() => ResourceFiles ?? GameServer;
    public virtual string GetResourceFileWebContentsServerDomain() => WebContents ?? GameServer;
    public string GetStoreLookupUrl() => StoreLookup;
    public string GetPaymentAppId() => Keys.PaymentAppId;
    public string GetPaymentAppSecret() => Keys.PaymentAppSecret;
    public string GetModerationAppId() => Keys.ModerationAppId;
    public string GetModerationAppSecret() => Keys.ModerationAppSecret;
}
