/*
 * Checks how templates and scenes written as XML become nodes and components, and how mistakes in
 * them are told. Each test writes its files into a temporary folder, opens them through Open, and
 * then looks at the built nodes, at the problems from ContentCheck.Run, or at both. The nested
 * types are the components and values that the XML names. Open without arguments gathers
 * complaints in the problems field, which its callers assert to be empty.
 */
using System.Numerics;
using Engine;

namespace Tests;

public sealed class ContentTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;
    readonly List<string> problems = [];

    /// <summary>
    /// xUnit makes a new instance for each test case and disposes it afterwards, so no case finds
    /// files that another one wrote.
    /// </summary>
    public void Dispose() => Directory.Delete(folder, recursive: true);

    public sealed class Move
    {
        /// <summary>
        /// Filled from the XML although private, and required: an item that gives just "to" is
        /// reported, while a wholly empty item becomes null in the list.
        /// </summary>
        [Authored] float duration = 0;
        [Authored(Optional = true)] public Vector2 To = default;
        public float Duration => duration;
    }

    /// <summary>
    /// None needs no entry of its own: rings that give just left are told to need Right, and hands
    /// must hold Left and Right.
    /// </summary>
    public enum Hand { None, Left, Right }

    public sealed class Popup : Component, IShowsOneOf
    {
        /// <summary>
        /// A component is written as the path of its node: Window/Message stands for the Text on
        /// that node, and a node without a Text is reported.
        /// </summary>
        [Authored] Text? messageText = null;
        [Authored] Node? okBtn = null;
        [Authored(Optional = true)] Area? cancelBtn = null;
        [Authored(Optional = true)] public List<Move?> Moves = [];
        [Authored(Optional = true)] public Node?[] Marks = [];
        [Authored(Optional = true)] public Dictionary<Hand, int> Rings = [];
        /// <summary>
        /// ForEach ties the views of the named Popup, which are its Marks, to the enum. Their node
        /// names must follow its order, so Right before Left is a mistake though both are there.
        /// </summary>
        [Authored(Optional = true), ForEach(typeof(Hand))] public Popup? Hands = null;
        /// <summary>
        /// The type argument is what with="value" hands on: a string suits Hear, but is reported
        /// for Count, which takes an int.
        /// </summary>
        [Authored(Optional = true)] public readonly Calls<string> OnClosed = new();

        public Text Message => messageText!;
        public Node Ok => okBtn!;
        public Area? Cancel => cancelBtn;
        public string Heard = "";
        IReadOnlyList<Node?> IShowsOneOf.Views => Marks;
        /// <summary>
        /// The XML calls Hear and Count by name, so renaming either breaks the templates without a
        /// compile error.
        /// </summary>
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
        // Inherited nodes are matched by name: Window and Message are changed, Cancel is dropped,
        // and More, unknown to PopupBase, is added behind the rest. With Cancel gone, cancelBtn
        // must be emptied too, or its inherited path would lead nowhere.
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
        // The empty item keeps its place as null, and "." is the node that holds the Popup itself.
        Assert.Equal([first.Ok, null, first.Node], first.Marks);
        Assert.Equal((0.5f, new Vector2(0, 10), null), (first.Moves[0]!.Duration, first.Moves[0]!.To, first.Moves[1]));
        first.OnClosed.Invoke("a");
        // The calls run in the order they are written: Hear adds the event's own "a", then Count
        // the fixed 2.
        Assert.Equal("a2", first.Heard);

        Assert.Equal(("いち\nに", 30f), (ask.Message.Content, ask.Message.Size));
        Assert.Equal(new Vector2(600, 300), ask.Node.Find("Window")!.Area!.Size);
        Assert.Null(ask.Cancel);
        // Marks given as an attribute replace the three inherited ones instead of joining them.
        Assert.Equal([ask.Node.Find("Window")], ask.Marks);
        Assert.Equal(["Message", "Ok", "More"], ask.Node.Children[0].Children.Select(child => child.Name));
        Assert.NotSame(ask.Message, ask.Node.Find("Window/More")!.Get<Popup>()!.Message);
    }

    /// <summary>
    /// The parent is 150 by 100, and places count from its lower left corner. Center gives x = 75 -
    /// 32 + 5 = 48 and y = 50 - 21 + 6 = 35. Fill takes insets left, bottom, right and top: 1 2 3 4
    /// leaves 146 by 94. Top-stretch takes a height, the insets left and right, and an offset: y =
    /// 100 - 20 - 5 = 75. Parts first cuts out a share, here 0 to 75 by 50 to 100, and then applies
    /// four insets.
    /// </summary>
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
        // The lopsided pivot must not shift the result: a rect names where the rectangle lies, not
        // where its pivot does.
        Write("templates/A.xml", $"""<template name="A" rect="center 150 100"><node name="B" rect="{rect}" pivot="0.2 0.9"/></template>""");
        var area = Open().Template("A").Children[0].Area!;

        var place = area.Rect;
        Assert.Empty(problems);
        // The position is the pivot's, counted from the parent's middle, and Min leads from it to
        // the lower left corner. Half the parent's size, 75 and 50, then moves the origin to the
        // parent's own corner.
        var corner = new Vector2(area.Node.Position.X, area.Node.Position.Y) + place.Min + new Vector2(75, 50);
        Assert.Equal((x, y, width, height),
            (MathF.Round(corner.X, 3), MathF.Round(corner.Y, 3), MathF.Round(place.Width, 3), MathF.Round(place.Height, 3)));
    }

    /// <summary>
    /// Two components share a short name: Left.Twin tells them apart, while Twin alone is reported
    /// with both full names.
    /// </summary>
    public static class Left { public sealed class Twin : Component; }
    public static class Right { public sealed class Twin : Component; }

    public sealed class Tune { public string Notes = ""; public Tune? Echo; }

    public sealed class Player : Component, IAnswers
    {
        [Authored] public Tune? Tune { get; set; }
        /// <summary>
        /// Asks the player's own tune and not its echo. The notes "abc" and "far" both hold an a
        /// but no z, so just the second question of Stage fails, once for each player.
        /// </summary>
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
        Write("templates/Tunes.xml", """
            <template name="Tunes">
              <node name="Deep"><tune name="Far" notes="far" echo="Near"/><tune name="Near" notes="near"/></node>
            </template>
            """);
        // A name is looked up from its own surroundings outwards. B brings its own Echo, so the
        // Song copied from Singer echoes "other" there, while A keeps "own". C has no Far around
        // it and takes the one in Tunes.xml, whose echo Near is found beside it.
        Write("templates/Choir.xml", """
            <template name="Choir">
              <node name="A" copyOf="Singer"/>
              <node name="B" copyOf="Singer"><tune name="Echo" notes="other"/></node>
              <node name="C"><Player tune="Far"/></node>
              <Stage players="A B C"/>
            </template>
            """);

        // Run gets a way to open the files instead of opened ones, so that it can pass in its own
        // listener. The local list hides the field of the same name.
        var problems = ContentCheck.Run(complain => Open(complain));
        Assert.Equal(
        [
            "templates/Choir.xml:5: Stage.players asks for the note z, which A doesn't have.",
            "templates/Choir.xml:5: Stage.players asks for the note z, which B doesn't have.",
            "templates/Choir.xml:5: Stage.players asks for the note z, which C doesn't have.",
        ], problems.Select(problem => Short(problem.ToString())));

        var players = Open(_ => { }).Template("Choir").FindAllDown<Player>();
        Assert.Equal(["abc own", "abc other", "far near"], players.Select(player => $"{player.Tune!.Notes} {player.Tune.Echo!.Notes}"));
    }

    [Fact]
    public void The_check_tells_every_mistake_with_its_line()
    {
        Write("templates/PopupBase.xml", PopupBase);
        // Names must be unique across subfolders, and the complaint falls on this second file.
        Write("templates/more/PopupBase.xml", PopupBase);
        Write("templates/Broken.xml", "<template name='Broken'>\n<node></template>");
        Write("templates/Other.xml", "<template name='Another'/>");
        Write("templates/Loop.xml", "<template name='Loop' copyOf='Loop'/>");
        // No component uses the tune Off, yet its echo is followed and reported.
        Write("templates/Unheard.xml", "<template name='Unheard'><tune name='Off' echo='Ecko'/></template>");
        // The expected problems count the lines of this text, so a line added here shifts those
        // after it. Several lines hold more than one mistake, since reading must go on after the
        // first. Node E leaves out Ok, which PopupBase still names twice: that is told at the
        // template's lines, with the scene that copies it.
        Write("scenes/Wrong.xml", """
            <scene name="Wrong">
              <node name="A" copyOf="PopupBas" layer="MainUi" colour="red"/>
              <node name="B" rect="centre 1 2"><Imege/><Text siz="2" size="big" align="middle"/></node>
              <node name="C" copyOf="PopupBase">
                <without name="Window2"/>
                <Popup okBtn="Window/OK" cancelBtn="Window/Message/Txt" messageText="Window">
                  <moves><item to="1"/></moves><rings rigth="3" left="1"/>
                  <onClosed call="Heer" with="value"/>
                  <onClosed call="Count"/>
                  <onClosed call="Count" with="two"/>
                  <onClosed call="Count" with="value"/>
                </Popup>
              </node>
              <node name="D"><Popup okBtn="."/><text/><Left.Twin/><Twin/></node>
              <Image/> <node name="E" copyOf="PopupBase"><node name="Window"><without name="Ok"/></node></node>
              <node name="F" copyOf="PopupBase">
                <node name="Left"/><node name="Right"/>
                <Popup hands="."><marks><item>Right</item><item>Left</item></marks></Popup>
              </node>
            </scene>
            """);

        // Problems are sorted by file, then by line as a number, since as text 10 would come
        // before 2, and then by wording, so the order of finding them doesn't matter. A suggestion
        // comes with a near miss such as Imege, but not with Txt, as Message has no children to
        // suggest.
        Assert.Equal(
        [
            """scenes/Wrong.xml:2: A node has no "colour".""",
            """scenes/Wrong.xml:2: There is no layer "MainUi". Did you mean "MainUI"?""",
            """scenes/Wrong.xml:2: There is no template "PopupBas". Did you mean "PopupBase"?""",
            """scenes/Wrong.xml:3: "big" is no number.""",
            """scenes/Wrong.xml:3: "centre" is no place for a rect. Did you mean "center"?""",
            """scenes/Wrong.xml:3: "middle" is no TextAlign.""",
            """scenes/Wrong.xml:3: Text has no field "siz". Did you mean "size"?""",
            """scenes/Wrong.xml:3: There is no component "Imege". Did you mean "Image"?""",
            """scenes/Wrong.xml:5: There is no "Window2" here to leave out. Did you mean "Window"?""",
            """scenes/Wrong.xml:6: "Window" has no Text.""",
            """scenes/Wrong.xml:6: There is no "OK" in "Window". Did you mean "Ok"?""",
            """scenes/Wrong.xml:6: There is no "Txt" in "Message".""",
            """scenes/Wrong.xml:7: "1" has 1 numbers, but takes 2.""",
            """scenes/Wrong.xml:7: "rigth" is no Hand. Did you mean "Right"?""",
            """scenes/Wrong.xml:7: item needs duration.""",
            """scenes/Wrong.xml:7: rings needs Right.""",
            """scenes/Wrong.xml:8: "." has no operation "Heer". Did you mean "Hear"?""",
            """scenes/Wrong.xml:9: Count takes a whole number: add with="...", or with="value" for the event's own.""",
            """scenes/Wrong.xml:10: "two" is no whole number.""",
            """scenes/Wrong.xml:11: Count takes a whole number, but onClosed hands on a text.""",
            """scenes/Wrong.xml:14: "Twin" may be Tests.ContentTests.Left.Twin or Tests.ContentTests.Right.Twin: """
                + "write enough of the namespace.",
            """scenes/Wrong.xml:14: "text" can't stand here: objects are written as node, components begin with a capital.""",
            """scenes/Wrong.xml:14: Popup needs messageText.""",
            """scenes/Wrong.xml:15: A scene holds only nodes: put "Image" into one.""",
            "scenes/Wrong.xml:18: Popup.hands needs Left Right in this order, but holds Right Left.",
            "templates/Broken.xml:2: The 'node' start tag on line 2 position 2 does not match the end tag of 'template'. "
                + "Line 2, position 9.",
            """templates/Loop.xml:1: "Loop" is a copy of itself.""",
            """templates/Other.xml:1: The file must begin with <template name="Other">, as its own name says.""",
            """templates/PopupBase.xml:7: There is no "Ok" in "Window". (as copied into scenes/Wrong.xml)""",
            """templates/PopupBase.xml:9: There is no "Ok" in "Window". (as copied into scenes/Wrong.xml)""",
            """templates/Unheard.xml:1: There is no tune "Ecko".""",
            """templates/more/PopupBase.xml:1: templates/PopupBase.xml has the same name: rename one of them.""",
        ], ContentCheck.Run(complain => Open(complain)).Select(problem => problem.ToString()).Select(Short)
            .OrderBy(line => line.Split(':')[0], StringComparer.Ordinal)
            .ThenBy(line => int.Parse(line.Split(':')[1], System.Globalization.CultureInfo.InvariantCulture))
            .ThenBy(line => line, StringComparer.Ordinal));
    }

    /// <summary>
    /// Problems name their file with the temporary folder in front, whose name differs from run to
    /// run, so it is cut off before comparing.
    /// </summary>
    string Short(string problem) => problem.Replace($"{Path.GetFileName(folder)}/", "", StringComparison.Ordinal);

    ContentFiles Open(Action<Problem> complain)
    {
        var files = new ContentFiles(folder, typeof(ContentTests).Assembly) { Complain = complain };
        // Teaches the reader what a tune element is. The echo is read through the same reader, so
        // one tune pulls in the next, as Song does with Echo.
        files.Sections.Add("tune",
            (element, reader) => new Tune { Notes = element["notes"]!, Echo = reader.Read<Tune>(element["echo"] ?? "") });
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
