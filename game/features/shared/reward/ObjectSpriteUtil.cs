/*
 * Finds the picture, name and description of a reward and hands them to an ObjectShown callback.
 * GetObjectMixImageHolder picks a loader by type, lets it run on its own and passes on what it
 * reported. The loaders look up the master row first and then leave the picture to an asset
 * loader, whose callback adds the words. Unknown rows, types and sizes end in Nothing, which
 * reports a null picture and empty words.
 */
using System.Collections;
using Duzoru.AssetBundle.Card;
using Duzoru.AssetBundle.Costume;
using Duzoru.AssetBundle.Item;
using Duzoru.AssetBundle.Job;
using Duzoru.AssetBundle.Object;
using Duzoru.Config;
using Duzoru.Model.Card;
using Duzoru.Model.Common;
using Duzoru.Model.Costume;
using Duzoru.Model.Item;
using Duzoru.Model.Job;
using Duzoru.Model.User;
using Duzoru.View.Common;
using Engine;
using Zephan;

namespace Duzoru.Util;

/// <summary>Receives a reward's picture, its name and what it is for. Without a picture there was nothing to show.</summary>
public delegate void ObjectShown(MixImageHolder? picture, string name, string description);

/// <summary>Shows any reward or ware through one call, by its type and id.</summary>
public sealed class ObjectSpriteUtil : RootSingleton<ObjectSpriteUtil>
{
    public const string CrystalDescription = "トリベルでカードを入手したり、アイテムを購入する際などに使用する通貨";
    const string GoldName = "Gold", CostumeDescription = "衣装";

    public enum SpriteSize
    {
        SSize = 0,
        LSize = 1,
    }

    /// <summary>Calls back exactly once, at the earliest in the next frame, also for a type that it doesn't know.</summary>
    public IEnumerator GetObjectMixImageHolder(ObjectType objectType, int objectId, SpriteSize size, ObjectShown? callback)
    {
        (MixImageHolder? Picture, string Name, string Description)? shown = null;
        // The tuple itself is nullable, so a report with a null picture still counts as an answer
        // and ends the wait below.
        ObjectShown keep = (picture, name, description) => shown = (picture, name, description);
        // Each branch must lead to a call of keep, since the wait ends on nothing else. Some call
        // it while this switch is still being evaluated, for example Money at SSize, and then hand
        // over an empty routine.
        ZephanCoroutine.Process(objectType switch
        {
            ObjectType.Item or ObjectType.RareItem => LoadItemSprite(objectId, size, keep),
            ObjectType.Card or ObjectType.RareCard => LoadCardSprite(objectId, size, keep),
            ObjectType.Money => LoadGoldSprite(size, keep),
            ObjectType.CurrentCoin or ObjectType.FreeCoin => LoadCoinSprite(size, keep),
            ObjectType.Job => LoadRingSprite(objectId, keep),
            ObjectType.Costume => LoadCostumeSprite(objectId, keep),
            ObjectType.Pickup => LoadFavoriteSprite(objectId, size, keep),
            _ => Nothing(keep),
        });
        yield return Wait.Until(() => shown != null);
        callback?.Invoke(shown!.Value.Picture, shown.Value.Name, shown.Value.Description);
    }

    /// <summary>
    /// Not an iterator: the row is looked up when this is called, and only the picture waits for
    /// the routine to run.
    /// </summary>
    public IEnumerator LoadItemSprite(int itemMstId, SpriteSize size, ObjectShown callback)
    {
        if (ItemMstModelRepository.Instance.GetByItemMstId(itemMstId) is not { } item) return Nothing(callback);
        // The sprite is wrapped even if it is null, so a receiver has to check the sprite inside
        // the holder as well as the holder.
        Action<Sprite?> show = sprite => callback(CreateMixImageHolder(sprite), item.Name ?? "", item.Description ?? "");
        return size switch
        {
            SpriteSize.SSize => ItemAssetLoader.Instance.LoadItemSSprite(item, show),
            SpriteSize.LSize => ItemAssetLoader.Instance.LoadItemLSprite(item, show),
            _ => Nothing(callback),
        };
    }

