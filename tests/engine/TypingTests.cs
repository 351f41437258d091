/*
 * Plays keyboard, input method, clipboard and pointer events to text fields and checks value,
 * caret, focus and scrolling. Field builds an input with its background and child text; the
 * overload that makes its own TestWorld also gives it the focus. Do queues events and runs a
 * single step, so the events of one call are handled in order within the same frame. Tests then
 * compare Value, which is what was really entered, with Shown, which includes an unfinished
 * composition.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class TypingTests
{
    static (TestWorld Test, TextInput Input) Field(Action<TextInput>? set = null)
    {
        var test = new TestWorld();
        var input = Field(test, 0, set);
        input.Focus();
        return (test, input);
    }

    /// <summary>
    /// Leaves the focus alone, so a test can place several fields, y units from the middle of the
    /// canvas.
    /// </summary>
    static TextInput Field(TestWorld test, float y, Action<TextInput>? set = null)
    {
        var node = test.Canvas.AddChild("Field");
        (node.Area!.SizeDelta, node.Area.AnchoredPosition) = (new Vector2(300, 60), new Vector2(0, y));
        node.Add<Image>();
        var text = node.AddChild("Text");
        text.Area!.SizeDelta = new Vector2(280, 40);
        var shown = text.Add<Text>();
        var input = new TextInput();
        // The child text is assigned through the authored member, found by name; First throws if
        // there is none. This and set come before node.Add, so that the input joins the node fully
        // set up.
        AuthoredMember.Of(typeof(TextInput)).First(member => member.Name == "text").Set(input, shown);
        set?.Invoke(input);
        node.Add(input);
        return input;
    }

    static string Shown(TextInput input) => input.Node.Children[0].Get<Text>()!.Content;

    static void Do(TestWorld test, params InputEvent[] events)
    {
        foreach (var input in events) test.World.Inputs.Enqueue(input);
        test.World.Step(0.03f);
    }

    [Fact]
    public void Lines_beyond_the_height_of_a_field_follow_the_caret()
    {
        var (test, input) = Field(field => field.MultiLine = true);
        var area = input.Node.Children[0].Area!;
        Do(test, new TextEntered("一\n二\n三\n四"));
        // The text moves up just far enough for the bottom of the caret's line to meet the lower
        // edge of the area.
        Assert.Equal(input.CaretPlace().Top - area.Size.Y, area.AnchoredPosition.Y, 0.01f);
        Assert.True(area.AnchoredPosition.Y > 0);
        Do(test, new KeyPressed("Home", Control: true));
        Assert.Equal(0, area.AnchoredPosition.Y);
    }

    [Fact]
    public void Home_and_end_lead_to_the_ends_of_the_line_and_with_control_to_those_of_the_text()
    {
        var (test, input) = Field(field => field.MultiLine = true);
        // Typing leaves the caret at the end of the third line, and Up takes it to the second,
        // where a and b are then put around 三四.
        Do(test, new TextEntered("一二\n三四\n五六"), new KeyPressed("Up"));
        Do(test, new KeyPressed("Home"), new TextEntered("a"), new KeyPressed("End"), new TextEntered("b"));
        Do(test, new KeyPressed("Home", Control: true), new TextEntered("c"), new KeyPressed("End", Control: true), new TextEntered("d"));
        Assert.Equal("c一二\na三四b\n五六d", input.Value);
    }

    [Fact]
    public void The_end_of_a_line_much_longer_than_its_field_is_in_sight()
    {
        var (test, input) = Field();
        var (text, area) = (input.Node.Children[0].Get<Text>()!, input.Node.Children[0].Area!);
        Do(test, new TextEntered(new string('あ', 60)));
        // The right edge of the letters, shifted by the scrolling, must meet that of the area.
        Assert.Equal(area.Rect.Right, text.Bounds!.Value.Right + area.AnchoredPosition.X, 0.1f);
    }

    [Fact]
    public void A_composition_is_shown_in_place_and_keeps_enter_and_arrows_to_itself()
    {
        var (test, input) = Field();
        var log = new List<string>();
        input.OnSubmit.Add(text => log.Add($"submit {text}"));
        input.OnChange.Add(text => log.Add($"change {text}"));
        // Setting Value from code is also told to OnChange, which is why the log begins with 前後.
        input.Value = "前後";
        // Puts the caret between the two letters, so that the composition has text on both sides.
        Do(test, new KeyPressed("Left"));
        var device = (QuietDevice)test.World.Device;
        // TypingAt is where the device is told that typing takes place; it is null once the field
        // has lost the focus.
        var before = device.TypingAt!.Value.X;

        Do(test, new TextComposed("かんじ", 3));
        Assert.Equal("前かんじ後", Shown(input));
        Assert.True(device.TypingAt!.Value.X > before + 40, "the candidates follow the caret");
        // While something is composed, these keys neither submit, move nor delete.
        Do(test, new KeyPressed("Enter"), new KeyPressed("Left"), new KeyPressed("Backspace"));
        Assert.Equal("前かんじ後", Shown(input));
        // The empty composition takes かんじ away before the final text comes in, so OnChange hears
        // of one change and never of the draft.
        Do(test, new TextComposed("", 0), new TextEntered("漢字"));
        Assert.Equal("前漢字後", input.Value);
        Do(test, new KeyPressed("Enter"));
        Assert.Equal(["change 前後", "change 前漢字後", "submit 前漢字後"], log);
        Assert.False(input.HasFocus);
        Assert.Null(device.TypingAt);
    }

    [Fact]
    public void Limits_selection_and_clipboard_respect_whole_letters()
    {
        var (test, input) = Field(field => field.Limit = 5);
        // The limit counts 16-bit units: あ, 😀 and い take 1 + 2 + 1 = 4. The second 😀 would make 6,
        // and entry stops there, although う alone would still fit.
        Do(test, new TextEntered("あ😀い😀う"));
        Assert.Equal("あ😀い", input.Value);
        // Two steps to the left select い and the whole 😀, three units in all.
        Do(test, new KeyPressed("Left", Shift: true), new KeyPressed("Left", Shift: true), new KeyPressed("X", Control: true));
        Assert.Equal(("あ", "😀い"), (input.Value, test.World.Device.Clipboard));
        // The first paste brings back four units; the second begins with 😀, which has no room, and
        // adds nothing.
        Do(test, new KeyPressed("V", Control: true), new KeyPressed("V", Control: true));
        Assert.Equal("あ😀い", input.Value);
        // The selection is replaced, so its room counts as free and five letters go in.
        Do(test, new KeyPressed("A", Control: true), new TextEntered("abcdefg"));
        Assert.Equal("abcde", input.Value);
    }

    [Fact]
    public void A_whole_book_in_the_clipboard_is_read_only_as_far_as_there_is_room()
    {
        var asked = 0;
        var (test, input) = Field(field => field.Validate = letter =>
        {
            asked++;
            return letter;
        });
        test.World.Device.Clipboard = "本\t文\n" + new string('あ', 200_000);
        Do(test, new KeyPressed("V", Control: true));
        // In a field of one line, the tab turns into a space and the line break is dropped.
        Assert.StartsWith("本 文あ", input.Value, StringComparison.Ordinal);
        Assert.Equal(input.Limit, input.Value.Length);
        // Counts the calls of Validate: the work must depend on the limit and not on the 200,000
        // letters in the clipboard.
        Assert.InRange(asked, 1, 2 * input.Limit);
    }

    [Fact]
    public void Each_character_can_be_refused_or_replaced()
    {
        // Validate returns the character to insert, and '\0' refuses it.
        var (test, input) =
            Field(field => field.Validate = character => character == '<' ? '\0' : char.ToUpperInvariant(character));
        Do(test, new TextEntered("a<b>"));
        Assert.Equal("AB>", input.Value);
    }

    [Fact]
    public void Typing_ends_with_a_tap_elsewhere()
    {
        var (test, input) = Field();
        string? ended = null;
        input.OnEnd.Add(text => ended = text);
        // The middle of the screen lies on the field, so this tap keeps the focus.
        Do(test, new PointerPressed(new Vector2(375, 667)), new PointerReleased(new Vector2(375, 667)), new TextEntered("あ"));
        Assert.True(input.HasFocus);
        // The press alone ends typing, without a release; OnEnd is given the final value.
        Do(test, new PointerPressed(new Vector2(10, 10)));
        Assert.Equal("あ", ended);
    }

    [Fact]
    public void Tab_leads_to_the_next_field_in_sight_and_the_last_keeps_the_caret()
    {
        var (test, id) = Field();
        var (hidden, password) = (Field(test, -100), Field(test, -200));
        // Added after the hidden field and at the same place, so its image lies over that field
        // and Tab passes it by.
        var cover = test.Canvas.AddChild("Cover");
        (cover.Area!.SizeDelta, cover.Area.AnchoredPosition) = (new Vector2(300, 60), new Vector2(0, -100));
        cover.Add<Image>();
        // The second Tab finds no further field: the caret stays, and 密 joins 秘 in the password.
        Do(test, new TextEntered("ID"), new KeyPressed("Tab"), new TextEntered("秘"), new KeyPressed("Tab"), new TextEntered("密"));
        Assert.Equal(("ID", "", "秘密"), (id.Value, hidden.Value, password.Value));
        Do(test, new KeyPressed("Tab", Shift: true), new TextComposed("あ", 1), new KeyPressed("Tab"));
        Assert.True(id.HasFocus, "while it composes, Tab is the input method's");
    }

    [Fact]
    public void A_tap_within_one_frame_can_lead_to_a_field()
    {
        var (test, input) = Field();
        // Field gave the focus; it is taken away so that only the button can bring it back.
        input.Leave();
        var button = test.Canvas.AddChild("Button");
        (button.Area!.SizeDelta, button.Area.AnchoredPosition) = (new Vector2(300, 60), new Vector2(0, 200));
        button.Add<Image>();
        button.Add<Button>().OnClick.Add(input.Focus);
        var at = new Vector2(375, 867);
        // The click moves the focus while the queue is being handled, so the letter behind it in
        // the same frame already reaches the field.
        Do(test, new PointerPressed(at), new PointerReleased(at), new TextEntered("あ"));
        Assert.Equal("あ", input.Value);
    }
}
