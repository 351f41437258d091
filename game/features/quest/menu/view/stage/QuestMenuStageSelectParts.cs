/*
 * Fills one stage row from a single info object: look, name, status, price, first reward and
 * progress. The last field has two uses, with points for an event and a count of stamps for other
 * stages. After filling, the price is the part that may still change, when the campaign ends.
 */
using Duzoru.Config.QuestMenu;
using Duzoru.Data.QuestOutBattle;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Controller.QuestMenu.QuestMenuStageSelectController;

namespace Duzoru.View.QuestMenu;

/// <summary>A row of the stage list. It is used again for other stages, so every filling sets all of it.</summary>
public sealed class QuestMenuStageSelectParts : Component
{
    const string PtTitle = "獲得Pt:", StampTitle = "スタンプ帳:", NoSheet = "なし";

    static readonly Color StampNoDataTextColor = new(0.8f, 0.8f, 0.8f, 1);

    [Authored] QuestMenuStageSelectButton areaSelectButton = null!;
    [Authored] Image listBackgroundImage = null!;
    [Authored, ForEach(typeof(QuestMenuConfig.QuestMapGroupLv))] Sprite[] spriteListBackground = [];
    [Authored] Text stageNameText = null!;
    [Authored] StatusBadge statusBadge = null!;
    [Authored] CampaignParts campaignParts = null!;
    [Authored] Text staminaValueText = null!;
    [Authored] RewardIcon firstReward = null!;

    /// <summary>Lies over a reward that the player has had.</summary>
    [Authored] Node firstRewardFilterImage = null!;

    [Authored] Text stampTitleText = null!;
    [Authored] Text stampText = null!;
    [Authored] Color titleColor;
    [Authored] Color valueColor;

    public void SetData(StageSelectButtonInfo info)
    {
        // The caller must pass an info that has stageListData; the row can't be filled without it.
        var stage = info.stageListData!;
        areaSelectButton.Setup(info);
        // Levels count from 1. With three sprites, level 0 takes the first and level 5 the last.
        // The list needs at least one sprite, or Clamp throws because its limits cross.
        listBackgroundImage.Sprite = spriteListBackground[Math.Clamp(info.mapMstData.MapGroupLv, 1, spriteListBackground.Length) - 1];
        stageNameText.Content = info.stageMstData.Name;
        statusBadge.Show(stage.stageStatus);
        ShowPrice(info.campaign);
        campaignParts.Show(info.campaign, ended: () => ShowPrice(null));
        firstReward.SetPicture(info.FirstRewardSprite, isTilted: false);
        // One clear is enough to count the first reward as taken.
        firstRewardFilterImage.Active = stage.clearCount > 0;

        var isEvent = info.questEventMstId != 0;
        // A total of 0 means that there is no stamp sheet. An event is left out, as it shows
        // points whatever the total is.
        var hasNothing = !isEvent && stage.totalCount == 0;
        stampTitleText.Content = isEvent ? PtTitle : StampTitle;
        // Clears beyond the sheet are cut off: 7 clears of 5 read "5/5".
        stampText.Content = isEvent ? info.rankingEventPoint.Grouped()
            : hasNothing ? NoSheet
            : $"{Math.Min(stage.clearCount, stage.totalCount)}/{stage.totalCount}";
        (stampTitleText.Color, stampText.Color) = hasNothing ? (StampNoDataTextColor, StampNoDataTextColor) : (titleColor, valueColor);

        // Used for the filling and again when the campaign ends, then with null for the price
        // without it.
        void ShowPrice(CampaignListRecord? campaign) =>
            staminaValueText.Content = QuestMenuConfig.GetStaminaValueText(campaign, info.stageMstData.UseStamina);
    }
}
