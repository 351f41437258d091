/*
 * Sets up the event's top screen. The six SetView methods for joined and unjoined guilds build on
 * each other: "Before" calls Announce, which resets the shared parts, "In" calls "Before" and
 * switches on what a running event needs, and "After" calls "In" and ends with Conclude. Later
 * steps overwrite earlier ones, so the order of calls matters. SetView and the image setters stand
 * apart and fill the banners and pictures.
 */
using Duzoru.Config.Guild;
using Duzoru.Config.GvgBattleEvent;
using Duzoru.Model.Item;
using Duzoru.Model.User;
using Duzoru.Net.Http.GvgBattleEvent;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>The event's top in its six layouts: with a guild or without, and before, in and after the event.</summary>
public sealed class GvgBattleEventTopParts : Component
{
    const string favoriteMemberGraduateText = "神推しメン";

    [Authored] Image qiraMemberLImage = null!;
    [Authored] Image eventLogoImage = null!;
    [Authored] Image guildBoxGachaEventTicketImage = null!;
    [Authored] Image guildBoxGachaEventRewardImage = null!;
    [Authored] Text eventDescText = null!;
    [Authored] Text eventPeriodText = null!;
    [Authored] Text battleText = null!;
    [Authored] Text battleTimeText = null!;
    [Authored] Text guildNameText = null!;
    [Authored] Text guildBoxGachaTicketNumText = null!;
    [Authored] Text graduatedInfoButtonText = null!;
    [Authored] GvgBattleEventStanding eventInParts = null!;
    [Authored] Node guildJoinedEventBeforeParts = null!;
    [Authored] Node guildUnJoinedEventBeforeParts = null!;
    [Authored] Node rankingButton = null!;
    [Authored] Node howToPlayButton = null!;
    [Authored] Node showAwardingButton = null!;
    [Authored] Node showAwardingDisableButton = null!;
    [Authored] Node graduatedInfoButton = null!;
    [Authored] Node warmootBannerParts = null!;
    [Authored] Node kestraBattleBannerParts = null!;
    [Authored] Node guildBoxGachaBannerParts = null!;
    [Authored] GvgBattleEventReportButton reportButton = null!;

    /// <summary>That of the player's guild, or else her own.</summary>
    public static int FavoriteOf(GetTopRes top) =>
        top.guildData?.favoriteQiraMember ?? UserModelRepository.Instance.GetOwn()?.FavoriteQiraMember1 ?? 0;

    /// <summary>
    /// Null when there are no notices or none is for the favourite, which for a guild member is the
    /// guild's and not her own.
    /// </summary>
    public static GvgWarmootGraduateInfo? GraduationOf(GetTopRes top) =>
        top.gvgWarmootGraduateInfo?.FirstOrDefault(notice => notice.qiraMemberMstId == FavoriteOf(top));

    public static string GetLastModifiedTimeString(GvgWarmootRankingManagementData? data) => data == null
        ? GvgBattleEventConfig.TopEventNoUpdatedTimeText
        : GvgBattleEventConfig.TopEventUpdatedTimeFormat.Filled(data.updatedTime.Written("M/d H:mm"));

    /// <summary>
    /// At most one banner is shown; an event type outside these three hides them all.
    /// </summary>
    public void SetView(int eventType)
    {
        warmootBannerParts.Active = eventType == (int)GvgBattleEventType.WarMoot;
        kestraBattleBannerParts.Active = eventType == (int)GvgBattleEventType.KestraBattle;
        guildBoxGachaBannerParts.Active = eventType == (int)GvgBattleEventType.GuildBoxGacha;
    }

    public void SetEventLogoImage(Sprite? sprite) => eventLogoImage.Fit(sprite);
    public void SetGuildBoxGachaEventRewardImage(Sprite? sprite) => guildBoxGachaEventRewardImage.Fit(sprite);
    public void SetGuildBoxGachaEventTicketImage(Sprite? sprite) => guildBoxGachaEventTicketImage.Fit(sprite);
    public void SetEventInParts(bool isActive) => eventInParts.Node.Active = isActive;
    public void SetQiraMemberLSprite(int qiraMemberMstId) => qiraMemberLImage.ShowPortrait(qiraMemberMstId);

    public void SetGuildBoxGachaTicketNumText(ItemModel? itemModel)
    {
        // Without an item the text keeps what it had.
        if (itemModel != null) guildBoxGachaTicketNumText.Content = "{0}枚".Filled(itemModel.Count);
    }

