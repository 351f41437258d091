/*
 * Picks the bundle and resource name of a gacha picture and leaves the loading to
 * Pictures.LoadSprite. A series or pickup model brings its own pair of names, the favourite
 * background has a fixed pair, and the birthday loader reads them from its model. Each method
 * returns the routine for the caller to run, and the sprite reaches the caller only through the
 * callback, which has to accept null.
 */
using System.Collections;
using Duzoru.Model.Gacha;
using Engine;
using Zephan;

namespace Duzoru.AssetBundle.Gacha;

/// <summary>The posters of series, and what lies behind their pickups.</summary>
public sealed class GachaAssetLoader : ZephanSingleton<GachaAssetLoader>
{
    /// <summary>
    /// Constants, because this picture depends on neither a series nor a pickup.
    /// </summary>
    public const string FavoriteAssetBundleName = "pickup001", FavoriteResourceName = "GachaRareBackground001Image";

    public IEnumerator LoadGachaFirstPickupSprite(GachaSeriesModel gachaSeriesModel, Action<Sprite?>? callback) =>
        Pictures.LoadSprite(gachaSeriesModel.PickupFirstResourceAssetBundleName, gachaSeriesModel.PickupFirstResourceName, callback);

    public IEnumerator LoadGachaPickupBackgroundSprite(GachaPickupModel gachaPickupModel, Action<Sprite?>? callback) =>
        Pictures.LoadSprite(gachaPickupModel.PickupBgAssetBundleName, gachaPickupModel.PickupBgResourceName, callback);

    public IEnumerator LoadFavoriteBackgroundSprite(Action<Sprite?>? callback) =>
        Pictures.LoadSprite(FavoriteAssetBundleName, FavoriteResourceName, callback);
}

public sealed class GachaBirthdayAssetLoader : ZephanSingleton<GachaBirthdayAssetLoader>
{
    /// <summary>The flower stand of the player's level.</summary>
    public IEnumerator LoadBirthdaySprite(GachaBirthdayModel gachaBirthdayModel, Action<Sprite?>? callback) =>
        Pictures.LoadSprite(gachaBirthdayModel.AssetBundleName, gachaBirthdayModel.ResourceName, callback);
}
