/*
 * Guards the way into a guild battle: the server is asked first, and its answer either starts the
 * scene or brings up a message that says why not.
 */
using Duzoru.Controller.Common;
using Duzoru.Controller.GvgBattle;
using Duzoru.Controller.MyPage;
using Duzoru.EventHandler.Common;
using Duzoru.Net.Http.GvgBattle;

namespace Duzoru.View.Common;

public partial class TransitionSceneButton
{
    void EnterGuildBattle(ITransitionSceneStartEventHandler controller) => GvgBattleApi.GetInfo(answer =>
    {
        // The order matters: the second case is reached only by members while no battle is active.
        // An answer that is null or lacks the value falls through to the default, as does a player
        // without a guild.
        switch (answer?.gvgTransitionValue)
        {
            case { isGuildMember: true, isGvgActive: true }:
                // Called ahead of the transition, and only once the player is known to be let in.
                GvgBattleController.LoadResourcePreTransition();
                controller.OnTransitionSceneStart(sceneName);
                break;
            case { isGuildMember: true }: Say(MyPageController.NOT_GVG_TRANSITION_BY_NOT_GVG_ACTIVE); break;
            default: Say(MyPageController.NOT_GVG_TRANSITION_BY_NOT_GUILD_MEMBER); break;
        }
    }, static errors => BaseController.Instance?.OnShowErrorPopup(errors));

    static void Say(string message) => BaseController.Instance?.OnShowOkPopup(message, null, null);
}
