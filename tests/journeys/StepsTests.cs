/*
 * Plays short step scripts against a small scene called Room and checks either that they pass or
 * what their report says. Play writes the scene and the steps into a temporary folder, loads Room
 * in a World with stepped time, runs the script and returns its report, which is null when all
 * went well. Tests add nodes through Room's parameter, change the loaded world through prepare, or
 * stop early through seconds. Curtain gives the buttons something to do.
 */
using App;
using App.Steps;
using Engine;

namespace Tests;

/// <summary>What a file of steps does on a small screen of its own.</summary>
public sealed class StepsTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>
    /// The scene calls these methods by name from onClick, so a new name here needs the same in the
    /// XML. CloseSoon and Complain act late, which gives the steps something to wait for.
    /// </summary>
    public sealed class Curtain : Component
    {
        [Authored] Node stage = null!;

        void Open() => stage.Active = false;
        void CloseSoon() => After(2, () => stage.Active = true);
        void Complain() => After(1, static () => Log.Error("the curtain is stuck"));
    }

    /// <summary>
    /// Popup comes last and so covers everything before it, added nodes included. Twin stands there
    /// twice to make a bare name ambiguous.
    /// </summary>
    static string Room(string more) => $"""
        <scene name="Room">
          <node name="Eye"><Camera layers="Default"/></node>
          <node name="Screen">
            <Canvas/>
            <Curtain stage="Popup"/>
            <node name="Field" rect="top 400 60 0 -100"><Image/><TextInput text="Text"/><node name="Text"><Text/></node></node>
            <node name="Later" rect="center 200 80"><Image/><Button><onClick call="../Curtain.CloseSoon"/></Button></node>
            <node name="Left" rect="left 100 100"><node name="Twin"><Image/></node></node>
            <node name="Right" rect="right 100 100"><node name="Twin"><Image/></node></node>
            {more}
            <node name="Popup" active="false">
              <Image color="#00000080"/>
              <node name="Close" rect="bottom 200 80 0 20"><Image/><Button><onClick call="../../Curtain.Open"/></Button></node>
            </node>
          </node>
        </scene>
        """;

    [Fact]
    public void Steps_do_what_a_player_does()
    {
        // Shift+Home selects what was typed, so "×" replaces it all. Popup is still absent right
        // after the tap, because Curtain opens it only after 2.
        Assert.Null(Play("""
            # types, then waits for what comes by itself
            wait scene Room
            tap Field
            compose "こだま" 1
            expect text こだま
            type "木霊 です"
            expect text "木霊 です"
            key Shift+Home
            type ×
            expect no text 木霊
            tap Later
            expect no object Popup
            wait object Popup
            tap Popup/Close
            expect no object Popup
            advance 60
            shot room.png
            """));
        // A bare name lands in the working directory, outside the temporary folder, so Dispose
        // wouldn't remove it.
        Assert.True(File.Exists("room.png"));
        File.Delete("room.png");
    }

    /// <summary>
    /// Reports name the steps file, the line and the step. A name must match in full: "Lefty"
    /// doesn't find Left.
    /// </summary>
    [Theory]
    [InlineData("tap Later\nwait object Popup\ntap Later", "steps:3: tap Later: Screen/Later is covered by Screen/Popup")]
    [InlineData("tap Twin", "\"Twin\" may be Screen/Left/Twin or Screen/Right/Twin")]
    [InlineData("tap Left/Twin\ntap Lefty", "there is no \"Lefty\" on the screen")]
    [InlineData("type a", "no field takes text: tap one first")]
    [InlineData("expect object Popup", "it isn't so")]
    [InlineData("jump 3", "this can't be understood")]
    public void A_step_that_fails_says_why(string steps, string failure) => Assert.Contains(failure, Play(steps));

    const string Stuck = """
        <node name="Stuck" rect="bottom 200 80"><Image/><Button><onClick call="../Curtain.Complain"/></Button></node>
        """;

    [Theory]
    [InlineData("tap Stuck\nadvance 2", "steps:2: advance 2: an error was logged: the curtain is stuck")]
    [InlineData("allow error \"is stuck\"\ntap Stuck\nadvance 2", null)]
    [InlineData("allow error \"is torn\"\ntap Stuck\nadvance 2", "steps:3")]
    [InlineData("allow error \"is stuck\"\ntap Stuck\nadvance 2\ntap Stuck\nadvance 2", "steps:5")]
    [InlineData("wander 100", "an error was logged")]
    [InlineData("tap Later\nwait object Popup within 1", "it didn't come")]
    [InlineData("expect count Twin 3", "it isn't so; there is 2")]
    [InlineData("expect enabled Stuck\nexpect disabled Stuck", "steps:2")]
    [InlineData("expect sound ok", "there is nothing")]
    [InlineData("skip to 14:00\nskip to \"2030-01-17 13:00\"", "steps:2: skip to \"2030-01-17 13:00\": that time is over")]
    public void Errors_and_wrong_expectations_fail_their_step(string steps, string? failure) => AssertEnd(failure, Play(steps, Stuck));

    /// <summary>
    /// Mask has no rect and comes after the buttons, so it lies over them all.
    /// </summary>
    [Fact]
    public void Wandering_fails_where_nothing_can_be_pressed() =>
        Assert.Contains("nothing can be pressed in Room", Play("wander 3", """<node name="Mask"><Image/></node>"""));

    [Fact]
    public void A_game_that_is_closed_before_its_steps_have_ended_has_failed()
    {
        Assert.EndsWith("steps:2: advance 60: the game was closed", Play("expect scene Room\nadvance 60\nexpect scene Room", seconds: 5));
        Assert.EndsWith("steps:2: advance 3: the game was closed", Play("expect scene Room\nadvance 3", seconds: 2));
    }

    [Fact]
    public void A_row_is_found_by_what_it_says_however_far_down_it_lies()
    {
        // Fifty rows of 80 fill the 4000 of Rows, but List shows only 400. Row 41 begins at 3280,
        // far out of sight, and is the only one that can be pressed.
        var rows = Enumerable.Range(0, 50).Select(static row => $"""
            <node name="Row{row}" rect="top 400 80 0 {-80 * row}">
              <Image/><Button interactable="{(row == 41 ? "true" : "false")}"><onClick call="../../../Curtain.CloseSoon"/></Button>
              <node name="Name"><Text>{row} 曲目</Text></node>
            </node>
            """);
        var list = $"""
            <node name="List" rect="bottom 400 400">
              <Image/><Clip/><ScrollView content="Rows"/><node name="Rows" rect="top 400 4000">{string.Concat(rows)}</node>
            </node>
            """;
        Assert.Null(Play("expect disabled Row3\ntap text \"41 曲目\"\nwait object Popup\nexpect text 41 in List", list));
        Assert.Contains("there is no \"50 曲目\"", Play("tap text \"50 曲目\"", list));
    }

    /// <summary>
    /// Eight letters of 24 need 192, too much for 60. In a box of 100 they wrap into two lines, 48
    /// high, which 40 can't hold. Two buttons of 200 × 80, one shifted by 100 and 40, share 100 ×
    /// 40. Meant silences the finding it names.
    /// </summary>
    [Theory]
    [InlineData("bottom 60 40", "<Text wrap='false'>とても長いことば</Text>", "Screen/Odd: \"とても長いことば\" needs 192 × 24")]
    [InlineData("bottom 100 40", "<Text>とても長いことば</Text>", "its box is 100 × 40")]
    [InlineData("bottom 100 40", "<Text>とても長いことば</Text><Meant overflow='true'/>", null)]
    [InlineData("bottom 100 40", "<Clip/><node name='In' rect='left 300 40'><Text>とても長いことば</Text></node>", "cut off by Screen/Odd")]
    [InlineData("bottom-left 300 40 -50 0", "<Text>とても長いことば</Text>", "cut off by the screen's edge")]
    [InlineData("bottom 300 40", "<Text>あと{0}日</Text>", "{0} isn't filled")]
    [InlineData("bottom 300 40", "<Text>🎤</Text>", "U+1F3A4")]
    [InlineData("center 200 80 100 40", "<Image/><Button/>", "Screen/Odd: it overlaps Screen/Later by 100 × 40")]
    [InlineData("center 200 80 100 40", "<Image/><Button/><Meant overlap='true'/>", null)]
    [InlineData("bottom 200 80 0 -30", "<Image/><Button/>", "lies off the screen")]
    public void A_shot_fails_at_what_a_player_would_frown_at(string rect, string inside, string? failure) =>
        AssertEnd(failure, Play($"shot \"{folder}/room.png\"", $"<node name='Odd' rect='{rect}'>{inside}</node>"));

    [Fact]
    public void A_shot_fails_at_a_placeholder()
    {
        // The folder holds no such picture, and the store's own complaint is swallowed, so only
        // the shot can report it.
        var missing = new Sprites(new PictureStore(folder, static _ => { })).Get("no/such");
        var failure = Play($"shot \"{folder}/room.png\"", prepare: world => world.FindNode("Later")!.Get<Image>()!.Sprite = missing);
        Assert.Contains("Screen/Later: no/such is missing", failure);
    }

    /// <summary>
    /// No wanted text means that the steps must pass.
    /// </summary>
    static void AssertEnd(string? wanted, string? failure)
    {
        if (wanted == null) Assert.Null(failure);
        else Assert.Contains(wanted, failure);
    }

    /// <param name="seconds">How long the player watches.</param>
    string? Play(string steps, string more = "", Action<World>? prepare = null, double seconds = double.PositiveInfinity)
    {
        Directory.CreateDirectory(Path.Combine(folder, "scenes"));
        File.WriteAllText(Path.Combine(folder, "scenes/Room.xml"), Room(more));
        var file = Path.Combine(folder, "steps");
        File.WriteAllText(file, steps);

        var problems = new List<Problem>();
        var time = new SteppedTime(Moment.Usual);
        // Problems in the content are gathered apart from the script's report and must be none, or
        // a mistake in Room's XML could pass for a failing step.
        var files = new ContentFiles(folder, typeof(StepsTests).Assembly) { Complain = problems.Add };
        using var world = new World(files, new QuietDevice(folder), time);
        var stepper = new Stepper(world, time);
        var load = world.Load("Room");
        // The scene must be loaded before prepare can find its nodes, and prepare must be done
        // before the first step runs.
        stepper.Play(() => load.Done);
        prepare?.Invoke(world);
        using var script = new Script(file);
        var player = StepsPlayer.Start(world, script);
        // Stops when the steps have ended or the time is up; by default that is infinite, so only
        // the steps decide.
        stepper.Play(() => player.Done || world.Now > seconds);
        Assert.Empty(problems);
        return script.Report();
    }
}
