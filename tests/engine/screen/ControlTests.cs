/*
 * Checks buttons, toggles, sliders and drop-downs by touching them as a player would. Each test
 * builds its controls on the canvas of a test world, sends presses, moves and releases, and steps
 * frames so that the controls can answer. Callbacks write into the shared list heard, whose
 * content and order are then compared.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class ControlTests
{
    readonly TestWorld test = new();
    readonly List<object> heard = [];

    void Frames(int count)
    {
        // Five frames of 1/30 are a sixth of a second, enough for the button to finish shrinking
        // or growing.
        for (var i = 0; i < count; i++) test.World.Step(1 / 30f);
    }

    [Fact]
    public void Buttons_shrink_under_the_finger_and_click_only_while_switched_on()
    {
        var panel = test.Canvas.Box("Panel", 0, 0, 400, 400);
        var group = panel.Add<Group>();
        var button = panel.Box("Button", 0, 0, 200, 80).Add<Button>();
        button.OnClick.Add(() => heard.Add("click"));
        // A scale other than 1 shows that the button shrinks by a share of its own size: 2 * 0.95
        // = 1.9.
        button.Node.Scale = new Vector3(2);

        test.Do(new PointerPressed(new Vector2(100, 40)));
        Frames(5);
        Assert.Equal(1.9f, button.Node.Scale.X, 0.001f);
        test.Do(new PointerReleased(new Vector2(100, 40)));
        Frames(5);
        Assert.Equal(2, button.Node.Scale.X);
        Assert.Equal(["click"], heard);

        // A group that is switched off stops the click, not the shrinking.
        group.Interactable = false;
        test.Do(new PointerPressed(new Vector2(100, 40)));
        Frames(5);
        Assert.Equal(1.9f, button.Node.Scale.X, 0.001f);
        // a popup that closes under the finger comes back with buttons of full size
        panel.Active = false;
        test.Do(new PointerReleased(new Vector2(100, 40)));
        panel.Active = true;
        // No frame runs after the panel returns, so the full size must already stand.
        Assert.Equal(2, button.Node.Scale.X);
        Assert.Equal(["click"], heard);
    }

    [Fact]
    public void One_toggle_of_a_group_is_on()
    {
        var row = test.Canvas.Box("Row", 0, 0, 300, 100);
        var group = row.Add<ToggleGroup>();
        var toggles = Enumerable.Range(0, 3).Select(i => row.Box($"{i}", i * 100, 0, 100, 100).Add<Toggle>()).ToArray();
        toggles[0].On = true;
        // The listeners come after the first toggle is set, so that change isn't heard.
        foreach (var toggle in toggles) toggle.OnChange.Add(on => heard.Add($"{toggle.Node.Name} {on}"));

        test.Tap(250, 50);
        // The second tap hits the toggle that is on. Without AllowNone it stays on and tells
        // nothing; with it, the same tap leaves none selected.
        test.Tap(250, 50);
        Assert.Equal(["0 False", "2 True"], heard);
        group.AllowNone = true;
        test.Tap(250, 50);
        Assert.Null(group.Selected);
    }

    [Fact]
    public void Sliders_keep_their_limits_and_tell_when_they_are_let_go()
    {
        // Value is set before Max, and 7 must still stand once the slider is on the canvas.
        var slider = new Slider { Value = 7, Max = 10, Whole = true };
        slider.OnChange.Add(value => heard.Add(value));
        slider.OnRelease.Add(value => heard.Add($"let go at {value}"));
        test.Canvas.Box("Rail", 100, 100, 200, 20).Add(slider);
        Assert.Equal(7, slider.Value);

        // The rail runs from 100 to 300, so the press at 200 gives 5. The moves to 550 and 900
        // both lie past the end: 10 is told once, and the release counts although it is off the
        // rail.
        test.Drag(new Vector2(200, 110), new Vector2(900, 300), 2);
        slider.Value = -3;
        Assert.Equal([5f, 10f, "let go at 10", 0f], heard);
        slider.Interactable = false;
        test.Drag(new Vector2(200, 110), new Vector2(300, 110), 2);
        Assert.Equal(4, heard.Count);
    }

    [Fact]
    public void A_drop_down_opens_in_front_and_closes_with_a_choice_or_a_tap_beside()
    {
        var node = test.Canvas.Box("Sort", 100, 600, 300, 60);
        var label = node.Box("Label", 0, 0, 300, 60, image: false).Add<Text>();
        var list = node.Box("List", 0, -300, 300, 300);
        var content = list.Box("Content", 0, 0, 300, 0, image: false);
        content.Add<Column>();
        content.Add<Fitter>().Height = true;
        var entry = content.Box("Entry", 0, 0, 300, 50);
        entry.Add<Toggle>();
        entry.Box("Text", 0, 0, 300, 50, image: false).Add<Text>();
        list.Active = false;
        var view = new ScrollView();
        view.Fill(nameof(ScrollView.Content), content);
        list.Add(view);
        var sort = new DropDown();
        // The fields are filled before the component joins the node, as they would be when loaded.
        sort.Fill("label", label);
        sort.Fill("list", view);
        node.Add(sort);
        sort.SetOptions(["new", "strong", "cheap"]);
        sort.OnChange.Add(value => heard.Add(value));
        // it comes later in the tree, and would lie over the list
        test.Canvas.Box("Over", 0, 0, 750, 600);

        test.Tap(200, 630);
        Frames(1);
        // three entries of 50 begin just below
        test.Tap(200, 600 - 6 - 75);
        Assert.Equal((1, "strong", false), (sort.Value, label.Content, sort.IsOpen));

        test.Tap(200, 630);
        Assert.True(sort.IsOpen);
        // A tap beside closes the list without a choice, so heard keeps its single entry.
        test.Tap(700, 1000);
        Assert.False(sort.IsOpen);
        Assert.Equal([1], heard);
    }
}
