/*
 * Tells which "table.column" a cell of the master tables points to, or null where a column points
 * nowhere. Of answers from the column's name, first together with its table and then alone.
 * OfObject answers for object ids, whose target depends on the type given beside them, so no
 * column name could settle it. The table names are the names of the files under content/master
 * without their ending, as MasterSheet.Name gives them.
 */
namespace Tests.Masters;

/// Which columns name rows of which tables. A column stands alone, or behind its table's name where others mean something else by it.
static class MasterReferences
{
    /// <summary>
    /// The key "card.series" counts only in the card table, so a column "series" elsewhere has no
    /// target. A table's own id column is found here too: Of("series", "seriesMstId") gives
    /// "series.seriesMstId", a reference to itself.
    /// </summary>
    static readonly Dictionary<string, string> Known = new()
    {
        ["qiraMemberMstId"] = "qira_member.qiraMemberMstId",
        ["teamId"] = "qira_team.teamId",

        ["townGuildMstId"] = "town_guild.townGuildMstId",
        ["fellow.costumeMstId"] = "costume.costumeMstId",

        ["seriesMstId"] = "series.seriesMstId",
        ["cardMstId"] = "card.id",
        ["evolvedCardMstId"] = "card.id",
        ["card.uid"] = "card.id",
        ["card.qira"] = "qira_member.qiraMemberMstId",
        ["card.team"] = "qira_team.teamId",
        ["card.series"] = "series.seriesMstId",
        ["card.front"] = "skill.skillMstId",
        ["card.back"] = "skill.skillMstId",
        ["card.auto"] = "skill.skillMstId",
        ["card.quest"] = "skill.skillMstId",
        ["skillMstId"] = "skill.skillMstId",
        ["jobMstId"] = "job.jobMstId",

        ["itemMstId"] = "item.itemMstId",
        ["itemMstId1"] = "item.itemMstId",
        ["itemMstId2"] = "item.itemMstId",
        ["itemMstId3"] = "item.itemMstId",
        ["itemMstId4"] = "item.itemMstId",
        ["itemMstId5"] = "item.itemMstId",
        ["useItemMstId"] = "item.itemMstId",
        ["payItemId"] = "item.itemMstId",

        ["questMapMstId"] = "quest_map.questMapMstId",
        ["questAreaMstId"] = "quest_area.questAreaMstId",
        ["questStageMstId"] = "quest_stage.questStageMstId",
        ["questEventMstId"] = "quest_event.questEventMstId",
        ["questRankingMstId"] = "quest_ranking.questRankingMstId",
        ["questBossEnemyMstId"] = "quest_enemy.questEnemyMstId",
        ["modeChangeQuestEnemyMstId"] = "quest_enemy.questEnemyMstId",

        ["gachaSeriesMstId"] = "gacha_series.gachaSeriesMstId",
        ["gacha.gachaRateId"] = "gacha_rate.gachaRateId",
        ["itemShopMstId"] = "item_shop.itemShopMstId",
        ["normalItemShopMstId"] = "item_shop.itemShopMstId",
        ["medalTradeGroupMstId"] = "medal_trade_group.medalTradeGroupMstId",
        ["medalTradeSeriesMstId"] = "medal_trade_series.medalTradeSeriesMstId",
        ["loginBonusMstId"] = "login_bonus.loginBonusMstId",
        ["missionTitleMstId"] = "mission_title.missionTitleMstId",
        ["gvgEventMstId"] = "gvg_event.gvgEventMstId",
        ["love_point_level_up.rank"] = "love_point_rank_title.rank",
        ["love_point_reward.level"] = "love_point_level_up.level",
        ["nextTutorialStoryMstId"] = "tutorial_story.tutorialStoryMstId",
    };

    /// What an object id names, by the object type beside it. Gold and crystals need no row.
    static readonly Dictionary<string, string> Objects = new()
    {
        ["1"] = "item.itemMstId",
        ["2"] = "card.id",
        ["11"] = "item.itemMstId",
        ["12"] = "card.id",
        ["17"] = "job.jobMstId",
        ["18"] = "costume.costumeMstId",
        ["112"] = "series.seriesMstId",
    };

    /// <summary>
    /// OfObject looks here before it looks in Objects, so a type listed in both would be taken as
    /// one without a row.
    /// </summary>
    static readonly HashSet<string> Bare = ["3", "5", "13", "14"];

    /// <summary>
    /// The longer key has to be tried first, or a general entry would hide the exception made for
    /// one table. Of("gacha", "gachaRateId") is found at once, Of("gacha", "seriesMstId") falls
    /// back to the bare name, and Of("gacha", "name") is null.
    /// </summary>
    public static string? Of(string table, string column) =>
        Known.GetValueOrDefault($"{table}.{column}") ?? Known.GetValueOrDefault(column);

    /// Empty for an object without a row, null for a type that doesn't exist.
    public static string? OfObject(string type) => Bare.Contains(type) ? "" : Objects.GetValueOrDefault(type);
}
