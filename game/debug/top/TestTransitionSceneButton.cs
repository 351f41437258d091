using Duzoru.Controller.Common;
using Duzoru.EventHandler.Common;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.Development.View;

/// <summary>Leads to any scene, at once and without asking who may enter.</summary>
public sealed class TestTransitionSceneButton : BaseButton<ITransitionSceneStartEventHandler>
{
    [Authored(Optional = true)] string sceneName = "";

    public void SetSceneName(string name) => sceneName = name;

    public override void Execute(ITransitionSceneStartEventHandler controller) =>
        controller.OnTransitionSceneStart<BaseController>(sceneName, new(), null, 0);
}
