/*
 * Fetches the pictures of the drawn objects into their DownloadInfo records, in coroutines that
 * call back when their part is done. SetCardMstModel and SetItemMstModel must run first, since
 * card, name, silhouette and item loading pass over objects without master data. Large card
 * pictures load a few at a time, silhouettes all at once, and names, items and currencies one
 * after another.
 */
using System.Collections;
using Duzoru.AssetBundle.Card;
using Duzoru.AssetBundle.Item;
using Duzoru.AssetBundle.Object;
using Duzoru.AssetBundle.QiraMember;
using Duzoru.Config;
using Duzoru.Model.Card;
using Duzoru.Model.Item;
using Duzoru.Util;
using Engine;
using static Duzoru.Config.Gacha.GachaConfig;

namespace Duzoru.View.Gacha;

public sealed partial class GachaAnimationView
{
    const int downloadQueMax = 3;

    string downloadLog = "";

    [Authored] Texture missingCard = null!;
    [Authored] Sprite missingThing = null!;

    /// <summary>
    /// Built from the log list on first use and then kept, so the list must be set before anything
    /// reads this; a list set later would not reach it.
    /// </summary>
    DownloadInfo[] Drawn => field ??= [.. GachaDetailLogModelList.Select(static log => new DownloadInfo(log))];
    DownloadInfo Current => Drawn[Position];

    /// <summary>Cards that cut in are placed by their middle and have no frame; those that turn are placed by a corner.</summary>
    bool CutsIn(DownloadInfo drawn) => !isGuildBoxGacha && (drawn.Card?.Rarity ?? drawn.Log.ObjectRarity) >= CardEffectRarity;

    /// <summary>
    /// The pivot has to match what Download asks of the loader: 0.5 for a card placed by its
    /// middle, 0 for one placed by its corner.
    /// </summary>
    MixImageHolder MissingFace => CutsIn(Current) ? Missing(pivot: 0.5f) : Missing(pivot: 0);

    public void SetCardMstModel()
    {
        foreach (var drawn in Drawn.Where(static one => one.IsCard))
            drawn.Card = CardMstModelRepository.Instance.GetByCardMstId(drawn.Log.ObjectId);
    }

    public void SetItemMstModel()
    {
        foreach (var drawn in Drawn.Where(static one => one.IsItem))
            drawn.Item = ItemMstModelRepository.Instance.GetByItemMstId(drawn.Log.ObjectId);
    }

    public IEnumerator LoadCardImage(Action callback)
    {
        // A card without master data is never downloaded and so never finishes; left in the queue,
        // it would hold the last wait forever.
        DownloadInfo[] queue = [.. Drawn.Where(static drawn => drawn.Card != null)];
        var begun = World.Now;
        downloadLog = "";
        // a card's sky and frame needn't wait for its picture
        GetNextCardReady();
        foreach (var next in queue)
        {
            // Waits for a free place before each start: of ten cards three can run at once, and
            // the fourth begins when one of them has finished.
            yield return SyncDwnloadFreeEntry(queue);
            GachaPictures.Load(Download(next));
        }
        yield return SyncDwnloadCardImage(queue);
        LogDownloads(queue, World.Now - begun);
        callback();
    }

    /// <summary>Of each portrait only the mask, and those side by side: drawing them is most of what the player waits for.</summary>
    public IEnumerator LoadSilhouetteImage(Action callback)
    {
        var missing = 0;
        foreach (var drawn in Drawn)
        {
            // Passes over things, and cards whose member isn't found; they aren't counted, so
            // nobody waits for them.
            if (drawn.Member is not { } member) continue;
            missing++;
            var name = QiraMemberAssetLoader.QiraMemberLImagePrefix + member.ResourceName + AssetBundle.Pictures.Mask;
            GachaPictures.Load(AssetBundle.Pictures.LoadTexture(member.AssetBundleName, name, mask =>
            {
                // A null mask leaves no silhouette but still counts as arrived. A mask that never
                // reported back would keep the wait below from ending.
                drawn.Silhouette = CreateMaskSprite(mask);
                missing--;
            }));
        }
        yield return Wait.Until(() => missing == 0);
        callback();
    }

