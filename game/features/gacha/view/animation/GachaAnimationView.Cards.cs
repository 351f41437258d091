/*
 * Carries each drawn object through the stages of its reveal: covered, perhaps raised to a higher
 * rarity, then flipped or cut in. The single and multi steps share the same private helpers; the
 * multi ones end in Advance, which moves CurrentCardCount and with it Current. Whatever belongs to
 * the present object must therefore be read before Advance, while cardMstModel holds on to the
 * prepared card for its voice. GetNextCardReady names the next card's pictures to the engine
 * before they are needed.
 */
using System.Numerics;
using Duzoru.Model.Card;
using Engine;
using static Duzoru.Config.Gacha.GachaConfig;

namespace Duzoru.View.Gacha;

public sealed partial class GachaAnimationView
{
    const float NormalCardScale = 20, ChanceUpCardScale = 10, ItemScale = 12, VoiceWaitTime = 0.9f;

    static readonly Vector3 ShownItemScale = new(11, 11, 0);
    static readonly int[] highRareCardVoice = [64, 65, 66], lowRareCardVoice = [5, 15, 20, 94];

    [Authored] GachaAnimationCardImageProvider cardImages = null!;

    // by rarity, from 1
    [Authored] Texture[] itemFrontBackgrounds = [], itemBackBackgrounds = [];

    /// <summary>What a chance-up burns in; the last for the highest rarity, the first for all others.</summary>
    [Authored] Node[] chanceUpFires = [];

    /// <summary>What comes back after each cut-in.</summary>
    [Authored] Node[] scenery = [];

    /// <summary>The card that is on, which speaks even when the position has moved on.</summary>
    CardMstModel? cardMstModel;

    public void SingleAnimator()
    {
        // A guild box card is kept from cutting in, in line with CutsIn, which picks the form of
        // its picture.
        if (Current.IsCard) PrepareCard(GachaSingleAnimationChanceUpRotationWaitTime, mayCutIn: !isGuildBoxGacha);
        else if (Current.IsThing) BeforeItemAppearance();
        else return;
        // Reached only by cards and things; the return above leaves any other type without a
        // sound.
        After(GachaSingleAnimationSEWaitTime, PlayGachaCardSE);
    }

    public void SilhouetteAnimator()
    {
        cutInCard.Init();
        PrepareCard(GachaAnimationChanceUpRotationWaitTime, mayCutIn: true);
    }

    public void FlipSingleAnimator()
    {
        if (Current.IsCard) FlipCard();
        else if (Current.IsThing) FlipItem();
    }

    public void CardFlipMultiAnimator()
    {
        // The flip reads Current, so it has to come before Advance, or the next card's face would
        // turn up.
        FlipCard();
        Advance();
    }

    public void CutInSingleAnimator()
    {
        BurstBall();
        cutInCard.SetView(Current.Card, Current.Face ?? MissingFace, Current.NamePlate);
    }

    /// <summary>Also that of a single card.</summary>
    public void CutInMultiAnimator()
    {
        CutInSingleAnimator();
        // With a single object the count goes to 1 but Position stays at 0, so Current is still
        // that card.
        Advance();
    }

    /// <summary>The chance-up's clip calls it where the card catches fire, for a tap may have brought that forward.</summary>
    public void RarityUpAppearance()
    {
        var rarity = GachaDetailLogModel.ObjectRarity;
        chanceUpCardRare.SetChanceUpShaderAfter(cardImages.GetBackground(rarity), cardImages.GetFrame(rarity));
        // Each fire is set on or off, so one left burning by an earlier chance-up goes out.
        foreach (var one in chanceUpFires) one.Active = one == FireOf(rarity);
    }

    /// <summary>
    /// Both branches index the array, so at least one fire must be authored; with just one, first
    /// and last are the same.
    /// </summary>
    Node FireOf(int rarity) => rarity == GachaAnimationCardImageProvider.maxRarity ? chanceUpFires[^1] : chanceUpFires[0];

