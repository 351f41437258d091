/*
 * Shows the state of the running award: name, period, medal, gauge and the player's points.
 * SetView fills the whole view and passes the model on to UpdateStatus and UpdateMemberPoint,
 * which can also be called alone to refresh their share. A null model is a normal input throughout
 * and yields the closed texts, an empty gauge and the disabled detail button.
 */
using Duzoru.Config.OrvendAward;
using Duzoru.Model.OrvendAward;
using Engine;
using LumoCommon.Util;
using static Duzoru.Config.OrvendAward.OrvendAwardConfig;

namespace Duzoru.View.OrvendAward;

/// <summary>The running award. Without a model, none runs.</summary>
public sealed class OrvendAwardTopView : Component
{
    const float MinGaugeBarWidth = 38;

    /// <summary>
    /// Needs an entry for each medal that can occur, None included, as None is looked up when there
    /// is no model. The indexer throws on a missing key.
    /// </summary>
    [Authored] Dictionary<OrvendType, Sprite> orvendMedalSpriteList = [];
    [Authored] Image memberImage = null!, memberNameImage = null!, orvendMedalImage = null!;
    [Authored] Text orvendAwardNameText = null!, periodText = null!, orvendTypeText = null!;
    [Authored] Text pointBalloonText = null!, userPointText = null!;
    [Authored]
    Node pointGaugeParts = null!, pointGaugeInnerImage = null!, pointGaugeMaxImage = null!, pointBalloonCongratulationImage =
        null!;
    [Authored]
    Node orvendAwardClosedText = null!, rankDetailButton = null!, rankDetailDisabledButton = null!, medalListAttentionImage =
        null!;

    public void SetView(OrvendTopModel? orvendTopModel, string orvendAwardName, bool isMedalListAttention)
    {
        orvendAwardNameText.Content = orvendAwardName;
        periodText.Content =
            orvendTopModel is { } award ? OrvendAwardTopPeriodFormat.Filled(award.StartTime, award.EndTime) : OrvendAwardTopPeriodClosed;
        medalListAttentionImage.Active = isMedalListAttention;
        UpdateStatus(orvendTopModel);
        UpdateMemberPoint(orvendTopModel);
    }

    public void UpdateStatus(OrvendTopModel? orvendTopModel)
    {
        var medal = orvendTopModel?.OrvendType ?? OrvendType.None;
        var rate = orvendTopModel?.ViewPointRate ?? 0;
        orvendTypeText.Content = medal.MedalText();
        orvendMedalImage.Sprite = orvendMedalSpriteList[medal];
        orvendMedalImage.Node.Active = orvendTopModel != null;
        orvendAwardClosedText.Active = orvendTopModel == null;

        var frame = pointGaugeParts.Area!.Size;
        pointGaugeInnerImage.Active = rate != 0;
        // The rate is spread over the width left above the minimum, so that the bar grows evenly
        // from 38 to the full frame. In a frame 438 wide, a rate of 0.5 gives 0.5 * 400 + 38 =
        // 238, and 1 gives 438. At 0 the bar would still be 38 wide, which is why it is hidden
        // above.
        pointGaugeInnerImage.Area!.Size = frame with { X = rate * (frame.X - MinGaugeBarWidth) + MinGaugeBarWidth };

        // The null test keeps a missing model from counting as full, so the balloon stays and
        // shows "-". A full gauge hides the balloon at any medal, but the congratulation needs
        // gold too.
        var isFull = orvendTopModel != null && orvendTopModel.MaxPoint == orvendTopModel.ViewPoint;
        pointGaugeMaxImage.Active = pointBalloonCongratulationImage.Active = isFull && medal == OrvendType.Gold;
        pointBalloonText.Node.Active = !isFull;
        pointBalloonText.Content =
            orvendTopModel == null ? "-" : OrvendAwardTopBalloonTextFormat.Filled(EnumString.ToLabel(orvendTopModel.NextOrvendType));
    }

    public void UpdateMemberPoint(OrvendTopModel? orvendTopModel)
    {
        userPointText.Content = $"{orvendTopModel?.UserPoint ?? "-"} Pt";
        rankDetailButton.Active = orvendTopModel != null;
        rankDetailDisabledButton.Active = orvendTopModel == null;
    }

    public Image GetMemberImage() => memberImage;

    /// <summary>
    /// Null clears the picture and also turns the image off, so that no empty plate is drawn.
    /// </summary>
    public void SetMemberNameSprite(Sprite? sprite)
    {
        memberNameImage.Sprite = sprite;
        memberNameImage.Enabled = sprite != null;
    }
}
