/*
 * Passes each switch of the stored arrangement through to one column of Record, keeping no copy,
 * so a read gives what the record holds at that moment. A setter changes the record and nothing
 * else: it neither saves it nor rebuilds the sets that the filter asks. Several switches can thus
 * be set in a row and SetDictionary called once at the end. A new switch needs its column in
 * CardListSettingRecord as well as its property here.
 */
namespace Duzoru.Model.Card;

// Each switch as it is stored. The filter follows a change only after SetDictionary.
public sealed partial class CardListSettingModel
{
    /// <summary>
    /// Setting one attribute leaves the others as they are; to move from Fire to Water, a caller
    /// must turn one off and the other on.
    /// </summary>
    public bool IsAttributeFire { get => Record.isAttributeFire; set => Record.isAttributeFire = value; }
    public bool IsAttributeWater { get => Record.isAttributeWater; set => Record.isAttributeWater = value; }
    public bool IsAttributeWind { get => Record.isAttributeWind; set => Record.isAttributeWind = value; }

    /// <summary>
    /// Three switches face four roles in CardMstRecord.role besides None, as support covers both
    /// buff and debuff in the labels of CardMstModel.
    /// </summary>
    public bool IsRoleAttack { get => Record.isRoleAttack; set => Record.isRoleAttack = value; }
    public bool IsRoleRecovery { get => Record.isRoleRecovery; set => Record.isRoleRecovery = value; }
    public bool IsRoleSupport { get => Record.isRoleSupport; set => Record.isRoleSupport = value; }

    /// <summary>
    /// The number is in the name, so code that has a rarity as an int can't reach its switch by
    /// this way without a case for each.
    /// </summary>
    public bool IsRarityOne { get => Record.isRarityOne; set => Record.isRarityOne = value; }
    public bool IsRarityTwo { get => Record.isRarityTwo; set => Record.isRarityTwo = value; }
    public bool IsRarityThree { get => Record.isRarityThree; set => Record.isRarityThree = value; }
    public bool IsRarityFour { get => Record.isRarityFour; set => Record.isRarityFour = value; }
    public bool IsRarityFive { get => Record.isRarityFive; set => Record.isRarityFive = value; }

    /// <summary>
    /// First, second and third are the places that UserModel fills with member ids, so the switch
    /// alone doesn't tell which member is meant.
    /// </summary>
    public bool IsFavoriteMemberFirst { get => Record.isFavoriteMemberFirst; set => Record.isFavoriteMemberFirst = value; }
    public bool IsFavoriteMemberSecond { get => Record.isFavoriteMemberSecond; set => Record.isFavoriteMemberSecond = value; }
    public bool IsFavoriteMemberThird { get => Record.isFavoriteMemberThird; set => Record.isFavoriteMemberThird = value; }

    /// <summary>
    /// Each switch stands for a whole row of the kana table: a name that begins with き belongs to
    /// Ka, as one with か does.
    /// </summary>
    public bool IsConsonantA { get => Record.isConsonantA; set => Record.isConsonantA = value; }
    public bool IsConsonantKa { get => Record.isConsonantKa; set => Record.isConsonantKa = value; }
    public bool IsConsonantSa { get => Record.isConsonantSa; set => Record.isConsonantSa = value; }
    public bool IsConsonantTa { get => Record.isConsonantTa; set => Record.isConsonantTa = value; }
    public bool IsConsonantNa { get => Record.isConsonantNa; set => Record.isConsonantNa = value; }
    public bool IsConsonantHa { get => Record.isConsonantHa; set => Record.isConsonantHa = value; }
    public bool IsConsonantMa { get => Record.isConsonantMa; set => Record.isConsonantMa = value; }
    public bool IsConsonantYa { get => Record.isConsonantYa; set => Record.isConsonantYa = value; }

    /// <summary>
    /// These four drop the prefix of their columns: Member is isCardTypeMember, and MergeMaterial
    /// is isCardTypeMerge. A search for the column's name finds the use here, but not the callers.
    /// </summary>
    public bool Member { get => Record.isCardTypeMember; set => Record.isCardTypeMember = value; }
    public bool MergeMaterial { get => Record.isCardTypeMerge; set => Record.isCardTypeMerge = value; }
    public bool SellMaterial { get => Record.isCardTypeSell; set => Record.isCardTypeSell = value; }
    public bool LimitBreakMaterial { get => Record.isCardTypeLimitBreak; set => Record.isCardTypeLimitBreak = value; }

    /// <summary>
    /// Turning one on doesn't turn the other off; a caller that wants just one must set both.
    /// </summary>
    public bool IsVoice { get => Record.isVoice; set => Record.isVoice = value; }
    public bool IsNoVoice { get => Record.isNoVoice; set => Record.isNoVoice = value; }

