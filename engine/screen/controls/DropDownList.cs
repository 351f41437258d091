/*
 * Builds the open list anew for each opening: a clear curtain over the whole canvas, and on it a
 * copy of the template with one entry per option. Open returns the curtain, which the drop-down
 * holds as its sign of being open. A tapped entry leads to DropDown.Choose and a tap on the
 * curtain to DropDown.Close; both destroy the curtain with all that is on it.
 */
using System.Numerics;

namespace Engine;

/// <summary>The open list of a drop-down, in front of everything on its canvas. A tap beside it closes it.</summary>
sealed class DropDownList : Component, ITapHandler
{
    const float Tallest = 480;
    const float Gap = 6;

    DropDown owner = null!;

    public static Node Open(DropDown owner, ScrollView template, IReadOnlyList<string> options, int chosen)
    {
        var curtain = owner.Node.FindUp<Canvas>()!.Node.AddChild("DropDownList");
        curtain.Area!.AnchorMin = Vector2.Zero;
        curtain.Area.AnchorMax = Vector2.One;
        curtain.Add<Image>().Color = Color.Clear;
        curtain.Add<DropDownList>().owner = owner;

        var list = template.Node.Copy(curtain);
        list.Active = true;
        var entry = list.FindDown<Toggle>(inactiveToo: true)!.Node;
        for (var i = 0; i < options.Count; i++) AddEntry(owner, entry, options[i], i, i == chosen);
        entry.Destroy();

        var view = list.Get<ScrollView>()!;
        Place(list.Area!, owner.Node, curtain, view);
        // 1 is the top and 0 the end: index 2 of 5 options gives 1 - 2 / 4 = 0.5. A single option
        // would divide by zero.
        view.Position = new Vector2(0, options.Count > 1 ? 1 - chosen / (options.Count - 1f) : 1);
        return curtain;
    }

    static void AddEntry(DropDown owner, Node template, string text, int index, bool chosen)
    {
        var node = template.Copy(template.Parent);
        node.Name = $"Choice{index}";
        node.Active = true;
        node.FindDown<Text>()!.Content = text;
        var toggle = node.Get<Toggle>()!;
        // Set before the handler is added, or switching on the chosen entry would call Choose and
        // close the list while it's being built.
        toggle.On = chosen;
        // a tap on the present choice switches it off, and means the same
        toggle.OnChange.Add(_ => owner.Choose(index));
    }

    /// <summary>Below the drop-down or, where there is more room, above it.</summary>
    static void Place(Area list, Node owner, Node curtain, ScrollView view)
    {
        var (rect, screen) = (owner.Area!.Rect, curtain.Area!.Rect);
        Vector2 At(Vector2 corner) => curtain.ToLocal(owner.ToWorld(new Vector3(corner, 0))).AsVector2();
        var (min, max) = (At(rect.Min), At(rect.Max));

        list.AnchorMin = list.AnchorMax = new Vector2(0.5f);
        list.Size = new Vector2(max.X - min.X, Tallest);
        list.Node.LayOut();
        // Measured while the list is laid out at its tallest: if the content's parent is 460 high,
        // the frame is 20, and 200 of content wants 220.
        var frame = Tallest - view.Content.Parent!.Area!.Size.Y;
        var (below, above) = (min.Y - screen.Y - Gap, screen.Top - max.Y - Gap);
        var wanted = MathF.Min(view.Content.Area!.Size.Y + frame, Tallest);
        var down = below >= wanted || below >= above;
        list.Size = new Vector2(max.X - min.X, MathF.Min(wanted, down ? below : above));
        list.Pivot = new Vector2(0, down ? 1 : 0);
        // The anchors are at the curtain's middle, so its centre is taken off.
        list.AnchoredPosition = new Vector2(min.X, down ? min.Y - Gap : max.Y + Gap) - screen.Center;
    }

    public void OnPointerClick(Pointer pointer) => owner.Close();
}
