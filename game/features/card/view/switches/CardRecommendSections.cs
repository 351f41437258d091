using Duzoru.Model.Card;

namespace Duzoru.View.Card.RecommendPopup;

/// <summary>The rarities up to which cards of one kind may be picked as material.</summary>
public abstract class CardRecommendSectionParts(CardRecommendType recommendType) : CardSwitchParts
{
    public CardRecommendType RecommendType => recommendType;

    public bool IsRarity1 => this[1];
    public bool IsRarity2 => this[2];
    public bool IsRarity3 => this[3];

    public void OnOneEnableButton(bool on) => Switch(1, on);
    public void OnTwoEnableButton(bool on) => Switch(2, on);
    public void OnThreeEnableButton(bool on) => Switch(3, on);

    protected override CardSwitchSet SetIn(CardListSettingModel setting) => setting.SetOf(recommendType);
}

/// <summary>A member's card of four stars is too dear to be picked unseen; a material is not.</summary>
public abstract class CardRecommendMaterialParts(CardRecommendType recommendType) : CardRecommendSectionParts(recommendType)
{
    public bool IsRarity4 => this[4];

    public void OnFourEnableButton(bool on) => Switch(4, on);
}

public sealed class CardRecommendMemberParts() : CardRecommendSectionParts(CardRecommendType.Member);
public sealed class CardRecommendMergeParts() : CardRecommendMaterialParts(CardRecommendType.Merge);
public sealed class CardRecommendQuestSkillParts() : CardRecommendMaterialParts(CardRecommendType.QuestSkill);
public sealed class CardRecommendFrontSkillParts() : CardRecommendMaterialParts(CardRecommendType.FrontSkill);
public sealed class CardRecommendBackSkillParts() : CardRecommendMaterialParts(CardRecommendType.BackSkill);
public sealed class CardRecommendAutoSkillParts() : CardRecommendMaterialParts(CardRecommendType.AutoSkill);
