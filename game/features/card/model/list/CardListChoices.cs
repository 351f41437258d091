namespace Duzoru.Model.Card;

// How a list of cards can be arranged. The numbers are stored.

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
