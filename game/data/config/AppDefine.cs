using Engine;
using Zephan;
using Zephan.Http;

namespace Duzoru.Config;

/// <summary>What the whole game takes for fixed.</summary>
public static partial class AppDefine
{
    public const int TargetFps = 30;

    /// <summary>While much is loaded: the gauge should run smoothly.</summary>
    public const int TargetFpsForDataDownload = 60;

    /// <summary>Taller screens are drawn at this height.</summary>
    public const int ResolutionHeight = 1334;

    public const float TargetTimeOut = 10;
    public const float TargetTimeOutForDataDownload = 60;

    public const string DebugIconDirPath = "Image/Duzoru/Card/";
    public const string BundleId = EngineApplicationVariables.bundleIdentifier;
    public const string AppleAppId = "0";
    public const string OfficialSiteUrl = "/web/site/index";

    /// <summary>Builds for testers carry a mark at the end of their identifier.</summary>
    public static readonly bool IsBeta = IsBetaIdentifier(EngineApplicationVariables.bundleIdentifier);

    /// <summary>Scenes that development runs may start in without a login.</summary>
    static readonly string[] UnrequiredLoginSceneInEditor =
        [nameof(SceneType.Login), nameof(SceneType.Home), nameof(SceneType.OrvendAwardReport)];

    [Spare] public static string AppBundleVersion => EngineApplicationVariables.version;

    /// <summary>How the game introduces itself to servers.</summary>
    public static string GetUserAgent() => UserAgent.GetUserAgent();

    [Spare] public static bool IsRequiredLoginInEditor() => !UnrequiredLoginSceneInEditor.Contains(World.Current.Main?.Name);

    internal static bool IsBetaIdentifier(string identifier) => identifier.EndsWith("kk", StringComparison.OrdinalIgnoreCase);
}
