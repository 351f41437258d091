/*
 * Carries the outcome of one guild battle as plain settable data, with no logic of its own. The
 * self and enemy sides mirror each other: favourite member, guild, total points, and one ranked
 * user with place and points. Strings may be null, and an unset number reads 0.
 */
namespace Duzoru.Data.GvgOutBattle;

public class GvgResultRecord
{
    public int gvgDataId { get; set; }
    public string? gvgTitle { get; set; }
    public int selfFavoriteQiraMember { get; set; }
    public int selfGuildDataId { get; set; }
    public string? selfGuildName { get; set; }
    public int selfTotalGuildPoint { get; set; }
    public int enemyFavoriteQiraMember { get; set; }
    public int enemyGuildDataId { get; set; }
    public string? enemyGuildName { get; set; }
    public int enemyTotalGuildPoint { get; set; }
    public int selfRankUserId { get; set; }
    public string? selfRankUserName { get; set; }
    public int selfRankNum { get; set; }
    public int selfRankGuildPoint { get; set; }
    public int enemyRankUserId { get; set; }
    public string? enemyRankUserName { get; set; }
    public int enemyRankNum { get; set; }
    public int enemyRankGuildPoint { get; set; }
    public int lastBattleTerm { get; set; }
}
