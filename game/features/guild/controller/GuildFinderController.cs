using Duzoru.Config.Guild;
using Duzoru.EventHandler.Guild;
using Duzoru.Model.Guild;
using Duzoru.Net.Http.Guild;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Guild;

/// <summary>A screen that shows other guilds: each leads to its top, and can be joined.</summary>
public abstract class GuildFinderController : GuildSceneController, IGuildTransitionEventHandler, IGuildJoinRequestEventHandler
{
    const string JoinQuestion = "に\n加入しますか？", ApplyQuestion = "に\n加入申請をしますか？\n※以前に送った加入申請は取り消されます";

    protected const string NoGuildGiven = "不正なパラメータ";

    public virtual void OnClickTransition(int guildDataId, SceneType sceneType)
    {
        if (sceneType == SceneType.GuildTop) GoTo(sceneType, new GuildTopController.InitialData(Math.Max(guildDataId, 0)));
    }

    public void OnClickJoinRequest(GuildDataModel? guildDataModel)
    {
        if (guildDataModel == null) Log.Error(NoGuildGiven);
        else Join(guildDataModel);
    }

    /// <param name="isJoin">The player is in, instead of waiting for an answer.</param>
    public void OnShowEndPopup(string? message, bool isJoin) =>
        Say(message, isJoin ? () => OnTransitionSceneStart(SceneType.GuildTop) : null);

    /// <summary>Applies, which a guild with automatic approval answers at once.</summary>
    protected virtual void Join(GuildDataModel guild) =>
        Ask(guild.GuildName + (guild.IsAutoAccept ? JoinQuestion : ApplyQuestion) + GuildConfig.GetGuildJoinAttensionMessage(guild), () =>
            GuildApi.GuildJoinRequest(guild.GuildDataId, answer => OnShowEndPopup(answer.message, guild.IsAutoAccept), OnShowErrorPopup));

    protected void AcceptInvitation(GuildDataModel guild, string warning = "") => Ask(guild.GuildName + JoinQuestion + warning, () =>
        GuildInvitationApi.GuildInvitationApproval(guild.GuildDataId, answer => OnShowEndPopup(answer.message, true), OnShowErrorPopup));
}
