/*
 * Checks which objects hear of presses, drags, hovering and the wheel, and in what order. Small
 * listener components write their node's name and the event into one shared list. Listen adds such
 * a component and hands it the list; Heard returns what has gathered and empties it, so each check
 * sees only what came since the last. Touches go through the input queue of the test world, a
 * frame at a time.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class PointerTests
{
    readonly TestWorld test = new();
    readonly List<string> heard = [];

    abstract class Listener : Component
    {
        /// <summary>
        /// Set by Listen. A listener added in another way has no list and throws at its first
        /// event.
        /// </summary>
        public List<string> Heard = null!;
        protected void Say(string what) => Heard.Add($"{Node.Name} {what}");
    }

    sealed class Key : Listener, IPressHandler, IReleaseHandler, ITapHandler
    {
        public void OnPointerDown(Pointer pointer) => Say("down");
        public void OnPointerUp(Pointer pointer) => Say("up");
        public void OnPointerClick(Pointer pointer) => Say("click");
    }

    sealed class Hover : Listener, IEnterHandler, IExitHandler
    {
        public void OnPointerEnter(Pointer pointer) => Say("enter");
        public void OnPointerExit(Pointer pointer) => Say("exit");
    }

    sealed class Sheet : Listener, IDragHandler, IScrollHandler
    {
        public void OnBeginDrag(Pointer pointer) => Say("begin");
        public void OnDrag(Pointer pointer) => Say("drag");
        public void OnEndDrag(Pointer pointer) => Say("end");
        public void OnScroll(Pointer pointer) => Say($"wheel {pointer.Wheel.Y}");
    }

    T Listen<T>(Node node) where T : Listener, new()
    {
        var listener = node.Add<T>();
        listener.Heard = heard;
        // Returned so that the caller can switch the listener off.
        return listener;
    }

    string Heard()
    {
        var text = string.Join(", ", heard);
        heard.Clear();
        return text;
    }

    [Fact]
    public void Taps_reach_what_lies_in_front()
    {
        var back = test.Canvas.Box("Back", 0, 0, 400, 400);
        Listen<Key>(back);
        var window = test.Canvas.Box("Window", 100, 100, 200, 200, image: false);
        var clip = window.Add<Clip>();
        // Front reaches from 50 to 250, the window only from 100 to 300. So 80 is on Front but cut
        // off by the clip, and 120 is inside both.
        var front = window.Box("Front", -50, 0, 200, 200);
        // The label lies over Front, but its listener is off, so the tap goes on to the parent.
        Listen<Key>(front.Box("Label", 0, 0, 200, 200)).Enabled = false;
        Listen<Key>(front);
        var veil = test.Canvas.Box("Veil", 0, 0, 400, 400).Get<Image>()!;
        (veil.Color, veil.Enabled) = (Color.Clear, false);
        var group = window.Add<Group>();
        // A root of its own with its own canvas, put into the scene only by a later case, so that
        // order alone decides between the two canvases.
        var over = new Node("Over");
        over.MakeArea();
        over.Add<Canvas>().Order = -1;

        (string Case, Action Change, float X, string Expected)[] table =
        [
            ("in front, through a label", () => { }, 120, "Front"),
            ("cut off by the window", () => { }, 80, "Back"),
            ("not cut off", () => clip.Enabled = false, 80, "Front"),
            ("the group lets taps through", () => group.CatchesTaps = false, 120, "Back"),
            ("it catches them again", () => group.CatchesTaps = true, 120, "Front"),
            ("something unseen covers all", () => veil.Enabled = true, 120, ""),
            ("the unseen doesn't catch", () => veil.CatchesTaps = false, 120, "Front"),
            ("a canvas of a lower order lies behind",
                () => { test.Scene.Add(over); Listen<Key>(over.Box("Low", 0, 0, 400, 400)); }, 120, "Front"),
            ("and of a higher one in front", () => over.Get<Canvas>()!.Order = 1, 120, "Low"),
        ];
        foreach (var (name, change, x, expected) in table)
        {
            // Each change stays for the cases after it: the clip, once off, is never switched on
            // again.
            change();
            test.Tap(x, 150);
            Assert.Equal((name, expected == "" ? "" : $"{expected} down, {expected} up, {expected} click"), (name, Heard()));
        }
    }

    [Fact]
    public void A_drag_takes_the_finger_from_the_button_to_the_list()
    {
        var list = test.Canvas.Box("List", 0, 0, 400, 400);
        Listen<Sheet>(list);
        var row = list.Box("Row", 0, 0, 400, 100);
        Listen<Key>(row);

        // Five units still count as a tap. In the next drag the first move is 20: the row hears up
        // without a click, and that same move both begins the drag and counts as one.
        test.Drag(new Vector2(50, 50), new Vector2(55, 50), 1);
        Assert.Equal("Row down, Row up, Row click", Heard());
        test.Drag(new Vector2(50, 50), new Vector2(50, 90), 2);
        Assert.Equal("Row down, Row up, List begin, List drag, List drag, List end", Heard());
        // The row has no handler for the wheel, so the list that holds it hears it.
        test.Do(new WheelTurned(new Vector2(50, 50), new Vector2(0, -2)));
        Assert.Equal("List wheel -2", Heard());
    }

    [Fact]
    public void The_pressed_object_hears_of_the_release_wherever_it_happens()
    {
        var key = test.Canvas.Box("Key", 100, 100, 100, 100);
        Listen<Hover>(key);
        Listen<Key>(key);
        Listen<Hover>(key.Box("Label", 0, 0, 50, 100));

        // The first move already ends at 210, outside the key, which reaches to 200. The key still
        // hears the release, but no click, and the label tells of entering and leaving before its
        // parent does.
        test.Drag(new Vector2(120, 150), new Vector2(300, 150), 2);
        Assert.Equal("Label enter, Key enter, Key down, Label exit, Key exit, Key up", Heard());

        // it shrinks under the finger, which stays where it is
        test.Do(new PointerPressed(new Vector2(102, 150)));
        // Shrunk around its centre at 150, the key now begins at 105, so the finger at 102 is
        // outside. As it hasn't moved, the release still counts as a click.
        key.Scale = new Vector3(0.9f);
        test.Do(new PointerReleased(new Vector2(102, 150)));
        Assert.EndsWith("Key up, Key click", Heard(), StringComparison.Ordinal);
        Assert.Equal(new Vector3(0.9f), key.Scale);
    }

    [Fact]
    public void A_press_whose_release_was_lost_taps_nothing()
    {
        Listen<Key>(test.Canvas.Box("Key", 0, 0, 100, 100));
        var at = new Vector2(50);
        // The second press ends the first with an up and no click, so only the last pair taps.
        test.Do(new PointerPressed(at), new PointerPressed(at), new PointerReleased(at));
        Assert.Equal("Key down, Key up, Key down, Key up, Key click", Heard());

        test.Do(new PointerPressed(at));
        // Suspending the world ends a press in the same way.
        test.World.Suspend(true);
        Assert.Equal("Key down, Key up", Heard());
    }

    /// <summary>
    /// Only the first row is swallowed: soon after the first tap, close to it, and on a question
    /// with two buttons. The others are heard because the tap is 90 away, comes after 0.6 seconds,
    /// or meets a single button.
    /// </summary>
    [Theory]
    [InlineData(0.3f, 10, true, false)]
    [InlineData(0.3f, 90, true, true)]
    [InlineData(0.6f, 0, true, true)]
    [InlineData(0.3f, 0, false, true)]
    public void The_second_half_of_a_double_click_does_not_answer_what_has_come_to_the_front(
        float seconds, float further, bool asks, bool isHeard)
    {
        test.Canvas.Box("Behind", 0, 0, 400, 400);
        test.Tap(100, 100);
        var question = test.Canvas.Box("Question", 0, 0, 400, 400);
        // Yes covers 50 to 250, so the second tap hits it both at 100 and at 190.
        var yes = question.Box("Yes", 50, 50, 200, 200);
        yes.Add<Button>();
        Listen<Key>(yes);
        if (asks) question.Box("No", 300, 50, 50, 50).Add<Button>();
        // Names what has come to the front before time moves on, so that the seconds count from
        // here.
        test.World.Pointer.Interrupt(question);
        test.World.Step(seconds);
        test.Tap(100 + further, 100);
        Assert.Equal(isHeard ? "Yes down, Yes up, Yes click" : "", Heard());
    }

    [Fact]
    public void Says_what_is_in_the_way_of_a_finger()
    {
        var button = test.Canvas.Box("Button", 100, 100, 200, 100);
        button.Add<Button>();
        button.Box("Label", 50, 20, 100, 60).Get<Image>()!.CatchesTaps = false;
        test.World.Step(0);

        // The label catches nothing itself, but a finger on it lands on the button that holds it.
        Assert.True(test.World.Reach(button.Children[0]).Possible);
        var badge = test.Canvas.Box("Badge", 150, 100, 100, 100);
        var free = test.World.Reach(button);
        // The badge hides 150 to 250 over the whole height, so the point offered has to lie in one
        // of the strips beside it.
        Assert.True(free.At is { X: > 100 and < 150 or > 250 and < 300 });
        // Grown around its centre, the badge spans 0 to 400 and leaves no part of the button free.
        badge.Area!.SizeDelta = new Vector2(400);
        Assert.Equal((false, badge), (test.World.Reach(button).Possible, test.World.Reach(button).CoveredBy));
        // With the badge gone, the switch is the only reason left to report.
        badge.Active = false;
        button.Get<Button>()!.Interactable = false;
        Assert.Equal("Canvas/Button is switched off", test.World.Reach(button).Why);
    }
}
