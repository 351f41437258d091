using System.Numerics;
using Engine;

namespace App.Steps;

/// <summary>Plays at random. What it does is printed as steps, which can take the place of the <c>wander</c> that made them.</summary>
/// <param name="play">Does one step.</param>
sealed class Wanderer(World world, Patience patience, Random dice, Func<Step, IEnumerable<IWait>> play)
{
    const float LongestStuck = 30, LongestBusy = 600, SecondsBetweenLooks = 0.25f;

    static readonly string[] Texts = ["", " ", "こだま", "0", "-1", "99999999999", "{0}", "<b>太い", "'; --", "🎤", "a\\nb", new('あ', 300)];
    static readonly string[] Keys = ["Escape", "Escape", "Escape", "Enter", "Backspace"];

    // mostly as fast as a child, now and then long enough for a scene to come
    static readonly float[] Pauses = [0, 0, 0.1f, 0.3f, 0.3f, 0.6f, 1.5f];

    readonly Dictionary<string, int> presses = [];

    /// <summary>Prefers what it has pressed least. Left to chance, the footer takes it away before it gets deep into any feature.</summary>
    public bool GoesFar { get; init; }

    public IEnumerable<IWait> Wander(int count)
    {
        for (var done = 0; done < count; done++)
        {
            var (begun, stirred) = (world.Now, world.Now);
            List<(Node Node, Vector2 At)> pressable;
            while ((pressable = world.Pressable()).Count == 0)
            {
                if (world.Now - stirred >= LongestStuck || world.Now - begun >= LongestBusy)
                    throw new StepFailed($"nothing can be pressed in {world.Main?.Name}, and nothing goes on");
                foreach (var frame in patience.Pass(SecondsBetweenLooks))
                {
                    yield return frame;
                    if (world.Outside.IsAwaited) stirred = world.Now;
                }
            }
            if (world.Now > begun) Console.WriteLine(FormattableString.Invariant($"advance {world.Now - begun - 0.001:0.###}"));
            foreach (var frame in Play(Choose(GoesFar ? PickRare(pressable) : Pick(pressable)))) yield return frame;
            if (Pick(Pauses) is > 0 and var pause)
                foreach (var frame in Play($"advance {pause}")) yield return frame;
        }
    }

    FormattableString Choose((Node Node, Vector2 At) target)
    {
        var (node, at) = target;
        // a field that only ever grows keeps its OK grey, and some popups have no other way out
        if (world.Typing != null && GoesFar && dice.Next(4) == 0) return $"key Control+A";
        if (world.Typing != null && dice.Next(3) > 0) return $"type \"{Pick(Texts)}\"";
        return dice.Next(100) switch
        {
            < 8 => (FormattableString)$"key {Pick(Keys)}",
            < 14 => (FormattableString)$"tap at {at.X:0} {at.Y:0} 1  # {node.Path}",
            < 24 => (FormattableString)$"drag at {at.X:0} {at.Y:0} {dice.Next(-300, 301)} {dice.Next(-600, 601)}  # {node.Path}",
            _ => (FormattableString)$"tap at {at.X:0} {at.Y:0}  # {node.Path}",
        };
    }

    IEnumerable<IWait> Play(FormattableString step)
    {
        var text = FormattableString.Invariant(step);
        Console.WriteLine(text);
        return play(Step.Of(text));
    }

    (Node Node, Vector2 At) PickRare(List<(Node Node, Vector2 At)> pressable)
    {
        var chosen = pressable.MinBy(one => (presses.GetValueOrDefault(KindOf(one.Node)) + 1) * dice.NextDouble());
        presses[KindOf(chosen.Node)] = presses.GetValueOrDefault(KindOf(chosen.Node)) + 1;
        return chosen;

        // the rows of a list count as one
        static string KindOf(Node node) => string.Concat(node.Path.Where(static letter => !char.IsAsciiDigit(letter)));
    }

    T Pick<T>(IReadOnlyList<T> things) => things[dice.Next(things.Count)];
}
