using System.Collections;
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
}
