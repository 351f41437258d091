using System.Collections;
using Engine;
using Zephan;

namespace LumoCommon.Core.Local;

/// <summary>
/// For what lies in the store once it has been asked for. Calls back once, also when the server has none; a failed request
/// ends in its own error handler instead. Yield the result to wait for either.
/// </summary>
public static class CacheOrDownload
{
    /// <param name="isStored">Whether the server was asked before.</param>
    /// <param name="download">Puts the answer into the store, then calls the action that it's given.</param>
    public static IEnumerator Get<T>(bool isStored, Func<T> read, Func<Action, IEnumerator> download, Action<T>? callback)
    {
        if (!isStored) return download(() => callback?.Invoke(read()));
        callback?.Invoke(read());
        return ZephanCoroutine.Empty();
    }

    /// <summary>For what the caller can't do without: when the server has none either, that is an error.</summary>
    /// <param name="read">Nothing while the store lacks it.</param>
    /// <param name="lack">Tells the player and the log what is missing.</param>
    public static IEnumerator Need<T>(Func<T?> read, Func<Action, IEnumerator> download, Action<T>? callback,
        Errors? onError, string lack, bool isAlwaysDownloaded = false) where T : class
    {
        var stored = isAlwaysDownloaded ? null : read();
        return Get(stored != null, () => stored ?? read(), download, found =>
        {
            if (found != null)
            {
                callback?.Invoke(found);
                return;
            }
            Log.Warning(lack);
            onError?.Invoke([new() { domain = "client", reason = lack }]);
        });
    }
}
