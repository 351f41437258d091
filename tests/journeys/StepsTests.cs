using App;
using App.Steps;
using Engine;

namespace Tests;

/// <summary>What a file of steps does on a small screen of its own.</summary>
public sealed class StepsTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    public sealed class Curtain : Component
    {
        [Authored] Node stage = null!;

        void Open() => stage.Active = false;
        void CloseSoon() => After(2, () => stage.Active = true);
    }

    const string Room = """
        <scene name="Room">
          <node name="Eye"><Camera layers="Default"/></node>
          <node name="Screen">
            <Canvas/>
            <Curtain stage="Popup"/>
            <node name="Field" rect="top 400 60 0 -100"><Image/><TextInput text="Text"/><node name="Text"><Text/></node></node>
            <node name="Later" rect="center 200 80"><Image/><Button><onClick call="../Curtain.CloseSoon"/></Button></node>
            <node name="Left" rect="left 100 100"><node name="Twin"><Image/></node></node>
            <node name="Right" rect="right 100 100"><node name="Twin"><Image/></node></node>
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
        Assert.True(File.Exists("room.png"));
        File.Delete("room.png");
    }

    [Theory]
    [InlineData("tap Later\nwait object Popup\ntap Later", "steps:3: tap Later: Screen/Later is covered by Screen/Popup")]
    [InlineData("tap Twin", "\"Twin\" may be Screen/Left/Twin or Screen/Right/Twin")]
    [InlineData("tap Left/Twin\ntap Lefty", "there is no \"Lefty\" on the screen")]
    [InlineData("type a", "no field takes text: tap one first")]
    [InlineData("expect object Popup", "it isn't so")]
    [InlineData("jump 3", "this can't be understood")]
    public void A_step_that_fails_says_why(string steps, string failure) => Assert.Contains(failure, Play(steps));

    string? Play(string steps)
    {
        Directory.CreateDirectory(Path.Combine(folder, "scenes"));
        File.WriteAllText(Path.Combine(folder, "scenes/Room.xml"), Room);
        var file = Path.Combine(folder, "steps");
        File.WriteAllText(file, steps);

        var problems = new List<Problem>();
        var time = new SteppedTime(default);
        using var world = new World(new ContentFiles(folder, typeof(StepsTests).Assembly) { Complain = problems.Add }, new QuietDevice(folder), time);
        world.Load("Room");
        using var script = new Script(file);
        var player = StepsPlayer.Start(world, script);
        new Stepper(world, time).Play(() => player.Done);
        Assert.Empty(problems);
        return script.Failure;
    }
}
