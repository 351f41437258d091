/*
 * Handles the taps on the member list: removing a member, leaving or disbanding the guild, and
 * giving offices. Each tap asks for consent before it sends its request, and failures go to
 * OnShowErrorPopup. After the answer's message, a removal redraws the list, leaving and disbanding
 * pass through OnGone and lead back, and a change of office leads to the role settings or the
 * hall.
 */
using Duzoru.Data.Guild;
using Duzoru.EventHandler.Guild;
using Duzoru.Manager.Common;
using Duzoru.Model.Guild;
using Duzoru.Net.Common;
using Duzoru.Net.Http.Guild;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Guild;

public sealed partial class GuildMemberListController : IGuildMemberRemoveEventHandler, IGuildMemberWithdrawalEventHandler,
    IGuildSubMasterSettingEventHandler, IGuildMasterMigrationEventHandler, IGuildBreakUpEventHandler
{
    /// <summary>
    /// A negative guild id ends the tap without a question, as AskAbout does for a negative user
    /// id.
    /// </summary>
    public void OnClickRemove(int guildDataId, int removeUserId)
    {
        if (guildDataId >= 0) AskAbout(removeUserId, "さんを\n除名しますか？", () =>
            GuildApi.GuildMemberRemove(guildDataId, removeUserId, answer => OnShowEndPopup(answer.message, false), OnShowErrorPopup));
    }

    public void OnClickWithdrawal()
    {
        // A master has to hand on the office before leaving, so she is offered the way to the role
        // settings instead. If the own record is null, the plain question is asked.
        if (guildUserDataModelOwn?.GuildRoleMstId == Master)
            Ask("ギルドマスターのため脱退できません\nギルドマスターの権限を\n他のメンバーに変更しますか？", () =>
                GoTo(SceneType.GuildManagement, new GuildManagementController.InitialData((int)GuildManagementMenu.RoleSetting)));
        else
            Ask("脱退しますか？\n脱退後、新たにギルドに加入した場合、加入当日はギルドバトルに参加できません", () => GuildApi.GuildLeave(OnGone, OnShowErrorPopup));
    }

    public void OnClickBreakUp() => Ask("ギルドを解散しますか？", () => GuildApi.GuildBreakUpRequest(answer =>
    {
        // the top behind this screen may have been opened by the id of what is gone now
        if (SceneBefore == nameof(SceneType.GuildTop))
        {
            ForgetSceneBefore();
            PutSceneBefore(SceneType.GuildTop);
        }
        OnGone(answer);
    }, OnShowErrorPopup));

    public void OnClickSubMasterSetting(int settingUserId, bool isSetting) =>
        AskAbout(settingUserId, isSetting ? "さんを\nサブマスターに任命しますか？" : "さんを\nサブマスターから解任しますか？", () =>
            GuildSettingsApi.SetGuildSubMaster(settingUserId, isSetting,
                answer => OnShowEndRolePopup(answer.message, answer.guildMemberList), OnShowErrorPopup));

    public void OnClickMasterMigration(int migratedUserId) =>
        AskAbout(migratedUserId, "さんを\nギルドマスターに任命しますか？\n※自身のギルドマスターの権限は失われます", () =>
            GuildSettingsApi.GuildMasterMigration(migratedUserId,
                answer => OnShowEndRolePopup(answer.message, answer.guildMemberList), OnShowErrorPopup));

    public void OnShowEndPopup(string? message, bool isLeave) => Say(message, isLeave ? OnTransitionSceneBackStart : () =>
    {
        // Should the store give null, the guild already held stays, because Fill needs one to draw
        // the rows.
        guildDataModel = Guilds.GetGuildDataModelFromKvs() ?? guildDataModel;
        CreateGuildMemberList();
    });

    public void OnShowEndRolePopup(string? message, GuildMemberInfo[]? memberList) => Say(message, () =>
    {
        var mine = memberList?.FirstOrDefault(member => member.userData?.userId == userModel?.UserId)?.guildUserData;
        // A master who has become a plain member goes to the hall. With a null list, or one
        // without the player, mine is null, the pattern fails and she returns to the role
        // settings.
        if (mine is { guildRoleMstId: not (Master or SubMaster) }) OnTransitionSceneStart(SceneType.GuildTop);
        else ReturnToManagement(GuildManagementMenu.RoleSetting);
    });

    void AskAbout(int userId, string afterHerName, Action agreed)
    {
        if (userId >= 0) Ask(Members.GetByUserId(userId)?.Name + afterHerName, agreed);
    }

    void OnGone(CommonRes answer)
    {
        LocalPushManager.Instance?.RemoveGvgBattleStartTimeLocalNotifications();
        OnShowEndPopup(answer.message, isLeave: true);
    }
}
