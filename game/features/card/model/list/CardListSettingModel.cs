using Duzoru.Data.Card;
using static Duzoru.Model.Card.CardSwitches;

namespace Duzoru.Model.Card;

/// <summary>
/// How the player has arranged one list of cards. The record is what gets stored; the sets of switches are the working copy that
/// popups write and the filter reads.
/// </summary>
public sealed partial class CardListSettingModel
{
    // in the order of their enumerations
    static readonly string[] consonantList = ["全て", "あ", "か", "さ", "た", "な", "は", "ま", "や〜"];
    static readonly string[] sortings = ["入手時期", "レアリティ", "コスト", "攻撃力", "防御力", "Lv.", "リリース"];
    static readonly string[] orders = ["昇順", "降順"];

    static readonly string[] infos =
    [
        "Lv./コスト", "メンバー名", "役割タイプ", "攻撃力/防御力", "Lv.MAX攻撃力", "Lv.MAX防御力",
        "GvG前衛スキル", "GvG後衛スキル", "GvG自動スキル", "クエストスキル", "攻撃力/防御力", "Lv.MAX攻撃力", "Lv.MAX防御力",
    ];

    readonly CardSwitchSet[] refineSets, recommendSets;

    public CardListSettingModel(CardListSettingRecord cardListSettingRecord)
    {
        Record = cardListSettingRecord;
        refineSets =
        [
            IsAttributeTypeDic, IsRoleTypeDic, IsRarityTypeDic, IsFavoriteMemberTypeDic,
            IsConsonantTypeDic, IsCardTypeDic, IsCardVoiceDic, IsQiraTeamDic,
        ];
        recommendSets =
        [
            IsRecommendMemberDic, IsRecommendMergeDic,
            IsRecommendQuestSkillDic, IsRecommendFrontSkillDic, IsRecommendBackSkillDic, IsRecommendAutoSkillDic,
        ];
        // whoever has never chosen is only offered the plainest cards
        if (!Record.isRecommendData) Record.isRecommendData = Record.isRecommendMemberRarity1 = true;
        SetDictionary();
    }

    public CardListSettingRecord Record { get; }
    public CardListSettingMstId SettingMstId => (CardListSettingMstId)Record.cardListSettingMstId;
    public CardSortingType SortingType { get => (CardSortingType)Record.sortingType; set => Record.sortingType = (int)value; }
    public CardOrderType SortingOrderType { get => (CardOrderType)Record.sortingOrderType; set => Record.sortingOrderType = (int)value; }
    public CardInfoType InfoType { get => (CardInfoType)Record.cardInfoType; set => Record.cardInfoType = (int)value; }

    public CardSwitchSet<CardRefineAttribute> IsAttributeTypeDic { get; } = new(Refine[CardRefineType.Attribute]);
    public CardSwitchSet<CardRefineRole> IsRoleTypeDic { get; } = new(Refine[CardRefineType.Role]);
    public CardSwitchSet<CardRefineRarity> IsRarityTypeDic { get; } = new(Refine[CardRefineType.Rarity]);
    public CardSwitchSet<CardRefineFavoriteMember> IsFavoriteMemberTypeDic { get; } = new(Refine[CardRefineType.FavoriteMember]);
    public CardSwitchSet<CardRefineConsonant> IsConsonantTypeDic { get; } = new(Refine[CardRefineType.Consonant]);
    public CardSwitchSet<CardRefineCardType> IsCardTypeDic { get; } = new(Refine[CardRefineType.CardType]);
    public CardSwitchSet<CardRefineVoiceType> IsCardVoiceDic { get; } = new(Refine[CardRefineType.Voice]);
    public CardSwitchSet<CardRefineQiraTeamType> IsQiraTeamDic { get; } = new(Refine[CardRefineType.Team]);

    public CardSwitchSet<CardRecommendMember> IsRecommendMemberDic { get; } = new(Recommend[CardRecommendType.Member]);
    public CardSwitchSet<CardRecommendMerge> IsRecommendMergeDic { get; } = new(Recommend[CardRecommendType.Merge]);
    public CardSwitchSet<CardRecommendQuestSkill> IsRecommendQuestSkillDic { get; } = new(Recommend[CardRecommendType.QuestSkill]);
    public CardSwitchSet<CardRecommendFrontSkill> IsRecommendFrontSkillDic { get; } = new(Recommend[CardRecommendType.FrontSkill]);
    public CardSwitchSet<CardRecommendBackSkill> IsRecommendBackSkillDic { get; } = new(Recommend[CardRecommendType.BackSkill]);
    public CardSwitchSet<CardRecommendAutoSkill> IsRecommendAutoSkillDic { get; } = new(Recommend[CardRecommendType.AutoSkill]);

    public CardSwitchSet SetOf(CardRefineType type) => refineSets[(int)type - 1];
    public CardSwitchSet SetOf(CardRecommendType type) => recommendSets[(int)type - 1];

    /// <summary>The working copy follows the record.</summary>
    public void SetDictionary()
    {
        foreach (var set in refineSets.Concat(recommendSets)) set.Switches = set.Row.Read(Record);
    }

    /// <summary>The record follows the working copy.</summary>
    public void KeepDictionary()
    {
        foreach (var set in refineSets.Concat(recommendSets)) set.Row.Write(Record, set.Switches);
    }

    public static string GetCardSortingType(CardSortingType type) => sortings[(int)type];
    public static string GetCardOrderType(CardOrderType type) => orders[(int)type];
    public static string GetCardInfoType(CardInfoType type) => infos[(int)type];
    public static string GetCardConsonant(CardRefineConsonant row) => consonantList[(int)row];

    /// <returns>-1 for a text that names no row.</returns>
    public static CardRefineConsonant GetCardConsonant(string label) => (CardRefineConsonant)Array.IndexOf(consonantList, label);
}
