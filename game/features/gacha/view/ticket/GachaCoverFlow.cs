using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Gacha;

/// <summary>The row of a ticket series' pickups. It stands in a page that scrolls, and leaves to that what goes up or down.</summary>
public sealed class GachaCoverFlow : CoverFlow
{
    [Authored] GachaCoverFlowPool gachaCoverFlowPool = null!;

    ScrollView? page;
    bool isDragged;

    /// <summary>Off while an arrow moves the row.</summary>
    public bool TakesDrags { get; set; } = true;

    public float Pitch => pitch;

    /// <summary>Begins in the middle; of two middle cards, with the right one.</summary>
    public void Init(Node template, IReadOnlyList<int> cardMstIdList)
    {
        gachaCoverFlowPool.InitSlideIconGroupView(cardMstIdList.Count);
        FrontChanged.Add(index => gachaCoverFlowPool.UpdateSlideIconGroupView(gachaCoverFlowPool.GachaCoverFlowElementList[index]));
        Show(template, cardMstIdList.Count, (cover, index) =>
        {
            var card = cover.Get<GachaCoverFlowElement>()!;
            card.CardMstId = cardMstIdList[index];
            gachaCoverFlowPool.Add(card);
            card.Init();
        }, first: cardMstIdList.Count / 2);
    }

    public override void OnBeginDrag(Pointer pointer)
    {
        var way = pointer.At - pointer.PressedAt;
        page = MathF.Abs(way.Y) > MathF.Abs(way.X) ? Node.FindUp<ScrollView>() : null;
        page?.OnBeginDrag(pointer);
        isDragged = page == null && TakesDrags;
        if (!isDragged) return;
        gachaCoverFlowPool.StopAllMouvement();
        base.OnBeginDrag(pointer);
    }

    public override void OnDrag(Pointer pointer)
    {
        page?.OnDrag(pointer);
        if (!isDragged) return;
        base.OnDrag(pointer);
        var cards = gachaCoverFlowPool.GachaCoverFlowElementList;
        gachaCoverFlowPool.SetLeftArrows(cards[0].X < 0);
        gachaCoverFlowPool.SetRightArrows(cards[^1].X > 0);
    }

    public override void OnEndDrag(Pointer pointer)
    {
        page?.OnEndDrag(pointer);
        if (!isDragged) return;
        base.OnEndDrag(pointer);
        gachaCoverFlowPool.Reorganize(pitch);
    }

    protected override void Shape(Node cover, float x) => cover.Get<GachaCoverFlowElement>()!.UpdateShape();
}
