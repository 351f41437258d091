/*
 * Fills the heading and counts of a deck's details and lets the player turn between two pages of
 * cards. OnStarted first lays the pages side by side, then subscribes ShowPage to the selector and
 * calls it once for the opening page. From then on the selector's HIndex is the one source for the
 * dots and arrows, whether a drag or MoveDeckList turned the page.
 */
using Duzoru.Model.Deck;
using Duzoru.Model.User;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Deck;

/// <summary>The frame of a deck's details: whose they are, the counts, and the ways between its two pages.</summary>
public sealed class DeckDetailWindowParts : Component
{
    /// <summary>
    /// Page ids run from 0 to this one, so there are two pages; the content's width and the right
    /// arrow depend on it.
    /// </summary>
    const int maxPageId = 1;
    const float DeckListMoveTime = 0.5f, DeckListMoveWidth = 695, DeckListMovePaddingLeft = 5;

    [Authored] Text deckNameHeadingText = null!, deckNameValueText = null!, deckSetCountValueText = null!, deckTotalCostValueText = null!;
    [Authored] DeckAttributeParts attributeParts = null!;
    [Authored] ScrollSnapSelector deckCardList = null!;
    [Authored] Node pagerRightButton = null!, pagerLeftButton = null!;
    [Authored] PagerDotParts pagerDotParts = null!;

    /// <summary>
    /// Without a deck both counts start from 0 and the name keeps its former text. Index 3 gives
    /// the heading デッキ3.
    /// </summary>
    public void Initialize(int index, DeckModel? deckModel, UserModel userModel)
    {
        deckNameHeadingText.Content = index == 0 ? "おすすめ" : $"デッキ{index}";
        deckSetCountValueText.Content = DeckWords.OutOf(deckModel?.DeckCardNum ?? 0, userModel.MaxDeckCardNum);
        deckTotalCostValueText.Content = DeckWords.OutOf(deckModel?.TotalDeckCost ?? 0, userModel.DeckCost);
        attributeParts.SetView(deckModel);
        if (deckModel != null) deckNameValueText.SetLine(deckModel.DeckName);
    }

    public void MoveDeckList(int pageId) => deckCardList.GoTo(pageId, 0, DeckListMoveTime);

    protected override void OnStarted()
    {
        SpreadPages();
        deckCardList.dragUpdateEndDelegate += ShowPage;
        // a finger may leave the cards right on their page: then nothing glides there
        deckCardList.onDragEndDelegate += ShowPage;
        ShowPage();
    }

    /// <summary>The grid is that of the deck's editor, whose pages are narrower.</summary>
    void SpreadPages()
    {
        Span(deckCardList.Node, DeckListMovePaddingLeft, DeckListMoveWidth);
        Span(deckCardList.Content, 0, DeckListMoveWidth * (maxPageId + 1));
        // Page 0 spans 0 to 695 and page 1 spans 695 to 1390, which fills the content's width
        // exactly.
        foreach (var (pageId, page) in deckCardList.Content.Children.Index()) Span(page, pageId * DeckListMoveWidth, DeckListMoveWidth);

        static void Span(Node node, float left, float width)
        {
            // Only the horizontal offsets change; the vertical ones are carried over by the with
            // expressions.
            var area = node.Area!;
            (area.OffsetMin, area.OffsetMax) = (area.OffsetMin with { X = left }, area.OffsetMax with { X = left + width });
        }
    }

    void ShowPage()
    {
        var page = deckCardList.HIndex;
        // The left arrow is hidden on page 0 and the right one on page 1, so neither leads past an
        // end.
        pagerDotParts.ChangePage(page, () => (pagerLeftButton.Active, pagerRightButton.Active) = (page != 0, page != maxPageId));
    }
}

public sealed class PagerDotParts : Chat.PagerDotParts;
