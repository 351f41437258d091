namespace LumoCommon.Core.Extension;

public static class IComparableExtension
{
    /// <summary>From the least value up to, but not including, the last.</summary>
    public static bool IsRange<T>(this T source, T min, T max) where T : IComparable<T> =>
        source.CompareTo(min) >= 0 && source.CompareTo(max) < 0;
}
