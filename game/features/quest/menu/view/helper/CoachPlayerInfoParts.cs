/*
 * Draws one coach from her record and keeps her button in step with the selection or the follow
 * state. SetData stores the record and the shared list of chosen ids, then fills the texts, badges
 * and button and shows one of the two faces. FlipJoinButton changes that list without redrawing,
 * so the owner must refresh the buttons afterwards, on the other panels too, since the limit
 * counts for all of them. RegistFriendRelation changes the record and redraws by itself.
 */
using Duzoru.Config.Coach;
using Duzoru.Config.Job;
using Duzoru.Data.QuestOutBattle;
using Duzoru.Model.QiraMember;
using Duzoru.View.Avatar;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Util;
using Zephan.Http.Util;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;

namespace Duzoru.View.QuestMenu;

/// <summary>A coach who could help, or who has: her row, in one of two faces, with the button that chooses or follows her.</summary>
public sealed class CoachPlayerInfoParts : Component
{
    /// <summary>Among the candidates for helpers, or among the partners of a quest.</summary>
    public enum ViewType { Setting, Friend }

    public enum DisplayType { Avater, Card }

    public enum JoinButtonStatus { Select, Release }

    public enum LoginTimeTextForrmatIndex { Days, Hours, Minutes }

    /// <summary>The id of nobody, for a helper's place that is free.</summary>
    public const int JoinUnselectNum = 0;

    const string LebelTextForrmat = "Lv.{0}";

    /// <summary>
    /// Indexed by LoginTimeTextForrmatIndex, so both must keep the same order.
    /// </summary>
    static readonly string[] LoginTimeTextForrmat = ["{0}日前", "{0}時間前", "{0}分前"];
    /// <summary>
    /// Indexed by JoinButtonStatus: a chosen coach has the status Release and reads "選択中".
    /// </summary>
    static readonly string[] ButtonNameList = ["選択", "選択中"];
    static readonly Color selectButtonTextColor = Color.Parse("#001a7ccc"), releaseButtonTextColor = Color.White;

    /// <summary>
    /// Not a copy: the popup and its panels hold the same list, so a tick on one panel counts on
    /// the others.
    /// </summary>
    List<int> joinSelectPlayerList = [];
    ViewType viewType;
    DisplayType displayType;

    [Authored] CoachRowView row = null!;
    [Authored] Text levelNumText = null!;
    [Authored] Text loginNumText = null!;
    [Authored] CoachRelationParts relation = null!;

    // what each face alone shows
    [Authored] Node[] displayAvatar = [];
    [Authored] Node[] displayCard = [];

    [Authored] SkeletonMeshGraphic skeleton = null!;

    /// <summary>Fire, water, wind.</summary>
    [Authored] Text[] attrNumTexts = [];

    [Authored] CoachPlayerInfoButton joinButton = null!;
    [Authored] Text joinButtonText = null!;

    /// <summary>By <see cref="JoinButtonStatus"/>.</summary>
    [Authored] Sprite[] buttonImageList = [];

    public FriendListRecord FriendListRecord { get; private set; } = new();

    /// <summary>
    /// The record holds the relation as a label, which is compared with the label of each kind. A
    /// label that matches none gives the enum's zero value.
    /// </summary>
    RelatioShip Relation => Enum.GetValues<RelatioShip>().FirstOrDefault(kind => EnumString.ToLabel(kind) == FriendListRecord.relationship);

    /// <param name="joinSelectPlayerList">The popup's own list, which the panel changes.</param>
    public void SetData(FriendListRecord record, List<int>? joinSelectPlayerList, ViewType viewType)
    {
        // The record, list and view type come first, because the drawing below reads them.
        FriendListRecord = record;
        this.joinSelectPlayerList = joinSelectPlayerList ?? [];
        this.viewType = viewType;
        joinButton.SetData(this);
        // DisableAvatar may have switched the skeleton off, so it is switched on again before its
        // setup.
        skeleton.SetActive(true);
        skeleton.Setup(record.favoriteQiraMemberMstId, record.costumeMstId, null);
        RefrectData2Object();
        UpdateDisplay();
    }

    public bool IsSelected() => joinSelectPlayerList.Contains(FriendListRecord.userId);
    public bool IsSelectable() => joinSelectPlayerList.Count < CoachConfig.MAX_SELECT_COUNT;
    public bool IsFollowed() => Relation is RelatioShip.Follow or RelatioShip.Friend;

