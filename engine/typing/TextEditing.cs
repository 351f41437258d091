using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>A text with a caret, a selection and what an input method is still composing. Places count 16-bit units.</summary>
sealed class TextEditing
{
    public string Text { get; private set; } = "";
    public int Caret { get; private set; }

    /// <summary>Where the selection began; at the caret when nothing is selected.</summary>
    public int Anchor { get; private set; }

    public string Composition { get; private set; } = "";
    public int CompositionCaret { get; private set; }
    public int CompositionMarked { get; private set; }
    public bool IsComposing => Composition.Length > 0;

    /// <summary>The longest text that can be typed; 0 for any length.</summary>
    public int Limit { get; set; }

    /// <summary>
    /// Is asked for each character that comes in, with the text and the place; answers what to take instead, or '\0' for none.
    /// </summary>
    public Func<string, int, char, char>? Validate { get; set; }

    public int From => Math.Min(Caret, Anchor);
    public int To => Math.Max(Caret, Anchor);
    public string Selected => Text[From..To];

    /// <summary>What the field shows: the composition stands in for the selection.</summary>
    public string Shown => IsComposing ? Text[..From] + Composition + Text[To..] : Text;

    public int ShownCaret => IsComposing ? From + CompositionCaret : Caret;

    public void Set(string text)
    {
        Text = Limit > 0 ? Cut(text, Limit) : text;
        Caret = Anchor = Text.Length;
        Composition = "";
    }

    public void Compose(string text, int caret, int marked)
    {
        Composition = text;
        CompositionCaret = Math.Clamp(caret, 0, text.Length);
        CompositionMarked = marked;
    }

    /// <summary>Takes finished text in place of the selection, as far as there is room for it.</summary>
    public void Enter(string text)
    {
        Composition = "";
        if (Validate != null) text = Filter(text, Validate);
        if (Limit > 0) text = Cut(text, Math.Max(0, Limit - (Text.Length - (To - From))));
        Replace(text);
    }

    public void SelectAll() => (Anchor, Caret) = (0, Text.Length);

    public void MoveTo(int place, bool select)
    {
        Caret = Math.Clamp(place, 0, Text.Length);
        if (!select) Anchor = Caret;
    }

    /// <summary>To the next visible letter, which may be several characters; out of a selection, to its edge.</summary>
    public void Step(int direction, bool select)
    {
        if (!select && From != To) MoveTo(direction < 0 ? From : To, false);
        else MoveTo(direction < 0 ? Before(Caret) : After(Caret), select);
    }

    /// <summary>Removes the selection, or the letter before or behind the caret.</summary>
    public void Delete(int direction)
    {
        if (From == To) Anchor = direction < 0 ? Before(Caret) : After(Caret);
        Replace("");
    }

    void Replace(string text)
    {
        var from = From;
        Text = Text[..from] + text + Text[To..];
        Caret = Anchor = from + text.Length;
    }

    string Filter(string text, Func<string, int, char, char> validate)
    {
        var taken = new StringBuilder();
        foreach (var character in text)
        {
            var answer = validate(Text[..From] + taken + Text[To..], From + taken.Length, character);
            if (answer != '\0') taken.Append(answer);
        }
        return taken.ToString();
    }

    int After(int place) => place >= Text.Length ? place : place + StringInfo.GetNextTextElementLength(Text, place);

    int Before(int place)
    {
        var last = 0;
        foreach (var start in StringInfo.ParseCombiningCharacters(Text))
            if (start < place) last = start;
        return last;
    }

    // half a letter at the end would be a broken text
    static string Cut(string text, int length) =>
        text.Length <= length ? text : length > 0 && char.IsHighSurrogate(text[length - 1]) ? text[..(length - 1)] : text[..length];
}
