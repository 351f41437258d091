using System.Numerics;

namespace Engine;

/// <summary>
/// A field to type in. What an input method composes is shown in place at once; while it composes, Enter, the arrows
/// and all other keys are its own.
/// </summary>
public sealed class TextInput : Control, IPressHandler, IDragHandler
{
    readonly TextEditing editing = new();
    TextMarks? marks;
    float restingX;
    long touched = -1;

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

    /// <summary>The most 16-bit units that fit in; 0 for any number.</summary>
    [Authored(Optional = true)] public int Limit { get => editing.Limit; set => editing.Limit = value; }

    /// <summary>The text has changed, by typing or by code.</summary>
    [Authored(Optional = true)] public Calls<string> OnChange { get; private set; } = new();

    /// <summary>Typing has ended, for whatever reason.</summary>
    [Authored(Optional = true)] public Calls<string> OnEnd { get; private set; } = new();

    /// <summary>Enter was pressed in a field of one line.</summary>
    [Authored(Optional = true)] public Calls<string> OnSubmit { get; private set; } = new();

    public Func<string, int, char, char>? Validate { get => editing.Validate; set => editing.Validate = value; }

    public Graphic? Placeholder => placeholder;
    public bool HasFocus => World.Typing == this;
    internal TextEditing Editing => editing;

    public string Value
    {
        get => editing.Text;
        set
        {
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
        restingX = text.Node.Area!.AnchoredPosition.X;
        if (start.Length > 0 && editing.Text.Length == 0) editing.Set(start);
        Show();
    }

    public void Focus()
    {
        if (HasFocus || !IsInteractable) return;
        World.Typing?.Leave();
        World.Typing = this;
        if (SelectAllOnFocus) editing.SelectAll();
        marks ??= TextMarks.Beside(text, this);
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

    protected internal override void OnFrame()
    {
        if (!HasFocus) return;
        foreach (var input in World.Happened)
        {
            if (input is PointerPressed && touched != World.Frame || !IsInteractable) Leave();
            if (!HasFocus) return;
            Take(input);
        }
    }

    protected internal override void OnDisabled() => Leave();

    void Take(InputEvent input)
    {
        var before = editing.Text;
        switch (input)
        {
            case TextComposed composed: editing.Compose(composed.Text, composed.Caret, composed.Marked); break;
            case TextEntered entered: editing.Enter(MultiLine ? entered.Text : entered.Text.ReplaceLineEndings("")); break;
            case KeyPressed key when !editing.IsComposing: TakeKey(key); break;
            default: return;
        }
        Show();
        if (before != editing.Text) OnChange.Invoke(editing.Text, this);
    }

    void TakeKey(KeyPressed key)
    {
        switch (key.Key)
        {
            case "Left": editing.Step(-1, key.Shift); break;
            case "Right": editing.Step(1, key.Shift); break;
            case "Home": editing.MoveTo(0, key.Shift); break;
            case "End": editing.MoveTo(editing.Text.Length, key.Shift); break;
            case "Up" or "Down" when text.Wrap: MoveLine(key.Key == "Up" ? -1 : 1, key.Shift); break;
            case "Backspace": editing.Delete(-1); break;
            case "Delete": editing.Delete(1); break;
            case "Enter" when MultiLine: editing.Enter("\n"); break;
            case "Enter":
                OnSubmit.Invoke(editing.Text, this);
                Leave();
                break;
            case "Escape": Leave(); break;
            case "A" when key.Control: editing.SelectAll(); break;
            case "C" when key.Control: Copy(); break;
            case "X" when key.Control && Copy(): editing.Delete(1); break;
            case "V" when key.Control:
                var pasted = World.Device.Clipboard.ReplaceLineEndings("\n");
                editing.Enter(MultiLine ? pasted : pasted.Replace("\n", "", StringComparison.Ordinal));
                break;
        }
    }

    bool Copy()
    {
        if (Password || editing.From == editing.To) return false;
        World.Device.Clipboard = editing.Selected;
        return true;
    }

    void MoveLine(int direction, bool select)
    {
        var caret = CaretPlace();
        var down = caret.Y + caret.Height * (direction + 0.5f);
        editing.MoveTo(text.Layout.IndexAt(new Vector2(caret.X, MathF.Max(0, down)), text.Across, text.Node.Area!.Size.X), select);
    }

    public void OnPointerDown(Pointer pointer)
    {
        touched = World.Frame;
        var entered = !HasFocus;
        Focus();
        if (entered && SelectAllOnFocus || editing.IsComposing) return;
        editing.MoveTo(PlaceUnder(pointer), select: false);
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

    /// <summary>In the text's own layout: from its upper left corner, y downwards.</summary>
    internal Rect CaretPlace() => text.Layout.Caret(editing.ShownCaret, text.Across, text.Node.Area!.Size.X);

    void Show()
    {
        text.Content = Password ? new string('●', editing.Shown.Length) : editing.Shown;
        if (placeholder != null) placeholder.Enabled = editing.Shown.Length == 0;
        if (!text.Wrap) KeepCaretInSight();
        if (whileTyping != null) whileTyping.Active = HasFocus;
        if (HasFocus) PlaceCandidates();
        if (marks.IsAlive()) marks.Restart();
    }

    /// <summary>A line longer than its field slides under it.</summary>
    void KeepCaretInSight()
    {
        var area = text.Node.Area!;
        var width = area.Size.X;
        var caret = CaretPlace().X;
        var shift = area.AnchoredPosition.X - restingX;
        if (caret + shift > width) shift = width - caret;
        if (caret + shift < 0) shift = -caret;
        if (text.PreferredWidth <= width) shift = 0;
        area.AnchoredPosition = area.AnchoredPosition with { X = restingX + shift };
    }

    /// <summary>The input method opens its list of candidates at the caret.</summary>
    void PlaceCandidates()
    {
        var caret = CaretPlace();
        var corner = text.Corner;
        var hits = new HitTest(World);
        var low = hits.OnScreen(text.Node, new Vector2(corner.X + caret.X, corner.Y - caret.Top));
        var high = hits.OnScreen(text.Node, new Vector2(corner.X + caret.X, corner.Y - caret.Y));
        if (low is { } from && high is { } to) World.Device.StartTyping(Rect.Between(from, to));
    }
}
