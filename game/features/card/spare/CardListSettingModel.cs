/*
 * Gives every kind of filter and recommendation a name of its own, over the general SetOf and
 * IsRecommend, which take the kind as an argument. Three questions can be asked: whether a kind of
 * filter is on, whether a card passes it, and which set of switches lies behind it. After a switch
 * in the record changes, SetDictionary has to run before the filter's answers follow.
 */
using Duzoru.Model.User;

namespace Duzoru.Model.Card;

public sealed partial class CardListSettingModel
{
    /// <summary>
    /// These ask about the switches alone and need no card.
    /// </summary>
    public bool IsOnRefineAttribute() => IsAttributeTypeDic.IsOn;
    public bool IsOnRefineRole() => IsRoleTypeDic.IsOn;
    public bool IsOnRefineRarity() => IsRarityTypeDic.IsOn;
    public bool IsOnRefineFavoriteMember() => IsFavoriteMemberTypeDic.IsOn;
    public bool IsOnRefineConsonant() => IsConsonantTypeDic.IsOn;
    public bool IsOnRefineCardType() => IsCardTypeDic.IsOn;
    public bool IsOnRefineVoiceType() => IsCardVoiceDic.IsOn;
    public bool IsOnRefineQiraTeamType() => IsQiraTeamDic.IsOn;

    /// <summary>
    /// Each tests one kind only; a card that passes here may still fail another.
    /// </summary>
    public bool IsRefineByAttribute(CardModel card) => IsAttributeTypeDic.Passes(card);
    public bool IsRefineByRole(CardModel card) => IsRoleTypeDic.Passes(card);
    public bool IsRefineByRarity(CardModel card) => IsRarityTypeDic.Passes(card);
    /// <summary>
    /// The one test that takes the player too, since its switches name places among the favorites,
    /// and only the player's data says who fills them.
    /// </summary>
    public bool IsRefineByFavoriteMember(CardModel card, UserModel? user) => IsFavoriteMemberTypeDic.Passes(card, user);
    public bool IsRefineByConsonant(CardModel card) => IsConsonantTypeDic.Passes(card);
    public bool IsRefineByCardType(CardModel card) => IsCardTypeDic.Passes(card);
    public bool IsRefineByVoice(CardModel card) => IsCardVoiceDic.Passes(card);
    public bool IsRefineByTeam(CardModel card) => IsQiraTeamDic.Passes(card);

    /// <summary>
    /// Unlike the filters above, these go straight to IsRecommend and not through the typed sets
    /// below.
    /// </summary>
    public bool IsRecommendMember(CardModel card) => IsRecommend(CardRecommendType.Member, card);
    public bool IsRecommendMerge(CardModel card) => IsRecommend(CardRecommendType.Merge, card);
    public bool IsRecommendQuestSkill(CardModel card) => IsRecommend(CardRecommendType.QuestSkill, card);
    public bool IsRecommendFrontSkill(CardModel card) => IsRecommend(CardRecommendType.FrontSkill, card);
    public bool IsRecommendBackSkill(CardModel card) => IsRecommend(CardRecommendType.BackSkill, card);
    public bool IsRecommendAutoSkill(CardModel card) => IsRecommend(CardRecommendType.AutoSkill, card);

    /// <summary>
    /// Each read wraps the result of SetOf anew. The type argument and the CardRefineType are
    /// paired by hand and the compiler can't tell if they disagree, so change both together.
    /// </summary>
    public CardSwitchSet<CardRefineAttribute> IsAttributeTypeDic => new(SetOf(CardRefineType.Attribute));
    public CardSwitchSet<CardRefineRole> IsRoleTypeDic => new(SetOf(CardRefineType.Role));
    public CardSwitchSet<CardRefineRarity> IsRarityTypeDic => new(SetOf(CardRefineType.Rarity));
    public CardSwitchSet<CardRefineFavoriteMember> IsFavoriteMemberTypeDic => new(SetOf(CardRefineType.FavoriteMember));
    public CardSwitchSet<CardRefineConsonant> IsConsonantTypeDic => new(SetOf(CardRefineType.Consonant));
    public CardSwitchSet<CardRefineCardType> IsCardTypeDic => new(SetOf(CardRefineType.CardType));
    public CardSwitchSet<CardRefineVoiceType> IsCardVoiceDic => new(SetOf(CardRefineType.Voice));
    public CardSwitchSet<CardRefineQiraTeamType> IsQiraTeamDic => new(SetOf(CardRefineType.Team));

    public CardSwitchSet<CardRecommendMember> IsRecommendMemberDic => new(SetOf(CardRecommendType.Member));
    public CardSwitchSet<CardRecommendMerge> IsRecommendMergeDic => new(SetOf(CardRecommendType.Merge));
    public CardSwitchSet<CardRecommendQuestSkill> IsRecommendQuestSkillDic => new(SetOf(CardRecommendType.QuestSkill));
    public CardSwitchSet<CardRecommendFrontSkill> IsRecommendFrontSkillDic => new(SetOf(CardRecommendType.FrontSkill));
    public CardSwitchSet<CardRecommendBackSkill> IsRecommendBackSkillDic => new(SetOf(CardRecommendType.BackSkill));
    public CardSwitchSet<CardRecommendAutoSkill> IsRecommendAutoSkillDic => new(SetOf(CardRecommendType.AutoSkill));
    /// <summary>
    /// The row's number is the index, so the order of consonantList must match CardRefineConsonant,
    /// and a number beyond the list throws. CardFilterSortManager casts its Consonant to get here,
    /// having dealt with Consonant.all first, so the numbers of both enums must agree.
    /// </summary>
    public static string GetCardConsonant(CardRefineConsonant row) => consonantList[(int)row];
}
