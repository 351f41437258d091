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
            Keep(key, found);
        }
        callback?.Invoke(found);
    }

    public T? Find(string key) => kept.GetValueOrDefault(key);

    /// <summary>What is kept under the key already stays.</summary>
    public void Keep(string key, T? picture)
    {
        if (picture != null) kept.TryAdd(key, picture);
    }

    public void Clear() => kept.Clear();
}
