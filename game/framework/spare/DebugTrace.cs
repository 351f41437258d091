/*
 * Writes lines to the engine's log when the caller's condition holds; both conditional forms build
 * their text in Message.
 */
using System.Globalization;
using System.Runtime.CompilerServices;
using Engine;

namespace LumoCommon.Util;

/// <summary>Log lines for whoever is looking for something. The forms without a condition are silent.</summary>
public static class DebugTrace
{
    /// <summary>
    /// Nothing is logged, yet the caller still evaluates the arguments.
    /// </summary>
    public static void Trace(string strFormat, params object?[] args) { }
    public static void TraceDetail(string strFormat, params object?[] args) { }

    public static void Trace(bool conditions, string strFormat, params object?[] args)
    {
        if (conditions) Log.Info(Message(strFormat, args));
    }

    public static void TraceDetail(bool conditions, string strFormat, object?[]? args = null,
        [CallerFilePath] string file = "", [CallerLineNumber] int line = 0)
    {
        if (conditions) Log.Info($"<color=red>[{Path.GetFileName(file)}:{line}] {Message(strFormat, args ?? [])}</color>");
    }

    /// <summary>
    /// Without arguments the format is taken as it stands, so "a{b}" is logged unchanged, where
    /// string.Format would throw.
    /// </summary>
    static string Message(string format, object?[] args) =>
        args.Length == 0 ? format : string.Format(CultureInfo.InvariantCulture, format, args);
}
