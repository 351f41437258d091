/*
 * Checks the visible parts of the game: tweens, camera shake, sliding panels, animation events,
 * the object pool and a counted text field. The tests build nodes in a GameWorld, attach the
 * component, start it and advance time with Frames before they look at positions and callbacks.
 * Authored members are filled through AuthoredMember before the component joins its node. The
 * small text parsers at the end need no world.
 */
using System.Numerics;
using Duzoru.Util;
using Duzoru.Util.Extensions;
using Engine;
using LumoCommon.Core.Common;
using LumoCommon.View;

namespace Tests;

public class ViewTests
{
    /// <summary>
    /// Single throws unless TweenView has exactly one authored member, so adding another one there
    /// breaks this helper.
    /// </summary>
    static TweenView Make(GameWorld game, params TweenView.TweenItem[] items)
    {
        var view = new TweenView();
        AuthoredMember.Of(typeof(TweenView)).Single().Set(view, items.ToList());
        game.Scene.Add("View").Add(view);
        return view;
    }

    static TweenView.Vector3TweenValue From(float from, float to) => new() { enabled = true, from = new(from, 0, 0), to = new(to, 0, 0) };

    [Fact]
    public void Movements_play_by_name_and_call_the_next()
    {
        using var game = new GameWorld();
        var done = new List<string>();
        // Three frames are enough to finish one tween of 0.2 but not the one that it starts, so
        // the two callbacks can be told apart.
        var show = new TweenView.TweenItem { name = "Show", position = From(0, 10), duration = 0.2f, nextTween = "Rest" };
        var rest = new TweenView.TweenItem { name = "Rest", duration = 0.2f };
        show.onCopmlete.Add(() => done.Add("show"));
        rest.onCopmlete.Add(() => done.Add("rest"));
        var view = Make(game, show, rest);

        // Names without a tween, the empty one included, are ignored; the list of callbacks below
        // would show it otherwise.
        view.Play("unknown");
        view.Play("");
        view.Play("Show");
        game.Frames(3);
        Assert.Equal(10, view.Node.Position.X);
        Assert.Equal(["show"], done);
        game.Frames(3);
        Assert.Equal(["show", "rest"], done);

        // Play is called twice so that one Stop has to end whatever both calls started: the node
        // stays put and no callback is added to the two.
        view.Play("Show");
        view.Play("Show");
        game.Frames(1);
        view.Stop();
        var place = view.Node.Position;
        game.Frames(5);
        Assert.Equal(place, view.Node.Position);
        Assert.Equal(2, done.Count);
    }

    [Fact]
    public void Shaking_twice_ends_where_it_began()
    {
        using var game = new GameWorld();
        var target = game.Scene.Add("Camera");
        target.Position = new Vector3(1, 2, 3);
        var view = target.Add<CameraEffectView>();
        var ended = 0;
        view.CameraShakePlay(0.3f, 5, callBack: () => ended++);
        game.Frames(1);
        Assert.NotEqual(new Vector3(1, 2, 3), target.Position);
        // The second shake starts while the target is displaced. It must return to the place from
        // before the first shake, not to the one it found, and both callbacks must have run.
        view.CameraShakePlay(0.3f, 5, count: 1, callBack: () => ended++);
        game.Frames(10);
        Assert.Equal((2, new Vector3(1, 2, 3)), (ended, target.Position));
    }

    [Fact]
    public void A_panel_slides_in_and_its_action_runs_once()
    {
        using var game = new GameWorld();
        var panel = game.Canvas.AddChild("Panel");
        var area = panel.Area!;
        area.AnchoredPosition = new Vector2(100, 50);
        // Concealing moves X by 1024, from 100 to 1124, and returns what is needed to find the way
        // back.
        var param = area.ElementsConceal();
        Assert.Equal(new Vector2(1124, 50), area.AnchoredPosition);
        // Concealing with the returned value must not shift the area again or lose the resting
        // place. Below, the same value is used to conceal it in the middle of its entry, and the
        // second entry still ends at 100.
        area.ElementsConceal(param);
        var entered = 0;
        area.ElementsEnter(param, () => entered++);
        game.Frames(3);
        area.ElementsConceal(param);
        area.ElementsEnter(param, () => entered++);
        game.Frames(10);
        Assert.Equal((1, new Vector2(100, 50)), (entered, area.AnchoredPosition));
        Assert.Null(panel.Get<Group>());
    }

