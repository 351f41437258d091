/*
 * Sets a table row by row, each cell read by Walk into a PageFlow of its own. Column widths are
 * fixed first; a row's height is known only when its cells are set, and then their items are moved
 * into place. Rows stand at a y that is counted here and not by the flow, so SkipTo must tell the
 * flow where they end.
 */
using AngleSharp.Dom;

namespace Engine;

// Tables: each cell is a flow of its own.
sealed partial class PageReader
{
    void Table(IElement table, PageFlow flow, PageStyle style, int depth)
    {
        // QuerySelectorAll also finds the rows of tables within cells; Closest leaves those to
        // their own table.
        var rows = table.QuerySelectorAll("tr").Where(row => row.Closest("table") == table)
            .Select(row => row.Children.Where(static cell => cell.LocalName is "td" or "th").ToList())
            .Where(static row => row.Count > 0).ToList();
        if (rows.Count == 0) return;

        flow.Space(14);
        flow.EndText();
        var widths = Widths(rows, flow.Width);
        var y = flow.Y + (flow.Y > 0 ? 14 : 0);
        foreach (var row in rows) y += Row(row, widths, y, flow, style, depth);
        flow.SkipTo(y);
        flow.Space(16);
    }

    /// <returns>Its height.</returns>
    float Row(List<IElement> row, float[] widths, float y, PageFlow flow, PageStyle style, int depth)
    {
        const float padding = 12;
        var x = flow.X;
        var cells = new List<(PageFlow Text, IElement Cell, Rect Place)>();
        for (var i = 0; i < row.Count; i++)
        {
            // a cell across several columns takes what is left when it is the row's last
            var width = i == row.Count - 1 ? flow.X + flow.Width - x : widths[i];
            var text = new PageFlow(x + padding, width - padding * 2);
            var isHead = row[i].LocalName == "th";
            Walk((INode)row[i], text, Restyle(row[i], style with { Size = 21, Bold = isHead }), depth + 1);
            text.EndText();
            cells.Add((text, row[i], new Rect(x, y, width, text.Y + padding * 2)));
            x += width;
        }
        var height = cells.Max(static cell => cell.Place.Height);
        foreach (var (text, cell, place) in cells)
        {
            // Items are drawn in their order, so the box goes in before the text it lies behind.
            if (cell.LocalName == "th") flow.Items.Add(new PageBox(place with { Height = height }, PageStyle.Head));
            // Centres the text: in a row 80 high, text 40 high starts 20 down.
            flow.Take(text, y + (height - text.Y) / 2);
        }
        flow.Items.Add(new PageBox(new Rect(flow.X, y + height - 1, flow.Width, 2), PageStyle.Line));
        return height;
    }

    /// <summary>Columns share the width by how much their longest cells have to say.</summary>
    static float[] Widths(List<List<IElement>> rows, float width)
    {
        // The longest row sets the count, so each column has at least one cell and Max below has
        // something to compare.
        var columns = rows.Max(static row => row.Count);
        // Lengths of 4 and 36 wish for 2 and 6, so a width of 400 is shared as 100 and 300.
        var wishes = Enumerable.Range(0, columns).Select(column =>
            rows.Where(row => column < row.Count)
                .Max(row => MathF.Sqrt(Math.Clamp(row[column].TextContent.Trim().Length, 3, 60)))).ToArray();
        return [.. wishes.Select(wish => width * wish / wishes.Sum())];
    }
}
