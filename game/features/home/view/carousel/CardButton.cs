using Duzoru.AssetBundle.Card;
using Duzoru.EventHandler.MyPage;
using Duzoru.Manager.MyPage;
using Duzoru.Model.Card;
using Duzoru.Util;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.MyPage;

/// <summary>A card of the carousel. The one in front can be tapped, and then fills the screen.</summary>
public sealed partial class CardButton : BaseButton<IMyPageEventHandler>
{
    [Authored] Image cardImage = null!;

    // these tell that the place is empty
    [Authored] Text upText = null!, downText = null!;
    [Authored] Image iconImage = null!;

    [Authored] MiniLoadingParts miniLoadingParts = null!;

    /// <summary>Shades all but the one in front, which has <see cref="halo"/> instead.</summary>
    [Authored] Image gradationMask = null!;
    [Authored] Node halo = null!;

    Sprite? originCardSprite;
    Routine? loading;

    /// <summary>0 for an empty place.</summary>
    public int MstId { get; private set; }

    /// <summary>Which of the home cards it is, from 0.</summary>
    public int ScrollIndex { get; set; }

    public void SetScrollIndex(int index) => ScrollIndex = index;

    [Spare] public Image GetImage() => cardImage;

    public override void Execute(IMyPageEventHandler controller)
    {
        if (Button.Enabled) controller.OnClickCard(this);
    }

    public void LoadImage(int mstId)
    {
        originCardSprite ??= cardImage.Sprite;
        (MstId, Node.Name) = (mstId, $"Card{mstId}");
        loading?.Stop();
        cardImage.Sprite = originCardSprite;
        cardImage.Material = null;
        Button.Interactable = false;
        if (MyPageResourceManager.Instance?.GetCardLFromCache(mstId) is { } kept) Show(kept);
        else if (CardMstModelRepository.Instance.GetByCardMstId(mstId) is not { } card)
        {
            HideLoading();
            ShowEmptyCardElement();
        }
        else if (Node.ActiveInTree) loading = Run(CardAssetLoader.Instance.LoadCardLSprite(card, OnLoaded));
    }

    public void ShowLoading()
    {
        HideEmptyCardElement();
        miniLoadingParts.Init();
        miniLoadingParts.StartLoading();
    }

    public void HideLoading() => miniLoadingParts.EndLoading(null);

    public void ShowEmptyCardElement() => upText.Node.Active = downText.Node.Active = iconImage.Node.Active = true;

    public void HideEmptyCardElement() => upText.Node.Active = downText.Node.Active = iconImage.Node.Active = false;

    public void SetupFocused() => Focus(true);

    public void SetupNoFocused() => Focus(false);

    void Focus(bool isInFront)
    {
        gradationMask.Node.Active = !isInFront;
        halo.Active = Button.Enabled = isInFront;
    }

    void OnLoaded(MixImageHolder picture)
    {
        HideLoading();
        if (picture.ImageSprite == null) return;
        // among few cards, another place shows the same one and may have been quicker
        if (MyPageResourceManager.Instance is { } cache && cache.GetCardLFromCache(MstId) == null) cache.SetCardL(MstId, picture);
        Show(picture);
    }

    void Show(MixImageHolder picture)
    {
        HideEmptyCardElement();
        HideLoading();
        picture.SetImage(cardImage);
        Button.Interactable = true;
    }
}
