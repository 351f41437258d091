namespace Engine;

/// <param name="Ease">How the value comes here from the key before.</param>
readonly record struct Key<T>(float At, T Value, Ease Ease);

/// <summary>A value over time, between keys in their order.</summary>
sealed class Keys<T>(IEnumerable<Key<T>> keys)
{
    // nothing for what changes in steps, such as switches and pictures
    static readonly Mix<T>? mix = Mix.Of<T>();

    readonly Key<T>[] keys = [.. keys.OrderBy(static key => key.At)];

    public float Length => keys.Length > 0 ? keys[^1].At : 0;

    /// <summary>False before the first key: until then the value is left alone.</summary>
    public bool TryGet(float time, out T value)
    {
        var next = 0;
        while (next < keys.Length && keys[next].At <= time) next++;
        value = next > 0 ? keys[next - 1].Value : default!;
        if (next == 0) return false;
        if (mix == null || next == keys.Length) return true;
        var (from, to) = (keys[next - 1], keys[next]);
        value = mix.At(from.Value, to.Value, Eases.At(to.Ease, (time - from.At) / (to.At - from.At)));
        return true;
    }
}
