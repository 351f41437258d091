using Duzoru.Data.Mst;
using Duzoru.Data.User;

namespace Server;

/// Where somebody stands on a table of levels. Experience counts within the level.
readonly record struct Standing(int Level, int Exp)
{
    /// <param name="needed">What lies between a level and the next; 0 at the top, where experience stays 0.</param>
    public Standing After(int gained, Func<int, int> needed)
    {
        var (level, exp) = (Level, (long)Exp + gained);
        for (; needed(level) is > 0 and var step && exp >= step; level++) exp -= step;
        return new(level, needed(level) > 0 ? (int)exp : 0);
    }
}

/// A coach's levels and what they bring.
static class Levels
{
    const int FirstDeckPlaces = 10, LevelsForAPlace = 5, MostDeckPlaces = 20;

    public static int DeckPlaces(int level) => Math.Min(FirstDeckPlaces + level / LevelsForAPlace, MostDeckPlaces);

    /// Several levels may come at once; each is announced, and any fills the stamina.
    public static (Standing Before, Standing After) GainExperience(this Call call, int gained)
    {
        var user = call.User;
        var before = new Standing(user.level, user.exp);
        var after = before.After(gained, level => call.Master.Row<UserLevelupMstRecord>(level).levelupExp);
        user.exp = after.Exp;
        if (after.Level == before.Level) return (before, after);

        Reach(user, call.Master.Row<UserLevelupMstRecord>(after.Level));
        new Stamina(call).Fill();
        for (var level = before.Level + 1; level <= after.Level; level++) call.Announce(Deed.LevelReached, level);
        return (before, after);
    }

    public static void Reach(UserDataRecord user, UserLevelupMstRecord row)
    {
        user.level = row.level;
        user.deckCost = row.maxDeckCost;
        user.staminaMax = row.maxStamina;
        user.maxFriend = row.maxFriend;
        user.maxDeckCardNum = DeckPlaces(row.level);
        user.maxSubDeckCardNum = row.maxTeamSubDeckCardNum;
    }
}
