namespace Duzoru.Model.Card;

// How a list of cards can be arranged. The numbers are stored; the labels stand in the same order.

/// <summary>The lists that each remember an arrangement of their own.</summary>
public enum CardListSettingMstId
{
    CardMergeBase = 1,
    EvolutionMaterial = 2,
    LimitBreakMaterial = 3,
    AppealCard = 4,
    Deck = 5,
    MedalTrade = 6,
    HomeCard = 7,
    CardMergeMaterial = 8,
    EvolutionBase = 9,
    LimitBreakBase = 10,
    Sale = 11,
    SubDeck = 12,
}

public enum CardSortingType
{
    /// <summary>When the player got it.</summary>
    AvailableTime = 0,
    Rarity = 1,
    Cost = 2,
    Attack = 3,
    Defence = 4,
    Level = 5,
    /// <summary>When it came into the game.</summary>
    Release = 6,
}

public enum CardOrderType { Ascending = 0, Descending = 1 }

/// <summary>What is written under each card.</summary>
public enum CardInfoType
{
    LevelCost = 0,
    MemberName = 1,
    RecommendRoleType = 2,
    TotalPower = 3,
    MaxAttackPower = 4,
    MaxDefencePower = 5,
    FrontSkill = 6,
    BackSkill = 7,
    AutoSkill = 8,
    QuestSkill = 9,
    SubDeckTotalPower = 10,
    SubDeckMaxAttackPower = 11,
    SubDeckMaxDefencePower = 12,
}

public static class CardListLabels
{
    static readonly string[] sortings = ["入手時期", "レアリティ", "コスト", "攻撃力", "防御力", "Lv.", "リリース"];
    static readonly string[] orders = ["昇順", "降順"];

    static readonly string[] infos =
    [
        "Lv./コスト", "メンバー名", "役割タイプ", "攻撃力/防御力", "Lv.MAX攻撃力", "Lv.MAX防御力", "GvG前衛スキル", "GvG後衛スキル", "GvG自動スキル", "クエストスキル",
        "攻撃力/防御力", "Lv.MAX攻撃力", "Lv.MAX防御力",
    ];

    public static string GetCardSortingType(CardSortingType type) => sortings[(int)type];
    public static string GetCardOrderType(CardOrderType type) => orders[(int)type];
    public static string GetCardInfoType(CardInfoType type) => infos[(int)type];
}
