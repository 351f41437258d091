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
    public void Init(int pickupNumber)
    {
        var cards = gachaCoverFlowPool.GachaCoverFlowElementList;
        gachaCoverFlowPool.InitSlideIconGroupView(pickupNumber);
        FrontChanged.Add(index => gachaCoverFlowPool.UpdateSlideIconGroupView(cards[index]));
        Stopped.Add(index => cards[index].AutomaticMoveCallback());
        ShowChildren((_, index) => cards[index].Init(), first: pickupNumber / 2);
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
        if (isDragged) Drag(pointer);
    }

    /// <summary>One step of a drag. An arrow goes when the row has reached that end.</summary>
    public void Drag(Pointer e)
    {
        base.OnDrag(e);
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
