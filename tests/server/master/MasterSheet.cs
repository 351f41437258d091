using Server;

namespace Tests.Masters;

/// One table of content/master as its author sees it: names, lines and cells.
sealed class MasterSheet
{
    public string Name { get; }
    public string[] Columns { get; }
    public (int Line, string[] Cells)[] Rows { get; }

    public MasterSheet(string file)
    {
        Name = Path.GetFileNameWithoutExtension(file);
        var lines = Csv.Read(File.ReadAllText(file)).ToArray();
        Columns = lines[0].Cells;
        Rows = lines[1..];
    }

    /// The filled cells of a column; 0 stands for "none" in every table.
    public IEnumerable<(int Line, string Text)> Column(string name)
    {
        var place = Array.IndexOf(Columns, name);
        return place < 0 ? [] : Rows.Select(r => (r.Line, r.Cells[place])).Where(c => c.Item2 is not ("" or "0"));
    }
}
