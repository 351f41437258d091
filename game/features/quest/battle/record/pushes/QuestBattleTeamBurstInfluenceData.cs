/*
 * Carries two messages about team bursts: one effect of a burst, with who acted and who received
 * it, and one player's pick of a symbol while the burst is prepared. Both name their battle by
 * questHistoryId.
 */
namespace Duzoru.Data.QuestBattle;

[Dump]
public class QuestBattleTeamBurstInfluenceData
{
    public string? name { get; set; }
    public int questHistoryId { get; set; }
    public int actionValue { get; set; }
    public int actionUserId { get; set; }
    public int actionGuildDataId { get; set; }
    public int actionAttribute { get; set; }
    public int actionType { get; set; }
    public int actionLevel { get; set; }
    public int receivedUserId { get; set; }
    public int receivedGuildDataId { get; set; }
}

public class QuestBattlePrepareTeamBurstInfluenceData
{
    public int questHistoryId { get; set; }
    public int actionUserId { get; set; }
    public int selectIndex { get; set; }
    public int teamBurstSymbolMstId { get; set; }
    /// <summary>
    /// Has to be parsed before it can be compared with the DateTime of
    /// QuestBattleSituationTeamBurstValue.
    /// </summary>
    public string? prepareStartTime { get; set; } // text, as the relay sends it; so is the next
    public string? prepareEndTime { get; set; }
    public int teamBurstCardMstId { get; set; }
}
