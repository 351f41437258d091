/*
 * Plays a script's steps as one routine on a component that Start hangs on the world's lasting
 * node. OnCreated builds the helpers and runs Play, which takes the steps in order; Do turns a
 * step's words into a sequence of waits, and Goes draws these one at a time, so that a failure at
 * any point ends up in the script. The helpers share one Patience, whose Seconds is set anew for
 * each step before Do reads it.
 */
using System.Collections;
using System.Diagnostics;
using System.Numerics;
using Engine;
using static App.Steps.Step;

namespace App.Steps;

/// <summary>
/// Plays a script in its world, one frame after the other, always when a frame is complete. tests/journeys/README.md tells what
/// each step does.
/// </summary>
sealed class StepsPlayer(Script script, GameStart? game, Action? whenDone) : Component
{
    /// <summary>
    /// These need World, so they stay null until OnCreated. Aim comes last there because it takes
    /// both patience and seen.
    /// </summary>
    Patience patience = null!;
    Seen seen = null!;
    Heard heard = null!;
    Finger finger = null!;
    Aim aim = null!;

    /// <summary>The script has ended or failed, or it wants a new game.</summary>
    public bool Done { get; private set; }

    public GameStart? Game => game;

    public Step? Current => script.Current;

    /// <summary>
    /// Without a game, a trouble step fails and wander takes 0 as its seed.
    /// </summary>
    public static StepsPlayer Start(World world, Script script, GameStart? game = null, Action? whenDone = null) =>
        (StepsPlayer)world.Lasting.Add("Steps").Add(new StepsPlayer(script, game, whenDone));

    protected override void OnCreated()
    {
        patience = new Patience(World);
        seen = new Seen(World);
        heard = new Heard(World.Sounds);
        finger = new Finger(World, patience);
        aim = new Aim(World, patience, seen);
        Run(Play());
    }

    IEnumerator Play()
    {
        // Lets the frame under way finish, so that the first step already meets a complete one.
        yield return Wait.EndOfFrame;
        while (script.Next() && !script.Restarts)
        {
            var step = script.Current!;
            // Must come before the step runs, or the sounds it causes would be forgotten too.
            if (step.Acts) heard.Forget();
            // Within leaves its own limit behind, so without this line one step's limit would hold
            // for the next.
            patience.Seconds = Patience.Usual;
            // Made on the first pass, inside Goes, so that words Do can't read fail the script
            // instead of breaking this routine. The variable is new for each step.
            IEnumerator<IWait>? frames = null;
            while (Goes(() => (frames ??= Do(script.Recall(step)).GetEnumerator()).MoveNext())) yield return frames!.Current;
        }
        Done = true;
        whenDone?.Invoke();
    }

    /// <summary>
    /// C# allows no yield return in a try that has a catch, so the stepping is done here and the
    /// yielding in Play. Check is asked before each move, not only once a step. Expected failures
    /// give their message alone, any other exception its whole text with the stack.
    /// </summary>
    bool Goes(Func<bool> next)
    {
        try { return script.Check() && next(); }
        catch (Exception exception)
        {
            script.Fail(exception is StepFailed or FormatException ? exception.Message : exception.ToString());
            return false;
        }
    }

