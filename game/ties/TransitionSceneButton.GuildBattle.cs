/*
 * Lets the player into the guild battle only after the server has answered. EnterGuildBattle sends
 * the question, and its callback either starts the scene or says in a popup why not; a failed call
 * ends in the error popup.
 */
using Duzoru.Controller.Common;
using Duzoru.Controller.GvgBattle;
using Duzoru.EventHandler.Common;
using Duzoru.Net.Http.GvgBattle;

namespace Duzoru.View.Common;

public partial class TransitionSceneButton
{
    const string NOT_GVG_TRANSITION_BY_NOT_GUILD_MEMBER = "ギルドに加入するとギルドバトルに\n参加することができます";
    const string NOT_GVG_TRANSITION_BY_NOT_GVG_ACTIVE = "ギルドに加入した当日は\nギルドバトルに参加できません\n翌日までお待ちください";

    void EnterGuildBattle(ITransitionSceneStartEventHandler controller) => GvgBattleApi.GetInfo(answer =>
    {
        switch (answer?.gvgTransitionValue)
        {
            case { isGuildMember: true, isGvgActive: true }:
                GvgBattleController.LoadResourcePreTransition();
                controller.OnTransitionSceneStart(sceneName);
                break;
            case { isGuildMember: true }: Say(NOT_GVG_TRANSITION_BY_NOT_GVG_ACTIVE); break;
            // Also reached when the answer or its value is null, which is then told as a missing
            // membership.
            default: Say(NOT_GVG_TRANSITION_BY_NOT_GUILD_MEMBER); break;
        }
    }, static errors => BaseController.Instance?.OnShowErrorPopup(errors));

    static void Say(string message) => BaseController.Instance?.OnShowOkPopup(message, null, null);
}
