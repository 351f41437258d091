/*
 * Holds one deck both as the server sends it and as a row of the local database. DeckModel wraps a
 * record and its setters write straight into it, so totals changed for display change this object
 * too. The property names serve as column names, so renaming one touches the stored table.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.Deck;

public class DeckDataRecord : RecordBase
{
    /// <summary>
    /// Not generated by the database: it must be set beforehand, and 0 marks a deck still to be
    /// made.
    /// </summary>
    [PrimaryKey] public int deckDataId { get; set; }
    public int userId { get; set; }
    public string? deckName { get; set; }
    public int characterDataId { get; set; }
    public int deckType { get; set; }
    public int roleType { get; set; } // 0 None, 1 Attack, 2 Recovery, 3 Support
    public bool isGvg { get; set; }
    public bool isQuest { get; set; }
    public bool isRecommend { get; set; }
    public int deckCardNum { get; set; }
    public int fireCardNum { get; set; }
    public int waterCardNum { get; set; }
    public int windCardNum { get; set; }
    public int totalDeckCost { get; set; }
    public int totalSp { get; set; }
    public int totalAttack { get; set; }
    public int vsFireTotalAttack { get; set; }
    public int vsWaterTotalAttack { get; set; }
    public int vsWindTotalAttack { get; set; }
    public int totalDefence { get; set; }
    public int vsFireTotalDefence { get; set; }
    public int vsWaterTotalDefence { get; set; }
    public int vsWindTotalDefence { get; set; }
    /// <summary>
    /// DeckModel derives the main deck's power from it: 1,000 less sub totals of 200 and 100 gives
    /// 700.
    /// </summary>
    public int totalPower { get; set; }
    public int mainTotalAttack { get; set; }
    public int mainTotalDefence { get; set; }
    public int subTotalAttack { get; set; }
    public int subTotalDefence { get; set; }
    public bool isDeleted { get; set; }
    public string? createdTime { get; set; } // text, as the server writes it; so is the next
    public string? updatedTime { get; set; }
}
