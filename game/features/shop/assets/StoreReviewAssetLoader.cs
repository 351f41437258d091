/*
 * Loads the picture for the review request; the bundle is fixed and the caller chooses just the
 * picture in it.
 */
using System.Collections;
using Engine;
using Zephan;

namespace Duzoru.AssetBundle.StoreReview;

/// <summary>The picture of the request for a review.</summary>
public sealed class StoreReviewAssetLoader : ZephanSingleton<StoreReviewAssetLoader>
{
    public const string StoreReviewImageAssetBundleName = "storereview";

    public IEnumerator LoadStoreReview(string? resourceName, Action<Sprite?>? callback) =>
        Pictures.LoadSprite(StoreReviewImageAssetBundleName, resourceName, callback);
}
