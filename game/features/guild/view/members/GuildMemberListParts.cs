/*
 * Fills one member's row on top of what GuildCoachRow draws. Show hands over the member's main
 * data and the avatar, and the other setters add what depends on the page, such as rank, badge,
 * role icon, card bonus and slots. ShowsAvatar holds which of the two faces is up: filling in the
 * slots turns to the slot face, and OnClickGvgTimeChange toggles it. The button nodes are public,
 * so a caller can choose which ones a viewer gets.
 */
using Duzoru.Model.Common;
using Duzoru.Model.Guild;
using Duzoru.Model.GvgEvent;
using Engine;
using static Duzoru.Config.Job.JobConfig;

namespace Duzoru.View.Guild;

/// <summary>A member's row. Its second face tells in which slots she wants the rear guard.</summary>
public sealed partial class GuildMemberListParts : GuildCoachRow
{
    /// <summary>
    /// NoSlot stands in the label of a single slot, NoBattle in the line that sums up the guild's
    /// booked slots.
    /// </summary>
    const string NoSlot = " - ", NoBattle = "-";

    [Authored] Node ownBackgroundImage = null!, memberRankingParts = null!, positionBadge = null!, cardImageMask = null!;
    [Authored] Text memberRankingCountValueText = null!, guildMemberLoginDaysValueText = null!;
    [Authored] Image guildMemberRoleTypeIconImage = null!;

    /// <summary>Master, sub-master.</summary>
    [Authored] Sprite[] guildMemberRoleTypeIconSpriteList = [];
    [Authored] Text rearguardGvgTimeValueText = null!;
    [Authored] Text[] slotLabels = [];
    [Authored] Node gvgCardBonusParts = null!, buttonList = null!;
    [Authored] Text gvgCardBonusValueText = null!;

    [Authored] public Node LeaveButton { get; set; } = null!;
    [Authored] public Node RemoveButton { get; set; } = null!;
    [Authored] public Node BreakUpButton { get; set; } = null!;
    [Authored] public Node RoleRemoveButton { get; set; } = null!;
    [Authored] public Node RoleNominationButton { get; set; } = null!;
    [Authored] public Node RoleNominationDisableButton { get; set; } = null!;
    [Authored] public Node MasterMigrationButton { get; set; } = null!;

    public void Show(GuildUserDataModel member)
    {
        // This is the overload that takes a Coach, not a call of this method to itself.
        Show(new Coach(member.UserId, member.Name, member.Level)
        {
            CardMstId = member.LeaderCardMstId,
            MemberId = member.FavoriteQiraMember1,
            Role = (JobRoleType)member.GvgJobRoleType,
            Figure = member.TotalPower,
            LastAccess = member.LastAccessTime,
        });
        SetAvatar(member.FavoriteQiraMember1, member.CurrentCostumeMstId);
    }

    /// <summary>
    /// Null keeps the present note. A later Show passes a new Coach without this note, so the note
    /// has to be set after it.
    /// </summary>
    public void SetGuildMemberRoleValueText(string? text) => Amend(coach => coach with { Note = text ?? coach.Note });

    public void SetGuildMemberLoginDaysValueText(string? text) => guildMemberLoginDaysValueText.Write(text);
    public void SetMemberRankingCountValueText(int rank) => memberRankingCountValueText.Content = $"{rank}位";
    public void SetMemberRankingParts(bool isView) => memberRankingParts.Active = isView;
    public void SetPositionBadge(bool isView) => positionBadge.Active = isView;
    public void SetCardImageMask(bool isView) => cardImageMask.Active = isView;

    /// <summary>
    /// Role 1 takes the first sprite and role 2 the second. For an id without a sprite the lookup
    /// gives null, and the image is switched off rather than left with the icon of an earlier
    /// member.
    /// </summary>
    public void SetGuildMemberRoleTypeIconImage(int roleId) => guildMemberRoleTypeIconImage.Enabled =
        (guildMemberRoleTypeIconImage.Sprite = guildMemberRoleTypeIconSpriteList.ElementAtOrDefault(roleId - 1)) != null;

    public void SetGvgCardBonus(bool isOwnGuild, float bonus)
    {
        // Three things must hold: the bonus is above zero, the row belongs to the viewer's own
        // guild, and there is an event model. The text below is written in any case, also while
        // hidden.
        gvgCardBonusParts.Active = bonus > 0 && isOwnGuild && GvgEventMstModelRepository.Instance.GetGvgEventMstModel() != null;
        gvgCardBonusValueText.Content = $"+{GuildWords.Percent(bonus)}<size=22>%</size>";
    }

    /// <param name="slotInfos">Nothing for a member who has chosen no slot.</param>
    public void SetRearguardGvgTimeValueText(List<UserGvgTimeInfo>? slotInfos)
    {
        // Filling in the slots also turns the row to its slot face. A caller that wants the avatar
        // up has to call SetViewStatus(false) afterwards.
        SetViewStatus(true);
        // Labels and slots are matched by position: the second label tells of the second entry. A
        // null list, a list that is too short or a slot that she hasn't set gives NoSlot.
        foreach (var (place, label) in slotLabels.Index())
            label.Content = slotInfos?.ElementAtOrDefault(place) is { isSettingGvgTime: true } hers ? hers.strStartTime : NoSlot;
        // Counts the slots that the guild has booked, whether or not the member has set them for
        // herself. A null list stays null.
        var fought = slotInfos?.FindAll(static slot => slot.isBookingGuildGvgTime).ConvertAll(static slot => slot.strStartTime);
        // One booked slot shows its start time alone, two are joined as in 12:00/20:00. Null,
        // none, or more than two give NoBattle.
        rearguardGvgTimeValueText.Content = fought is { Count: 1 or 2 } ? string.Join('/', fought) : NoBattle;
    }

    /// <summary>
    /// The flag means the slot face, so it is the reverse of ShowsAvatar: true hides the avatar.
    /// </summary>
    public void SetViewStatus(bool isViewStatus) => ShowsAvatar = !isViewStatus;
    public void OnClickGvgTimeChange() => ShowsAvatar = !ShowsAvatar;
    public GuildMemberListRemoveButton GetRemoveButtonComponent() => RemoveButton.Get<GuildMemberListRemoveButton>()!;

    /// <summary>
    /// Sets all children of buttonList alike and so overwrites what was chosen for a single one.
    /// Choose single buttons after this call.
    /// </summary>
    public void SetButtonAll(bool isView)
    {
        foreach (var button in buttonList.Children) button.Active = isView;
    }
}
