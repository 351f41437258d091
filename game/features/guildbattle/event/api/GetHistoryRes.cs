/*
 * Holds the player's event history as a list of days, each with its totals and the battles fought
 * in it. The classes only carry data, except that a day can turn its number into text for display.
 * Each of the arrays may be null, so a reader has to allow for that at both levels.
 */
using System.Globalization;
using Duzoru.Config.GvgBattleEvent;
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.GvgBattleEvent;

public sealed class GetHistoryRes : AppResBase
{
    public GvgWarmootDailyBattleHistory[]? gvgWarmootDailyBattleHistoryList { get; set; }
}

public sealed class GvgWarmootDailyBattleHistory
{
    /// <summary>
    /// Stays a bare number; use GetDateString for anything that is shown.
    /// </summary>
    public int date { get; set; }
    public int ranking { get; set; }
    public int winPoint { get; set; }
    public string? point { get; set; }
    public int gvgTimeType { get; set; }
    public GvgWarmootBattleHistory[]? gvgWarmootBattleHistory { get; set; }

    /// <summary>The day travels as the number yyyyMMdd. One that is no day is shown as it came.</summary>
    public string GetDateString()
    {
        // Digits aren't padded, so a number shorter than eight digits doesn't fit the pattern: 0
        // comes back as "0". Likewise 20001301 names a thirteenth month and comes back unchanged.
        var digits = date.ToString(CultureInfo.InvariantCulture);
        return DateTime.TryParseExact(digits, "yyyyMMdd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var day)
            ? $"{day.Year:D4}年{GvgBattleEventConfig.DayText(day)}"
            : digits;
    }
}

public sealed class GvgWarmootBattleHistory
{
    public int battleNum { get; set; }
    public int winPoint { get; set; }
    public string? point { get; set; }
    public int guildUserNum { get; set; }
    public int guildUserJoinNum { get; set; }
    public int enemyGuildDataId { get; set; }
    public string? enemyGuildName { get; set; }
    public int result { get; set; }
}
