/*
 * Joins the endless row to the player's cards: it hands the row its length and gives a card its
 * picture whenever the row assigns it an entry. Init comes before LoadCardImage, because the row
 * calls back into this component while it makes its cards. After that the row drives OnUpdateItem
 * by itself, and ReloadCardImage repeats it for the cards already there.
 */
using Engine;

namespace Duzoru.View.MyPage;

/// <summary>The player's home cards, in the order of their slots and round again.</summary>
public sealed class MyPageCoverflow : Component, IInfiniteScrollSetup
{
    [Authored] InfiniteScroll infiniteScroll = null!;

    IReadOnlyList<int> cardMstIdList = [];
    int deckCardMaxNum;
    Action? onHierarchyOrderChanged;

    public bool IsDraggable { get => infiniteScroll.Enabled; set => infiniteScroll.Enabled = value; }

    public IEnumerable<CardButton> ItemList => infiniteScroll.Covers.Select(static cover => cover.Get<CardButton>()!);

    public CardButton? FrontestItem => infiniteScroll.Front?.Get<CardButton>();

    /// <summary>
    /// To be called once: a further call would add the handlers a second time, and each stop would
    /// then be reported twice.
    /// </summary>
    public void Init(Action onStop, Action onHierarchyOrderChanged, Action onBeginDrag)
    {
        this.onHierarchyOrderChanged = onHierarchyOrderChanged;
        infiniteScroll.Init(this);
        infiniteScroll.Stopped.Add(_ => onStop());
        infiniteScroll.FrontChanged.Add(_ => onHierarchyOrderChanged());
        infiniteScroll.DragBegun.Add(onBeginDrag);
    }

    /// <param name="max">How many places there are; those beyond the list are empty.</param>
    public void LoadCardImage(IReadOnlyList<int> cardMstIdList, int max)
    {
        (this.cardMstIdList, deckCardMaxNum) = (cardMstIdList, max);
        // Set before the cards are made, since CreateReserveInstance reads it.
        infiniteScroll.Length = deckCardMaxNum;
        infiniteScroll.CreateReserveInstance();
    }

    /// <summary>Loads end when the row is hidden.</summary>
    public void ReloadCardImage()
    {
        foreach (var card in ItemList) OnUpdateItem(card.ScrollIndex, card.Node);
    }

    public void StopMove() => infiniteScroll.Settle();

    public void OnPostSetupItems() => onHierarchyOrderChanged?.Invoke();

    public void OnUpdateItem(int itemCount, Node obj)
    {
        var card = obj.Get<CardButton>()!;
        card.SetScrollIndex(itemCount);
        // Comes before LoadImage, which ends the loading sign at once for a cached or an empty
        // place. The other way round the sign would stay on.
        card.ShowLoading();
        card.LoadImage(cardMstIdList.ElementAtOrDefault(itemCount));
    }
}
