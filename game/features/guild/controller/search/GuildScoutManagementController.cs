/*
 * Lists the guilds that have invited the player and lets her accept or decline. Begin loads the
 * invitations into invitationGuildList, which the view, the counter and the pager are fed from.
 * Declining asks first and shortens that list once the server has agreed; accepting goes through
 * Join. When no invitation is left, the player is sent to the hall.
 */
using System.Collections;
using Duzoru.Config.Guild;
using Duzoru.Data.Guild;
using Duzoru.EventHandler.Guild;
using Duzoru.Model.Guild;
using Duzoru.Net.Http.Guild;
using Duzoru.View.Guild;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Guild;

/// <summary>The guilds that have invited the player.</summary>
public sealed class GuildScoutManagementController : GuildFinderController, IGuildInvitationDenyEventHandler
{
    List<GuildDataModel> invitationGuildList = [];

    [Authored] GuildScoutManagementContentGroup guildScoutManagementContentGroup = null!;

    public void OnClickInvitationDeny(GuildDataModel? guildDataModel, RecommendedGuildParts? recommendedGuildParts)
    {
        if (guildDataModel == null) Log.Error(NoGuildGiven);
        else Ask("勧誘を拒否しますか？", () => GuildInvitationApi.GuildInvitationDeny(guildDataModel.GuildDataId, answer =>
        {
            // Removes the declined guild locally instead of loading the invitations again. The
            // list has to shrink before the count and the check for emptiness below read it.
            invitationGuildList = invitationGuildList.FindAll(host => host != guildDataModel);
            guildScoutManagementContentGroup.SetScoutGuild(invitationGuildList);
            guildScoutManagementContentGroup.SetInvitationCountText(invitationGuildList.Count);
            OnShowEndPopup(answer.message, isJoin: false, isListEmpty: invitationGuildList.Count == 0);
        }, OnShowErrorPopup));
    }

    [Spare]
    public void OnClickPager(int actionType) =>
        guildScoutManagementContentGroup.guildScoutListView(invitationGuildList, (GuildPageActionType)actionType);

    public void OnShowEndPopup(string? message, bool isJoin, bool isListEmpty)
    {
        // Declining the last invitation shows the answer's message, then the one of MoveGuildTop,
        // and then the hall. After joining, an empty list doesn't matter and the inherited ending
        // applies.
        if (isListEmpty && !isJoin) Say(message, MoveGuildTop);
        else OnShowEndPopup(message, isJoin);
    }

    public void MoveGuildTop() => Say("スカウトがないため\nギルドページへ移動します", () => OnTransitionSceneStart(SceneType.GuildTop));

    protected override IEnumerator Begin() => Guilds.GetInvitationGuildList(hosts =>
    {
        (invitationGuildList, body.Active) = (hosts, true);
        if (hosts.Count == 0) MoveGuildTop();
        guildScoutManagementContentGroup.guildScoutListView(hosts, GuildPageActionType.None);
        guildScoutManagementContentGroup.SetInvitationCountText(hosts.Count);
    }, GiveUp);

    /// <summary>
    /// Every guild here has invited the player, so joining accepts an invitation instead of sending
    /// a request.
    /// </summary>
    protected override void Join(GuildDataModel guild) => AcceptInvitation(guild, GuildConfig.GetGuildJoinAttensionMessage(guild));
}
