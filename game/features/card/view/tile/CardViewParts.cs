using Duzoru.AssetBundle.Card;
using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Config;
using LumoCommon.Manager.Sound;
using Zephan;

namespace Duzoru.View.Card;

/// <summary>
/// A small card, wherever cards stand in rows: its picture, a line or two about it, and badges. In decks it's also the place
/// where a card could be. The scene hears of taps and of long presses.
/// </summary>
public sealed partial class CardViewParts : BaseButton<ICardViewClickEventHandler, ICardViewPressEventHandler>
{
    /// <summary>Where the card's picture appears; an empty place shows its own there.</summary>
    [Authored] Image picture = null!;

    /// <summary>For empty places: one that nothing can be put into, and one that waits for a card.</summary>
    [Authored] Sprite[] backgroundImageList = [];

    /// <summary>One lit mark for each limit that was broken.</summary>
    [Authored] Node[] limitBreakOnIconList = [];

    [Authored] Node cardLimitImage = null!;
    [Authored] Node cardSelectParts = null!;
    [Authored] Text cardSelectIconValueText = null!;
    [Authored] Node cardGrayoutImage = null!;
    [Authored] Text levelUpText = null!;

    bool isBlockTouch, isBlockPress;
    Routine? loading;

    public CardModel? CardModel { get; private set; }
    public int CardDataId => CardModel?.CardDataId ?? 0;
    public int CardMstId => CardModel?.CardMstId ?? 0;

    /// <summary>The place's number, for views that need to know it.</summary>
    public int Index { get; set; }

    /// <summary>Nothing is on its way any more; it may have come to nothing.</summary>
    public bool IsCardSpriteLoaded => loading is not { Ended: false };

    /// <param name="canEvolve">Say so with a badge.</param>
    public void Init(CardModel card, bool canEvolve = false)
    {
        CardModel = card;
        Node.Name = $"Card{card.CardDataId}";
        UnselectCard();
        SetGrayout(false);
        SetlevelUpText(false, 0);
        cardLimitImage.Active = card.Type == CardType.Weapon;
        for (var i = 0; i < limitBreakOnIconList.Length; i++) limitBreakOnIconList[i].Active = i < card.LimitBreakCount;
        ShowBadges(card, canEvolve);
        LoadPicture();
    }

    /// <summary>A place without a card.</summary>
    public void InitDeck(bool isUsable)
    {
        CardModel = null;
        Node.Name = "Empty";
        UnselectCard();
        SetGrayout(false);
        cardLimitImage.Active = false;
        ShowBadges(null);
        cardStatus.Active = false;
        loading?.Stop();
        picture.Sprite = backgroundImageList[isUsable ? 1 : 0];
    }

    /// <param name="releaseLevel">The coach's level that opens the place; 0 when it isn't known.</param>
    public void SetlevelUpText(bool isActive, int releaseLevel)
    {
        levelUpText.Node.Active = isActive;
        if (isActive) levelUpText.Content = releaseLevel == 0 ? "コーチLv.\nUPで開放‼" : $"コーチ\nLv,{releaseLevel}\nで開放!!";
    }

    /// <param name="index">Which of the chosen cards it is, counted from 1; anything below means that it isn't chosen.</param>
    public void SelectCard(int index)
    {
        cardSelectParts.Active = index > 0;
        if (index > 0) cardSelectIconValueText.Content = $"{index}";
        else isBlockPress = false;
    }

    public void UnselectCard() => SelectCard(0);

    public void SetGrayout(bool isGrayout) => cardGrayoutImage.Active = isGrayout;
    public void SetInvalidButton(bool isInvalid) => Get<Button>()!.Interactable = !isInvalid;
    public void BlockTouch() => isBlockTouch = true;
    public void BlockPress(bool blockPress) => isBlockPress = blockPress;

    public override void ExecuteClick(ICardViewClickEventHandler controller)
    {
        if (!isBlockTouch) controller.OnClickCard(CardMstId, CardDataId, Node);
    }

    public override void ExecutePress(ICardViewPressEventHandler controller)
    {
        if (isBlockTouch || isBlockPress || CardModel == null) return;
        SoundManager.Instance?.Play(DefaultContainer.Resolve<ICommonSeConfig>().GetSoundPlayData(CommonSeType.SeButtonClick));
        controller.OnPressCard(CardMstId, CardDataId, Node);
    }

    /// <summary>Loads end when their object is hidden: it asks again when it comes back.</summary>
    protected override void OnEnabled()
    {
        if (CardModel != null && picture.Sprite == null) LoadPicture();
    }

    /// <summary>A tile is used for one card after another: what was on its way for the one before must not arrive.</summary>
    void LoadPicture()
    {
        loading?.Stop();
        picture.Sprite = null;
        picture.Enabled = false;
        if (!Node.ActiveInTree) return;
        loading = Run(CardAssetLoader.Instance.LoadCardSSprite(CardModel!.CardMst, sprite =>
        {
            picture.Sprite = sprite;
            picture.Enabled = sprite != null;
        }));
    }
}
