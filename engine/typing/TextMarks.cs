/*
 * Paints over a field's text from its current editing state. Beside creates the node and hands
 * over the field and the text, without which the other methods can't work. OnFrame switches the
 * caret by the time since the last Restart, and Draw reads that switch together with the focus and
 * the selection or composition.
 */
using SkiaSharp;

namespace Engine;

/// <summary>The caret, the selection and the line under what is being composed, on top of a field's text.</summary>
sealed class TextMarks : Graphic
{
    const float BlinkSeconds = 0.5f;

    /// <summary>
    /// Shared by all instances; Fill sets the color before each rectangle, so nothing may count on
    /// an earlier one.
    /// </summary>
    static readonly SKPaint paint = new();
    static readonly Color selection = Color.Parse("#ff4f8b").WithAlpha(0.28f);

    TextInput input = null!;
    Text text = null!;
    double since;
    bool shown;

    public static TextMarks Beside(Text text, TextInput input)
    {
        var node = text.Node.AddChild("Caret");
        node.Area!.AnchorMin = default;
        // Anchors from 0 to 1 stretch the node over the text's whole area.
        node.Area.AnchorMax = System.Numerics.Vector2.One;
        var marks = node.Add<TextMarks>();
        marks.input = input;
        marks.text = text;
        marks.CatchesTaps = false;
        return marks;
    }

    protected internal override Rect? Bounds => text.Bounds;

    /// <summary>The caret shows itself at once wherever it moves.</summary>
    public void Restart()
    {
        // Starts the blink with its visible half. The touch is needed because a caret that moves
        // while visible doesn't change the switch in OnFrame.
        since = World.Now;
        Node.Touch();
    }

    protected internal override void OnFrame()
    {
        // After 0.3 seconds the quotient is cut to 0 and the caret shows; after 0.7 it is 1 and
        // hides; after 1.2 it is 2 and shows again.
        var show = input.HasFocus && (int)((World.Now - since) / BlinkSeconds) % 2 == 0;
        if (show == shown) return;
        shown = show;
        Node.Touch();
    }

    protected internal override void Draw(Painter painter)
    {
        if (!input.HasFocus) return;
        var editing = input.Editing;
        var canvas = painter.Canvas;
        canvas.Save();
        canvas.Translate(text.Corner.X, text.Corner.Y);
        // With the origin at the text's upper left corner and y flipped, the layout's downward
        // coordinates can be used unchanged.
        canvas.Scale(1, -1);
        if (editing.IsComposing)
        {
            // The whole composition gets a thin line, and its marked stretch from the caret on a
            // thicker one over it.
            Underline(canvas, editing.From, editing.From + editing.Composition.Length, 1.5f);
            Underline(canvas, editing.ShownCaret, editing.ShownCaret + editing.CompositionMarked, 3);
        }
        else if (editing.From != editing.To) Mark(canvas, editing.From, editing.To, selection, 0, 1);
        if (shown)
        {
            var caret = input.CaretPlace();
            Fill(canvas, caret.X - 1, caret.Y + caret.Height * 0.1f, 2.5f, caret.Height * 0.8f, text.Color);
        }
        canvas.Restore();
    }

    /// <summary>
    /// A height share of 0 leaves only the extra, so the thickness doesn't grow with the line: at
    /// height 20 it starts 18.4 down.
    /// </summary>
    void Underline(SKCanvas canvas, int from, int to, float width) => Mark(canvas, from, to, text.Color, 0.92f, 0, width);

    /// <summary>Covers characters line by line, from a part of the line's height on.</summary>
    void Mark(SKCanvas canvas, int from, int to, Color color, float top, float height, float extra = 0)
    {
        var width = text.Node.Area!.Size.X;
        for (var at = from; at < to; at++)
        {
            var left = text.Layout.Caret(at, text.Across, width);
            var right = text.Layout.Caret(at + 1, text.Across, width);
            // A character whose end lies on another line, as at a line break, has no usable width
            // and is left out.
            if (right.Y == left.Y) Fill(canvas, left.X, left.Y + left.Height * top, right.X - left.X, left.Height * height + extra, color);
        }
    }

    static void Fill(SKCanvas canvas, float x, float y, float width, float height, Color color)
    {
        paint.ColorF = color.ToSkia();
        canvas.DrawRect(x, y, width, height, paint);
    }
}
