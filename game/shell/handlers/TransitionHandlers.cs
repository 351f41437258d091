/*
 * Offers scene changes by name, a way back without one, and a form typed by controller that
 * carries data.
 */
using Duzoru.Controller.Common;

namespace Duzoru.EventHandler.Common;

/// <summary>Moves between scenes.</summary>
public interface ITransitionSceneStartEventHandler
{
    void OnTransitionSceneStart(string sceneName);
    void OnTransitionSceneBackStart();
    void OnTransitionSceneStart<T>(string sceneName, BaseController.BaseInitialData? data, Action? callback, float time)
        where T : BaseController;
}