    public void FlipJoinButton()
    {
        // Remove answers whether the coach was chosen. If she was, she is now out; if not, she is
        // added only while there is room, so with four chosen a fifth changes nothing.
        if (!joinSelectPlayerList.Remove(FriendListRecord.userId) && IsSelectable()) joinSelectPlayerList.Add(FriendListRecord.userId);
    }

    /// <summary>The player has just followed the coach.</summary>
    public void RegistFriendRelation()
    {
        // Followed becomes Friend, since both now follow each other; anything else becomes Follow.
        // The record itself is changed, so whoever holds the same record sees it.
        FriendListRecord.relationship = EnumString.ToLabel(Relation == RelatioShip.Followed ? RelatioShip.Friend : RelatioShip.Follow);
        RefrectData2Object();
    }

    public void ChangeDisplay()
    {
        displayType = displayType == DisplayType.Avater ? DisplayType.Card : DisplayType.Avater;
        UpdateDisplay();
    }

    /// <summary>A new page begins with the avatars.</summary>
    public void InitializeAvatarDisplay(bool isPage)
    {
        // Without isPage the current face is kept and only applied again.
        if (isPage) displayType = DisplayType.Avater;
        UpdateDisplay();
    }

    public void DisableAvatar() => skeleton.SetActive(false);

    public void UpdateJoinButton()
    {
        // In the Friend view Release means not followed yet: that coach gets the Release sprite,
        // white text and "フォロー". In the Setting view Release means chosen.
        var status = (viewType == ViewType.Friend ? !IsFollowed() : IsSelected()) ? JoinButtonStatus.Release : JoinButtonStatus.Select;
        // a tap tells that the coach is followed already
        var isUsable = viewType == ViewType.Friend || IsSelected() || IsSelectable();
        joinButton.Get<Button>()!.Interactable = isUsable;
        if (isUsable) joinButton.Get<Image>()!.Sprite = buttonImageList[(int)status];
        joinButtonText.Content = viewType == ViewType.Setting ? ButtonNameList[(int)status] : IsFollowed() ? "フォロー中" : "フォロー";
        joinButtonText.Color = isUsable && status == JoinButtonStatus.Select ? selectButtonTextColor : releaseButtonTextColor;
    }

    void RefrectData2Object()
    {
        var coach = FriendListRecord;
        var favorite = QiraMemberMstModelRepository.Instance.GetByQiraMemberId(coach.favoriteQiraMemberMstId)?.Name;
        row.Show(new Duzoru.Model.Common.Coach(coach.userId, coach.name, coach.level)
        {
            CardMstId = coach.leaderCardMstId,
            MemberId = coach.favoriteQiraMemberMstId,
            Role = (JobConfig.JobRoleType)coach.jobRoleType,
            Figure = coach.totalPower,
            FigureName = "戦闘力",
            Note = $"攻 {coach.totalAttack.Grouped()}  防 {coach.totalDefence.Grouped()}  {favorite}",
        });
        levelNumText.Content = LebelTextForrmat.Filled(coach.level);
        UpdateLastAccessTime();
        // Paired by position, so the authored texts must stand in the order fire, water, wind. Zip
        // stops at the shorter side.
        foreach (var (text, count) in attrNumTexts.Zip([coach.fireCardNum, coach.waterCardNum, coach.windCardNum]))
            text.Content = $"{count}";
        relation.UpdateFriendStatus(Relation);
        relation.SetupStatusBadge(Relation, coach.isGuild);
        UpdateJoinButton();
    }

    /// <summary>Less than a minute counts as one. Of a time that is still to come nothing is said.</summary>
    void UpdateLastAccessTime()
    {
        var away = ServerTime.Now - FriendListRecord.lastAccessTime;
        // The largest unit that isn't zero wins and the rest is dropped: 3 days and 5 hours give
        // "3日前", 90 minutes give "1時間前", and 20 seconds give "1分前".
        var (unit, count) = away switch
        {
            { Days: > 0 } => (LoginTimeTextForrmatIndex.Days, away.Days),
            { Hours: > 0 } => (LoginTimeTextForrmatIndex.Hours, away.Hours),
            _ => (LoginTimeTextForrmatIndex.Minutes, Math.Max(away.Minutes, 1)),
        };
        // Less than a second ahead is let through and reads "1分前"; from a full second on the text
        // is empty.
        loginNumText.Content = away.TotalSeconds <= -1 ? "" : LoginTimeTextForrmat[(int)unit].Filled(count);
    }

    void UpdateDisplay()
    {
        foreach (var part in displayAvatar) part.Active = displayType == DisplayType.Avater;
        foreach (var part in displayCard) part.Active = displayType == DisplayType.Card;
    }
}
