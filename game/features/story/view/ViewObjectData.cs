using System.Numerics;
using Engine;

namespace Duzoru.View.Common;

/// <summary>
/// A thing of the screen that was taken above the mask, where it can be seen and pressed, and goes back to its own place.
/// </summary>
sealed class ViewObjectData
{
    readonly Node obj;
    readonly Node parent;
    readonly int objSiblingIndex;
    readonly Node? dummy;
    readonly (Vector2 AnchorMin, Vector2 AnchorMax, Vector2 SizeDelta, Vector2 Place) area;

    public ViewObjectData(Node obj, Node copyArea)
    {
        this.obj = obj;
        parent = obj.Parent!;
        objSiblingIndex = obj.Index;
        var own = obj.Area!;
        var size = own.Size;
        area = (own.AnchorMin, own.AnchorMax, own.SizeDelta, own.AnchoredPosition);
        if (parent.Get<LayoutGroup>() is { Enabled: true }) dummy = KeepPlace(size);

        obj.SetParent(copyArea, keepWorldPlace: true);
        // what hung on the edges of its parent keeps its size
        var place = obj.Position;
        own.AnchorMin = new(0.5f);
        own.AnchorMax = new(0.5f);
        own.SizeDelta = size;
        obj.Position = place;
    }

    public Node Obj => obj;

    public void PutBack()
    {
        dummy?.Destroy();
        if (!obj.IsAlive() || !parent.IsAlive()) return;
        obj.SetParent(parent, keepWorldPlace: true);
        obj.Index = objSiblingIndex;
        var own = obj.Area!;
        (own.AnchorMin, own.AnchorMax, own.SizeDelta, own.AnchoredPosition) = area;
    }

    /// <summary>Without it, the others in its row would close up.</summary>
    Node KeepPlace(Vector2 size)
    {
        var place = parent.AddChild("Dummy");
        place.Area!.SizeDelta = size;
        if (obj.Get<LayoutElement>() is { } element)
        {
            var same = place.Add<LayoutElement>();
            foreach (var member in AuthoredMember.Of(typeof(LayoutElement))) member.Set(same, member.Get(element));
        }
        place.Index = objSiblingIndex;
        return place;
    }
}