    /// <summary>
    /// Needs guild data, which is read without a check.
    /// </summary>
    public void SetViewGuildJoinedEventBefore(GetTopRes top)
    {
        var guild = top.guildData!;
        // Until the guild time counts as updated, a guild with an earlier time type of 1 or more
        // is shown with that one. An earlier type of 0 means the present type is used at once.
        var isAsBefore = !GuildConfig.IsGuildTimeUpdated() && guild.beforeGvgTimeType >= 1;
        var times = EventViewing.Times(isAsBefore ? guild.beforeGvgTimeType : guild.gvgTimeType);
        // The times are two pairs of start and end, one pair to a line, so the look-up must return
        // at least four.
        Announce(top, guild.guildName, $"{times[0]} 〜 {times[1]}\n{times[2]} 〜 {times[3]}");
    }

    public void SetViewGuildJoinedEventIn(GetTopRes top)
    {
        // Must come first: it hides the standing and the ranking button, which the lines below
        // switch on again.
        SetViewGuildJoinedEventBefore(top);
        SetEventInParts(true);
        guildJoinedEventBeforeParts.Active = false;
        rankingButton.Active = true;
        // The ranking is hidden here only in a WarMoot event; for other types the flag has no
        // effect on the standing.
        var isRankHidden = top.gvgWarmootInfo is { isHideRankingView: true, eventType: (int)GvgBattleEventType.WarMoot };
        eventInParts.Show(top.gvgWarmootRankingData, isRankHidden, GetLastModifiedTimeString(top.gvgWarmootRankingManagementData));
    }

    public void SetViewGuildJoinedEventAfter(GetTopRes top)
    {
        SetViewGuildJoinedEventIn(top);
        // Comes last, as the calls before it write the battle times and hide the awarding buttons
        // that it sets. The standing and the ranking button stay on.
        Conclude(top);
    }

    public void SetViewGuildUnJoinedEventBefore(GetTopRes top)
    {
        Announce(top, GvgBattleEventConfig.TopGuildUnJoinedName, GvgBattleEventConfig.TopNoGuildBattleTime);
        // Without a guild the notice concerns the player's own favourite, so the button gets this
        // label.
        graduatedInfoButtonText.Content = favoriteMemberGraduateText;
    }

    /// <summary>
    /// Adds only the ranking button; with no guild there is no standing to show.
    /// </summary>
    public void SetViewGuildUnJoinedEventIn(GetTopRes top)
    {
        SetViewGuildUnJoinedEventBefore(top);
        rankingButton.Active = true;
    }

    public void SetViewGuildUnJoinedEventAfter(GetTopRes top)
    {
        SetViewGuildUnJoinedEventIn(top);
        Conclude(top);
    }

    /// <summary>
    /// The common start of all six layouts. It puts the standing, the ranking button and both
    /// awarding buttons out of sight, so a layout must switch on what it needs afterwards. The
    /// event info must be present.
    /// </summary>
    void Announce(GetTopRes top, string? guildName, string battleTimes)
    {
        SetQiraMemberLSprite(FavoriteOf(top));
        SetEventInParts(false);
        graduatedInfoButton.Active = GraduationOf(top) != null;
        // One of the two parts is always shown here, by whether there is a guild; the joined
        // layouts for a running or finished event then hide the first.
        guildJoinedEventBeforeParts.Active = top.guildData != null;
        guildUnJoinedEventBeforeParts.Active = top.guildData == null;
        guildNameText.SetLine(guildName ?? "");
        battleTimeText.Content = battleTimes;
        eventDescText.Content = top.gvgWarmootInfo!.eventText ?? "";
        eventPeriodText.Content = top.gvgWarmootInfo.displayEventTime ?? "";
        rankingButton.Active = showAwardingButton.Active = showAwardingDisableButton.Active = false;
    }

    void Conclude(GetTopRes top)
    {
        battleTimeText.Content = GvgBattleEventConfig.TopNoGuildBattleTime;
        battleText.Content = GvgBattleEventConfig.TopEventAfterGuildBattleTimeTitle;
        // One of the two awarding buttons appears after the event: the disabled one while the
        // ranking is hidden, otherwise the live one. Unlike the standing, this doesn't ask for the
        // event type.
        showAwardingDisableButton.Active = top.gvgWarmootInfo!.isHideRankingView;
        showAwardingButton.Active = !showAwardingDisableButton.Active;
        howToPlayButton.Active = false;
        reportButton.ChangeResultButoon();
    }
}
