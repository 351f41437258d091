using System.Globalization;
using Duzoru.AssetBundle.Card;
using Duzoru.Model.Card;
using Duzoru.Model.GvgEvent;
using Duzoru.Model.QuestOutBattle;
using Duzoru.Model.Skill;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.CardDetail;

/// <summary>Everything about a card, on two pages. The player's own shows what it can do now; others what they could become.</summary>
public sealed class CardDataDetailPopupParts : PopupView
{
    public enum ParentSceneType { Card = 0, MemberLibrary = 1, Other = 2 }

    public sealed record InitData(ParentSceneType parentSceneType, CardModel cardModel, bool isShowProtectButton)
    {
        public bool voiceButtonVisibility { get; init; }
        public Action? closeAction { get; init; }
    }

    const string TextSkillDetail = "スキル詳細", TextCardDetail = "カード詳細";
    const string TextSkillLevelHeading = "スキルLv.", TextSkillMaxLevelHeading = "最大スキルLv.";

    /// <summary>As they stand on both pages.</summary>
    static readonly SkillCategory[] skillOrder = [SkillCategory.Quest, SkillCategory.Front, SkillCategory.Back, SkillCategory.Auto];

    [Authored] Text popupTitleValueText = null!;
    [Authored] Node cardDetailParts = null!;
    [Authored] Node skillDetailParts = null!;
    [Authored] CardHeaderParts cardHeaderParts = null!;
    [Authored] CardDetailStatusParts cardDetailStatusParts = null!;
    [Authored] CardDetailSkillParts[] cardDetailSkillParts = [];
    [Authored] SkillDetailPartsView[] skillDetailPartsViews = [];
    [Authored] CardBonusStrip cardBonusParts = null!;
    [Authored] Image cardDetailSmallImage = null!;
    [Authored] MiniLoadingParts miniLoading = null!;
    [Authored] CardDetailLargeCardImageParts largeCardImageParts = null!;
    [Authored] CardProtectButton cardProtectButton = null!;
    [Authored] CardVoiceParts voiceButtonParts = null!;
    [Authored] HidePagePopupButton closeButton = null!;

    CardModel cardModel = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData initial) return;
        cardModel = initial.cardModel;
        var isOwn = initial.parentSceneType == ParentSceneType.Card;
        if (initial.closeAction != null) closeButton.SetAction(initial.closeAction);

        cardHeaderParts.SetView(cardModel);
        cardDetailStatusParts.SetView(cardModel, isOwn);
        for (var i = 0; i < skillOrder.Length; i++) SetSkill(i, cardModel.GetSkill(skillOrder[i]), isOwn);
        cardBonusParts.SetView([.. Bonuses()]);
        cardProtectButton.Node.Active = isOwn && initial.isShowProtectButton;
        cardProtectButton.SetValue(cardModel.IsProtect);
        voiceButtonParts.SetView(cardModel, initial.voiceButtonVisibility);
        ShowCardDetail();

        base.Show(container, data, action);
        miniLoading.Init();
        miniLoading.StartLoading();
        Run(CardAssetLoader.Instance.LoadCardLSprite(cardModel.CardMst, picture =>
        {
            miniLoading.EndLoading(null);
            cardDetailSmallImage.Sprite = picture.ImageSprite;
            cardDetailSmallImage.Enabled = picture.ImageSprite != null;
            largeCardImageParts.SetCardLImage(picture.ImageSprite);
        }));
    }

    public void ShowCardDetail() => Turn(toSkills: false);
    public void ShowSkillDetail() => Turn(toSkills: true);
    public void OnClickCardZoomButton() => largeCardImageParts.Show();

    void Turn(bool toSkills)
    {
        popupTitleValueText.Content = toSkills ? TextSkillDetail : TextCardDetail;
        cardDetailParts.Active = !toSkills;
        skillDetailParts.Active = toSkills;
    }

    void SetSkill(int place, CardSkill skill, bool isOwn)
    {
        // a card that nobody has yet learns as much as any
        var most = cardModel.CardDataId == 0 ? CardMstModel.MaxSkillLevel : skill.MaxLevel;
        var level = !skill.Exists ? "-" : isOwn ? $"Lv.{skill.Level}/<size=22>{most}</size>" : $"最大Lv.{most}";
        cardDetailSkillParts[place].SetView(skill, hasGauge: isOwn, level);
        skillDetailPartsViews[place].SetView(skill, isOwn ? TextSkillLevelHeading : TextSkillMaxLevelHeading, isOwn ? $"{skill.Level}/{most}" : $"{most}");
    }

    IEnumerable<(string Event, string Bonus)> Bonuses()
    {
        if (QuestEventMstModelRepository.Instance.GetOpenEvent() is { } quest && cardModel.GetQuestEventCardBonus(quest.QuestEventMstId) is > 0 and var points)
            yield return (quest.Name, $"獲得ポイント+{points}%");
        if (GvgEventMstModelRepository.Instance.GetGvgEventMstModel() is not { } gvg) yield break;
        var ratio = GvgEventCardBonusMstModelRepository.Instance.GetGvgEventCardBonusMstModel(gvg.GvgEventMstId, cardModel.SeriesMstId).GetGvgEventCardBonusRatio(cardModel.LimitBreakCount);
        if (ratio > 0) yield return (gvg.Name, string.Create(CultureInfo.InvariantCulture, $"獲得エール +{ratio * 100:0.##}%"));
    }
}
