using Engine;
using LumoCommon.AssetBundles;

namespace Duzoru.Manager.Common;

/// <summary>Frees memory each time a scene has gone.</summary>
public sealed class AppSceneManager : Component
{
    // by then the next scene has come in
    const float TransitionTime = 0.25f;

    protected override void OnCreated() => World.Unloaded += Free;

    protected override void OnDestroyed() => World.Unloaded -= Free;

    void Free(Scene gone)
    {
        AssetBundleManager.UnloadAssetAllForce();
        // in the background: a frame that waited for it would be seen
        After(TransitionTime, static () => GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false));
    }
}
