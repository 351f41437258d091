namespace Engine;

/// <summary>
/// For what players have written. <c>name.Literal()</c> is shown letter for letter by every <see cref="Text"/>, also within a
/// line that has tags of its own. It's for the screen alone: send and store the text itself.
/// </summary>
public static class LiteralText
{
    /// <summary>One unit for one, so that lengths stay; Unicode keeps this one free for such uses within a program.</summary>
    const char Bracket = '\uFDD0';

    public static string Literal(this string? text) => text?.Replace('<', Bracket) ?? "";

    internal static string Restore(string text) => text.Replace(Bracket, '<');
}
