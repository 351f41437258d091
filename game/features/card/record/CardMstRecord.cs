using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

// The largest table by far, hence the short names.
public class CardMstRecord : CachedRecordBase
{
    public int id { get; set; }
    public int front { get; set; } // SkillMstRecord, as are the next three
    public int back { get; set; }
    public int auto { get; set; }
    public int quest { get; set; }
    public int team { get; set; } // as in QiraMemberMstRecord.teamId
    public int qira { get; set; } // the member on the card; 0 for a card without one, which then shows its own name
    public int series { get; set; }
    public string? name { get; set; }
    public string? img { get; set; } // the pictures are "CardS", "CardL" and "CardSimpleL" followed by this
    public string? asset { get; set; } // a bundle under "Card/"
    public int voice { get; set; } // how many voices the card has
    public int uid { get; set; }
    public int role { get; set; } // 0 None, 1 Attack, 2 Recovery, 3 SupportBuff, 4 SupportDebuff
    // 0 None, 1 Weapon, 2 Protector, 3 Art, 4 LimitBreakMaterial, 5 MergMaterial, 6 SellMaterial, 7 SkillMaterial
    public int type { get; set; }
    public int detail { get; set; } // 0 None, 41 FrontSkill, 42 BackSkill, 43 AutoSkill, 44 QuestSkill, 45 AllSkill
    public int rare { get; set; }
    public int medal { get; set; }
    public int atr { get; set; } // AttributeType
    public int maxLv { get; set; } // with every limit broken; 20 less before the first break
    public int maxAtk { get; set; } // at maxLv, as is maxDef
    public int maxDef { get; set; }
    public int addAtk { get; set; } // gained per level, as is addDef
    public int addDef { get; set; }
    public int sell { get; set; }
    public int evoLv { get; set; }
    public int cost { get; set; }
    public DateTime create { get; set; }
}
