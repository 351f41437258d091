using System.Numerics;

namespace Engine;

/// <summary>
/// Lets a page of fixed rows use a screen that is taller than the one it was drawn for: what hangs from its top moves apart until the
/// last row has come down by the whole difference. It acts once; a list needs none, for it fills its page anyway.
/// </summary>
public sealed class Spread : Component
{
    const float UsualHeight = 1334;

    /// <summary>What begins within this distance of the top stays, like a title.</summary>
    [Authored(Optional = true)] public float Head { get; set; }

    /// <summary>Panels that grow instead of leaving wider gaps. What lies on them moves apart as well.</summary>
    [Authored(Optional = true)] public Node[] Grows { get; set; } = [];

    protected internal override void OnCreated()
    {
        var spare = World.ScreenSize.Y * Canvas.Width / World.ScreenSize.X - UsualHeight;
        var rows = HangingOn(Node, edge: 1).Where(row => -row.OffsetMax.Y >= Head).ToList();
        if (spare < 1 || rows.Count == 0) return;
        var rate = spare / (rows.Max(static row => -row.OffsetMin.Y) - Head);
        foreach (var row in rows)
        {
            Lift(row, (Middle(row) + Head) * rate);
            if (Grows.Contains(row.Node)) Grow(row, rate);
        }
    }

    static void Grow(Area panel, float rate)
    {
        var half = new Vector2(0, panel.SizeDelta.Y * rate / 2);
        (panel.OffsetMin, panel.OffsetMax) = (panel.OffsetMin - half, panel.OffsetMax + half);
        foreach (var part in HangingOn(panel.Node, edge: 1)) Lift(part, Middle(part) * rate);
        // by the gap below it, so that what stands on the edge stays there
        foreach (var part in HangingOn(panel.Node, edge: 0)) Lift(part, MathF.Max(part.OffsetMin.Y, 0) * rate);
    }

    /// <param name="edge">1 is the top, 0 the bottom.</param>
    static IEnumerable<Area> HangingOn(Node node, float edge) =>
        node.Children.Select(static child => child.Area).OfType<Area>().Where(area => area.AnchorMin.Y == edge && area.AnchorMax.Y == edge);

    static float Middle(Area area) => (area.OffsetMin.Y + area.OffsetMax.Y) / 2;

    static void Lift(Area area, float by) => area.AnchoredPosition += new Vector2(0, MathF.Round(by));
}
