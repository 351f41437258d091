using Duzoru.View.Common;
using Engine;
using Zephan;

namespace Duzoru.View.Guild;

/// <summary>Fills labels, pictures and fields. A text is shown as typed; one that is missing is logged and changes nothing.</summary>
static class GuildLabels
{
    const string NoValue = "値が存在しない", NoPicture = "画像が存在しない";

    public static void Write(this Text label, string? text, string lack = NoValue)
    {
        if (text == null) Log.Error(lack);
        else label.SetLine(text);
    }

    /// <summary>Keeps the writer's line breaks as long as they fit the label.</summary>
    public static void WriteLines(this Text label, string? text, string lack = NoValue)
    {
        if (text == null)
        {
            Log.Error(lack);
            return;
        }
        label.Content = text.Literal();
        if (label.Node.Area!.Size is var room && label.Measure(room.X).Y > room.Y) label.Content = label.Content.ReplaceLineEndings(" ");
    }

    /// <summary>One of the pictures that stand in for a card or an avatar where there is no member to show.</summary>
    public static void ShowSample(this Image image, string? name, string lack = NoPicture) =>
        image.ShowBuiltIn(name == null ? null : "sample/" + name, lack);

    /// <param name="name">Within the guilds' own pictures.</param>
    public static void ShowBuiltIn(this Image image, string? name, string lack = NoPicture)
    {
        if (name == null) Log.Error(lack);
        else image.Fit(DefaultContainer.Resolve<Sprites>().Get("guild/" + name));
    }

    public static void Offer(this DropDown list, IEnumerable<string> options, int chosen)
    {
        list.SetOptions(options);
        list.Value = chosen;
    }

    /// <param name="changed">Hears of every change of the text, within the limits or not.</param>
    public static void Prepare(this FilteredInputField field, int longest, Action? changed = null, Action? ended = null)
    {
        field.SetMaxCharacterLimit(longest);
        var input = field.Get<TextInput>()!;
        if (changed != null) input.OnChange.Add(_ => changed());
        if (ended != null) input.OnEnd.Add(_ => ended());
    }

    public static void SetPlaceholder(this FilteredInputField field, string? text) => field.PlaceholderText!.WriteLines(text);
    public static void UpdatePlaceholder(this FilteredInputField field) => field.PlaceholderText!.Enabled = field.Text == "";

    public static void RemoveLineBreaks(this FilteredInputField field)
    {
        if (field.Text?.ReplaceLineEndings("") is { } line && line != field.Text) field.Text = line;
    }
}
