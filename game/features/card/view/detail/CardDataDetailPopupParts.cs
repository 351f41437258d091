/*
 * Fills a popup with a card's figures and skills, and lets the player turn between a card page and
 * a skill page. Show takes an InitData, fills both pages, turns to the card page and then starts
 * loading the pictures, which arrive through callbacks. Turn moves the pages and has
 * CardBonusStrip decide whether room is made for an event. Turn and Close use the card and the
 * action kept by Show, so Show must come first.
 */
using System.Collections;
using System.Numerics;
using Duzoru.AssetBundle.Card;
using Duzoru.AssetBundle.QiraMember;
using Duzoru.Controller.Common;
using Duzoru.Model.Card;
using Duzoru.Model.Skill;
using Duzoru.Util;
using Duzoru.View.Common;
using Engine;
using static Duzoru.View.CardDetail.SkillDetailPartsView;

namespace Duzoru.View.CardDetail;

/// <summary>Everything about a card, on two pages. The player's own shows what it can do now; others what they could become.</summary>
public sealed class CardDataDetailPopupParts : PopupView
{
    /// <summary>
    /// Only Card counts as the player's own. The other two are treated alike here: maximum levels,
    /// no gauges and no protect button.
    /// </summary>
    public enum ParentSceneType { Card = 0, MemberLibrary = 1, Other = 2 }

    /// <summary>
    /// The two settable properties are optional: if left alone, the voice flag is false and there
    /// is no close action.
    /// </summary>
    public sealed record InitData(ParentSceneType parentSceneType, CardModel cardModel, bool isShowProtectButton)
    {
        public bool voiceButtonVisibility { get; set; }
        public Action? closeAction { get; set; }

        /// <summary>
        /// Changes this very record and returns it, so calls can be chained but no copy is made.
        /// </summary>
        public InitData SetVoiceButtonVisibility(bool isVisible)
        {
            voiceButtonVisibility = isVisible;
            return this;
        }

        public InitData SetCloseAction(Action? action)
        {
            closeAction = action;
            return this;
        }
    }

    public const string TextSkillDetail = "スキル詳細", TextCardDetail = "カード詳細", TextSkillMaxLevelHeading = "最大スキルLv.";
    public const int MinFontSize = 22;

    /// <summary>As they stand on both pages.</summary>
    static readonly SkillCategory[] skillOrder = [SkillCategory.Quest, SkillCategory.Front, SkillCategory.Back, SkillCategory.Auto];

    // the card's figures move down for the strip of an event
    static readonly Vector2 ContentPartsTopPosition = new(0, -210), ContentPartsBottomPosition = new(0, 96);
    /// <summary>
    /// Against these, the strip lowers the top by 46 (-164 to -210) and the bottom by 25 (121 to
    /// 96), so the contents lose 21 in height.
    /// </summary>
    static readonly Vector2 DefaultContentPartsTopPosition = new(0, -164), DefaultContentPartsBottomPosition = new(0, 121);

    // and so do the buttons below them, each within its seat
    static readonly Vector2 CardDetailButtonPosition = new(-87, 0), EventBonusCardProtectButtonPosition = new(85, -25);

    /// <summary>Where the page that isn't shown waits.</summary>
    static readonly Vector2 AwayPosition = new(0, 4000);

    [Authored] Text popupTitleValueText = null!;
    [Authored] Node cardDetailParts = null!;
    [Authored] Node skillDetailParts = null!;
    [Authored] Node contentParts = null!;
    [Authored] CardHeaderParts cardHeaderParts = null!;
    [Authored] CardDetailStatusParts cardDetailStatusParts = null!;
    /// <summary>
    /// This array and the next are matched to skillOrder by position: 0 is quest, 1 front, 2 back
    /// and 3 auto. Each needs at least four entries, or Show fails on the missing one.
    /// </summary>
    [Authored] CardDetailSkillParts[] cardDetailSkillParts = [];
    [Authored] SkillDetailPartsView[] skillDetailPartsViews = [];
    [Authored] CardBonusStrip cardBonusParts = null!;
    [Authored] Image cardDetailSmallImage = null!;
    [Authored] MiniLoadingParts miniLoading = null!;
    [Authored] CardDetailLargeCardImageParts largeCardImageParts = null!;
    [Authored] CardProtectButton cardProtectButton = null!;
    [Authored] Node cardDetailButton = null!;
    [Authored] CardVoiceParts voiceButtonParts = null!;
    [Authored] HidePagePopupButton closeButton = null!;

    CardModel cardModel = null!;
    Action? closeAction;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Other data is ignored altogether; not even the base Show is called.
        if (data is not InitData initial) return;
        cardModel = initial.cardModel;
        closeAction = initial.closeAction;
        var isOwn = initial.parentSceneType == ParentSceneType.Card;
        // The button gets the same action that Close hands on, so both ways of closing agree.
        closeButton.SetAction(closeAction);

        SetHeaderParts();
        SetCardDetailStatusParts(isOwn);
        // Both pages are filled in one pass, so turning later only moves them and needn't read the
        // skills again.
        foreach (var (place, category) in skillOrder.Index())
        {
            // For a card with CardDataId 0, SkillOf puts CardMstModel.MaxSkillLevel in place of
            // the skill's own maximum, and both pages show that.
            SetCardDetailSkillParts(cardDetailSkillParts[place], SkillOf(category), isOwn);
            SetSkillDetailParts(skillDetailPartsViews[place], SkillOf(category), isOwn);
        }
        // The caller's wish isn't enough: the button also needs the card to be the player's own.
        cardProtectButton.Node.Active = isOwn && initial.isShowProtectButton;
        cardProtectButton.SetValue(cardModel.IsProtect);
        voiceButtonParts.SetView(cardModel, initial.voiceButtonVisibility);
        // Needs cardModel, which the strip asks for its bonuses, so it can't move above that
        // assignment.
        ShowCardDetail();

