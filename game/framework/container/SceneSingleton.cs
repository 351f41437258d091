/*
 * Looks up a scene's component on first access and remembers it through RunningGame until it is
 * destroyed, after which the next access searches again.
 */
using Engine;
using Zephan;

namespace LumoCommon;

/// <summary>A component that its scene holds once. It is found, never made.</summary>
public abstract class SceneSingleton<T> : Component where T : SceneSingleton<T>
{
    static ref T? instance => ref RunningGame.Keeps<T?>();

    public static T? Instance
    {
        get
        {
            if (instance.IsAlive()) return instance;
            instance = World.Current.Find<T>();
            if (instance == null && !World.Current.IsEnding) Log.Warning(typeof(T).FullName + "is nothing");
            return instance;
        }
    }

    protected override void OnDestroyed()
    {
        // Another instance's end must not clear the one that is remembered.
        if (instance == this) instance = null;
    }
}
