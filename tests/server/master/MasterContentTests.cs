using System.Text.RegularExpressions;
using Duzoru.Config;
using Engine;
using Server;
using Server.Download;

namespace Tests.Masters;

/// What a wrong cell of content/master would only show to a player.
public class MasterContentTests
{
    static readonly string Content = Path.Combine(Running.Repository, "content");
    static readonly Dictionary<string, MasterSheet> Sheets =
        Directory.EnumerateFiles(Path.Combine(Content, "master"), "*.csv", SearchOption.AllDirectories)
            .Select(file => new MasterSheet(file)).ToDictionary(sheet => sheet.Name);

    [Fact]
    public void Every_table_can_be_read_and_has_rows_of_their_own()
    {
        var master = new Master(Content);
        var types = new[] { typeof(Duzoru.Data.Mst.CardMstRecord), typeof(LocalServer) }.SelectMany(t => t.Assembly.GetTypes())
            .Where(t => t.Name.EndsWith("MstRecord", StringComparison.Ordinal)).DistinctBy(Master.NameOf).ToDictionary(Master.NameOf);
        // the table of files follows from the files themselves, and no screen shows titles
        Assert.Equal(["resource_file", "user_title"], types.Keys.Except(Sheets.Keys).Order());
        Assert.All(Sheets.Keys, name => Assert.NotEmpty(master.Rows(types[name])));
        None(
            from sheet in Sheets.Values
            from twins in sheet.Column(sheet.Columns[0]).GroupBy(c => c.Text).Where(g => g.Count() > 1)
            select $"{sheet.Name}.csv:{twins.Last().Line}: {sheet.Columns[0]} {twins.Key} is there already");
    }

    [Fact]
    public void Rows_that_name_others_find_them() => None(
        from sheet in Sheets.Values
        from column in sheet.Columns
        let target = MasterReferences.Of(sheet.Name, column)
        where target != null && target != $"{sheet.Name}.{column}"
        from cell in sheet.Column(column)
        where !Has(target, cell.Text)
        select $"{sheet.Name}.csv:{cell.Line}: {column} {cell.Text} is not in {target}");

    [Fact]
    public void Rewards_exist() => None(
        from sheet in Sheets.Values
        from column in sheet.Columns.Where(c => c.StartsWith("objectType", StringComparison.Ordinal))
        from type in sheet.Column(column)
        let id = sheet[type.Line, column.Replace("Type", "Id", StringComparison.Ordinal)]
        let target = MasterReferences.OfObject(type.Text)
        where target == null || (target != "" && !Has(target, id))
        select $"{sheet.Name}.csv:{type.Line}: {column} {type.Text} has no {id}");

    /// The screen counts an evolution's items without their gaps, and shows them by slot.
    [Fact]
    public void Evolutions_fill_their_slots_from_the_first() => None(
        from slot in Enumerable.Range(2, 4)
        let sheet = Sheets["card_evolution"]
        from cell in sheet.Column($"itemMstId{slot}")
        where sheet[cell.Line, $"itemMstId{slot - 1}"] is "" or "0"
        select $"card_evolution.csv:{cell.Line}: slot {slot} is filled and the one before it is not");

    /// Who has one of these looks for its next form. Only ★5 is the end of the way.
    [Fact]
    public void Members_cards_below_five_stars_can_evolve()
    {
        var (cards, evolutions) = (Sheets["card"], Sheets["card_evolution"]);
        None(
            from card in cards.Column("id")
            where (cards[card.Line, "type"], cards[card.Line, "evoLv"]) == ("1", "0") && cards[card.Line, "rare"] != "5"
            where !Has("card_evolution.cardMstId", card.Text)
            select $"card.csv:{card.Line}: card {card.Text} has no row in card_evolution.csv");
        var copies = cards.Column("id").ToDictionary(card => card.Text, card => cards[card.Line, "uid"]);
        None(
            from card in evolutions.Column("cardMstId")
            let next = evolutions[card.Line, "evolvedCardMstId"]
            where card.Text == next || copies[card.Text] != copies[next]
            select $"card_evolution.csv:{card.Line}: card {card.Text} evolves into {next}, which is another card");
    }

