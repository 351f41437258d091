using System.Numerics;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.MyPage;

/// <summary>Fills the cards of an <see cref="InfiniteScroll"/> as they come round.</summary>
public interface IInfiniteScrollSetup
{
    /// <summary>The cards have been made.</summary>
    void OnPostSetupItems();

    void OnUpdateItem(int itemCount, Node obj);
}

/// <summary>The home's endless row: its cards hang in an arch, and lean away from the middle.</summary>
public sealed class InfiniteScroll : CoverFlow
{
    /// <summary>Tells of a card that has gone round, and which entry it shall show now.</summary>
    public delegate void OnItemPositionChange(int itemCount, Node obj);

    const float adjustDuration = 0.4f;

    [Authored] Node cardButtonPrefab = null!;
    [Authored(Optional = true)] int instantateItemCount = 9;

    /// <summary>A card in the middle has this scale, and one at <see cref="scaleRange"/> from it <see cref="scaleCoeff"/> less.</summary>
    [Authored] float scaleMax, scaleCoeff, scaleRange;

    /// <summary>How far a card at <see cref="scaleRange"/> has sunk, and by how many degrees it leans.</summary>
    [Authored] float sink, lean;

    IInfiniteScrollSetup iinfiniteScrollSetting = null!;
    bool hasMoved;

    public event OnItemPositionChange? onUpdateItem;

    /// <summary>After so many entries the row begins again.</summary>
    public int Length { get; set; }

    /// <summary>From the finger's first move until the row has snapped to a card.</summary>
    public bool IsTurning { get; private set; }

    public void Init(IInfiniteScrollSetup coverflow)
    {
        iinfiniteScrollSetting = coverflow;
        endlessCovers = instantateItemCount;
        glideSeconds = adjustDuration;
        inertia = true;
        Stopped.Add(_ =>
        {
            IsTurning = false;
            // whoever hears of it may take a card out of the row
            OnPostLateUpdate();
        });
    }

    public void CreateReserveInstance()
    {
        onUpdateItem = iinfiniteScrollSetting.OnUpdateItem;
        Show(cardButtonPrefab, Math.Max(Length, 1), (card, index) => onUpdateItem?.Invoke(index, card));
        iinfiniteScrollSetting.OnPostSetupItems();
    }

    public override void OnBeginDrag(Pointer pointer)
    {
        OnDragBegin();
        base.OnBeginDrag(pointer);
    }

    public override void OnEndDrag(Pointer pointer) => OnDragEnd(Node.FindUp<MyPageCoverflow>()!);

    public void OnDragBegin()
    {
        StopMove();
        IsTurning = true;
    }

    /// <summary>A flick carries the row on, until it snaps to a card.</summary>
    public void OnDragEnd(MyPageCoverflow coverflow) => base.OnEndDrag(coverflow.World.Pointer);

    /// <summary>Hangs the cards into the arch, wherever this frame has moved them.</summary>
    public void OnPostLateUpdate()
    {
        foreach (var card in Covers)
        {
            var place = card.Area!.AnchoredPosition;
            var far = place.X / scaleRange;
            card.Scale = new Vector3(MathF.Max(0, scaleMax - scaleCoeff * far * far));
            card.Turn = new Vector3(0, 0, -lean * far);
            card.Area.AnchoredPosition = place with { Y = -sink * far * far };
        }
    }

    protected override void Shape(Node cover, float x) => hasMoved = true;

    protected override void OnLateFrame()
    {
        if (hasMoved) OnPostLateUpdate();
        hasMoved = false;
    }
}
