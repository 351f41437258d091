using Duzoru.Model.User;

namespace Duzoru.Model.Card;

// Which cards pass the filter, and which may be proposed as material.
public sealed partial class CardListSettingModel
{
    public bool IsRefineOn => refineSets.Values.Any(static set => set.IsOn);

    /// <summary>Every row that is on must fit.</summary>
    public bool IsRefined(CardModel card, UserModel? user) => refineSets.Values.All(set => set.Passes(card, user));

    /// <summary>Whether the player would use it up: any row may fit.</summary>
    public bool IsRecommended(CardModel card) => CardSwitches.Recommend.Keys.Any(type => IsRecommend(type, card));

    public bool IsOnRefineAttribute() => IsAttributeTypeDic.IsOn;
    public bool IsOnRefineRole() => IsRoleTypeDic.IsOn;
    public bool IsOnRefineRarity() => IsRarityTypeDic.IsOn;
    public bool IsOnRefineFavoriteMember() => IsFavoriteMemberTypeDic.IsOn;
    public bool IsOnRefineConsonant() => IsConsonantTypeDic.IsOn;
    public bool IsOnRefineCardType() => IsCardTypeDic.IsOn;
    public bool IsOnRefineVoiceType() => IsCardVoiceDic.IsOn;
    public bool IsOnRefineQiraTeamType() => IsQiraTeamDic.IsOn;

    public bool IsRefineByAttribute(CardModel card) => IsAttributeTypeDic.Passes(card);
    public bool IsRefineByRole(CardModel card) => IsRoleTypeDic.Passes(card);
    public bool IsRefineByRarity(CardModel card) => IsRarityTypeDic.Passes(card);
    public bool IsRefineByFavoriteMember(CardModel card, UserModel? user) => IsFavoriteMemberTypeDic.Passes(card, user);
    public bool IsRefineByConsonant(CardModel card) => IsConsonantTypeDic.Passes(card);
    public bool IsRefineByCardType(CardModel card) => IsCardTypeDic.Passes(card);
    public bool IsRefineByVoice(CardModel card) => IsCardVoiceDic.Passes(card);
    public bool IsRefineByTeam(CardModel card) => IsQiraTeamDic.Passes(card);

    public bool IsRecommendMember(CardModel card) => IsRecommend(CardRecommendType.Member, card);
    public bool IsRecommendMerge(CardModel card) => IsRecommend(CardRecommendType.Merge, card);
    public bool IsRecommendQuestSkill(CardModel card) => IsRecommend(CardRecommendType.QuestSkill, card);
    public bool IsRecommendFrontSkill(CardModel card) => IsRecommend(CardRecommendType.FrontSkill, card);
    public bool IsRecommendBackSkill(CardModel card) => IsRecommend(CardRecommendType.BackSkill, card);
    public bool IsRecommendAutoSkill(CardModel card) => IsRecommend(CardRecommendType.AutoSkill, card);

    /// <summary>By the record: cards are only used up on terms that the player has confirmed.</summary>
    bool IsRecommend(CardRecommendType type, CardModel card)
    {
        var row = CardSwitches.Recommend[type];
        return row.Fits(row.Read(Record), card);
    }
}
