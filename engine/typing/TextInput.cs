using System.Globalization;
using System.Numerics;

namespace Engine;

/// <summary>
/// A field to type in. What an input method composes is shown in place at once; while it composes, Enter, the arrows
/// and all other keys are its own.
/// </summary>
public sealed partial class TextInput : Control, IPressHandler, IDragHandler
{
    readonly TextEditing editing = new();
    TextMarks? marks;
    Vector2 resting;

    [Authored] Text text = null!;
    [Authored(Optional = true)] Graphic? placeholder;
    [Authored(Optional = true)] string start = "";

    /// <summary>Shown while the player types here.</summary>
    [Authored(Optional = true)] Node? whileTyping;

    [Authored(Optional = true)] public bool MultiLine { get; set; }
    /// <summary>A text without line ends is shown in several lines all the same; Enter still submits it.</summary>
    [Authored(Optional = true)] public bool Wraps { get; set; }
    [Authored(Optional = true)] public bool Password { get; set; }
    [Authored(Optional = true)] public bool SelectAllOnFocus { get; set; }

    /// <summary>For numbers. A Japanese input method gives digits in full width, and they become plain ones.</summary>
    [Authored(Optional = true)]
    public bool Digits
    {
        get;
        set
        {
            field = value;
            if (value) Validate = PlainDigit;
        }
    }

    /// <summary>Is tapped by Enter, if it can be.</summary>
    [Authored(Optional = true)] Button? enterTaps;

    /// <summary>The most 16-bit units that fit in.</summary>
    [Authored(Optional = true)] public int Limit { get => editing.Limit; set => editing.Limit = value; }

    /// <summary>Typing has begun.</summary>
    [Authored(Optional = true)] public Calls OnSelect { get; private set; } = new();

    /// <summary>The text has changed, by typing or by code.</summary>
    [Authored(Optional = true)] public Calls<string> OnChange { get; private set; } = new();

    /// <summary>Typing has ended, for whatever reason.</summary>
    [Authored(Optional = true)] public Calls<string> OnEnd { get; private set; } = new();

    /// <summary>Enter was pressed in a field of one line.</summary>
    [Authored(Optional = true)] public Calls<string> OnSubmit { get; private set; } = new();

    public Func<char, char>? Validate { get => editing.Validate; set => editing.Validate = value; }

    public Graphic? Placeholder => placeholder;
    public bool HasFocus => World.Typing == this;
    internal TextEditing Editing => editing;

    public string Value
    {
        get => editing.Text;
        set
        {
            // a screen may write back what has just been typed: the caret stays where the player has put it
            if (value == editing.Text) return;
            var before = editing.Text;
            editing.Set(value ?? "");
            Show();
            if (before != editing.Text) OnChange.Invoke(editing.Text, this);
        }
    }

    protected internal override void OnCreated()
    {
        // what a player types is never read as tags
        text.Markup = false;
        text.Wrap = MultiLine || Wraps;
        resting = text.Node.Area!.AnchoredPosition;
        if (start.Length > 0 && editing.Text.Length == 0) editing.Set(start);
        Show();
    }

    /// <summary>Leaves what is no digit as it is.</summary>
    public static char PlainDigit(char letter) =>
        CharUnicodeInfo.GetDecimalDigitValue(letter) is >= 0 and var digit ? (char)('0' + digit) : letter;

    public void Focus()
    {
        if (HasFocus || !IsInteractable) return;
        World.Typing?.Leave();
        World.Typing = this;
        if (SelectAllOnFocus) editing.SelectAll();
        marks ??= TextMarks.Beside(text, this);
        Show();
        OnSelect.Invoke(this);
    }

    public void SelectAll()
    {
        editing.SelectAll();
        Show();
    }

    /// <summary>Ends typing; a composition that isn't finished is lost.</summary>
    public void Leave()
    {
        if (!HasFocus) return;
        World.Typing = null;
        World.Device.StopTyping();
        editing.Compose("", 0, 0);
        editing.MoveTo(editing.Caret, false);
        Show();
        OnEnd.Invoke(editing.Text, this);
    }

    /// <summary>Of a press, the objects below the pointer have heard before.</summary>
    internal void Hear(InputEvent input)
    {
        var isElsewhere = input is PointerPressed && World.Pointer is { IsDown: true, Pressed: var pressed } && pressed != Node;
        if (isElsewhere || !IsInteractable) Leave();
        else Take(input);
    }

    protected internal override void OnDisabled() => Leave();

    public void OnPointerDown(Pointer pointer)
    {
        if (editing.IsComposing) return;
        editing.MoveTo(PlaceUnder(pointer), select: false);
        Focus();
        Show();
    }

    public void OnBeginDrag(Pointer pointer) { }
    public void OnEndDrag(Pointer pointer) { }

    public void OnDrag(Pointer pointer)
    {
        if (!HasFocus || editing.IsComposing) return;
        editing.MoveTo(PlaceUnder(pointer), select: true);
        Show();
    }

    int PlaceUnder(Pointer pointer)
    {
        var point = pointer.On(text.Node);
        var corner = text.Corner;
        return text.Layout.IndexAt(new Vector2(point.X - corner.X, corner.Y - point.Y), text.Across, text.Node.Area!.Size.X);
    }
}
