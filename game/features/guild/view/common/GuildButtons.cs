/*
 * Buttons that store what a click is about and hand it to the scene's handler in Execute. The view
 * has to supply the data beforehand, since Execute passes on whatever was stored last. Searching
 * buttons also close the popup around them and search from its callback.
 */
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Guild;
using Duzoru.Model.Guild;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.View.Guild;

/// <summary>Leads to a screen about a guild.</summary>
public sealed class GuildTransitionButton : BaseButton<IGuildTransitionEventHandler>
{
    int guildDataId;

    [Authored(Optional = true)] SceneType sceneType = SceneType.GuildTop;

    public void SetGuildInfo(int guildDataId, SceneType sceneType) => (this.guildDataId, this.sceneType) = (guildDataId, sceneType);
    public override void Execute(IGuildTransitionEventHandler controller) => controller.OnClickTransition(guildDataId, sceneType);
}

/// <summary>Leads to a coach's profile.</summary>
public sealed class MemberProfileButton : BaseButton<IMemberProfileEventHandler>
{
    int targetUserId;
    bool isMine;

    public void Set(int targetUserId, bool isMine) => (this.targetUserId, this.isMine) = (targetUserId, isMine);

    public override void Execute(IMemberProfileEventHandler controller)
    {
        // The id is 0 until Set is called, and a click then leads nowhere.
        if (targetUserId > 0) controller.OnClickLeaderCard(targetUserId, isMine);
    }
}

public sealed class GuildJoinRequestButton : BaseButton<IGuildJoinRequestEventHandler>
{
    /// <summary>
    /// Null until it is set, and Execute passes even that on to the handler.
    /// </summary>
    GuildDataModel? guildDataModel;

    public void SetGuildDataId(GuildDataModel? guild) => guildDataModel = guild;
    public override void Execute(IGuildJoinRequestEventHandler controller) => controller.OnClickJoinRequest(guildDataModel);
}

/// <summary>Closes its popup before it asks the scene to search, so that nothing covers what is found.</summary>
public abstract class SearchingButton<T> : BaseButton<T> where T : class
{
    /// <summary>
    /// Sealed, so that a subclass supplies only the search and cannot leave out the closing.
    /// Without a BaseController instance neither of them happens.
    /// </summary>
    public sealed override void Execute(T controller) =>
        BaseController.Instance?.OnHidePopup(Node.FindUp<PopupView>(), () => Search(controller));

    protected abstract void Search(T controller);
}