    public bool IsTeamRowan { get => Record.isTeamRowan; set => Record.isTeamRowan = value; }
    public bool IsTeamCedar { get => Record.isTeamCedar; set => Record.isTeamCedar = value; }
    public bool IsTeamLinden { get => Record.isTeamLinden; set => Record.isTeamLinden = value; }
    public bool IsTeamMaple { get => Record.isTeamMaple; set => Record.isTeamMaple = value; }
    public bool IsTeamWillow { get => Record.isTeamWillow; set => Record.isTeamWillow = value; }

    /// <summary>
    /// From here on the switches choose what the growth screens propose. They are apart from
    /// IsRarityOne and its like, so a rarity can be hidden in the list and still be switched on
    /// here. Members stop at rarity 3, the kinds below at 4.
    /// </summary>
    public bool IsRecommendMemberRarity1 { get => Record.isRecommendMemberRarity1; set => Record.isRecommendMemberRarity1 = value; }
    public bool IsRecommendMemberRarity2 { get => Record.isRecommendMemberRarity2; set => Record.isRecommendMemberRarity2 = value; }
    public bool IsRecommendMemberRarity3 { get => Record.isRecommendMemberRarity3; set => Record.isRecommendMemberRarity3 = value; }

    public bool IsRecommendMergeRarity1 { get => Record.isRecommendMergeRarity1; set => Record.isRecommendMergeRarity1 = value; }
    public bool IsRecommendMergeRarity2 { get => Record.isRecommendMergeRarity2; set => Record.isRecommendMergeRarity2 = value; }
    public bool IsRecommendMergeRarity3 { get => Record.isRecommendMergeRarity3; set => Record.isRecommendMergeRarity3 = value; }
    public bool IsRecommendMergeRarity4 { get => Record.isRecommendMergeRarity4; set => Record.isRecommendMergeRarity4 = value; }

    /// <summary>
    /// Skill materials have a set of four for each place on the card. The sets come in the order
    /// quest, front, back, auto, which isn't the order of SkillCategory, so don't pair them by
    /// position.
    /// </summary>
    public bool IsRecommendQuestSkillRarity1
    { get => Record.isRecommendQuestSkillRarity1; set => Record.isRecommendQuestSkillRarity1 = value; }
    public bool IsRecommendQuestSkillRarity2
    { get => Record.isRecommendQuestSkillRarity2; set => Record.isRecommendQuestSkillRarity2 = value; }
    public bool IsRecommendQuestSkillRarity3
    { get => Record.isRecommendQuestSkillRarity3; set => Record.isRecommendQuestSkillRarity3 = value; }
    public bool IsRecommendQuestSkillRarity4
    { get => Record.isRecommendQuestSkillRarity4; set => Record.isRecommendQuestSkillRarity4 = value; }

    /// <summary>
    /// The same rarity is switched separately for each place: turning on 4 for front skills leaves
    /// 4 for back skills as it was.
    /// </summary>
    public bool IsRecommendFrontSkillRarity1
    { get => Record.isRecommendFrontSkillRarity1; set => Record.isRecommendFrontSkillRarity1 = value; }
    public bool IsRecommendFrontSkillRarity2
    { get => Record.isRecommendFrontSkillRarity2; set => Record.isRecommendFrontSkillRarity2 = value; }
    public bool IsRecommendFrontSkillRarity3
    { get => Record.isRecommendFrontSkillRarity3; set => Record.isRecommendFrontSkillRarity3 = value; }
    public bool IsRecommendFrontSkillRarity4
    { get => Record.isRecommendFrontSkillRarity4; set => Record.isRecommendFrontSkillRarity4 = value; }

    public bool IsRecommendBackSkillRarity1
    { get => Record.isRecommendBackSkillRarity1; set => Record.isRecommendBackSkillRarity1 = value; }
    public bool IsRecommendBackSkillRarity2
    { get => Record.isRecommendBackSkillRarity2; set => Record.isRecommendBackSkillRarity2 = value; }
    public bool IsRecommendBackSkillRarity3
    { get => Record.isRecommendBackSkillRarity3; set => Record.isRecommendBackSkillRarity3 = value; }
    public bool IsRecommendBackSkillRarity4
    { get => Record.isRecommendBackSkillRarity4; set => Record.isRecommendBackSkillRarity4 = value; }

    public bool IsRecommendAutoSkillRarity1
    { get => Record.isRecommendAutoSkillRarity1; set => Record.isRecommendAutoSkillRarity1 = value; }
    public bool IsRecommendAutoSkillRarity2
    { get => Record.isRecommendAutoSkillRarity2; set => Record.isRecommendAutoSkillRarity2 = value; }
    public bool IsRecommendAutoSkillRarity3
    { get => Record.isRecommendAutoSkillRarity3; set => Record.isRecommendAutoSkillRarity3 = value; }
    public bool IsRecommendAutoSkillRarity4
    { get => Record.isRecommendAutoSkillRarity4; set => Record.isRecommendAutoSkillRarity4 = value; }
}
