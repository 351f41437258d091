namespace Duzoru.Model.QuestOutBattle;

/// <summary>A level, and the points within it.</summary>
public readonly record struct LevelPlace(int Level, int Exp);

/// <summary>What coach, ring and love all climb. A count-up asks it at every step and a skip once, so both end alike.</summary>
/// <param name="Needs">The points that it takes to leave a level.</param>
public sealed record LevelTable(int Top, Func<int, int> Needs)
{
    public static LevelTable Of(IEnumerable<(int Level, int Needs)> rows)
    {
        var needs = rows.DistinctBy(static row => row.Level).ToDictionary();
        return new(needs.Keys.DefaultIfEmpty().Max(), level => needs.GetValueOrDefault(level));
    }

    public bool IsTop(LevelPlace place) => place.Level >= Top;

    /// <summary>At the top nothing is left over.</summary>
    public LevelPlace Walk(LevelPlace from, int gained)
    {
        var (level, exp) = (from.Level, from.Exp + gained);
        for (; level < Top && exp >= Needs(level); level++) exp -= Needs(level);
        return level >= Top ? new(Top, 0) : new(level, exp);
    }
}
