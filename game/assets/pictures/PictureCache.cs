using System.Collections;

namespace Duzoru.AssetBundle;

/// <summary>Keeps what was loaded until its loader lets go of all of it. What didn't come is asked for again.</summary>
sealed class PictureCache<T> where T : class
{
    readonly Dictionary<string, T> kept = [];

    /// <summary>Calls back within the first step for what is kept.</summary>
    public IEnumerator Load(string key, Func<Action<T?>, IEnumerator> load, Action<T?>? callback)
    {
        if (!kept.TryGetValue(key, out var found))
        {
            yield return load(result => found = result);
            if (found != null) kept.TryAdd(key, found);
        }
        callback?.Invoke(found);
    }

    public void Clear() => kept.Clear();
}