    /// <summary>
    /// The first arm that fits wins, so order counts: "tap first Row" would otherwise be an object
    /// called "first" held for "Row" seconds. A closing "within" is taken off before all else and
    /// the rest is read again. "is var wanted" always fits and only names the value. Arms that
    /// answer an empty sequence do their work while Do runs, the iterators only once they are drawn
    /// from.
    /// </summary>
    IEnumerable<IWait> Do(Step step) => step.Words switch
    {
        [.. var words, "within", var seconds] => Within(Number(seconds), step with { Words = words }),
        ["wait", .. var what] when Ask(what) is var wanted => patience.Until(wanted.Holds, () => wanted.Explain("it didn't come")),
        ["expect", .. var what] when Ask(what) is var wanted => wanted.Holds() ? [] : throw new StepFailed(wanted.Explain("it isn't so")),
        ["tap", "at", var x, var y, .. var held] => Tap(held)(Point(x, y)),
        ["tap", "text", var text, "in", var name, .. var held] => aim.AtText(text, name, Tap(held)),
        ["tap", "text", var text, .. var held] => aim.AtText(text, null, Tap(held)),
        ["tap", "first", var name] => aim.AtFirst(name, Tap([])),
        ["tap", var name, "near", var text] => aim.Near(name, text, Tap([])),
        ["tap", var name, .. var held] => aim.AtObject(name, Tap(held)),
        ["press", .. var words] when Array.IndexOf(words, "until") is > 0 and var at =>
            new Presser(World, patience, seen, finger).Press(words[..at], Ask(words[(at + 1)..])),
        ["drag", "at", var fromX, var fromY, var x, var y] => finger.Drag(Point(fromX, fromY), Point(x, y)),
        ["drag", var name, var x, var y] => aim.AtObject(name, from => finger.Drag(from, Point(x, y))),
        ["drag", var name, var x, var y, var held] => aim.AtObject(name, from => finger.Drag(from, Point(x, y), Number(held))),
        ["type", var text] => Type(text.Replace("\\n", "\n", StringComparison.Ordinal)),
        ["compose", var text] => Enter(new TextComposed(text, text.Length)),
        ["compose", var text, var caret] => Enter(new TextComposed(text, (int)Number(caret))),
        ["key", var key] => Press(key.Split('+')),
        ["key", var key, "until", .. var what] => new Presser(World, patience, seen, finger).Repeat(() => Press(key.Split('+')), Ask(what)),
        ["advance", var seconds] => patience.Pass(Number(seconds)),
        ["skip", "to", var moment] when World.Time.GetUtcNow() is var now => Skip(Moment.Next(moment, now) - now),
        ["skip", var span] => Skip(Moment.Span(span)),
        ["set", "back", var span] => SetBack(Moment.Span(span)),
        ["away", var span] => PutAway(Moment.Span(span)),
        ["dismiss"] => new Greetings(World, patience, finger).Dismiss(),
        ["wander", var count] => Wander(step, Number(count), goesFar: false),
        ["wander", var count, "far"] => Wander(step, Number(count), goesFar: true),
        ["allow", "error", _] => [],
        ["trouble", var what] => Trouble(what),
        ["network", var state and ("on" or "off")] => SetNetwork(state == "on"),
        ["remember", var name, "as", var word] => Remember(name, word),
        ["shot", var picture] => Shoot(picture),
        ["time", var what] => Time(what),
        _ => throw new StepFailed("this can't be understood"),
    };

    Condition Ask(string[] words) => Condition.Read(words, World, seen, heard);

    /// <summary>
    /// No iterator, so the limit is set before the inner step is read. With two limits the inner
    /// one wins: "tap OK within 5 within 9" sets 9, reads the rest, and sets 5.
    /// </summary>
    IEnumerable<IWait> Within(float seconds, Step step)
    {
        patience.Seconds = seconds;
        return Do(step);
    }

    /// <summary>
    /// Answers a function because Aim has yet to find the point. The holding time is read at once,
    /// so a bad one fails before anything is looked for.
    /// </summary>
    Func<Vector2, IEnumerable<IWait>> Tap(string[] held) => held switch
    {
        [] => at => finger.Tap(at),
        [var text] when Number(text) is var seconds => at => finger.Tap(at, seconds),
        _ => throw new StepFailed("this can't be understood"),
    };

    /// <summary>
    /// The dice depend on the game's seed and the step's line, so the same script repeats its
    /// choices. The steps made up here go straight to Do: they share this step's patience and skip
    /// what Play does between steps. A count of 2.9 becomes 2.
    /// </summary>
    IEnumerable<IWait> Wander(Step step, float count, bool goesFar) =>
        new Wanderer(World, patience, Dice.Fixed("wander", game?.Seed ?? 0, step.Line), Do) { GoesFar = goesFar }.Wander((int)count);

    IEnumerable<IWait> Type(string text)
    {
        // Kept for Shoot, which hands all typed text to Frowns.
        script.Typed += text;
        return Enter(new TextEntered(text));
    }

    /// <summary>
    /// Waits for a field that takes text, for as long as patience allows, then lets a frame pass
    /// before the next step looks.
    /// </summary>
    IEnumerable<IWait> Enter(InputEvent input)
    {
        foreach (var frame in patience.Until(() => World.Typing != null, () => "no field takes text: tap one first")) yield return frame;
        World.Inputs.Enqueue(input);
        yield return Wait.EndOfFrame;
    }

