using System.Numerics;

namespace Engine;

// Tweens of whatever has a setter. There is no generic form: it would take Value(0, 1, ...) for whole numbers.
public abstract partial class Tween
{
    /// <summary>
    /// Hands on every value on the way. Tie it to an object with <see cref="TweenSettings.On"/> if it must end with that.
    /// </summary>
    public static Tween<float> Value(float from, float to, float seconds, Action<float> set) => Make(Mix.Float, from, to, seconds, set);
    public static Tween<Vector3> Value(Vector3 from, Vector3 to, float seconds, Action<Vector3> set) =>
        Make(Mix.Vector3, from, to, seconds, set);

    /// <summary>The same in whole numbers.</summary>
    public static Tween<int> Count(int from, int to, float seconds, Action<int> set) => Make(Mix.Int, from, to, seconds, set);

    /// <summary>From what <paramref name="get"/> gives when the tween really starts.</summary>
    public static Tween<float> Value(Func<float> get, float to, float seconds, Action<float> set) => Make(Mix.Float, get, to, seconds, set);

    static OwnedTween<Action<T>, T> Make<T>(Mix<T> mix, T from, T to, float seconds, Action<T> set) where T : struct =>
        new(set, _ => from, static (set, value) => set(value), mix, to, seconds);

    static OwnedTween<(Func<T> Get, Action<T> Set), T> Make<T>(Mix<T> mix, Func<T> get, T to, float seconds,
        Action<T> set) where T : struct =>
        new((get, set), static calls => calls.Get(), static (calls, value) => calls.Set(value), mix, to, seconds);
}
