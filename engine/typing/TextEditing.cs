using System.Globalization;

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

    /// <summary>The longest text that can be typed. A clipboard may hold a whole book, which no field could lay out in a frame.</summary>
    public int Limit { get; set; } = 1000;

    /// <summary>Is asked for each character that comes in; answers what to take instead, or '\0' for none.</summary>
    public Func<char, char>? Validate { get; set; }

    public int From => Math.Min(Caret, Anchor);
    public int To => Math.Max(Caret, Anchor);
    public string Selected => Text[From..To];

    /// <summary>What the field shows: the composition stands in for the selection.</summary>
    public string Shown => IsComposing ? Text[..From] + Composition + Text[To..] : Text;

    public int ShownCaret => IsComposing ? From + CompositionCaret : Caret;

    public void Set(string text)
    {
        Text = Cut(text, Limit);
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
        var room = Math.Max(0, Limit - (Text.Length - (To - From)));
        // one more than there is room for tells that the last letter may be cut in half
        if (Validate != null) text = string.Concat(text.Select(Validate).Where(static letter => letter != '\0').Take(room + 1));
        Replace(Cut(text, room));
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
