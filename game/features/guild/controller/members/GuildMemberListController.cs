/*
 * Shows a guild's members ordered by power, or, when an office is given in InitialData, the
 * members who can receive it. Begin takes the guild from the store or fetches it, and Show then
 * remembers its id, sets the player's own record and has CreateGuildMemberList build the rows.
 * Each row is filled by Fill first and gets its buttons afterwards, from SetRoleCount in the role
 * list and from SettingButton in the member list. Both depend on guildUserDataModelOwn, so the
 * rows must not be built before Show has set it.
 */
using System.Collections;
using Duzoru.Data.Guild;
using Duzoru.EventHandler.Guild;
using Duzoru.Model.Guild;
using Duzoru.View.Common;
using Duzoru.View.Guild;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Guild;

/// <summary>A guild's members by their power, or those of the own guild to whom an office can be given.</summary>
public sealed partial class GuildMemberListController : GuildSceneController, IMemberListViewChangeEventHandler
{
    const int Master = (int)GuildRoleMstEnum.Master, SubMaster = (int)GuildRoleMstEnum.SubMaster;
    const string PlainMember = "一般コーチ";

    /// <param name="guildRoleMstId">The office that is given here; 0 for the list of members.</param>
    public sealed record InitialData(int guildRoleMstId = 0) : BaseInitialData
    {
        /// <summary>The guild that the screen has shown. By the time the player comes back, the store may hold another.</summary>
        internal int Shown { get; init; }
    }

    InitialData start = new();
    GuildUserDataModel? guildUserDataModelOwn;
    int roleNum, roleMaxNum;
    /// <summary>
    /// Tells which of their two views the rows are in. Each rebuild sets it back to true, and
    /// OnClickViewChange flips it together with the rows, so that flag and rows stay in step.
    /// </summary>
    bool isViewStatus;

    [Authored] RowList list = null!;
    [Authored] GuildMemberListHeading guildMemberListHeading = null!;
    [Authored] Node viewChangebutton = null!;
    [Authored] Text titleText = null!, memberNumTitle = null!;

    int guildRoleMstId => start.guildRoleMstId;
    bool IsRoleList => guildRoleMstId > 0;
    bool IsOfficer => guildUserDataModelOwn?.IsSomePermission() == true;
    /// <summary>
    /// Searches the nodes anew and builds a new list at each access, so it reflects the rows that
    /// exist at that moment.
    /// </summary>
    List<GuildMemberListParts> Rows => [.. list.Node.FindAllDown<GuildMemberListParts>()];

    public override void Initialize(BaseInitialData data) => start = data as InitialData ?? start;
    public override void PreTransitionSceneAction() => Rows.ForEach(static row => row.DisableAvatar());

    public void OnClickViewChange()
    {
        isViewStatus = !isViewStatus;
        Rows.ForEach(static row => row.OnClickGvgTimeChange());
    }

    public void CreateGuildMemberList()
    {
        // The full count is kept apart from the shown rows: the heading and the check for a lone
        // member use all members, while the role list leaves out the master.
        var members = Members.GetGuildUserDataModelListFromRdb();
        var shown = members.Where(member => !IsRoleList || member.GuildRoleMstId != Master)
            .OrderByDescending(static member => member.TotalPower).ToList();
        // Has to run before the rows are built, because the overload for a single row compares
        // roleNum with roleMaxNum.
        SetRoleCount();
        if (IsRoleList) guildMemberListHeading.SetGuildRoleMemberListCountValueText(roleNum, roleMaxNum);
        else guildMemberListHeading.SetGuildMemberListCountValueText(members.Count);
        (isViewStatus, viewChangebutton.Active) = (true, shown.Count > 0);
        list.Show<GuildUserDataModel, GuildMemberListParts>(shown, (row, member) =>
        {
            row.Node.Name = $"Member{shown.IndexOf(member) + 1}";
            // Fill switches all buttons off, so it must come before the step that switches some of
            // them on.
            Fill(row, member);
            // equals share the place of the first of them
            row.SetMemberRankingCountValueText(shown.FindIndex(other => other.TotalPower == member.TotalPower) + 1);
            if (IsRoleList) SetRoleCount(row, member);
            else SettingButton(row, member, members.Count);
        }, list.Place);
    }

    public void SetRoleCount()
    {
        roleNum = Members.GetRoleNum(guildRoleMstId);
        roleMaxNum = GuildRoleMstModelRepository.Instance.GetByGuildRoleMstId(guildRoleMstId).guildRoleMstRecord?.guildRoleNum ?? 0;
    }

