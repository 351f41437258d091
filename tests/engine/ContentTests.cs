using System.Numerics;
using Engine;

namespace Tests;

public sealed class ContentTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;
    readonly List<string> problems = [];

    public void Dispose() => Directory.Delete(folder, recursive: true);

    public sealed class Move { [Authored] float duration = 0; [Authored(Optional = true)] public Vector2 To = default; public float Duration => duration; }

    public sealed class Popup : Component
    {
        [Authored] Text? messageText = null;
        [Authored] Node? okBtn = null;
        [Authored(Optional = true)] Area? cancelBtn = null;
        [Authored(Optional = true)] public List<Move?> Moves = [];
        [Authored(Optional = true)] public Node?[] Marks = [];
        [Authored(Optional = true)] public readonly Calls<string> OnClosed = new();

        public Text Message => messageText!;
        public Node Ok => okBtn!;
        public Area? Cancel => cancelBtn;
        public string Heard = "";
        void Hear(string what) => Heard += what;
        void Count(int number) => Heard += number;
    }

    const string PopupBase = """
        <template name="PopupBase" rect="fill">
          <node name="Window" rect="center 640 420">
            <node name="Message" rect="fill 40 120 40 40"><Text size="28" align="left">いち\nに</Text></node>
            <node name="Ok" rect="bottom-right 260 88 -40 32"/>
            <node name="Cancel" rect="bottom-left 260 88 40 32" active="false"/>
          </node>
          <Popup messageText="Window/Message" okBtn="Window/Ok" cancelBtn="Window/Cancel">
            <moves><item duration="0.5" to="0 10"/><item/></moves>
            <marks><item>Window/Ok</item><item/><item>.</item></marks>
            <onClosed call="Hear" with="value"/>
            <onClosed call="Count" with="2"/>
          </Popup>
        </template>
        """;

    [Fact]
    public void A_template_fills_fields_and_its_copies_stand_on_their_own()
    {
        Write("templates/PopupBase.xml", PopupBase);
        Write("templates/AskPopup.xml", """
            <template name="AskPopup" copyOf="PopupBase">
              <node name="Window" rect="center 600 300">
                <node name="Message"><Text size="30"/></node>
                <without name="Cancel"/>
                <node name="More" copyOf="PopupBase"/>
              </node>
              <Popup cancelBtn="" marks="Window"/>
            </template>
            """);
        var files = Open();
        var world = new World(files, new QuietDevice(folder));
        var scene = world.NewScene("Test");

        var first = files.Template("PopupBase").Copy().Get<Popup>()!;
        var ask = files.Template("AskPopup").Copy().Get<Popup>()!;

        Assert.Empty(problems);
        Assert.Equal(("いち\nに", 28f, TextAlign.Left), (first.Message.Content, first.Message.Size, first.Message.Align));
        Assert.Same(first.Node.Find("Window/Ok"), first.Ok);
        Assert.Equal([first.Ok, null, first.Node], first.Marks);
        Assert.Equal((0.5f, new Vector2(0, 10), null), (first.Moves[0]!.Duration, first.Moves[0]!.To, first.Moves[1]));
        first.OnClosed.Invoke("a");
        Assert.Equal("a2", first.Heard);

        Assert.Equal(("いち\nに", 30f), (ask.Message.Content, ask.Message.Size));
        Assert.Equal(new Vector2(600, 300), ask.Node.Find("Window")!.Area!.Size);
        Assert.Null(ask.Cancel);
        Assert.Equal([ask.Node.Find("Window")], ask.Marks);
        Assert.Equal(["Message", "Ok", "More"], ask.Node.Children[0].Children.Select(child => child.Name));
        Assert.NotSame(ask.Message, ask.Node.Find("Window/More")!.Get<Popup>()!.Message);
    }

    [Theory]
    [InlineData("center 64 42 5 6", 48, 35, 64, 42)]
    [InlineData("top-right 20 10 -5 -6", 125, 84, 20, 10)]
    [InlineData("fill", 0, 0, 150, 100)]
    [InlineData("fill 10", 10, 10, 130, 80)]
    [InlineData("fill 1 2 3 4", 1, 2, 146, 94)]
    [InlineData("top-stretch 20 10 30 -5", 10, 75, 110, 20)]
    [InlineData("left-stretch 20 10 30 5", 5, 10, 20, 60)]
    [InlineData("parts 0 0.5 0.5 1 1 2 3 4", 1, 52, 71, 44)]
    public void Rects_hang_on_what_they_name(string rect, float x, float y, float width, float height)
    {
        Write("templates/A.xml", $"""<template name="A" rect="center 150 100"><node name="B" rect="{rect}" pivot="0.2 0.9"/></template>""");
        var area = Open().Template("A").Children[0].Area!;

        var place = area.Rect;
        Assert.Empty(problems);
        var corner = new Vector2(area.Node.Position.X, area.Node.Position.Y) + place.Min + new Vector2(75, 50);
        Assert.Equal((x, y, width, height), (MathF.Round(corner.X, 3), MathF.Round(corner.Y, 3), MathF.Round(place.Width, 3), MathF.Round(place.Height, 3)));
    }

    public sealed class Tune { public string Notes = ""; public Tune? Echo; }

    public sealed class Player : Component, IAnswers
    {
        [Authored] public Tune? Tune { get; set; }
        public bool Has(string kind, string name) => kind == "note" && Tune!.Notes.Contains(name, StringComparison.Ordinal);
    }

    public sealed class Stage : Component
    {
        [Authored, Asks("note a", "note z")] public List<Player> Players = [];
    }

    [Fact]
    public void Sections_are_found_outwards_and_then_in_all_files()
    {
        Write("templates/Singer.xml", """
            <template name="Singer">
              <Player tune="Song"/>
              <tune name="Song" notes="abc" echo="Echo"/>
              <tune name="Echo" notes="own"/>
            </template>
            """);
        Write("templates/Tunes.xml", """<template name="Tunes"><node name="Deep"><tune name="Far" notes="far" echo="Near"/><tune name="Near" notes="near"/></node></template>""");
        Write("templates/Choir.xml", """
            <template name="Choir">
              <node name="A" copyOf="Singer"/>
              <node name="B" copyOf="Singer"><tune name="Echo" notes="other"/></node>
              <node name="C"><Player tune="Far"/></node>
              <Stage players="A B C"/>
            </template>
            """);

        var problems = ContentCheck.Run(complain => Open(complain));
        Assert.Equal(
        [
            "templates/Choir.xml:5: Stage.players asks for the note z, which A doesn't have.",
            "templates/Choir.xml:5: Stage.players asks for the note z, which B doesn't have.",
            "templates/Choir.xml:5: Stage.players asks for the note z, which C doesn't have.",
        ], problems.Select(Short));

        var players = Open(_ => { }).Template("Choir").FindAllDown<Player>();
        Assert.Equal(["abc own", "abc other", "far near"], players.Select(player => $"{player.Tune!.Notes} {player.Tune.Echo!.Notes}"));
    }

    string Short(Problem problem) => problem.ToString()[(Path.GetFileName(folder).Length + 1)..];

    ContentFiles Open(Action<Problem> complain)
    {
        var files = new ContentFiles(folder, typeof(ContentTests).Assembly) { Complain = complain };
        files.Sections.Add("tune", (element, reader) => new Tune { Notes = element["notes"]!, Echo = reader.Read<Tune>(element["echo"] ?? "") });
        return files;
    }

    ContentFiles Open() => Open(problem => problems.Add(problem.ToString()));

    void Write(string path, string text)
    {
        var full = Path.Combine(folder, path);
        Directory.CreateDirectory(Path.GetDirectoryName(full)!);
        File.WriteAllText(full, text);
    }
}
