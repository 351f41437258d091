using Server;

namespace Tests.Masters;

/// One table of content/master as its author sees it: names, lines and cells.
sealed class MasterSheet
{
    public string Name { get; }
    public string[] Columns { get; }

    readonly Dictionary<int, string[]> rows;

    public MasterSheet(string file)
    {
        Name = Path.GetFileNameWithoutExtension(file);
        var lines = Csv.Read(File.ReadAllText(file)).ToArray();
        Columns = lines[0].Cells;
        rows = lines[1..].ToDictionary(l => l.Line, l => l.Cells);
    }

    public string this[int line, string column] => rows[line][Array.IndexOf(Columns, column)];

    /// The filled cells of a column; 0 stands for "none" in every table.
    public IEnumerable<(int Line, string Text)> Column(string name) =>
        Columns.Contains(name) ? rows.Keys.Select(line => (line, this[line, name])).Where(c => c.Item2 is not ("" or "0")) : [];
}
