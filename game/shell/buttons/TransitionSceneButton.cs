using Duzoru.EventHandler.Common;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.View.Common;

/// <summary>Leads to a scene. Into the guild battle it does only for those who may take part today.</summary>
public partial class TransitionSceneButton : BaseButton<ITransitionSceneStartEventHandler>
{
    [Authored(Optional = true)] string sceneName = "";

    public string SceneName => sceneName;

    public void SetSceneName(string name) => sceneName = name;

    public override void Execute(ITransitionSceneStartEventHandler controller)
    {
        if (sceneName == nameof(SceneType.GvgBattleController)) EnterGuildBattle(controller);
        else controller.OnTransitionSceneStart(sceneName);
    }
}
