/*
 * Turns a button's Execute into a change of scene, either back or to a named scene. The named one
 * reads the scene name and initial data from fields, so SetSceneName and SetData must come before
 * Execute.
 */
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Common;
using Engine;

namespace Duzoru.View.Common;

/// <summary>Leads back to the scene before.</summary>
public sealed class TransitionSceneBackButton : BaseButton<ITransitionSceneStartEventHandler>
{
    public override void Execute(ITransitionSceneStartEventHandler controller) => controller.OnTransitionSceneBackStart();
}

/// <summary>Leads to a scene and hands it what it needs to begin.</summary>
public sealed class TransitionSceneButtonWithValue : BaseButton<ITransitionSceneStartEventHandler>
{
    [Authored(Optional = true)] string sceneName = "";

    /// <summary>
    /// May stay null; the controller is then handed null as the scene's initial data.
    /// </summary>
    BaseController.BaseInitialData? data;

    public void SetSceneName(string name) => sceneName = name;
    public void SetData(BaseController.BaseInitialData? initialData) => data = initialData;

    public override void Execute(ITransitionSceneStartEventHandler controller)
    {
        // With an empty name the button does nothing, and the data is not used.
        if (sceneName != "") controller.OnTransitionSceneStart<BaseController>(sceneName, data, null, 0);
    }
}
