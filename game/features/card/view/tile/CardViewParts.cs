using Duzoru.AssetBundle.Card;
using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.Model.Deck;
using Engine;

namespace Duzoru.View.Card;

/// <summary>The tile of a card, wherever cards stand in rows. In decks and at home it's also the place where a card could be.</summary>
public sealed partial class CardViewParts : CardFace
{
    /// <summary>For empty places: one that nothing can be put into, and one that waits for a card.</summary>
    [Authored] Sprite[] backgroundImageList = [];

    [Authored] Text levelUpText = null!;

    DeckType deckType;
    bool isBlockPress;

    /// <summary>The card whose picture was asked for and hasn't come.</summary>
    CardModel? awaited;

    Routine? loadCardSSpriteRoutine;

    /// <summary>The place's number, for views that need to know it.</summary>
    public int Index { get; set; }

    /// <summary>A card in a list. Its picture comes with <see cref="SetCardImage"/>.</summary>
    /// <param name="isEvolutionBadge">Say so if it can evolve at once.</param>
    public void Init(CardModel cardModel, bool isEvolutionBadge)
    {
        Become(cardModel);
        ShowPicture(null);
        cardLimitImage.Active = cardModel.Type == CardType.Weapon;
        SetProtectBadgeImage(cardModel.IsProtect);
        SetEvolutionBadgeImage(isEvolutionBadge);
        SetLeftTopBadgeImage(cardModel.IsDeck(), cardModel.IsHomeCard());
        SetSubDeckBadgeImage(false);
    }

    /// <summary>A card in its place: no badge tells where it stands. The picture before stays until its own comes.</summary>
    public void InitDeck(CardModel cardModel)
    {
        BecomePlace(cardModel);
        SetCardImage(cardModel);
    }

    /// <summary>A place without a card. It takes one of the two backgrounds next.</summary>
    public void InitDeck()
    {
        BecomePlace(null);
        StopLoadCardImage();
        DisableStatusParts();
    }

    /// <summary>In a sub deck a card counts with other strengths, and its event bonuses don't count.</summary>
    public void InitSubDeck() => deckType = DeckType.SubDeck;

    public bool IsSubDeck() => deckType == DeckType.SubDeck;

    public void ChangeView(CardInfoType cardInfoType)
    {
        if (CardModel == null) return;
        cardStatus.Active = true;
        (cardPartsLeftTest.Content, cardPartsRightTest.Content) = CardInfo.Of(CardModel, cardInfoType, IsSubDeck());
        SizeStatus(isName: cardInfoType == CardInfoType.MemberName || CardInfo.SkillOf(CardModel, cardInfoType) != null);
    }

    /// <summary>A name may be set smaller: a card's fits into one line, and a skill's ends in the second before its level.</summary>
    void SizeStatus(bool isName)
    {
        const float usual = 17, lettersInLine = 9;
        var size = isName ? MathF.Min(usual, MathF.Floor(cardPartsLeftTest.Node.Area!.Size.X / lettersInLine)) : usual;
        foreach (var text in (Text[])[cardPartsLeftTest, cardPartsRightTest]) (text.Size, text.LineSpacing) = (size, usual / size);
    }

    public void SetCardFlatBackgroundImage() => ShowPicture(backgroundImageList[0]);
    public void SetSelectBackgroundImage() => ShowPicture(backgroundImageList[1]);

    /// <param name="releaseLevel">The coach's level that opens the place; 0 when it isn't known.</param>
    public void SetlevelUpText(bool isActive, int releaseLevel)
    {
        levelUpText.Node.Active = isActive;
        if (isActive) levelUpText.Content = releaseLevel == 0 ? "コーチLv.\nUPで開放‼" : $"コーチ\nLv,{releaseLevel}\nで開放!!";
    }

    /// <param name="index">Which of the chosen cards it is, counted from 1; anything below means that it isn't chosen.</param>
    public override void SelectCard(int index)
    {
        if (index > 0) base.SelectCard(index);
        else UnselectCard();
    }

    public override void UnselectCard()
    {
        base.UnselectCard();
        isBlockPress = false;
    }

    public void BlockPress(bool blockPress) => isBlockPress = blockPress;

    public override void ExecutePress(ICardViewPressEventHandler controller)
    {
        if (!isBlockPress) base.ExecutePress(controller);
    }

    /// <summary>A tile is used for one card after another: what was on its way for the one before must not arrive.</summary>
    public void SetCardImage(CardModel cardModel)
    {
        StopLoadCardImage();
        awaited = cardModel;
        if (!Node.ActiveInTree) return;
        loadCardSSpriteRoutine = Run(CardAssetLoader.Instance.LoadCardSSprite(cardModel.CardMst, sprite =>
        {
            awaited = null;
            ShowPicture(sprite);
        }));
    }

    public void StopLoadCardImage()
    {
        loadCardSSpriteRoutine?.Stop();
        awaited = null;
    }

    /// <summary>Loads end when their object is hidden: it asks again when it comes back.</summary>
    protected override void OnEnabled()
    {
        if (awaited != null) SetCardImage(awaited);
    }

    void BecomePlace(CardModel? card)
    {
        Become(card);
        SetGrayout(false);
        cardLimitImage.Active = card?.IsMaterial() == false;
        evolutionBadgeParts.Active = leaderCardBadgeParts.Active = false;
        protectBadgeParts.Active = card?.IsProtect == true;
        SetLeftTopBadgeImage(isDeck: false, isHomeCard: false);
        SetQuestEventCardBonusBadgeImage(isActive: false, isDeck: false);
        SetGvgCardBonusBadgeImage(isActive: false, isDeck: false);
    }
}