    /// <summary>
    /// The small picture is a bare sprite that gets wrapped here. The large one already comes as a
    /// holder and is passed on whole, so a material in it isn't lost.
    /// </summary>
    public IEnumerator LoadCardSprite(int cardMstId, SpriteSize size, ObjectShown callback)
    {
        if (CardMstModelRepository.Instance.GetByCardMstId(cardMstId) is not { } card) return Nothing(callback);
        return size switch
        {
            SpriteSize.SSize => CardAssetLoader.Instance.LoadCardSSprite(
                card, sprite => callback(CreateMixImageHolder(sprite), card.Name, card.Description)),
            SpriteSize.LSize => CardAssetLoader.Instance.LoadCardLSprite(card, picture => callback(picture, card.Name, card.Description)),
            _ => Nothing(callback),
        };
    }

    /// <summary>
    /// The small image is fetched whatever the size, and is null while there is no provider. Only
    /// LSize goes through the asset loader.
    /// </summary>
    public IEnumerator LoadCoinSprite(SpriteSize size, ObjectShown callback) =>
        LoadCurrency(ObjectAssetLoader.Type.Crystal, LocalImageAssetProvider.Instance?.GetCrystalSSizeImage(),
            size, callback, Reward.CoinName, CrystalDescription);

    public IEnumerator LoadGoldSprite(SpriteSize size, ObjectShown callback) =>
        LoadCurrency(ObjectAssetLoader.Type.Gold, LocalImageAssetProvider.Instance?.GetGoldSSizeImage(),
            size, callback, GoldName, GoldName);

    /// <summary>
    /// There is one picture for both sizes, so no size is asked for. The pattern also matches a
    /// ring whose name is null, which then shows as empty. The name doubles as the description.
    /// </summary>
    public IEnumerator LoadRingSprite(int jobMstId, ObjectShown callback) =>
        JobMstModelRepository.Instance.GetByJobMstId(jobMstId) is { JobName: var name } job
            ? JobAssetLoader.Instance.LoadJobSprite(job, sprite => callback(CreateMixImageHolder(sprite), name ?? "", name ?? ""))
            : Nothing(callback);

    /// <summary>Of a series: the card with the player's favourite member.</summary>
    public IEnumerator LoadFavoriteSprite(int seriesMstId, SpriteSize size, ObjectShown callback)
    {
        // Without a user of their own or a favourite to read, the lookup goes on with member 0,
        // and ends in Nothing if that finds no card.
        var member = UserModelRepository.Instance.GetOwn()?.FavoriteQiraMember1 ?? 0;
        if (CardMstModelRepository.Instance.GetOnceMstBySeriesMstId(seriesMstId, member) is not { } card) return Nothing(callback);
        // The small picture is an icon chosen by the card's attribute and rarity, while the large
        // one is the card's own. Name and description come from the card in both.
        return size switch
        {
            SpriteSize.SSize => ObjectAssetLoader.Instance.LoadFavoriteIconLSprite(
                card, sprite => callback(CreateMixImageHolder(sprite), card.Name, card.Description)),
            SpriteSize.LSize => CardAssetLoader.Instance.LoadCardLSprite(card, picture => callback(picture, card.Name, card.Description)),
            _ => Nothing(callback),
        };
    }

    public IEnumerator LoadCostumeSprite(int costumeMstId, ObjectShown callback) =>
        CostumeMstModelRepository.Instance.GetByCostumeId(costumeMstId) is { } costume
            ? CostumeAssetLoader.Instance.LoadCostumeIconSprite(
                costume, sprite => callback(CreateMixImageHolder(sprite), costume.Name ?? "", CostumeDescription))
            : Nothing(callback);

    public MixImageHolder CreateMixImageHolder(Sprite? sprite) => new(sprite);

    /// <summary>
    /// Shared by gold and crystals, which differ only in type, small image and words.
    /// </summary>
    static IEnumerator LoadCurrency(ObjectAssetLoader.Type type, Sprite? small, SpriteSize size, ObjectShown callback,
        string name, string description)
    {
        switch (size)
        {
            case SpriteSize.SSize:
                // The small sprite is already here, so the callback runs before this method
                // returns, and the empty routine only gives the caller something to run.
                callback(new(small), name, description);
                return ZephanCoroutine.Empty();
            case SpriteSize.LSize:
                return ObjectAssetLoader.Instance.LoadLSprite(type, sprite => callback(new(sprite), name, description));
            default:
                return Nothing(callback);
        }
    }

    /// <summary>
    /// Calls back at once, even if the returned routine is never run. Turning it into an iterator
    /// would delay the answer until someone ran it.
    /// </summary>
    static IEnumerator Nothing(ObjectShown callback)
    {
        callback(null, "", "");
        return ZephanCoroutine.Empty();
    }
}
