using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Common;
using Engine;

namespace LumoCommon.Core.Extension;

public static class ComponentExtension
{
    /// <summary>Ends unrun when the component's object is hidden or destroyed before.</summary>
    public static Routine DelayExecute(this Component behaviour, float time, Action? action) =>
        behaviour.After(time, () => action?.Invoke());

    public static Routine NextFrameExecute(this Component behaviour, Action? action)
    {
        return behaviour.Run(Steps());
        IEnumerator Steps()
        {
            yield return null;
            action?.Invoke();
        }
    }

    /// <summary>Runs a routine that must outlive its component, for as long as the scene lives.</summary>
    public static void StartCoroutineFromController(this Component component, IEnumerator routine) =>
        BaseController.Instance!.Node.Tell<ICoroutineEventHandler>(handler => handler.StartCoroutineFromController(routine));
}
