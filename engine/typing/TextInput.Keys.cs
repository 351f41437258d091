/*
 * Turns the input that a field hears into edits, then refreshes the view and reports a changed
 * text. Take sorts the events: composed and entered text go to the editing state, and key presses
 * go through TakeKey, which moves the caret, edits, uses the clipboard, submits or hands the focus
 * on. TakeKey leaves the refresh to Take, so its edits show only when it returns there.
 */
using System.Numerics;

namespace Engine;

// What the keyboard and the input method do to the text.
public sealed partial class TextInput
{
    void Take(InputEvent input)
    {
        // Compared again after the edit, so an event that leaves this text as it was, such as a
        // mere caret move, raises no OnChange.
        var before = editing.Text;
        switch (input)
        {
            case TextComposed composed: editing.Compose(composed.Text, composed.Caret, composed.Marked); break;
            case TextEntered entered: Enter(entered.Text); break;
            case KeyPressed key when !editing.IsComposing: TakeKey(key); break;
            // Keys pressed during a composition end here too, without a refresh.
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
            // In "ab\ncd" with the caret at 4, the last line end before it is at 2, so Home goes
            // to 3. On the first line the search gives -1, which becomes 0.
            case "Home": editing.MoveTo(key.Control ? 0 : editing.Text[..editing.Caret].LastIndexOf('\n') + 1, key.Shift); break;
            // The added line end makes the search succeed on the last line too: in "ab\ncd" from 4
            // it finds 5, the text's end.
            case "End": editing.MoveTo(key.Control ? int.MaxValue : (editing.Text + '\n').IndexOf('\n', editing.Caret), key.Shift); break;
            case "Up" or "Down" when text.Wrap: MoveLine(key.Key == "Up" ? -1 : 1, key.Shift); break;
            case "Backspace": editing.Delete(-1); break;
            case "Delete": editing.Delete(1); break;
            case "Enter" when MultiLine: editing.Enter("\n"); break;
            case "Enter":
                // Listeners hear of the submit while the field still has the focus; OnEnd follows
                // from Leave, and the button is tapped last.
                OnSubmit.Invoke(editing.Text, this);
                Leave();
                if (enterTaps is { IsInteractable: true }) enterTaps.Node.Tell<ITapHandler>(button => button.OnPointerClick(World.Pointer));
                break;
            case "Tab": LeadOn(back: key.Shift); break;
            case "Escape": Leave(); break;
            case "A" when key.Control: editing.SelectAll(); break;
            case "C" when key.Control: Copy(); break;
            // Copy runs within the condition: when it refuses, for a password or an empty
            // selection, nothing is deleted.
            case "X" when key.Control && Copy(): editing.Delete(1); break;
            case "V" when key.Control: Enter(World.Device.Clipboard); break;
        }
    }

    /// <summary>To the next field that could be tapped: what lies behind a popup can't. The last one keeps the caret.</summary>
    void LeadOn(bool back)
    {
        var fields = World.Scenes.SelectMany(static scene => scene.Roots).SelectMany(static root => root.FindAllDown<TextInput>());
        if (back) fields = fields.Reverse();
        // Skips this field and those before it in the chosen direction, so the search doesn't wrap
        // round.
        fields.SkipWhile(field => field != this).Skip(1).FirstOrDefault(field => World.Reach(field.Node).Possible)?.Focus();
    }

    // copied cells of a table have tabs between them, for which no font has a sign
    void Enter(string text) => editing.Enter(text.ReplaceLineEndings(MultiLine ? "\n" : "").Replace('\t', ' '));

    bool Copy()
    {
        if (Password || editing.From == editing.To) return false;
        World.Device.Clipboard = editing.Selected;
        return true;
    }

    void MoveLine(int direction, bool select)
    {
        var caret = CaretPlace();
        // Aims at the middle of the neighbouring line: with Y 40 and height 20, down gives 70 and
        // up gives 30. Up from the first line would be negative and is held at 0 below.
        var down = caret.Y + caret.Height * (direction + 0.5f);
        editing.MoveTo(text.Layout.IndexAt(new Vector2(caret.X, MathF.Max(0, down)), text.Across, text.Node.Area!.Size.X), select);
    }
}