    IEnumerable<IWait> Press(string[] keys)
    {
        // The last part is the key and the others are modifiers: "Control+A" gives A with Control.
        // Only Shift and Control are looked for, spelt just so.
        World.Inputs.Enqueue(new KeyPressed(keys[^1], Shift: keys.Contains("Shift"), Control: keys.Contains("Control")));
        yield return Wait.EndOfFrame;
    }

    /// <summary>No frame passes meanwhile, so tweens and routines go on where they were.</summary>
    IEnumerable<IWait> Skip(TimeSpan by)
    {
        if (by < TimeSpan.Zero) throw new StepFailed("that time is over");
        // The world's clock is one of these two kinds; with another the cast fails and the script
        // with it.
        if (World.Time is SteppedTime stepped) stepped.Advance(by);
        else ((ShiftedTime)World.Time).Skip(by);
        yield return Wait.EndOfFrame;
    }

    /// <summary>
    /// Works while Do runs and yields nothing, so the next step follows in the same frame.
    /// </summary>
    IEnumerable<IWait> SetBack(TimeSpan by)
    {
        if (World.Time is SteppedTime stepped) stepped.SetBack(by);
        else ((ShiftedTime)World.Time).SetBack(by);
        return [];
    }

    /// <summary>As a window that is minimised: the game stands still, and the server doesn't.</summary>
    IEnumerable<IWait> PutAway(TimeSpan time)
    {
        World.Suspend(true);
        if (World.Time is SteppedTime stepped)
        {
            // Goes in half seconds, settling what is outside after each, rather than in one leap.
            // It may overshoot: 1.2 seconds take three rounds and end at 1.5. A shifted clock is
            // moved in one go instead.
            for (var end = stepped.GetUtcNow() + time; stepped.GetUtcNow() < end;)
            {
                stepped.Advance(TimeSpan.FromSeconds(0.5));
                World.Outside.Settle();
            }
        }
        else ((ShiftedTime)World.Time).Skip(time);
        World.Suspend(false);
        yield return Wait.EndOfFrame;
    }

    IEnumerable<IWait> Trouble(string what)
    {
        var own = game ?? throw new StepFailed("there is no server here");
        // The trouble is set only once the game is connected, so it can't hit the connecting
        // itself.
        foreach (var frame in patience.Until(() => own.IsConnected, () => "the server doesn't start")) yield return frame;
        own.Trouble = Server.Trouble.Parse(what);
    }

    static IEnumerable<IWait> SetNetwork(bool isThere)
    {
        // Ask is static, so this answer holds for the whole process until it is replaced.
        Zephan.Http.Util.Reachability.Ask = () => isThere;
        return [];
    }

    IEnumerable<IWait> Remember(string name, string word)
    {
        // None or several of that name fail, since it would be unclear which is meant. "remember
        // Price as cost" is kept under "$cost".
        if (seen.All<Text>(name).ToList() is not [var text]) throw new StepFailed("there isn't exactly one text of that name");
        script.Remembered[$"${word}"] = text.PlainContent;
        return [];
    }

    IEnumerable<IWait> Shoot(string picture)
    {
        if (!script.TakesShots) yield break;
        Picture.Save(World, picture);
        var first = new Frowns(World).Find(script.Typed);
        if (first.Count == 0) yield break;
        // Looks again a frame later and complains only of what was there both times: A and B, then
        // B and C, leaves B. The picture is saved before, so a failing shot has one too.
        yield return Wait.EndOfFrame;
        var lasting = new Frowns(World).Find(script.Typed).Intersect(first).ToList();
        if (lasting.Count > 0) throw new StepFailed($"a player would frown at\n  {string.Join("\n  ", lasting)}");
    }

    static IEnumerable<IWait> Time(string what)
    {
        using var process = Process.GetCurrentProcess();
        // Uses the system's clock, not the world's, so skipped time doesn't count. Both sides are
        // in UTC.
        var passed = TimeProvider.System.GetUtcNow() - process.StartTime.ToUniversalTime();
        Console.WriteLine(FormattableString.Invariant($"{what} {passed.TotalMilliseconds:F0}"));
        return [];
    }

    static Vector2 Point(string x, string y) => new(Number(x), Number(y));
}
