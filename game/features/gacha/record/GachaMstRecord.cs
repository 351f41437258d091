using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class GachaMstRecord : CachedRecordBase
{
    public int gachaMstId { get; set; }
    public int gachaSeriesMstId { get; set; }
    public int gachaType { get; set; } // 0 None, 1 Rare, 2 Ticket, 3 NewUser, 4 Birthday
    public string? gachaName { get; set; }
    public string? noticeMessage { get; set; }
    public int gachaRateId { get; set; } // the rows of gacha_rate.csv that it draws from
    public int repeatCount { get; set; } // cards at once
    public int limitedCount { get; set; } // how often in all; 0 for ever
    public int dailyLimitedCount { get; set; } // how often a day; 0 for any number
    public int payType { get; set; } // 1 crystals, 2 an item
    public int payItemId { get; set; }
    public int price { get; set; }
    public int rarity1 { get; set; } // shares of ten thousand, as the rates page shows them
    public int rarity2 { get; set; }
    public int rarity3 { get; set; }
    public int rarity4 { get; set; }
    public int rarity5 { get; set; }
    public int rarity6 { get; set; }
    public int rarity7 { get; set; }
    public int rarity8 { get; set; }
    public int minRarity { get; set; } // so many cards of minRarityCount are at least that rare
    public int minRarityCount { get; set; }
    public int isMedalAdd { get; set; }
    public int isLimitedRateUp { get; set; }
    public int isFavoriteMemberRateUp { get; set; }
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
    public DateTime createdTime { get; set; }
    public int isBonusItemAdd { get; set; }
}