    /// Each group but the members' cards has one button, which could lead to only one of two series.
    [Fact]
    public void A_medal_has_at_most_one_series_in_a_group()
    {
        var (offers, allSeries) = (Sheets["medal_trade"], Sheets["medal_trade_series"]);
        None(
            from offer in offers.Column("medalTradeSeriesMstId")
            join series in allSeries.Column("medalTradeSeriesMstId") on offer.Text equals series.Text
            group offer by (Medal: offers[offer.Line, "itemMstId"], Group: allSeries[series.Line, "medalTradeGroupMstId"]) into shelf
            where shelf.Key.Group != "1"
            from stray in shelf.Where(offer => offer.Text != shelf.First().Text)
            select $"medal_trade.csv:{stray.Line}: medal {shelf.Key.Medal} has series {shelf.First().Text} in this group already");
    }

    [Fact]
    public void Rows_that_lead_to_a_scene_name_it_right() => None(
        from sheet in Sheets.Values
        from cell in sheet.Column("transitionSceneName")
        where !Enum.IsDefined(typeof(AppDefine.SceneType), cell.Text)
        select $"{sheet.Name}.csv:{cell.Line}: no scene is named {cell.Text}");

    [Fact]
    public void Rows_that_name_sounds_find_them()
    {
        var sounds = new SoundFolder(Path.Combine(Content, "sounds"));
        None(
            from sheet in Sheets.Values
            from column in sheet.Columns.Where(c => c.EndsWith("ueSheetName", StringComparison.Ordinal))
            from cell in sheet.Column(column)
            let cue = sheet[cell.Line, column.Replace("Sheet", "", StringComparison.Ordinal)]
            let text = sounds.Find(cell.Text)
            where !Regex.IsMatch($"{text?.Text}\n{text?.Music}", $@"^cue {cue}\b", RegexOptions.Multiline)
            select $"{sheet.Name}.csv:{cell.Line}: {cell.Text} has no cue {cue}");
    }

    /// A resource name is a picture's name with _ in place of /, as it becomes part of a file's name.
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
            where cell.Text != NoPicture && !cell.Text.EndsWith(".film", StringComparison.Ordinal)
            where !pictures.Has(cell.Text.Replace('_', '/'))
            select $"{sheet.Name}.csv:{cell.Line}: {column} {cell.Text} is no picture: {log[^1]}");
    }

    /// What clients ask for by rules of their own, such as a portrait for each member, must be there too.
    [Fact]
    public void Bundles_hold_pictures_that_can_be_put_together()
    {
        var log = new List<string>();
        var pictures = new PictureStore(Path.Combine(Content, "pictures"), log.Add);
        None(from piece in BundleContents.All(new Master(Content)).Where(piece => !piece.IsTemplate)
            .DistinctBy(piece => piece.Picture.ToString())
             where pictures.Text(piece.Picture) == null
             select $"{piece.Bundle} {piece.Asset}: {log[^1]}");
    }

    const string NoPicture = "0000";

    /// The halves of a costume, which are drawn for each skin, and the dress in a story, which is drawn for each face.
    static readonly HashSet<string> Unpictured =
        ["costume.leftResourceName", "costume.rightResourceName", "quest_story.memberResourceName"];

    static readonly Dictionary<string, HashSet<string>> Keys = [];

    static bool Has(string target, string key)
    {
        if (Keys.TryGetValue(target, out var keys)) return keys.Contains(key);
        var words = target.Split('.');
        Keys[target] = keys = [.. Sheets[words[0]].Column(words[1]).Select(c => c.Text)];
        return keys.Contains(key);
    }

    static void None(IEnumerable<string> faults)
    {
        string[] found = [.. faults];
        Assert.True(found.Length == 0, string.Join('\n', found));
    }
}
