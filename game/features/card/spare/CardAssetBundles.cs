/*
 * Passes a loading coroutine to Pictures and returns nothing to wait on.
 */
using System.Collections;

namespace Duzoru.AssetBundle.Card;

public sealed partial class CardAssetLoader
{
    public void PushCoroutineEvent(IEnumerator load) => Pictures.RunWithScene(load);
}
