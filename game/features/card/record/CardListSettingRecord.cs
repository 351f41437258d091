/*
 * Stores one row for each card screen, so the choices made for Deck (5) leave those for Sale (11)
 * alone. CardListSettingModel reads and writes these columns through its Record and builds its
 * filters from them. As sqlite-net names columns after properties, renaming a property here cuts
 * it off from the values already stored.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.Card;

// How the player sorts and filters the cards of one screen.
public class CardListSettingRecord : ExcludeDeleteLocalUserRecord
{
    // the screen: 1 CardMergeBase, 2 EvolutionMaterial, 3 LimitBreakMaterial, 4 AppealCard, 5 Deck, 6 MedalTrade, 7 HomeCard, 8
    // CardMergeMaterial, 9 EvolutionBase, 10 LimitBreakBase, 11 Sale, 12 SubDeck
    [PrimaryKey] public int cardListSettingMstId { get; set; }
    /// <summary>
    /// A new record starts at 0 throughout: by AvailableTime, ascending, with every switch off and
    /// LevelCost under the cards.
    /// </summary>
    public int sortingType { get; set; } // 0 AvailableTime, 1 Rarity, 2 Cost, 3 Attack, 4 Defence, 5 Level, 6 Release
    public int sortingOrderType { get; set; } // 0 Ascending, 1 Descending
    /// <summary>
    /// From here on each choice is a column of its own, so several of one kind can be on together,
    /// such as Fire and Water.
    /// </summary>
    public bool isAttributeFire { get; set; }
    public bool isAttributeWater { get; set; }
    public bool isAttributeWind { get; set; }
    public bool isRoleAttack { get; set; }
    public bool isRoleRecovery { get; set; }
    /// <summary>
    /// One switch for support, though CardMstRecord.role tells buff (3) from debuff (4).
    /// </summary>
    public bool isRoleSupport { get; set; }
    public bool isRarityOne { get; set; }
    public bool isRarityTwo { get; set; }
    public bool isRarityThree { get; set; }
    public bool isRarityFour { get; set; }
    public bool isRarityFive { get; set; }
    /// <summary>
    /// These name the place among the player's favorites, not the member. When the player picks
    /// another first favorite, the same stored switch means another member.
    /// </summary>
    public bool isFavoriteMemberFirst { get; set; }
    public bool isFavoriteMemberSecond { get; set; }
    public bool isFavoriteMemberThird { get; set; }
    public bool isConsonantA { get; set; } // the row of the kana table in which a member's name begins
    public bool isConsonantKa { get; set; }
    public bool isConsonantSa { get; set; }
    public bool isConsonantTa { get; set; }
    public bool isConsonantNa { get; set; }
    public bool isConsonantHa { get; set; }
    public bool isConsonantMa { get; set; }
    public bool isConsonantYa { get; set; }
    public bool isCardTypeMember { get; set; }
    public bool isCardTypeMerge { get; set; }
    public bool isCardTypeSell { get; set; }
    public bool isCardTypeLimitBreak { get; set; }
    /// <summary>
    /// Two separate switches, not opposites: a row can hold both on or both off.
    /// </summary>
    public bool isVoice { get; set; }
    public bool isNoVoice { get; set; }
    // the figure under each card: 0 LevelCost, 1 MemberName, 2 RecommendRoleType, 3 TotalPower, 4 MaxAttackPower, 5
    // MaxDefencePower, 6 FrontSkill, 7 BackSkill, 8 AutoSkill, 9 QuestSkill, 10 SubDeckTotalPower, 11 SubDeckMaxAttackPower, 12
    // SubDeckMaxDefencePower
    public int cardInfoType { get; set; }
    public bool isTeamRowan { get; set; }
    public bool isTeamCedar { get; set; }
    public bool isTeamLinden { get; set; }
    public bool isTeamMaple { get; set; }
    public bool isTeamWillow { get; set; }
    public bool isRecommendData { get; set; } // which materials the growth screens propose
    /// <summary>
    /// The proposals have rarity switches of their own, apart from isRarityOne to isRarityFive, so
    /// filtering the list doesn't alter them. Members have three; merge materials and each kind of
    /// skill material have four.
    /// </summary>
    public bool isRecommendMemberRarity1 { get; set; }
    public bool isRecommendMemberRarity2 { get; set; }
    public bool isRecommendMemberRarity3 { get; set; }
    public bool isRecommendMergeRarity1 { get; set; }
    public bool isRecommendMergeRarity2 { get; set; }
    public bool isRecommendMergeRarity3 { get; set; }
    public bool isRecommendMergeRarity4 { get; set; }
    public bool isRecommendQuestSkillRarity1 { get; set; }
    public bool isRecommendQuestSkillRarity2 { get; set; }
    public bool isRecommendQuestSkillRarity3 { get; set; }
    public bool isRecommendQuestSkillRarity4 { get; set; }
    public bool isRecommendFrontSkillRarity1 { get; set; }
    public bool isRecommendFrontSkillRarity2 { get; set; }
    public bool isRecommendFrontSkillRarity3 { get; set; }
    public bool isRecommendFrontSkillRarity4 { get; set; }
    public bool isRecommendBackSkillRarity1 { get; set; }
    public bool isRecommendBackSkillRarity2 { get; set; }
    public bool isRecommendBackSkillRarity3 { get; set; }
    public bool isRecommendBackSkillRarity4 { get; set; }
    public bool isRecommendAutoSkillRarity1 { get; set; }
    public bool isRecommendAutoSkillRarity2 { get; set; }
    public bool isRecommendAutoSkillRarity3 { get; set; }
    public bool isRecommendAutoSkillRarity4 { get; set; }
}
