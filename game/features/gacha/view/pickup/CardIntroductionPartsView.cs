/*
 * Shows one pickup of a series as a card block, a birthday block or a poster, and fades it in and
 * out. Each filling method first calls Begin, which stores the GachaBase and picks the active
 * block, and then starts loading pictures that are put in when they arrive. The whole view fades
 * through its Group, unless SimpleInitializeView has put its own pair of animations in place.
 */
using Duzoru.AssetBundle.Card;
using Duzoru.AssetBundle.Gacha;
using Duzoru.Model.Card;
using Duzoru.Model.Deck;
using Duzoru.Model.Gacha;
using Engine;

namespace Duzoru.View.Gacha;

/// <summary>One pickup of a series, in one of five forms. It is filled once.</summary>
public sealed class CardIntroductionPartsView : Component
{
    /// <summary>
    /// In Stagger the second fade runs from 0.07 to 0.32 seconds, so the two overlap for most of
    /// their length.
    /// </summary>
    const float pickupTransitionFadeTime = 0.25f, secondResourceTransitionDelay = 0.07f;

    public delegate Tween DisplayAnimation();

    [Authored] GachaPickupPartsView pickupParts = null!;
    [Authored] GachaBirthdayPartsView birthdayParts = null!;
    [Authored] Image cardIntroductionBackGroundImage = null!;

    /// <summary>The simple form's poster, and the card on it.</summary>
    [Authored] Image pickupFirstResourceImage = null!, simpleLCardImage = null!;

    [Authored] Image teamIconImage = null!;
    /// <summary>
    /// Indexed by the series' BadgeType in ShowBadge, so the order of the sprites matters.
    /// </summary>
    [Authored, ForEach(typeof(QiraTeam))] Sprite[] teamIconSpriteArray = [];

    /// <summary>
    /// Set by Begin, so RemoveMaskImage may be called only after one of the filling methods.
    /// </summary>
    GachaBase gachaBase = null!;
    /// <summary>
    /// Null stands for the default fade of the whole view.
    /// </summary>
    DisplayAnimation? appearAnimation, disappearAnimation;

    /// <summary>Glitters while this is the one that is shown.</summary>
    [Authored] public Node EffectBox { get; private set; } = null!;

    static GachaAssetLoader Loader => GachaAssetLoader.Instance;

    /// <summary>
    /// The Group must sit on this component's node, as the fades use it without a check.
    /// </summary>
    public Group GetCanvasGroup() => Get<Group>()!;

    public void RemoveMaskImage() => gachaBase.GetMaskImage().Active = false;

    public void SetPickupView(GachaBase gachaBase, CardMstModel cardMstModel, GachaPickupModel gachaPickupModel)
    {
        Begin(gachaBase, pickupParts);
        pickupParts.InitializeView(cardMstModel);
        // Without a name of its own nothing is loaded, and the background stays as it was
        // authored.
        if (gachaPickupModel.PickupBgResourceName != "") SetBackGroundImage(gachaPickupModel);
    }

    public void SetFavoriteView(GachaBase gachaBase, CardMstModel cardMstModel)
    {
        Begin(gachaBase, pickupParts);
        pickupParts.InitializeView(cardMstModel);
        SetBackGroundImage();
    }

    /// <summary>The series' poster alone.</summary>
    public void InitializeView(GachaBase gachaBase, GachaSeriesModel gachaSeriesModel)
    {
        Begin(gachaBase, null);
        SetPickupFirstImage(gachaSeriesModel);
        // Type 0 leaves the icon untouched here, whereas the simple form looks up its sprite for 0
        // as well.
        if (gachaSeriesModel.BadgeType != 0) ShowBadge(gachaSeriesModel);
    }

    public void SimpleInitializeView(GachaBase gachaBase, GachaSeriesModel gachaSeriesModel, CardMstModel cardMstModel)
    {
        Begin(gachaBase, null);
        ShowBadge(gachaSeriesModel);
        // The simple form has its poster in pickupFirstResourceImage, so the common background is
        // turned off.
        cardIntroductionBackGroundImage.Enabled = false;
        appearAnimation = SimpleInitializeViewAppearAnimation;
        disappearAnimation = SimpleInitializeViewDisappearAnimation;
        GachaPictures.Load(LoadPickupImages(gachaSeriesModel, cardMstModel));
    }

