using Engine;
using Server;
using Server.Masters;

namespace Tests.Masters;

/// What a wrong cell of content/master would only show to a player.
public class MasterContentTests
{
    static readonly string Content = Path.Combine(Running.Repository, "content");
    static readonly Dictionary<string, MasterSheet> Sheets =
        Directory.EnumerateFiles(Path.Combine(Content, "master"), "*.csv").Select(f => new MasterSheet(f)).ToDictionary(s => s.Name);

    [Fact]
    public void Every_table_can_be_read()
    {
        var master = new Master(Content);
        var types = typeof(Duzoru.Data.Mst.CardMstRecord).Assembly.GetTypes().Where(t => t.Name.EndsWith("MstRecord", StringComparison.Ordinal))
            .Concat(MasterTables.ById.Values).DistinctBy(Master.NameOf).ToDictionary(Master.NameOf);
        Assert.Empty(Sheets.Keys.Except(types.Keys));
        Assert.All(Sheets.Keys, name => Assert.NotEmpty(master.Rows(types[name])));
    }

    [Fact]
    public void Rows_that_name_others_find_them() => None(
        from sheet in Sheets.Values
        from column in sheet.Columns
        let target = MasterReferences.Target(sheet.Name, column)
        where target != null && target != $"{sheet.Name}.{column}"
        from cell in sheet.Column(column)
        where !Has(target, cell.Text)
        select $"{sheet.Name}.csv:{cell.Line}: {column} {cell.Text} is not in {target}");

    /// The name of a picture, with _ in place of /, as what stands behind it becomes part of a file's name.
    [Fact]
    public void Rows_that_name_pictures_find_them()
    {
        var log = new List<string>();
        var pictures = new PictureStore(Path.Combine(Content, "pictures"), log.Add);
        None(
            from sheet in Sheets.Values
            from column in sheet.Columns.Where(c => c == "img" || c.EndsWith("esourceName", StringComparison.Ordinal))
            where !Unpictured.Contains($"{sheet.Name}.{column}")
            from cell in sheet.Column(column)
            where cell.Text != NoPicture && !pictures.Has(cell.Text.Replace('_', '/'))
            select $"{sheet.Name}.csv:{cell.Line}: {column} {cell.Text} is no picture: {log[^1]}");
    }

    static void None(IEnumerable<string> faults) => Assert.Equal("", string.Join('\n', faults));

    const string NoPicture = "0000";

    /// Files of another kind, and the halves of a costume, which are drawn for each skin.
    static readonly HashSet<string> Unpictured = ["resource_file.resourceName", "costume.leftResourceName", "costume.rightResourceName"];

    static readonly Dictionary<string, HashSet<string>> Keys = [];

    static bool Has(string target, string key)
    {
        if (!Keys.TryGetValue(target, out var keys))
        {
            var (table, column) = (target.Split('.')[0], target.Split('.')[1]);
            Keys[target] = keys = Sheets.TryGetValue(table, out var sheet) ? [.. sheet.Column(column).Select(c => c.Text)] : [];
        }
        return keys.Contains(key);
    }
}