    sealed class Receiver : Component, IAnimationEventReceiver
    {
        public readonly List<string> Heard = [];
        public void OnAnimationEvent(string eventName) => Heard.Add(eventName);
    }

    [Fact]
    public void Clip_events_reach_the_nearest_view()
    {
        using var game = new GameWorld();
        var outer = game.Scene.Add("Outer").Add<Receiver>();
        var inner = outer.Node.AddChild("Inner").Add<Receiver>();
        // The relay's own node has no receiver, so the event climbs to Inner and stops there;
        // Outer doesn't hear it.
        inner.Node.AddChild("Animated").Add<AnimationEventRelay>().SendEvent("Hit");
        // A receiver on the relay's own node counts as the nearest.
        outer.Node.Add<AnimationEventRelay>().SendEvent("Own");
        Assert.Equal(["Hit"], inner.Heard);
        Assert.Equal(["Own"], outer.Heard);
    }

    [Fact]
    public void The_pool_gives_back_what_is_free_and_forgets_what_died()
    {
        using var game = new GameWorld();
        var template = new Node("Effect");
        var pool = ObjectPool.Instance;
        var first = pool.GetSceneObject(template, null);
        // The first object is still in use here, so the pool has to make another.
        Assert.NotSame(first, pool.GetSceneObject(template, null));
        pool.ReleaseSceneObject(first, null);
        Assert.Same(first, pool.GetSceneObject(template, null));
        // The object is destroyed while it is handed out, and the pool must not return it as a
        // dead node.
        first.DestroyNow();
        Assert.True(pool.GetSceneObject(template, null).IsAlive());
    }

    [Fact]
    public void Small_texts_and_tiles()
    {
        var surface = RegexUtil.ParseFurnitureSurface("{(1,2:3,4)}{(5,6:7,8)}");
        Assert.Equal([Duzoru.Util.Tuple.Create(new TilePoint(1, 2), new TilePoint(3, 4)),
            Duzoru.Util.Tuple.Create(new TilePoint(5, 6), new TilePoint(7, 8))], surface);
        // The verbatim string holds a backslash and a letter, twice, not real line breaks; the
        // four characters become one newline.
        Assert.Equal("\nab", RegexUtil.ReplaceNewLine(@"\r\nab"));
        Assert.Equal("宮崎", MemberNameCharacterCodeCorrector.MemberNameCorrect("宮\uFA11"));
    }

    [Fact]
    public void A_counted_field_tells_when_its_text_leaves_the_limits()
    {
        using var game = new GameWorld();
        var node = game.Canvas.AddChild("Field");
        var (shown, count) = (node.AddChild("Text").Add<Text>(), node.AddChild("Count").Add<Text>());
        var typed = new TextInput();
        Fill(typed, "text", shown);
        node.Add(typed);
        var field = new TextCountInputField();
        Fill(field, "inputField", typed);
        Fill(field, "countText", count);
        var told = new List<string>();
        // The listeners are added before the field joins the node, so the first report can't be
        // missed.
        field.onCharacterLimitOver.Add(text => told.Add($"over {text.Length}"));
        field.onCharacterLimitUnder.Add(text => told.Add($"under {text.Length}"));
        node.Add(field);
        field.SetMaxCharacterLimit(10);
        game.Frames(1);
        field.Text = new string('あ', 10);
        field.Text = new string('あ', 11);
        // The empty text is reported as over with length 0, so it lies outside the limits too; 10
        // is still inside and 11 is not.
        Assert.Equal(["over 0", "under 10", "over 11"], told);
        Assert.Equal("<color=#f32570>11</color>/10", count.Content);
        field.Text = new string('あ', 200);
        // Text beyond the limit is kept so that the player can see the excess, but it is cut at
        // 110, which is 100 above the limit of 10.
        Assert.Equal(110, field.Text.Length);

        static void Fill(object owner, string name, object value) =>
            AuthoredMember.Of(owner.GetType()).First(member => member.Name == name).Set(owner, value);
    }
}
