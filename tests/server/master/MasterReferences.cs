namespace Tests.Masters;

/// Which columns name rows of which tables. A column stands alone, or behind its table's name where another table means something else by it.
static class MasterReferences
{
    static readonly Dictionary<string, string> Known = new()
    {
        ["qiraMemberMstId"] = "qira_member.qiraMemberMstId",
        ["qira_member.teamId"] = "qira_team.teamId",

        ["skillMstId"] = "skill.skillMstId",
        ["card.front"] = "skill.skillMstId",
        ["card.back"] = "skill.skillMstId",
        ["card.auto"] = "skill.skillMstId",
        ["card.quest"] = "skill.skillMstId",
        ["card.team"] = "qira_team.teamId",
        ["card.qira"] = "qira_member.qiraMemberMstId",
        ["card.series"] = "series.seriesMstId",
        ["card.uid"] = "card.id",
        ["cardMstId"] = "card.id",
        ["evolvedCardMstId"] = "card.id",
        ["seriesMstId"] = "series.seriesMstId",

        ["itemMstId"] = "item.itemMstId",
        ["itemMstId1"] = "item.itemMstId",
        ["itemMstId2"] = "item.itemMstId",
        ["itemMstId3"] = "item.itemMstId",
        ["itemMstId4"] = "item.itemMstId",
        ["itemMstId5"] = "item.itemMstId",
    };

    /// What an object id names, by the object type beside it. Money and crystals need no row.
    public static readonly Dictionary<string, string> Objects = new()
    {
        ["1"] = "item.itemMstId",
        ["2"] = "card.id",
        ["11"] = "item.itemMstId",
        ["12"] = "card.id",
        ["17"] = "job.jobMstId",
        ["18"] = "costume.costumeMstId",
    };

    public static string? Target(string table, string column) => Known.GetValueOrDefault($"{table}.{column}") ?? Known.GetValueOrDefault(column);
}
