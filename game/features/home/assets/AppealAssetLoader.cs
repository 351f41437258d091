/*
 * Loads a poster as a coroutine bound to the scene and hands it to the callback.
 */
using System.Collections;
using Engine;
using Zephan;

namespace Duzoru.AssetBundle.Appeal;

/// <summary>The posters that greet the player at home.</summary>
public sealed class AppealAssetLoader : ZephanSingleton<AppealAssetLoader>
{
    public IEnumerator LoadAppealImage(string? assetBundleName, string? resourceName, Action<Sprite?>? callback)
    {
        (Sprite? Poster, bool IsDone) load = default;
        // IsDone is kept apart from the picture because a load may end with null, and waiting for
        // a picture would then never end.
        PushCoroutineEvent(Pictures.LoadSprite(assetBundleName, resourceName, poster => load = (poster, true)));
        yield return Wait.Until(() => load.IsDone);
        callback?.Invoke(load.Poster);
    }

    public void PushCoroutineEvent(IEnumerator load) => Pictures.RunWithScene(load);
}
