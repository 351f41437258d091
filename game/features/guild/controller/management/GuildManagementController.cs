/*
 * Shows the own guild's settings in four tabs and sends changes made there. Begin loads the guild,
 * then OnTabChange records the tab, reads the guild from the store and fills that tab's parts. A
 * change of the basics or of the battle call passes the keyword filter, is sent, and on success
 * goes through OnShowEndPopup, which redraws the tab. OnTabChange therefore runs repeatedly on one
 * screen and must replace what it drew before.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Config.Guild;
using Duzoru.Data.Guild;
using Duzoru.Data.Gvg;
using Duzoru.EventHandler.Guild;
using Duzoru.Model.Guild;
using Duzoru.Net.Http.Guild;
using Duzoru.View.Common;
using Duzoru.View.Guild;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Guild;

/// <summary>Where master and sub-masters run their guild: its basics, its recruiting, its offices and its battle call.</summary>
public sealed class GuildManagementController : GuildSceneController, IGuildBaseSettingEventHandler,
    IGuildNotificationSettingEventHandler, IGuildRoleSettingEventHandler, IGuildManagementTabChangeEventHandler
{
    /// <param name="page">A <see cref="GuildManagementMenu"/>.</param>
    public sealed record InitialData(int page = 0) : BaseInitialData;

    int page = (int)GuildManagementMenu.BaseSetting;

    [Authored] GuildManagementMenuParts guildManagementMenuParts = null!;
    [Authored] GuildInfomationSettingParts guildInfomationSettingParts = null!;
    [Authored] FavoriteQiraMemberSettingParts favoriteQiraMemberSettingParts = null!;
    [Authored] SubscriptionSetting subScriptionSetting = null!;
    [Authored] RoleSettingParts roleSettingParts = null!;
    [Authored] NotificationSetting notificationSetting = null!;
    [Authored] GuildRoleParts guildRoleParts = null!;

    /// <summary>
    /// Only a page above 0 replaces the default; 0, which InitialData has when none is given, and
    /// data of another type keep it.
    /// </summary>
    public override void Initialize(BaseInitialData data) => page = data is InitialData { page: > 0 } given ? given.page : page;

    public void OnTabChange(int tabId)
    {
        UpdateCurrentInitialData(new InitialData(page = tabId));
        guildManagementMenuParts.GuildManagementMenuSetting((GuildManagementMenu)tabId);
        // Read anew because an answer may have replaced the stored guild since. Without a guild
        // the menu has changed, but the tab's contents are left alone.
        if ((guildDataModel = Guilds.GetGuildDataModelFromKvs()) is not { } guild) return;
        switch ((GuildManagementMenu)tabId)
        {
            case GuildManagementMenu.BaseSetting: ShowBasics(guild); break;
            case GuildManagementMenu.SubscriptionSetting: subScriptionSetting.ViewSetting(guild); break;
            case GuildManagementMenu.RoleSetting: ShowRoles(); break;
            case GuildManagementMenu.NotificationSetting:
                notificationSetting.NotificationCommentSettingValueText.WriteLines(guild.GvgPushCallComment);
                break;
        }
    }

    public void OnClickGuildRoleSetting(int guildRoleMstId) =>
        GoTo(SceneType.GuildMemberList, new GuildMemberListController.InitialData(guildRoleMstId));

    public void OnClickGuildBaseSetting(string guildName, string guildDescription, int[] gvgTimeTypeArray, PopupView? baseSettingPopup)
    {
        // The lengths are judged at once, and the player is told of a wrong one; the filter has to
        // wait for its verdicts, so the call is sent from its callback.
        if (!AreOfRightLength(guildName, guildDescription) || !IsChangeGvgTimeType()) return;
        Run(CheckKeywordFilter([guildName, guildDescription], () =>
            GuildSettingsApi.SetGuildBasicData(guildName, guildDescription, gvgTimeTypeArray, answer =>
            {
                OnShowEndPopup(answer.message, baseSettingPopup);
                Run(AsyncUpdateHeader());
            }, OnShowErrorPopup)));
    }

    public void OnClickGuildNotification(string gvgPushCallComment, PopupView? notificationPopup) =>
        Run(CheckKeywordFilter([gvgPushCallComment], () => GuildSettingsApi.SetGvgPushCall(gvgPushCallComment,
            answer => OnShowEndPopup(answer.message, notificationPopup), OnShowErrorPopup)));

    /// <summary>The answer has stored the changed guild, so the tab has only to be shown again.</summary>
    public void OnShowEndPopup(string? message, PopupView? baseSettingPopup)
    {
        // Redrawn before the message, so that the new values already stand behind it; the popup
        // with the inputs closes only when the message is confirmed.
        OnTabChange(page);
        Say(message, () => OnHidePopup(baseSettingPopup, null));
    }

    public void SettingGvgTime(int[] gvgTimeTypeArray)
    {
        // A place beyond the timetable yields null, which OfType drops. The rest become start and
        // end in turn, so places 0 and 2 give the four times of those two slots. The pattern needs
        // four times: a single slot leaves the text untouched, and a third slot is not shown.
        var slots = gvgTimeTypeArray.Select(LoadedConfig.Timetable.ElementAtOrDefault).OfType<GvgTimetable>();
        if (slots.SelectMany(static slot => new[] { slot.battleStartTime, slot.battleEndTime }).Select(GuildConfig.TimeText).ToArray()
            is [var start1, var end1, var start2, var end2, ..])
            guildInfomationSettingParts.SetGvgTimeTypeValueText(start1, end1, start2, end2);
    }

    /// <summary>The server knows the locked hours, and refuses.</summary>
    public bool IsChangeGvgTimeType() => true;

    protected override IEnumerator Begin() => WithOwnGuild(() =>
    {
        guildManagementMenuParts.SetButtonData();
        OnTabChange(page);
    });

    void ShowBasics(GuildDataModel guild)
    {
        guildInfomationSettingParts.SetGuildNameValueText(guild.GuildName);
        guildInfomationSettingParts.SetGuildCommentValueText(guild.GuildDescription);
        // GvgTimeType is a mask: with the bits of GuildDefaultConfig, 5 is 1 + 4 and gives places
        // 0 and 2.
        SettingGvgTime(GuildMasks.Slots(guild.GvgTimeType));
        favoriteQiraMemberSettingParts.Show(guild.FavoriteQiraMember);
    }

    void ShowRoles()
    {
        var roles = GuildRoleMstModelRepository.Instance.GetAll().Select(static role => role.guildRoleMstRecord!).ToList();
        // Walks a copy, as destroying a child changes the children being walked. The template
        // guildRoleParts must lie outside Content, or it would be destroyed here before it is
        // copied below.
        foreach (var old in roleSettingParts.Content.Children.ToArray()) old.DestroyNow();
        roleSettingParts.SetRoleSettingCountText(roles.Count);
        foreach (var role in roles)
            guildRoleParts.Node.Copy(roleSettingParts.Content)
                .Get<GuildRoleParts>()!.Show(role, Members.GetRoleNum(role.guildRoleMstId), Me);
    }
}
