using System.Numerics;

namespace Engine;

// Which part of the text is in sight.
public sealed partial class TextInput
{
    public void ScrollToTop() => text.Node.Area!.AnchoredPosition = text.Node.Area.AnchoredPosition with { Y = resting.Y };

    /// <summary>In the text's own layout: from its upper left corner, y downwards.</summary>
    internal Rect CaretPlace() => text.Layout.Caret(editing.ShownCaret, text.Across, text.Node.Area!.Size.X);

    void Show()
    {
        text.Content = Password ? new string('●', editing.Shown.Length) : editing.Shown;
        if (placeholder != null) placeholder.Enabled = editing.Shown.Length == 0;
        if (text.Wrap) KeepLineInSight();
        else KeepCaretInSight();
        if (whileTyping != null) whileTyping.Active = HasFocus;
        if (HasFocus) PlaceCandidates();
        if (marks.IsAlive()) marks.Restart();
    }

    /// <summary>A line longer than its field slides under it.</summary>
    void KeepCaretInSight()
    {
        var area = text.Node.Area!;
        var width = area.Size.X;
        var caret = CaretPlace().X;
        var shift = area.AnchoredPosition.X - resting.X;
        if (caret + shift > width) shift = width - caret;
        if (caret + shift < 0) shift = -caret;
        if (text.PreferredWidth <= width) shift = 0;
        area.AnchoredPosition = area.AnchoredPosition with { X = resting.X + shift };
    }

    /// <summary>More lines than the field is high slide under it, after the caret.</summary>
    void KeepLineInSight()
    {
        var area = text.Node.Area!;
        var (caret, height) = (CaretPlace(), area.Size.Y);
        var shift = area.AnchoredPosition.Y - resting.Y;
        if (HasFocus) shift = Math.Min(Math.Max(shift, caret.Top - height), caret.Y);
        var hidden = Math.Max(0, Math.Max(text.Layout.Size.Y, caret.Top) - height);
        area.AnchoredPosition = area.AnchoredPosition with { Y = resting.Y + Math.Clamp(shift, 0, hidden) };
    }

    /// <summary>The input method opens its list of candidates at the caret.</summary>
    void PlaceCandidates()
    {
        var caret = CaretPlace();
        var corner = text.Corner;
        var hits = new HitTest(World);
        var low = hits.OnScreen(text.Node, new Vector2(corner.X + caret.X, corner.Y - caret.Top));
        var high = hits.OnScreen(text.Node, new Vector2(corner.X + caret.X, corner.Y - caret.Y));
        if (low is { } from && high is { } to) World.Device.StartTyping(Rect.Between(from, to));
    }
}