        base.Show(container, data, action);
        miniLoading.Init();
        // Begun before the load, because ShowPicture ends it; a picture that came at once would
        // otherwise end the loading sign before its start.
        miniLoading.StartLoading();
        StartAsyncCoroutine(CardAssetLoader.Instance.LoadCardLSprite(cardModel.CardMst, ShowPicture));
        // Materials and cards with member id 0 are not asked for a name picture.
        if (cardModel.QiraMemberMstId is not 0 and var member && !cardModel.IsMaterial())
            StartAsyncCoroutine(QiraMemberAssetLoader.Instance.LoadQiraMemberNameSprite(member, cardHeaderParts.SetNameImage));
    }

    /// <summary>As by its own button.</summary>
    public override void Close() => BaseController.Instance?.OnHidePopup(this, closeAction);

    public void ShowCardDetail() => Turn(toSkills: false);
    public void ShowSkillDetail() => Turn(toSkills: true);
    public void OnClickCardZoomButton() => largeCardImageParts.Show();
    public void OnClickVoice() => voiceButtonParts.OnClickVoice();

    /// <summary>It ends with the popup.</summary>
    public void StartAsyncCoroutine(IEnumerator routine) => Run(routine);

    /// <summary>
    /// Neither page is switched off: the one not wanted is moved out to AwayPosition, and the other
    /// to zero.
    /// </summary>
    void Turn(bool toSkills)
    {
        popupTitleValueText.Content = toSkills ? TextSkillDetail : TextCardDetail;
        cardDetailParts.Area!.AnchoredPosition = toSkills ? AwayPosition : Vector2.Zero;
        skillDetailParts.Area!.AnchoredPosition = toSkills ? Vector2.Zero : AwayPosition;
        // The strip is switched off on the skill page and filled anew on the way back, so it
        // begins again with its first entry.
        if (toSkills) HideCardBonusParts();
        else ShowCardBonusParts();
    }

    void ShowCardBonusParts()
    {
        var hasBonus = cardBonusParts.Show(cardModel);
        MakeRoom(forStrip: hasBonus);
        // The positions below are meant for a card page with the strip, so without one the buttons
        // aren't touched.
        if (!hasBonus) return;
        cardDetailButton.Area!.AnchoredPosition = CardDetailButtonPosition;
        cardProtectButton.Node.Area!.AnchoredPosition = EventBonusCardProtectButtonPosition;
    }

    void HideCardBonusParts()
    {
        cardBonusParts.Node.Active = false;
        MakeRoom(forStrip: false);
    }

    /// <summary>
    /// The order within each pair matters: the first value goes to OffsetMax, the upper edge, and
    /// the second to OffsetMin, the lower.
    /// </summary>
    void MakeRoom(bool forStrip) => (contentParts.Area!.OffsetMax, contentParts.Area.OffsetMin) = forStrip
        ? (ContentPartsTopPosition, ContentPartsBottomPosition)
        : (DefaultContentPartsTopPosition, DefaultContentPartsBottomPosition);

    void SetHeaderParts() => cardHeaderParts.SetView(cardModel);
    void SetCardDetailStatusParts(bool isOwn) => cardDetailStatusParts.SetView(cardModel, isOwn);

    void ShowPicture(MixImageHolder picture)
    {
        // Ended before the picture is looked at, so the loading sign goes away even if there is no
        // sprite.
        miniLoading.EndLoading(null);
        picture.SetImage(cardDetailSmallImage);
        // Without a sprite the image is disabled, so no empty picture is drawn. The large view
        // below is given the same result, null included.
        cardDetailSmallImage.Enabled = picture.ImageSprite != null;
        largeCardImageParts.SetCardLImage(picture.ImageSprite, picture.ImageMaterial);
    }

    /// <summary>A card that nobody has yet learns as much as any.</summary>
    CardSkill SkillOf(SkillCategory category) => cardModel.CardDataId == 0
        ? cardModel.GetSkill(category) with { MaxLevel = CardMstModel.MaxSkillLevel }
        : cardModel.GetSkill(category);

    /// <summary>
    /// A missing skill keeps its row: it shows its name, an empty gauge if the card is the player's
    /// own, and a hyphen for the level.
    /// </summary>
    static void SetCardDetailSkillParts(CardDetailSkillParts view, CardSkill skill, bool isOwn)
    {
        // At level 3 of 10, the player's own card reads Lv.3/10 with the 10 in the smaller size,
        // and another reads 最大Lv.10.
        var level = isOwn ? $"Lv.{skill.Level}/<size={MinFontSize}>{skill.MaxLevel}</size>" : $"最大Lv.{skill.MaxLevel}";
        // The f matters: ExpPercent is whole, so dividing by a plain 100 would give 0 for anything
        // below 100, where 45 should give 0.45.
        if (skill.Exists) view.SetView(hasSkill: true, hasGauge: isOwn, skill.Name, skill.ExpPercent / 100f, skill.IsMaxLevel, level);
        else view.SetView(hasSkill: false, hasGauge: isOwn, skill.Name, 0, isMaxLevel: false, TextHyphen);
    }

    /// <summary>
    /// Exists isn't tested here, unlike on the card page, so the view is also called for a skill
    /// that the card lacks.
    /// </summary>
    static void SetSkillDetailParts(SkillDetailPartsView view, CardSkill skill, bool isOwn)
    {
        if (isOwn) view.SetView(skill.Mst, TextSkillLevelHeading, $"{skill.Level}/{skill.MaxLevel}");
        else view.SetView(skill.Mst, TextSkillMaxLevelHeading, $"{skill.MaxLevel}");
    }
}
