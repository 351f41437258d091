/*
 * An immutable pair of values that is compared by content, and a Create that infers the types from
 * its arguments. The component around the pair holds nothing else.
 */
using Engine;

namespace Duzoru.Util;

public sealed class Pair : Component
{
    public sealed class Tuple<T1, T2>(T1 item1, T2 item2) : IEquatable<Tuple<T1, T2>>
    {
        public T1 Item1 { get; } = item1;
        public T2 Item2 { get; } = item2;

        public void Unpack(Action<T1, T2> action) => action(Item1, Item2);

        /// <summary>
        /// Written with "is null", because "a == null" would call this operator again without end.
        /// </summary>
        public static bool operator ==(Tuple<T1, T2>? a, Tuple<T1, T2>? b) => a is null ? b is null : a.Equals(b);
        public static bool operator !=(Tuple<T1, T2>? a, Tuple<T1, T2>? b) => !(a == b);

        public bool Equals(Tuple<T1, T2>? other) => other is not null && Equals(Item1, other.Item1) && Equals(Item2, other.Item2);
        public override bool Equals(object? other) => Equals(other as Tuple<T1, T2>);

        public override int GetHashCode()
        {
            const int start = 8993;
            // For the ints (2, 5) it is 2 * 23 + 8993 + 5 = 9044; a null first item counts as
            // 8993, a null second as 0.
            unchecked { return (Item1 is null ? start : Item1.GetHashCode() * 23 + start) + (Item2?.GetHashCode() ?? 0); }
        }

        public override string ToString() => $"Tuple({Item1}, {Item2})";
    }
}

public static class Tuple
{
    public static Pair.Tuple<T1, T2> Create<T1, T2>(T1 item1, T2 item2) => new(item1, item2);
}
