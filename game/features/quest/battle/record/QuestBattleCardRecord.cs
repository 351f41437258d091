/*
 * Stores a card of the battle deck under its cardDataId, together with the names, resources and
 * levels of the card and its skill, so that they can be read from one row.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.QuestBattle;

public class QuestBattleCardRecord : RecordBase
{
    [PrimaryKey] public int cardDataId { get; set; }
    public int status { get; set; }
    public int cardMstId { get; set; }
    public string? name { get; set; }
    public string? resourceName { get; set; }
    public int roleType { get; set; }
    public int viewSequence { get; set; }
    public string? skillName { get; set; }
    public string? skillResourceName { get; set; }
    public int skillLevel { get; set; }
    public int skillMaxLevel { get; set; }
}
