using Duzoru.Controller.Common;
using Duzoru.EventHandler.Common;
using Duzoru.Net.Http.GvgBattle;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.View.Common;

/// <summary>Leads to a scene. Into the guild battle it does only for those who may take part today.</summary>
public class TransitionSceneButton : BaseButton<ITransitionSceneStartEventHandler>
{
    const string NOT_GVG_TRANSITION_BY_NOT_GUILD_MEMBER = "ギルドに加入するとギルドバトルに\n参加することができます";
    const string NOT_GVG_TRANSITION_BY_NOT_GVG_ACTIVE = "ギルドに加入した当日は\nギルドバトルに参加できません\n翌日までお待ちください";

    [Authored(Optional = true)] string sceneName = "";

    public string SceneName => sceneName;

    public void SetSceneName(string name) => sceneName = name;

    public override void Execute(ITransitionSceneStartEventHandler controller)
    {
        if (sceneName == nameof(SceneType.GvgBattleController)) EnterGuildBattle(controller);
        else controller.OnTransitionSceneStart(sceneName);
    }

    void EnterGuildBattle(ITransitionSceneStartEventHandler controller) => GvgBattleApi.GetInfo(answer =>
    {
        switch (answer?.gvgTransitionValue)
        {
            case { isGuildMember: true, isGvgActive: true }: controller.OnTransitionSceneStart(sceneName); break;
            case { isGuildMember: true }: Say(NOT_GVG_TRANSITION_BY_NOT_GVG_ACTIVE); break;
            default: Say(NOT_GVG_TRANSITION_BY_NOT_GUILD_MEMBER); break;
        }
    }, static errors => BaseController.Instance?.OnShowErrorPopup(errors));

    static void Say(string message) => BaseController.Instance?.OnShowOkPopup(message, null, null);
}