    public void InitializeBirthdayView(GachaBase gachaBase, GachaSeriesModel gachaSeriesModel, GachaBirthdayModel gachaBirthdayModel)
    {
        Begin(gachaBase, birthdayParts);
        birthdayParts.InitializeView(gachaBirthdayModel);
        SetPickupFirstImage(gachaSeriesModel);
    }

    public Tween AppearAnimation() => (appearAnimation ?? DefaultAppearAnimation)();
    public Tween DisappearAnimation() => (disappearAnimation ?? DefaultDisappearAnimation)();

    public Tween DefaultAppearAnimation()
    {
        // Set before the tween is made, so the fade starts from nothing whatever the alpha was;
        // the way out starts from the present alpha.
        GetCanvasGroup().Alpha = 0;
        return GetCanvasGroup().FadeTo(1, pickupTransitionFadeTime);
    }

    public Tween DefaultDisappearAnimation() => GetCanvasGroup().FadeTo(0, pickupTransitionFadeTime);

    public Tween SimpleInitializeViewAppearAnimation() => Stagger(from: 0, pickupFirstResourceImage, 1, simpleLCardImage);

    /// <summary>The poster stays, so that between two simple views only the card seems to change.</summary>
    public Tween SimpleInitializeViewDisappearAnimation() => Stagger(from: 1, simpleLCardImage, 0, pickupFirstResourceImage);

    /// <summary>The second picture follows a moment later, and always ends fully seen.</summary>
    Sequence Stagger(float from, Image first, float to, Image second)
    {
        // Both pictures start alike. Appearing, they go from 0 to 1; disappearing, the card goes
        // from 1 to 0 while the poster's tween runs from 1 to 1 and changes nothing.
        first.Color = second.Color = Color.White.WithAlpha(from);
        // Insert counts from the start of the sequence, not from the end of the first fade; Append
        // would play them one after the other.
        return new Sequence().Append(first.FadeTo(to, pickupTransitionFadeTime))
            .Insert(secondResourceTransitionDelay, second.FadeTo(1, pickupTransitionFadeTime)).On(this);
    }

    void Begin(GachaBase offer, Component? block)
    {
        gachaBase = offer;
        // A null block matches neither, so both are turned off and only the images remain.
        pickupParts.Node.Active = block == pickupParts;
        birthdayParts.Node.Active = block == birthdayParts;
    }

    /// <summary>
    /// A type outside the array gives null instead of throwing, and Reveal gets that null.
    /// </summary>
    void ShowBadge(GachaSeriesModel series) => teamIconImage.Reveal(teamIconSpriteArray.ElementAtOrDefault(series.BadgeType));

    /// <summary>Both come together.</summary>
    System.Collections.IEnumerator LoadPickupImages(GachaSeriesModel series, CardMstModel card)
    {
        // Held back until the card has loaded too; put in at once, the poster would stand there
        // without its card.
        Sprite? poster = null;
        yield return Loader.LoadGachaFirstPickupSprite(series, sprite => poster = sprite);
        yield return CardAssetLoader.Instance.LoadCardSimpleLSprite(card, picture => simpleLCardImage.Reveal(picture));
        SetPickupFirstResourceImage(poster);
    }

    /// <summary>
    /// The series' poster goes into the common background image here, unlike in the simple form.
    /// </summary>
    void SetPickupFirstImage(GachaSeriesModel series) =>
        GachaPictures.Load(Loader.LoadGachaFirstPickupSprite(series, SetCardIntroductionBackGroundImage));

    void SetBackGroundImage(GachaPickupModel pickup) =>
        GachaPictures.Load(Loader.LoadGachaPickupBackgroundSprite(pickup, SetCardIntroductionBackGroundImage));

    void SetBackGroundImage() => GachaPictures.Load(Loader.LoadFavoriteBackgroundSprite(SetCardIntroductionBackGroundImage));

    void SetCardIntroductionBackGroundImage(Sprite? sprite) => Put(cardIntroductionBackGroundImage, sprite);
    void SetPickupFirstResourceImage(Sprite? sprite) => Put(pickupFirstResourceImage, sprite);

    static void Put(Image image, Sprite? sprite)
    {
        // A missing picture is only logged; Reveal is still called with null, and the rest of the
        // view goes on.
        if (sprite == null) Log.Error("画像が存在しない");
        image.Reveal(sprite);
    }
}
