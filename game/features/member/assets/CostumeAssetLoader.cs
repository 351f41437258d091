/*
 * Builds the bundle and asset names of costume icons and leaves the loading to Pictures. The
 * returned routines do nothing until someone runs them.
 */
using System.Collections;
using Duzoru.Data.Mst;
using Duzoru.Model.Costume;
using Engine;
using Zephan;

namespace Duzoru.AssetBundle.Costume;

public sealed class CostumeAssetLoader : ZephanSingleton<CostumeAssetLoader>
{
    const string CostumeIconImagePrefix = "CostumeIcon", CostumeRewardIconImagePrefix = "CostumeRewardIcon";
    /// <summary>
    /// All reward icons are looked up in this one bundle, while ordinary icons come from the
    /// costume's own.
    /// </summary>
    const string CostumeRewardIconAssetName = "costumerewardicon001";

    public IEnumerator LoadCostumeIconSprite(CostumeMstModel costume, Action<Sprite?>? callback) =>
        Pictures.LoadSprite(costume.AssetBundleName, CostumeIconImagePrefix + costume.ResourceName, callback);

    public IEnumerator LoadCostumeIconSprite(CostumeMstRecord costume, Action<Sprite?>? callback) =>
        Pictures.LoadSprite(costume.assetBundleName, CostumeIconImagePrefix + costume.resourceName, callback);

    /// <summary>
    /// The id is padded to three digits: 7 gives CostumeRewardIcon007, and 1234 stays whole.
    /// </summary>
    public IEnumerator LoadCostumeRewardIconSprite(int costumeMstId, Action<Sprite?>? callback) =>
        Pictures.LoadSprite(CostumeRewardIconAssetName, $"{CostumeRewardIconImagePrefix}{costumeMstId:D3}", callback);
}
