/*
 * Loads the icon of a crystal product from a thumbnail that names both bundle and picture.
 */
using System.Collections;
using Engine;
using Zephan;

namespace Duzoru.AssetBundle.Purchase;

public sealed class PurchaseAssetLoader : ZephanSingleton<PurchaseAssetLoader>
{
    public const string PurchaseIconImagePrefix = "Purchase";

    /// <param name="thumbnail">"bundle:picture".</param>
    public IEnumerator LoadPurchaseIconSprite(string? thumbnail, Action<Sprite?>? callback)
    {
        // Exactly two pieces count: "a:b" loads picture b from bundle a, while null, "a" and
        // "a:b:c" call back with null at once.
        if (thumbnail?.Split(':') is [var bundle, var picture]) yield return Pictures.LoadSprite(bundle, picture, callback);
        else callback?.Invoke(null);
    }
}
