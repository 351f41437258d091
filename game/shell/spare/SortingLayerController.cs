using Engine;

/// <summary>Says in which layer and order its object is drawn; also for code that has made the object.</summary>
public sealed class SortingLayerController : Component
{
    [Authored(Optional = true)] public string sortingLayerName { get; set { field = value; Apply(); } } = "Default";
    [Authored(Optional = true)] public int sortingOrder { get; set { field = value; Apply(); } }

    protected override void OnStarted() => Apply();

    void Apply()
    {
        if (Node?.Get<Renderer>() is { } shown) (shown.SortingLayer, shown.Order) = (Layers.Index(sortingLayerName), sortingOrder);
    }
}
