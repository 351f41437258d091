/*
 * Splits text into lines of cells in one pass and yields each with the number of the line it
 * starts on. Letters gather in cell, Take moves them to cells, and TakeLine hands these out and
 * empties the list. Being an iterator, it reports an unclosed quote only after the lines before it
 * have been yielded.
 */
using System.Text;

namespace Server;

/// Lines of cells as spreadsheets write them: a cell in quotes may hold commas, line ends and doubled quotes.
/// A line that begins with # is a remark.
static class Csv
{
    public static IEnumerable<(int Line, string[] Cells)> Read(string text)
    {
        var cells = new List<string>();
        var cell = new StringBuilder();
        var (line, start, quoted) = (1, 1, false);
        for (var i = 0; i < text.Length; i++)
        {
            var letter = text[i];
            if (letter == '\n') line++;
            if (letter == '#' && !quoted && cells.Count == 0 && cell.Length == 0)
            {
                while (i + 1 < text.Length && text[i + 1] != '\n') i++;
                // The line end itself is left for the next round, which moves start on.
                continue;
            }
            // Inside quotes, a doubled quote gives one and is skipped as a pair: "a""b" reads as
            // a"b.
            if (letter == '"' && quoted && i + 1 < text.Length && text[i + 1] == '"') cell.Append(text[++i]);
            else if (letter == '"') quoted = !quoted;
            else if (quoted) cell.Append(letter);
            else if (letter == ',') Take();
            else if (letter == '\n')
            {
                if (cells.Count > 0 || cell.Length > 0) yield return (start, TakeLine());
                start = line;
            }
            else if (letter != '\r') cell.Append(letter);
        }
        if (quoted) throw new FormatException($"line {start}: a quote is not closed");
        // The last line may lack a line end.
        if (cells.Count > 0 || cell.Length > 0) yield return (start, TakeLine());

        void Take()
        {
            cells.Add(cell.ToString());
            cell.Clear();
        }

        string[] TakeLine()
        {
            Take();
            string[] taken = [.. cells];
            cells.Clear();
            return taken;
        }
    }
}