    /// <summary>A card brings half a dozen large pictures: together they would stop the show for a tenth of a second.</summary>
    void GetNextCardReady()
    {
        if (!Current.IsCard) return;
        // The face is null until its download ends, so the lists below must take nulls.
        var (log, face) = (Current.Log, Current.Face?.ImageSprite?.Texture);
        // A chance-up shows two rarities: one that rises from 2 to 4 needs the backgrounds and
        // frames of both.
        int[] rarities = log.IsChanceUp ? [log.BeforeObjectRarity, log.ObjectRarity] : [log.ObjectRarity];
        Texture?[] grounds = [.. rarities.Select(rarity => cardImages.GetBackground(rarity)?.Texture)];
        List<Texture?> shown = [.. scenery.SelectMany(PicturesIn), .. grounds];
        List<Texture?> mixedIn = [.. grounds, .. rarities.Select(cardImages.GetFrame), Current.Silhouette?.Texture];
        if (log.IsChanceUp) shown.AddRange(PicturesIn(FireOf(log.ObjectRarity)));
        // A portrait that cuts in counts as shown by itself; one that is flipped is mixed, and so
        // brings its mask along.
        if (CutsIn(Current)) shown.AddRange([face, .. cutInCard.PicturesOf(log.ObjectRarity)]);
        else mixedIn.AddRange([face, Current.Face?.ImageMask]);
        World.KeepReady(shown, mixedIn);

        // Inactive images are searched too, because the fires stay off until RarityUpAppearance
        // lights one.
        static IEnumerable<Texture?> PicturesIn(Node part) =>
            part.FindAllDown<Image>(inactiveToo: true).Select(static image => image.Sprite?.Texture);
    }

    void PrepareCard(float waitTime, bool mayCutIn)
    {
        // Kept apart from Current, since a multi cut-in advances the position and VoiceStart must
        // still find this card's member.
        cardMstModel = Current.Card;
        BeforeCardAppearance(waitTime);
        Animator.SetBool(ChanceUpAnimatorVariableName, GachaDetailLogModel.IsChanceUp);
        Animator.SetBool(CutInAnimatorVariableName, mayCutIn && GachaDetailLogModel.ObjectRarity >= CutInRarity);
    }

    void BeforeCardAppearance(float waitTime)
    {
        var log = GachaDetailLogModel;
        // A chance-up is covered in its earlier rarity, so the covered card doesn't give the rise
        // away.
        var seeming = log.IsChanceUp ? log.BeforeObjectRarity : log.ObjectRarity;
        Cover(normalCard, seeming, NormalCardScale);
        if (!log.IsChanceUp) return;
        Cover(chanceUpCard, seeming, ChanceUpCardScale);
        // Covered as the highest rarity whatever the card will be; RarityUpAppearance then puts in
        // the background and frame of the real one.
        Cover(chanceUpCardRare, GachaAnimationCardImageProvider.maxRarity, ChanceUpCardScale);
        After(waitTime, RarityUpAppearance);
    }

    void Cover(GachaAnimationShaderView card, int rarity, float scale) =>
        card.SetCardShaderBefore(cardImages.GetBackground(rarity), Current.Silhouette, cardImages.GetFrame(rarity), scale);

    void BeforeItemAppearance() => normalCard.SetItemShaderBefore(ByRarity(itemBackBackgrounds), ItemScale);

    void FlipCard()
    {
        Play(GachaSoundConfig.SeGachaNormalCardSecond);
        normalCard.SetCardShaderAfter(Current.Face ?? MissingFace, cardImages.TransparentText2D);
        var voices = GachaDetailLogModel.ObjectRarity >= HighRareVoiceRarity ? highRareCardVoice : lowRareCardVoice;
        // Read now and not after the wait, by which time PrepareCard may have stored another card.
        // Without a card the member is 0.
        var member = cardMstModel?.QiraMemberMstId ?? 0;
        var voice = voices[World.Dice.Next(voices.Length)];
        After(VoiceWaitTime, () => VoiceStart(member, voice));
    }

    void FlipItem()
    {
        Play(GachaSoundConfig.SeGachaNormalCardSecond);
        normalCard.SetItemShaderAfter(Current.Thing ?? missingThing, ByRarity(itemFrontBackgrounds), cardImages.TransparentText2D,
            ShownItemScale, GachaDetailLogModel.ObjectNum);
    }

    void Advance()
    {
        // Must precede the increment, as Burst takes CurrentCardCount as the index of the ball.
        BurstBall();
        // Counts first, then compares: of ten objects the tenth call gives 10 >= 10 and sets the
        // switch.
        Animator.SetBool(MultiOverAnimatorVariableName, ++CurrentCardCount >= GachaDetailLogModelList.Count);
        // After the last object Current no longer moves, so this names the same card's pictures
        // again.
        GetNextCardReady();
    }

    /// <summary>
    /// Rarity 1 takes index 0. With three pictures, rarity 5 is held to 3 and takes index 2, and
    /// rarity 0 takes index 0. An empty array throws in Clamp.
    /// </summary>
    Texture ByRarity(Texture[] pictures) => pictures[Math.Clamp(GachaDetailLogModel.ObjectRarity, 1, pictures.Length) - 1];
}
