/*
 * Loads reward pictures by resource name from one asset bundle, through a single cache. The other
 * loading methods only work out a name from the configuration and end in LoadObjectSprite, so
 * gold, crystals and card icons share that cache until Clear is called. The work is done by the
 * returned routine, which the caller has to run.
 */
using System.Collections;
using System.Globalization;
using Duzoru.Config;
using Duzoru.Model.Card;
using Engine;
using Zephan;

namespace Duzoru.AssetBundle.Object;

/// <summary>Pictures of rewards that aren't items, kept until the next battle.</summary>
public sealed class ObjectAssetLoader : ZephanSingleton<ObjectAssetLoader>
{
    public enum Type
    {
        Gold = 0,
        Crystal = 1,
    }

    readonly PictureCache<Sprite> resourceCache = new();

    static IObjectTypeConfig Names => DefaultContainer.Resolve<IObjectTypeConfig>();

    public IEnumerator LoadObjectSprite(string resourceName, Action<Sprite?>? callback) =>
        resourceCache.Load(resourceName, found => Pictures.LoadSprite(Names.OtherAssetBundleName, resourceName, found), callback);

    /// <summary>
    /// Anything but Gold gets the crystal picture, so a new Type needs its own branch here.
    /// </summary>
    public IEnumerator LoadLSprite(Type objectData, Action<Sprite?>? callback) =>
        LoadObjectSprite(objectData == Type.Gold ? Names.ResourceGoldName : Names.ResourceCrystalName, callback);

    [Spare] public IEnumerator LoadSSprite(Type objectData, Action<Sprite?>? callback) => LoadLSprite(objectData, callback);

    public IEnumerator LoadCardIconLSprite(CardType cardType, int rarity, Action<Sprite?>? callback) =>
        LoadObjectSprite(GetCardAssetbundleName(cardType, rarity), callback);

    public IEnumerator LoadFavoriteIconLSprite(CardMstModel card, Action<Sprite?>? callback) =>
        LoadObjectSprite(Names.FavoriteCardName.Filled((int)card.Attribute, card.Rarity), callback);

    /// <summary>
    /// The card type picks a name pattern and the rarity fills it. Types not listed use the member
    /// pattern.
    /// </summary>
    public string GetCardAssetbundleName(CardType cardType, int rarity) => string.Format(CultureInfo.InvariantCulture, cardType switch
    {
        CardType.LimitBreakMaterial => Names.LimitBreakCardName,
        CardType.MergMaterial => Names.PowerUpCardName,
        CardType.SellMaterial => Names.SellCardName,
        CardType.SkillMaterial => Names.SkillPowerUpCardName,
        _ => Names.MemberCardName,
    }, rarity);

    public void Clear() => resourceCache.Clear();
}
