using Engine;

namespace Zephan.Logger;

/// <summary>Lets go of the collector when the game ends.</summary>
public sealed class LoggerComponent : Component
{
    protected override void OnQuit() => LoggerManager.Disconnect();
}

/// <summary>Names the parts of a page for the logger's settings. Without a collector, no scene shows such a page.</summary>
public sealed class ZephanLoggerConfigController : Component
{
    public const string PREF_PREFIX = "ZephanLogger.debug.";

    [Authored(Optional = true)] public TextInput? host, port, engineStackTraceDepth, deviceId;
    [Authored(Optional = true)] public Toggle? engineEnable, engineStackTrace, nativeEnable, nativeStackTrace;
    [Authored(Optional = true)] public Button? okButton, cancelButton;
}

/// <summary>Names that page and the object that it would be shown in.</summary>
public sealed class ZephanLoggerConfigEditorManager : Component
{
    [Authored(Optional = true)] public Node? UIRoot, PageTemplate;
    [Authored(Optional = true)] public ZephanLoggerConfigController? controller;
}
