/*
 * Loads card pictures from asset bundles and hands them to a callback. The small picture comes as
 * a plain sprite; the large one, framed or simple, goes through Load, which joins the texture with
 * a shared mask into a MixImageHolder. The methods return coroutines that have to be run, and the
 * result comes through the callback. The overloads for a model or an id find the CardMstRecord and
 * pass it on.
 */
using System.Collections;
using Duzoru.Data.Mst;
using Duzoru.Model.Card;
using Duzoru.Util;
using Engine;
using LumoCommon.AssetBundles;
using LumoCommon.Core.Local;
using Zephan;
using Shown = System.Action<Duzoru.Util.MixImageHolder>;

namespace Duzoru.AssetBundle.Card;

/// <summary>Pictures of cards: the small one for lists, the large one, and the large one without its frame.</summary>
public sealed partial class CardAssetLoader : ZephanSingleton<CardAssetLoader>
{
    public const string CardLImagePrefix = "CardL", CardSimpleLImagePrefix = "CardSimpleL", CardSImagePrefix = "CardS";
    /// <summary>
    /// The id is padded to six digits: 1234 gives cardl001234.
    /// </summary>
    public const string CardLAssetBundleNameBase = "cardl{0:D6}", CardLSimpleAssetBundleNameBase = "cardsimplel{0:D6}";
    const string CardLMaskAssetFileName = "card/mask-large";

    /// <summary>The part of a large texture that the card fills.</summary>
    static readonly Rect cardLImageRect = new(0, 24, 750, 1000);

    /// <summary>
    /// Bundle and prefix are kept together, so that a framed bundle is not searched with the simple
    /// prefix.
    /// </summary>
    static readonly Naming framed = new(CardLAssetBundleNameBase, CardLImagePrefix);
    static readonly Naming simple = new(CardLSimpleAssetBundleNameBase, CardSimpleLImagePrefix);

    /// <summary>
    /// Found for the first large picture and kept for the later ones.
    /// </summary>
    Texture? cardLMaskImage;

    sealed record Naming(string Bundle, string Prefix);

    public IEnumerator LoadCardSSprite(CardMstModel card, Action<Sprite?>? callback, float pivotX = 0.5f, float pivotY = 0.5f) =>
        LoadCardSSprite(card.cardMstRecord, callback, pivotX, pivotY);

    /// <summary>
    /// The bundle is named by the record's asset here, while the large pictures build its name from
    /// the id; img names the picture in both.
    /// </summary>
    public IEnumerator LoadCardSSprite(CardMstRecord card, Action<Sprite?>? callback, float pivotX = 0.5f, float pivotY = 0.5f) =>
        AssetLoader.Instance.LoadSpriteFromAssetBundle($"Card/{card.asset}", CardSImagePrefix + card.img, callback, pivotX, pivotY);

    public IEnumerator LoadCardSSprite(int cardMstId, Action<Sprite?>? callback, float pivotX = 0.5f, float pivotY = 0.5f)
    {
        // When no row has this id the callback is still told, with null.
        if (Rdb.Instance.GetDataSync<CardMstRecord>(row => row.id == cardMstId).FirstOrDefault() is { } card)
            yield return LoadCardSSprite(card, callback, pivotX, pivotY);
        else callback?.Invoke(null);
    }

    /// <summary>The member alone, as she stands on the card. Only cards that have evolved to the highest rarity have it.</summary>
    public IEnumerator LoadCardFigureSprite(CardMstRecord card, Action<Sprite?>? callback) =>
        AssetLoader.Instance.LoadSpriteFromAssetBundle($"Card/cardfigure{card.id:D6}", $"CardFigure{card.img}", callback, 0.5f, 0.5f);

    public IEnumerator LoadCardLSprite(CardMstModel card, Shown? callback, float pivotX = 0.5f, float pivotY = 0.5f) =>
        LoadCardLSprite(card.cardMstRecord, callback, pivotX, pivotY);

    public IEnumerator LoadCardLSprite(CardMstRecord card, Shown? callback, float pivotX = 0.5f, float pivotY = 0.5f) =>
        Load(card, framed, MixImageHolder.ImageMode.Image, callback, pivotX, pivotY);

    public IEnumerator LoadCardLRenderer(CardMstModel card, bool createMaterial, Shown? callback,
        float pivotX = 0.5f, float pivotY = 0.5f) =>
        Load(card.cardMstRecord, framed, MixImageHolder.RendererMode(createMaterial), callback, pivotX, pivotY);

    public IEnumerator LoadCardSimpleLSprite(CardMstModel card, Shown? callback, float pivotX = 0.5f, float pivotY = 0.5f) =>
        LoadCardSimpleLSprite(card.cardMstRecord, callback, pivotX, pivotY);

    public IEnumerator LoadCardSimpleLSprite(CardMstRecord card, Shown? callback, float pivotX = 0.5f, float pivotY = 0.5f) =>
        Load(card, simple, MixImageHolder.ImageMode.Image, callback, pivotX, pivotY);

    public IEnumerator LoadCardSimpleLRenderer(CardMstModel card, bool createMaterial, Shown? callback,
        float pivotX = 0.5f, float pivotY = 0.5f) =>
        Load(card.cardMstRecord, simple, MixImageHolder.RendererMode(createMaterial), callback, pivotX, pivotY);

    public IEnumerator LoadCardLAlphaMask(Action? callback)
    {
        // Asks the container only while there is no mask yet. There is nothing to wait for; the
        // yield break below is what makes this a coroutine.
        cardLMaskImage ??= DefaultContainer.Resolve<Sprites>().Get(CardLMaskAssetFileName).Texture;
        callback?.Invoke();
        yield break;
    }

    /// <summary>Many can come at once, as at home: drawn by the frame that shows them, they hold it up for a tenth of a second.</summary>
    IEnumerator Load(CardMstRecord card, Naming naming, MixImageHolder.ImageMode mode, Shown? callback, float pivotX, float pivotY)
    {
        var bundle = naming.Bundle.Filled(card.id);
        // The mask has to be there before the texture arrives, since the holder takes it in its
        // constructor.
        yield return LoadCardLAlphaMask(null);
        MixImageHolder? picture = null;
        yield return AssetLoader.Instance.LoadTexture2DFromAssetBundle($"Card/{bundle}", naming.Prefix + card.img,
            texture => picture = new MixImageHolder(texture, cardLMaskImage, cardLImageRect, mode, pivotX, pivotY));
        // If no picture was made the callback is not called, unlike the small picture by id, which
        // answers null for a missing row.
        if (picture == null) yield break;
        // Only a picture for an image is prepared ahead; in another mode the callback follows
        // without this wait.
        if (mode == MixImageHolder.ImageMode.Image) yield return World.Current.Foresee(picture.ImageMain, picture.ImageMaterial);
        callback?.Invoke(picture);
    }
}
