/*
 * Lays out the guild battle top from its model. Init chooses between the ordinary rank and the
 * event standing, then deals the day's battles out to the slots. The event pictures come later
 * through SetEventHeaderImage and SetEventBannerImage, after which the controller calls
 * ChangeEventHeaderImage and ChangeBannerEvent to turn on the header and banner that suit the
 * phase.
 */
using System.Globalization;
using Duzoru.Config.GvgBattleEvent;
using Duzoru.Controller.GvgOutBattle;
using Duzoru.Data.GvgOutBattle;
using Duzoru.Model.GvgOutBattle;
using Engine;

namespace Duzoru.View.GvgOutBattle;

/// <summary>The top in one of its two layouts: the guild's rank on ordinary days, its place in the event while there is one.</summary>
public sealed class GvgOutBattleTopDataPartsView : Component
{
    const string EventPeriodText = "開催期間 ", OutRankText = "-";
    const string UpdatedDailyFormatText = "最終更新日時 M/d H:mm", UnUpdatedDailyText = "最終更新日時 --/-- --:--";

    [Authored] Node gvgHeaderBackgroundImage = null!;
    [Authored] Node matchDataParts = null!;
    [Authored] Node linkButtonParts = null!;
    [Authored] Node bannerArea = null!;
    [Authored] Text nextBattleText = null!;
    [Authored] Image rankImage = null!;
    /// <summary>
    /// Indexed by rank. It needs at least one entry, since Math.Clamp throws when its upper bound
    /// falls below 0.
    /// </summary>
    [Authored] Sprite[] rankSprite = [];
    [Authored] Text battleRankStatusText = null!;
    [Authored] Text rankConditionText = null!;
    [Authored] GvgOutBattleTopDetailPartsView[] detailPartsViews = [];

    [Authored] Image gvgBattleEventBackgroundImage = null!;
    [Authored] Text gvgBattleEventPeriodText = null!;
    [Authored] Node gvgBattleEventRankingBackgroundImage = null!;
    [Authored] Node gvgBattleEventNoRankingBackgroundImage = null!;
    [Authored] Text gvgBattleEventRankText = null!;
    [Authored] Text gvgBattleLastUpdateTimeText = null!;
    [Authored] Node gvgBattleEventLinkButtonParts = null!;
    [Authored] Image gvgBattleEventBannerImage = null!;

    public void Init(GvgOutBattleTopModel gvgBattleTopModel)
    {
        var top = gvgBattleTopModel;
        // Null before an event even though its info is already there, so that phase still shows
        // the ordinary rank, and the slots get no event points.
        var running = top.IsGvgEventNow || top.IsGvgEventAfter ? top.gvgWarmootInfo : null;
        if (running != null) ShowEvent(running);
        else ShowRank(top);
        // Zip stops at the shorter side: with two slots and one battle the second slot isn't
        // touched. The history is matched by position, gives null where it is too short, and the
        // battle number counts from 1.
        foreach (var (index, (slot, battle)) in detailPartsViews.Zip(top.GvgSchedule).Index())
            slot.Init(battle, running?.battleHistory?.ElementAtOrDefault(index), index + 1);
    }

    /// <summary>
    /// The three nodes of the ordinary layout go on and off together. ShowEvent doesn't call this,
    /// so in an event they keep the state they were authored with.
    /// </summary>
    public void SetGvgDataParts(bool isShow) => gvgHeaderBackgroundImage.Active = matchDataParts.Active = linkButtonParts.Active = isShow;

    /// <summary>
    /// Only turns a node on and leaves the other as it is, so both should start out inactive. A
    /// phase other than In or After, such as 0 for no event, gets the ordinary header.
    /// </summary>
    public void ChangeEventHeaderImage(int scheduleType, Action? callback)
    {
        var isEvents = (GvgBattleScheduleType)scheduleType is GvgBattleScheduleType.In or GvgBattleScheduleType.After;
        (isEvents ? gvgBattleEventBackgroundImage.Node : gvgHeaderBackgroundImage).Active = true;
    }

    /// <summary>
    /// The phases differ from those of the header: Before pairs the event banner with the ordinary
    /// header, In uses both of the event's, and After pairs the event header with the ordinary
    /// banner area.
    /// </summary>
    public void ChangeBannerEvent(int scheduleType, Action? callback)
    {
        var isEvents = (GvgBattleScheduleType)scheduleType is GvgBattleScheduleType.Before or GvgBattleScheduleType.In;
        (isEvents ? gvgBattleEventBannerImage.Node : bannerArea).Active = true;
    }

    public void SetEventHeaderImage(Sprite? headerSprite) => gvgBattleEventBackgroundImage.Sprite = headerSprite;
    public void SetEventBannerImage(Sprite? eventBannerSprite) => gvgBattleEventBannerImage.Sprite = eventBannerSprite;

    public void ChangeResultDisplay(GvgOutBattleTopController.DisplayType displayType)
    {
        foreach (var slot in detailPartsViews) slot.ChangeResultDisplay(displayType);
    }

    void ShowRank(GvgOutBattleTopModel top)
    {
        SetGvgDataParts(true);
        nextBattleText.Content = top.NextGvgTime.ToString("HH:mm", CultureInfo.InvariantCulture);
        // Ranks outside the array take the nearest sprite: with five sprites a rank of 7 uses
        // index 4, and -1 uses index 0.
        rankImage.Sprite = rankSprite[Math.Clamp(top.Rank, 0, rankSprite.Length - 1)];
        // Only null counts as no message; an empty one is still written.
        if (battleRankStatusText.IsGiven(top.GvgRankMsg != null)) battleRankStatusText.Content = top.GvgRankMsg!;
        if (rankConditionText.IsGiven(top.GvgRankSubMsg != null)) rankConditionText.Content = top.GvgRankSubMsg!;
    }

    void ShowEvent(GvgWarmootInfo running)
    {
        // The two backgrounds are driven by the same flag in opposite ways, so just one of them is
        // active.
        gvgBattleEventRankingBackgroundImage.Active = !running.isHideRankingView;
        gvgBattleEventNoRankingBackgroundImage.Active = running.isHideRankingView;
        gvgBattleEventLinkButtonParts.Active = true;
        gvgBattleEventPeriodText.Content = EventPeriodText + running.warmootInfo?.displayEventTime;
        // A ranking below 1 means no place and shows the dash; from 1 upwards the number is
        // written.
        gvgBattleEventRankText.Content = running.ranking < 1 ? OutRankText : running.ranking.Grouped();
        // The Japanese words stand inside the date format and are copied unchanged. The invariant
        // culture keeps "/" and ":" from being replaced by local separators, and seven past nine
        // reads 9:07 without a leading zero. Without ranking data the text with dashes is used.
        gvgBattleLastUpdateTimeText.Content =
            running.gvgWarmootRankingManagementData?.updatedTime.ToString(UpdatedDailyFormatText, CultureInfo.InvariantCulture)
            ?? UnUpdatedDailyText;
    }
}
