using System.Collections;
using System.Diagnostics;
using System.Globalization;
using System.Numerics;
using Engine;

namespace App.Steps;

/// <summary>
/// Plays a file of steps in its world, one frame after the other, always when a frame is complete:
/// <code>
/// wait scene Home           wait, until nothing has stirred for 10 seconds, for scene NAME, object NAME or text "..."; "no" before it waits for its end
/// expect no object Popup    the same, but it must be so now
/// tap Window/Ok             an object by the end of its path, as soon as it can be pressed; a number keeps the finger there for so many seconds
/// drag CardList 0 600       from there, so far to the right and upwards, in units of the canvas
/// type "コーチ太郎"          into the field that has been tapped
/// compose "こーち" 2         what the input method would show before it is typed, with the caret within
/// key Escape                also Shift+Left and the like
/// advance 2.5               seconds
/// trouble "delay=1s /api/login=ban"    what befalls the game's calls from here on; "" for nothing more
/// shot title.png
/// time title                prints how long after the start of the process this is
/// </code>
/// </summary>
sealed class StepsPlayer(string file, GameStart? game, Action? whenDone) : Component
{
    Patience patience = null!;
    Seen seen = null!;
    Finger finger = null!;

    /// <summary>The line that failed, and why.</summary>
    public string? Failure { get; private set; }

    public bool Done { get; private set; }

    public static StepsPlayer Start(World world, string file, GameStart? game = null, Action? whenDone = null)
    {
        if (!File.Exists(file)) throw new FileNotFoundException($"There is no file {file}");
        return (StepsPlayer)world.Lasting.Add("Steps").Add(new StepsPlayer(file, game, whenDone));
    }

    /// <summary>Tells of a failure, and answers what the program leaves with.</summary>
    public int Report()
    {
        if (Failure == null) return 0;
        Console.Error.WriteLine(Failure);
        return 1;
    }

    protected override void OnCreated()
    {
        (patience, seen) = (new Patience(World), new Seen(World));
        finger = new Finger(World, patience, seen);
        Run(Play());
    }

    IEnumerator Play()
    {
        yield return Wait.EndOfFrame;
        foreach (var step in Step.Read(file))
        {
            IEnumerator<IWait>? frames = null;
            while (Goes(step, () => (frames ??= Do(step).GetEnumerator()).MoveNext())) yield return frames!.Current;
            if (Failure != null) break;
        }
        Done = true;
        whenDone?.Invoke();
    }

    bool Goes(Step step, Func<bool> next)
    {
        try { return next(); }
        catch (Exception exception)
        {
            Failure = $"{file}:{step.Line}: {step.Text}: {exception.Message}";
            return false;
        }
    }

    IEnumerable<IWait> Do(Step step) => step.Words switch
    {
        ["wait", .. var what] when seen.Condition(what) is var holds => patience.Until(holds, () => "it didn't come"),
        ["expect", .. var what] => Expect(seen.Condition(what)),
        ["tap", var name] => finger.Tap(name),
        ["tap", var name, var seconds] => finger.Tap(name, Number(seconds)),
        ["drag", var name, var x, var y] => finger.Drag(name, new Vector2(Number(x), Number(y))),
        ["type", var text] => Enter(new TextEntered(text.Replace("\\n", "\n", StringComparison.Ordinal))),
        ["compose", var text] => Enter(new TextComposed(text, text.Length)),
        ["compose", var text, var caret] => Enter(new TextComposed(text, (int)Number(caret))),
        ["key", var key] => Press(key.Split('+')),
        ["advance", var seconds] => patience.Pass(Number(seconds)),
        ["trouble", var what] => Trouble(what),
        ["shot", var picture] => Shoot(picture),
        ["time", var what] => Time(what),
        _ => throw new StepFailed("this can't be understood"),
    };

    static IEnumerable<IWait> Expect(Func<bool> holds) => holds() ? [] : throw new StepFailed("it isn't so");

    IEnumerable<IWait> Enter(InputEvent input)
    {
        foreach (var frame in patience.Until(() => World.Typing != null, () => "no field takes text: tap one first")) yield return frame;
        World.Inputs.Enqueue(input);
        yield return Wait.EndOfFrame;
    }

    IEnumerable<IWait> Press(string[] keys)
    {
        World.Inputs.Enqueue(new KeyPressed(keys[^1], Shift: keys.Contains("Shift"), Control: keys.Contains("Control")));
        yield return Wait.EndOfFrame;
    }

    IEnumerable<IWait> Trouble(string what)
    {
        (game ?? throw new StepFailed("there is no server here")).Trouble = Server.Trouble.Parse(what);
        return [];
    }

    static IEnumerable<IWait> Time(string what)
    {
        using var process = Process.GetCurrentProcess();
        var passed = TimeProvider.System.GetUtcNow() - process.StartTime.ToUniversalTime();
        Console.WriteLine(FormattableString.Invariant($"{what} {passed.TotalMilliseconds:F0}"));
        return [];
    }

    IEnumerable<IWait> Shoot(string picture)
    {
        Picture.Save(World, picture);
        return [];
    }

    static float Number(string text) => float.TryParse(text, CultureInfo.InvariantCulture, out var number)
        ? number
        : throw new StepFailed($"\"{text}\" is no number");
}
