using System.Collections;
using Engine;

namespace LumoCommon.Core.Extension;

public static class ComponentExtension
{
    /// <summary>Ends unrun when the component's object is hidden or destroyed before.</summary>
    public static Routine DelayExecute(this Component behaviour, float time, Action? action) => behaviour.After(time, () => action?.Invoke());

    public static Routine NextFrameExecute(this Component behaviour, Action? action)
    {
        return behaviour.Run(Steps());
        IEnumerator Steps()
        {
            yield return null;
            action?.Invoke();
        }
    }
}
