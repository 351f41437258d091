using System.Globalization;
using System.Numerics;

namespace Engine;

/// <summary>
/// Reads where a node stands. On a canvas <c>rect</c> names what it hangs on, then gives numbers, y upwards:
/// <code>
/// center 640 420 -40 32     width, height, then how far from that point of the parent (0 0 when left out);
///                           likewise top, bottom, left, right, top-left, top-right, bottom-left, bottom-right
/// fill 40 120 40 40         the whole parent but for these margins: left, bottom, right, top; one number stands for all four, none for 0
/// top-stretch 112 24 24 -8  the whole width: height, margins left and right, then how far from the edge;
/// likewise middle-stretch, bottom-stretch
/// left-stretch 80 24 24 8   the whole height: width, margins bottom and top, then how far from the edge;
/// likewise center-stretch, right-stretch
/// parts 0 0 0.5 1 8 8 8 8   between two corners given as parts of the parent (0 to 1), with margins as for fill
/// </code>
/// <c>pivot="0.5 0"</c> moves the point about which it turns and grows, and leaves the rectangle where it is.
/// Without a <c>rect</c> it fills its parent. In the world <c>at="x y z"</c>, <c>turn</c> (degrees about z, or about x, y and z)
/// and <c>scale</c> (one number, or one for each axis) place it; they work on a canvas too.
/// </summary>
static class Placement
{
    static readonly Dictionary<string, Vector2> points = new()
    {
        ["bottom-left"] = new(0, 0), ["bottom"] = new(0.5f, 0), ["bottom-right"] = new(1, 0),
        ["left"] = new(0, 0.5f), ["center"] = new(0.5f, 0.5f), ["right"] = new(1, 0.5f),
        ["top-left"] = new(0, 1), ["top"] = new(0.5f, 1), ["top-right"] = new(1, 1),
    };

    static readonly Dictionary<string, float> rows = new() { ["bottom-stretch"] = 0, ["middle-stretch"] = 0.5f, ["top-stretch"] = 1 };
    static readonly Dictionary<string, float> columns = new() { ["left-stretch"] = 0, ["center-stretch"] = 0.5f, ["right-stretch"] = 1 };

    public static void SetRect(Area area, string text)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var name = words.Length > 0 ? words[0] : "";
        var n = Numbers(words.AsSpan(Math.Min(1, words.Length)));
        if (points.TryGetValue(name, out var point))
        {
            Expect(n, text, 2, 4);
            Anchor(area, point, point, point);
            area.SizeDelta = new Vector2(n[0], n[1]);
            if (n.Length > 2) area.AnchoredPosition = new Vector2(n[2], n[3]);
        }
        else if (rows.TryGetValue(name, out var y))
        {
            Expect(n, text, 1, 3, 4);
            Anchor(area, new(0, y), new(1, y), new(0.5f, y));
            area.SizeDelta = new Vector2(-At(n, 1) - At(n, 2), n[0]);
            area.AnchoredPosition = new Vector2((At(n, 1) - At(n, 2)) / 2, At(n, 3));
        }
        else if (columns.TryGetValue(name, out var x))
        {
            Expect(n, text, 1, 3, 4);
            Anchor(area, new(x, 0), new(x, 1), new(x, 0.5f));
            area.SizeDelta = new Vector2(n[0], -At(n, 1) - At(n, 2));
            area.AnchoredPosition = new Vector2(At(n, 3), (At(n, 1) - At(n, 2)) / 2);
        }
        else if (name == "fill")
        {
            Expect(n, text, 0, 1, 4);
            Fill(area, Vector2.Zero, Vector2.One, n);
        }
        else if (name == "parts")
        {
            Expect(n, text, 4, 5, 8);
            Fill(area, new(n[0], n[1]), new(n[2], n[3]), n[4..]);
        }
        else throw new FormatException($"\"{name}\" is no place for a rect."
            + NearMiss.Hint(name, [.. points.Keys, .. rows.Keys, .. columns.Keys, "fill", "parts"]));
    }

    public static void SetPivot(Area area, string text)
    {
        var (min, max) = (area.OffsetMin, area.OffsetMax);
        var n = Numbers(text, 2);
        area.Pivot = new Vector2(n[0], n[1]);
        area.OffsetMin = min;
        area.OffsetMax = max;
    }

    public static void SetAt(Node node, string text)
    {
        var n = Numbers(text, 2, 3);
        node.Position = new Vector3(n[0], n[1], At(n, 2));
    }

    public static void SetTurn(Node node, string text)
    {
        var n = Numbers(text, 1, 3);
        node.Turn = n.Length == 1 ? new Vector3(0, 0, n[0]) : new Vector3(n[0], n[1], n[2]);
    }

    public static void SetScale(Node node, string text)
    {
        var n = Numbers(text, 1, 2, 3);
        node.Scale = n.Length == 1 ? new Vector3(n[0]) : new Vector3(n[0], n[1], n.Length > 2 ? n[2] : 1);
    }

    /// <summary>Reads numbers with blanks between them, as many as one of the given counts.</summary>
    public static float[] Numbers(string text, params ReadOnlySpan<int> counts)
    {
        var numbers = Numbers(text.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        Expect(numbers, text, counts);
        return numbers;
    }

    static float[] Numbers(ReadOnlySpan<string> words)
    {
        var numbers = new float[words.Length];
        for (var i = 0; i < words.Length; i++)
            if (!float.TryParse(words[i], NumberStyles.Float, CultureInfo.InvariantCulture, out numbers[i]))
                throw new FormatException($"\"{words[i]}\" is no number.");
        return numbers;
    }

    static void Expect(float[] numbers, string text, params ReadOnlySpan<int> counts)
    {
        if (!counts.Contains(numbers.Length))
            throw new FormatException($"\"{text}\" has {numbers.Length} numbers, but takes {string.Join(" or ", counts.ToArray())}.");
    }

    static void Anchor(Area area, Vector2 min, Vector2 max, Vector2 pivot)
    {
        (area.AnchorMin, area.AnchorMax, area.Pivot) = (min, max, pivot);
        area.AnchoredPosition = Vector2.Zero;
    }

    static void Fill(Area area, Vector2 min, Vector2 max, float[] margins)
    {
        Anchor(area, min, max, new Vector2(0.5f));
        var (left, bottom, right, top) = margins.Length == 1
            ? (margins[0], margins[0], margins[0], margins[0])
            : (At(margins, 0), At(margins, 1), At(margins, 2), At(margins, 3));
        area.OffsetMin = new Vector2(left, bottom);
        area.OffsetMax = new Vector2(-right, -top);
    }

    static float At(float[] numbers, int index) => index < numbers.Length ? numbers[index] : 0;
}
