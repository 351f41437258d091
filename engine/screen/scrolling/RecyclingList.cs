using System.Numerics;

namespace Engine;

/// <summary>A list of any length that has objects only for the cells in sight, and uses them again for those that come.</summary>
public sealed class RecyclingList : ScrollView
{
    /// <summary>The index of a cell that shows nothing now.</summary>
    const int Free = -1;

    sealed class Cell(Node node, Node template)
    {
        public Node Node { get; } = node;
        public Node Template { get; } = template;
        public int Index = Free;
    }

    readonly List<Cell> cells = [];
    IListSource? source;
    // where each line ends, counted from the start of the content; the first entry is the start of the first line
    float[] edges = [0];
    int lines, count, first, last;
    bool stale;

    [Authored(Optional = true)] public float Spacing { get; set; }
    [Authored(Optional = true)] public Margins Padding { get; set; }

    /// <summary>Cells beside each other.</summary>
    [Authored(Optional = true)] public int PerLine { get; set; } = 1;

    /// <summary>A new one is asked for all its cells before the next picture.</summary>
    public IListSource? Source
    {
        get => source;
        set => (source, stale) = (value, true);
    }

    int Along => Vertical ? 1 : 0;

    /// <summary>Asks the source for everything again.</summary>
    /// <param name="position">What is seen then: 0 from the first cell on, 1 the last ones.</param>
    public void Reload(float position = 0)
    {
        stale = false;
        foreach (var cell in cells) cell.Index = Free;
        Measure();
        Position = Along == 1 ? new Vector2(0, 1 - position) : new Vector2(position, 0);
        Fill();
        HideFree();
    }

    /// <summary>Shows nothing until the next <see cref="Reload"/>.</summary>
    public void Clear()
    {
        stale = false;
        count = 0;
        lines = 0;
        SetLength(0);
        foreach (var cell in cells) cell.Index = Free;
        HideFree();
    }

    /// <summary>For the source: an object made from that template, a used one when there is one.</summary>
    public Node Take(Node template)
    {
        Cell? free = null;
        foreach (var cell in cells)
            if (cell.Template == template && (cell.Index < first || cell.Index >= last)) free = cell;
        if (free == null) cells.Add(free = new Cell(template.Copy(Content), template));
        else World.Pointer.Forget(free.Node);
        free.Index = Free;
        free.Node.Active = true;
        return free.Node;
    }

    /// <summary>The same for whoever knows the template by a component.</summary>
    public T Take<T>(T template) where T : Component => Take(template.Node).Get<T>()!;

    protected internal override void OnLateFrame()
    {
        if (stale) Reload();
        base.OnLateFrame();
        Fill();
    }

    void Measure()
    {
        count = source?.GetNumberOfCells(this) ?? 0;
        lines = (count + PerLine - 1) / PerLine;
        if (edges.Length <= lines) edges = new float[lines + 1];
        var at = edges[0] = Padding.Start(Along);
        for (var line = 0; line < lines; line++)
        {
            var size = 0f;
            for (var i = line * PerLine; i < Math.Min((line + 1) * PerLine, count); i++)
                size = MathF.Max(size, source!.GetCellViewSize(this, i));
            edges[line + 1] = at += size + Spacing;
        }
        SetLength(lines == 0 ? 0 : at - Spacing + Padding.Both(Along) - Padding.Start(Along));
    }

    void SetLength(float length) => Measuring.Resize(Content.Area!, Along, length);

    /// <summary>Has the source fill the cells that have come into sight.</summary>
    void Fill()
    {
        var (window, place) = (Window.Rect, Place);
        var start = Along == 1 ? place.Top - window.Top : window.X - place.X;
        var firstLine = LineAt(start);
        var lastLine = Math.Min(LineAt(start + window.Size[Along]) + 1, lines);
        first = firstLine * PerLine;
        last = Math.Min(lastLine * PerLine, count);
        for (var i = first; i < last; i++)
            if (!IsShown(i)) Show(i);
    }

    int LineAt(float offset)
    {
        var found = Array.BinarySearch(edges, 0, lines + 1, offset);
        return Math.Clamp(found >= 0 ? found : ~found - 1, 0, Math.Max(lines - 1, 0));
    }

    bool IsShown(int index)
    {
        foreach (var cell in cells)
            if (cell.Index == index) return true;
        return false;
    }

    void Show(int index)
    {
        var node = source!.GetCellView(this, index, index);
        foreach (var cell in cells)
        {
            if (cell.Node != node) continue;
            cell.Index = index;
            var line = index / PerLine;
            Measuring.Place(node.Area!, Along, edges[line], edges[line + 1] - edges[line] - Spacing);
            PlaceAcross(node.Area!, 1 - Along, index % PerLine);
            return;
        }
        throw new InvalidOperationException($"The source of {Path} must take its cells from the list");
    }

    /// <summary>One alone fills the width; several keep the size of their template, each in the middle of its share.</summary>
    void PlaceAcross(Area area, int axis, int column)
    {
        var min = area.AnchorMin;
        var max = area.AnchorMax;
        var delta = area.SizeDelta;
        var at = area.AnchoredPosition;
        if (PerLine == 1)
        {
            var (start, end) = axis == 0 ? (Padding.Left, Padding.Right) : (Padding.Bottom, Padding.Top);
            min[axis] = 0;
            max[axis] = 1;
            delta[axis] = -start - end;
            at[axis] = start * (1 - area.Pivot[axis]) - end * area.Pivot[axis];
        }
        else
        {
            min[axis] = max[axis] = (column + 0.5f) / PerLine;
            at[axis] = (area.Pivot[axis] - 0.5f) * delta[axis];
        }
        Measuring.Put(area, min, max, delta, at);
    }

    void HideFree()
    {
        foreach (var cell in cells)
            if (cell.Index == Free) cell.Node.Active = false;
    }
}
