/*
 * Fills the carousel with one page for each card, then gives it the page count. Each part receives
 * its page number, by which it later tells whether it is the page in view.
 */
using Duzoru.AssetBundle;
using Duzoru.AssetBundle.Card;
using Duzoru.Config;
using Duzoru.Model.Card;
using Duzoru.View.Item;
using Engine;
using LumoCommon.Manager.Sound;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>The favourite's cards of the series that count in a Kestra battle.</summary>
public sealed class GvgBattleEventCardScrollSnapParts : TurningCarousel
{
    [Authored] GvgBattleEventTopCardDetailParts cardPrefab = null!;
    [Authored] Node cardContent = null!;

    public void SetCardData(List<CardMstModel> cards)
    {
        // An empty list leaves the carousel untouched, without even setting the pages.
        if (cards.Count == 0) return;
        foreach (var (page, card) in cards.Index())
        {
            var parts = cardPrefab.Make(cardContent);
            parts.Initialize(page, card, scrollSnapSelector);
            Pictures.RunWithScene(CardAssetLoader.Instance.LoadCardLSprite(card, parts.CardImage.Show));
            // Inactive buttons are included, so one that is switched on later already knows its
            // card.
            foreach (var button in parts.Node.FindAllDown<ItemDetailButton>(inactiveToo: true))
                button.SetData((int)ObjectType.Card, card.CardMstId);
        }
        scrollSnapSelector.onBeginDragDelegate = SoundManager.Flick;
        SetPages(cards.Count);
    }
}
