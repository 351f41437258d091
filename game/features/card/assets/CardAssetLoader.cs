using System.Collections;
using Duzoru.Data.Mst;
using Duzoru.Model.Card;
using Duzoru.Util;
using Engine;
using LumoCommon.AssetBundles;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.AssetBundle.Card;

/// <summary>Pictures of cards: the small one for lists, the large one, and the large one without its frame.</summary>
public sealed class CardAssetLoader : ZephanSingleton<CardAssetLoader>
{
    const string CardLImagePrefix = "CardL", CardSimpleLImagePrefix = "CardSimpleL", CardSImagePrefix = "CardS";
    const string CardLMaskPicture = "card/mask-large";

    /// <summary>The part of a large texture that the card fills.</summary>
    static readonly Rect cardLImageRect = new(0, 24, 750, 1000);

    Texture? cardLMaskImage;

    public IEnumerator LoadCardSSprite(CardMstModel card, Action<Sprite?>? callback, float pivotX = 0.5f, float pivotY = 0.5f) =>
        LoadCardSSprite(card.cardMstRecord, callback, pivotX, pivotY);

    public IEnumerator LoadCardSSprite(CardMstRecord card, Action<Sprite?>? callback, float pivotX = 0.5f, float pivotY = 0.5f) =>
        AssetLoader.Instance.LoadSpriteFromAssetBundle($"Card/{card.asset}", CardSImagePrefix + card.img, callback, pivotX, pivotY);

    public IEnumerator LoadCardSSprite(int cardMstId, Action<Sprite?>? callback, float pivotX = 0.5f, float pivotY = 0.5f)
    {
        if (Rdb.Instance.GetDataSync<CardMstRecord>(row => row.id == cardMstId).FirstOrDefault() is { } card)
            yield return LoadCardSSprite(card, callback, pivotX, pivotY);
        else callback?.Invoke(null);
    }

    public IEnumerator LoadCardLSprite(CardMstModel card, Action<MixImageHolder>? callback, float pivotX = 0.5f, float pivotY = 0.5f) =>
        LoadCardLSprite(card.cardMstRecord, callback, pivotX, pivotY);

    public IEnumerator LoadCardLSprite(CardMstRecord card, Action<MixImageHolder>? callback, float pivotX = 0.5f, float pivotY = 0.5f) =>
        Load($"cardl{card.id:D6}", CardLImagePrefix + card.img, MixImageHolder.ImageMode.Image, callback, pivotX, pivotY);

    public IEnumerator LoadCardLRenderer(CardMstModel card, bool createMaterial, Action<MixImageHolder>? callback, float pivotX = 0.5f, float pivotY = 0.5f) =>
        Load($"cardl{card.cardMstRecord.id:D6}", CardLImagePrefix + card.cardMstRecord.img, MixImageHolder.RendererMode(createMaterial), callback, pivotX, pivotY);

    public IEnumerator LoadCardSimpleLSprite(CardMstModel card, Action<MixImageHolder>? callback, float pivotX = 0.5f, float pivotY = 0.5f) =>
        LoadCardSimpleLSprite(card.cardMstRecord, callback, pivotX, pivotY);

    public IEnumerator LoadCardSimpleLSprite(CardMstRecord card, Action<MixImageHolder>? callback, float pivotX = 0.5f, float pivotY = 0.5f) =>
        Load($"cardsimplel{card.id:D6}", CardSimpleLImagePrefix + card.img, MixImageHolder.ImageMode.Image, callback, pivotX, pivotY);

    public IEnumerator LoadCardSimpleLRenderer(CardMstModel card, bool createMaterial, Action<MixImageHolder>? callback, float pivotX = 0.5f, float pivotY = 0.5f) =>
        Load($"cardsimplel{card.cardMstRecord.id:D6}", CardSimpleLImagePrefix + card.cardMstRecord.img, MixImageHolder.RendererMode(createMaterial), callback, pivotX, pivotY);

    public IEnumerator LoadCardLAlphaMask(Action? callback)
    {
        cardLMaskImage ??= DefaultContainer.Resolve<Sprites>().Get(CardLMaskPicture).Texture;
        callback?.Invoke();
        yield break;
    }

    public void PushCoroutineEvent(IEnumerator load) => Pictures.RunWithScene(load);

    IEnumerator Load(string bundle, string asset, MixImageHolder.ImageMode mode, Action<MixImageHolder>? callback, float pivotX, float pivotY)
    {
        yield return LoadCardLAlphaMask(null);
        yield return AssetLoader.Instance.LoadTexture2DFromAssetBundle($"Card/{bundle}", asset,
            texture => callback?.Invoke(new MixImageHolder(texture, cardLMaskImage, cardLImageRect, mode, pivotX, pivotY)));
    }
}
