using LumoCommon.Util;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Config;

/// <summary>The scenes that only developers enter.</summary>
public static class DebugScenes
{
    /// <summary>Those that are built, in the order of the launch pad.</summary>
    public static IReadOnlyList<string> Tools { get; } =
    [
        nameof(SceneType.DebugMenu), nameof(SceneType.TestAvatarTool), nameof(SceneType.TestVoiceTool), nameof(SceneType.ApiTester),
        "TestPopup", "TestApi",
    ];

    static readonly SceneType[] others =
        [SceneType.Top, SceneType.TestQuest, SceneType.TestQuestBoss, SceneType.TestSkeletonLoadTest, SceneType.SocketTest];

    public static bool Holds(string? scene) => Tools.Contains(scene) || others.Any(other => other.ToString() == scene);

    /// <summary>A page's link can name any scene; a player who follows it is led home.</summary>
    public static bool IsClosed(string scene) => Holds(scene) && !PlatformUtil.IsDebugEnable();
}