    /// <summary>
    /// Chooses the buttons of a row in the role list. With SubMaster as the office and 2 of 2
    /// places taken, a holder gets the remove button and anyone else the disabled nomination; with
    /// 1 of 2 taken, the others get the active nomination. For the office of Master these three
    /// stay off, and the migration button depends on the player being master herself.
    /// </summary>
    public void SetRoleCount(GuildMemberListParts parts, GuildUserDataModel member)
    {
        var mayAppoint = IsOfficer && guildRoleMstId != Master;
        var holdsIt = member.GuildRoleMstId == guildRoleMstId;
        var isSubMasterMax = guildRoleMstId == SubMaster && roleNum >= roleMaxNum;
        parts.RoleRemoveButton.Active = mayAppoint && holdsIt;
        parts.RoleNominationButton.Active = mayAppoint && !holdsIt && !isSubMasterMax;
        parts.RoleNominationDisableButton.Active = mayAppoint && !holdsIt && isSubMasterMax;
        parts.MasterMigrationButton.Active = guildRoleMstId == Master && guildUserDataModelOwn?.IsGuildMasterPermission() == true;
        parts.RoleRemoveButton.Get<GuildSubMasterSettingButton>()!.SetCondition(member.UserId, false);
        parts.RoleNominationButton.Get<GuildSubMasterSettingButton>()!.SetCondition(member.UserId, true);
        parts.MasterMigrationButton.Get<GuildMasterMigrationButton>()!.SetCondition(member.UserId);
    }

    public void SettingButton(GuildMemberListParts parts, GuildUserDataModel member, int memberCount)
    {
        // In another guild the row keeps the state that Fill gave it, with its buttons off.
        if (guildDataModel is not { IsOwnGuild: true }) return;
        var (isAlone, isMine) = (memberCount <= 1, member.UserId == userModel?.UserId);
        // The last member can disband the guild but not leave it. As soon as there are two, the
        // leave button appears on the player's own row and the disband button is gone.
        parts.BreakUpButton.Active = isAlone;
        parts.LeaveButton.Active = !isAlone && isMine;
        // Officers can remove others, sub masters included, but neither themselves nor the master.
        parts.RemoveButton.Active = IsOfficer && !isMine && member.GuildRoleMstId != Master;
        parts.GetRemoveButtonComponent().SetCondition(guildDataModel.GuildDataId, member.UserId);
    }

    public void SetLastAccessTime(GuildMemberListParts parts, GuildUserDataModel member) =>
        parts.SetGuildMemberLoginDaysValueText(SpanWords.LastAccess.Since(member.LastAccessTime));

    protected override IEnumerator Begin()
    {
        (titleText.Content, memberNumTitle.Content) = IsRoleList ? ("役職の設定", "任命可能人数") : ("メンバーリスト", "所属人数");
        // the top has just stored the guild and its members
        var isFresh = start.Shown == 0 && SceneBefore == nameof(SceneType.GuildTop);
        // Once Show has recorded an id, a return to this screen skips the store and fetches that
        // guild, even if the previous scene was the hall. An empty store also leads to Fetch.
        guildDataModel = isFresh ? Guilds.GetGuildDataModelFromKvs() : null;
        if (guildDataModel == null) yield return Fetch(start.Shown);
        ShowOrLeave(Show);
    }

    void Show()
    {
        // Keeps the office through the with expression and adds the guild's id, which Begin reads
        // as start.Shown on the way back.
        UpdateCurrentInitialData(start with { Shown = guildDataModel!.GuildDataId });
        guildUserDataModelOwn = Me;
        // The role list is for the master alone; a null own record counts as not being master. The
        // message doesn't end the method, so the rows are still built.
        if (IsRoleList && guildUserDataModelOwn?.GuildRoleMstId != Master)
            Say("マスター権限がないため、ギルドTOPに遷移します", () => GoTo(SceneType.GuildTop, null));
        CreateGuildMemberList();
    }

    void Fill(GuildMemberListParts row, GuildUserDataModel member)
    {
        row.Show(member);
        row.SetButtonAll(false);
        row.SetGvgCardBonus(guildDataModel!.IsOwnGuild, member.GvgEventCardBonus);
        row.SetGuildMemberRoleValueText(member.IsSomePermission() ? member.GuildRoleName : PlainMember);
        row.SetGuildMemberRoleTypeIconImage(member.GuildRoleMstId);
        row.SetRearguardGvgTimeValueText(member.GetUserGvgTimeInfoList(guildDataModel.GvgTimeType));
        row.SetPositionBadge(IsRoleList && member.IsSomePermission());
        row.SetCardImageMask(IsRoleList);
        row.SetMemberRankingParts(!IsRoleList);
        row.SetViewStatus(isViewStatus);
        SetLastAccessTime(row, member);
    }
}