    /// <summary>
    /// Only cards from CutInRarity up get a plate, as it is shown by the cut-in alone. The pattern
    /// also fails on a null Card, which leaves out things.
    /// </summary>
    public IEnumerator LoadNameImage(Action callback) => LoadEach(callback, static drawn =>
        drawn is { Card.Rarity: >= CutInRarity, Member: { } member }
            ? QiraMemberAssetLoader.Instance.LoadQiraMemberNameSprite(member, plate => drawn.NamePlate = plate)
            : null);

    public IEnumerator LoadItemImage(Action callback) => LoadEach(callback, static drawn =>
        drawn.Item is { } item ? ItemAssetLoader.Instance.LoadItemLSprite(item, picture => drawn.Thing = picture) : null);

    public IEnumerator LoadObjectImage(Action callback) => LoadEach(callback, static drawn =>
    {
        // Whatever isn't money gets the crystal, both kinds of coin included; for cards and items
        // the value goes unused, as IsCurrency is tested next.
        var kind = drawn.Log.ObjectType == ObjectType.Money ? ObjectAssetLoader.Type.Gold : ObjectAssetLoader.Type.Crystal;
        return drawn.IsCurrency ? ObjectAssetLoader.Instance.LoadLSprite(kind, picture => drawn.Thing = picture) : null;
    });

    /// <summary>A portrait has the shape of a card, so the member's outline needs no cutting.</summary>
    static Sprite? CreateMaskSprite(Texture? mask) => mask == null ? null : new(mask);

    /// <summary>
    /// Returns once fewer than downloadQueMax are begun and unfinished, which leaves room for one
    /// more; until then it looks again each frame.
    /// </summary>
    static IEnumerator SyncDwnloadFreeEntry(DownloadInfo[] queue)
    {
        while (queue.Count(static drawn => drawn is { IsDownload: true, IsFinish: false }) >= downloadQueMax) yield return null;
    }

    /// <summary>
    /// An empty queue passes at once, since All holds for no elements.
    /// </summary>
    static IEnumerator SyncDwnloadCardImage(DownloadInfo[] queue)
    {
        while (!queue.All(static drawn => drawn.IsFinish)) yield return null;
    }

    IEnumerator Download(DownloadInfo drawn)
    {
        var begun = World.Now;
        drawn.IsDownload = true;
        // A holder without a sprite becomes null, so that the fallback to MissingFace takes
        // effect. The download still ends as finished, and the queue moves on.
        void Keep(MixImageHolder picture) => drawn.Face = picture.ImageSprite == null ? null : picture;
        yield return CutsIn(drawn)
            ? CardAssetLoader.Instance.LoadCardSimpleLRenderer(drawn.Card!, createMaterial: false, Keep)
            : CardAssetLoader.Instance.LoadCardLRenderer(drawn.Card!, createMaterial: false, Keep, pivotX: 0, pivotY: 0);
        (drawn.IsFinish, drawn.Seconds) = (true, World.Now - begun);
        // Numbered by place among all drawn objects, while LogDownloads counts within the queue: a
        // card behind one item is 1 here and 0 there.
        downloadLog += "{0} CardMstId:{1}\n".Filled(Array.IndexOf(Drawn, drawn), drawn.Card!.CardMstId);
    }

    /// <summary>Where the wait went: by card, then in the order in which they came.</summary>
    void LogDownloads(DownloadInfo[] queue, double seconds)
    {
        const string Line = "{0} CardMstId:{1}  Time:{2}ms  - Flag:{3}/{4} Data:{5}\n", Rule = "-------------------------";
        var lines = queue.Select((drawn, index) => Line.Filled(
            index, drawn.Card!.CardMstId, (int)(drawn.Seconds * 1000), drawn.IsDownload, drawn.IsFinish, drawn.Face != null));
        Log.Debug($"{(int)(seconds * 1000)}ms\n{string.Concat(lines)}{Rule}");
        Log.Debug(downloadLog + Rule);
    }

    /// <summary>
    /// Runs strictly one load after another; null from load means nothing to fetch. The callback
    /// comes even if no object had anything to load.
    /// </summary>
    IEnumerator LoadEach(Action callback, Func<DownloadInfo, IEnumerator?> load)
    {
        foreach (var drawn in Drawn)
            if (load(drawn) is { } steps) yield return steps;
        callback();
    }

    MixImageHolder Missing(float pivot) =>
        new(missingCard, missingCard, MixImageHolder.Whole, MixImageHolder.ImageMode.SpriteRendererNoCreateMaterial, pivot, pivot);
}
