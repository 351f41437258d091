using Duzoru.Model.Card;

namespace Duzoru.View.Card.RecommendPopup;

/// <summary>The rarities up to which cards of one kind may be picked as material.</summary>
public abstract partial class CardRecommendSectionParts(CardRecommendType recommendType) : CardSwitchParts
{
    public CardRecommendType RecommendType => recommendType;

    protected override CardSwitchSet SetIn(CardListSettingModel setting) => setting.SetOf(recommendType);
}

/// <summary>A member's card of four stars is too dear to be picked unseen; a material is not.</summary>
public abstract partial class CardRecommendMaterialParts(CardRecommendType recommendType) : CardRecommendSectionParts(recommendType);

public sealed class CardRecommendMemberParts() : CardRecommendSectionParts(CardRecommendType.Member);
public sealed class CardRecommendMergeParts() : CardRecommendMaterialParts(CardRecommendType.Merge);
public sealed class CardRecommendQuestSkillParts() : CardRecommendMaterialParts(CardRecommendType.QuestSkill);
public sealed class CardRecommendFrontSkillParts() : CardRecommendMaterialParts(CardRecommendType.FrontSkill);
public sealed class CardRecommendBackSkillParts() : CardRecommendMaterialParts(CardRecommendType.BackSkill);
public sealed class CardRecommendAutoSkillParts() : CardRecommendMaterialParts(CardRecommendType.AutoSkill);
