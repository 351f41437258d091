using Engine;

namespace Duzoru.View.Avatar;

/// <summary>Says where a figure is drawn, a moment late: after whoever builds it has had a say.</summary>
public sealed class SkeletonSortingLayerController : Component
{
    const float Delay = 0.1f;

    [Authored(Optional = true)] public string sortingLayerName { get; set; } = "Default";
    [Authored(Optional = true)] public int sortingOrder { get; set; }

    protected override void OnStarted() => After(Delay, () =>
    {
        if (Get<Renderer>() is { } shown)
        {
            shown.SortingLayer = Layers.Index(sortingLayerName);
            shown.Order = sortingOrder;
        }
    });
}
