/*
 * Turns the words of a step into a test that looks at the world afresh each time Holds is called,
 * so a wait can ask it frame after frame. Explain adds what was found instead, for the forms that
 * can tell.
 */
using Engine;

namespace App.Steps;

/// <summary>What <c>wait</c> and <c>expect</c> ask for.</summary>
/// <param name="Instead">What is there in its place, to be told after the failure.</param>
sealed record Condition(Func<bool> Holds, Func<string>? Instead = null)
{
    const string Forms = "scene NAME, object NAME, text \"...\" [in NAME], count NAME 5, disabled NAME, enabled NAME or sound CUE";

    /// <summary>
    /// Each form fits only its exact number of words; anything else throws. "no" reads the rest as
    /// a condition of its own and turns it round, without its Instead. "disabled" and "enabled"
    /// both need at least one such object, so "no disabled NAME" also holds when there is none,
    /// while "enabled NAME" doesn't.
    /// </summary>
    public static Condition Read(string[] words, World world, Seen seen, Heard heard) => words switch
    {
        ["no", .. var rest] when Read(rest, world, seen, heard) is var other => new(() => !other.Holds()),
        ["scene", var name] => new(
            () => world.Scenes.Any(scene => scene.Name == name), () => List(world.Scenes.Skip(1).Select(static scene => scene.Name))),
        ["object", var name] => new(() => seen.Objects(name).Count > 0),
        ["text", var text] => new(() => seen.Texts(text).Count > 0),
        ["text", var text, "in", var name] => new(
            () => seen.Texts(text, name).Count > 0, () => List(seen.All<Text>(name).Select(static text => $"\"{text.PlainContent}\""))),
        ["count", var name, var count] => new(() => seen.Objects(name).Count == Step.Number(count), () => $"{seen.Objects(name).Count}"),
        ["disabled", var name] => new(() => seen.Objects(name) is [_, ..] nodes && nodes.All(IsOff)),
        ["enabled", var name] => new(() => seen.Objects(name) is [_, ..] nodes && !nodes.Any(IsOff)),
        ["sound", var cue] => new(() => heard.Has(cue), () => List(heard.Cues)),
        _ => throw new StepFailed($"expects {Forms}, perhaps with no before it"),
    };

    public string Explain(string failure) => Instead == null ? failure : $"{failure}; there is {Instead()}";

    /// <summary>
    /// An object for which no control is found counts as enabled.
    /// </summary>
    static bool IsOff(Node node) => node.FindUp<Control>() is { IsInteractable: false };

    /// <summary>
    /// Names at most 20 things and drops the rest without a word.
    /// </summary>
    static string List(IEnumerable<string> things) => things.Any() ? string.Join(", ", things.Take(20)) : "nothing";
}
