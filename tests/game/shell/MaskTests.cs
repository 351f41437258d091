/*
 * Checks what covers the screen while something is awaited, and how backgrounds replace each
 * other. EventMask keeps a switch for each kind of mask and one loading icon for those that wait.
 * The stage's Await uses that icon and gives up after a time, and BackCanvas holds the old page
 * until the new one has come in.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.View.Common;
using Engine;

namespace Tests;

public sealed class MaskTests : IDisposable
{
    readonly ShellWorld shell = new();

    public void Dispose() => shell.Dispose();

    [Fact]
    public void Masks_are_switches_and_the_icon_stays_while_any_waits()
    {
        var mask = EventMask.Instance!;
        mask.Show(MaskType.Scene);
        // The scene mask brings no loading icon, so it doesn't count as loading, not even at the
        // end, when it is still on.
        Assert.False(mask.IsLoading());

        mask.Show(MaskType.Api);
        mask.Show(MaskType.Api);
        mask.Show(MaskType.Transition);
        // Api was shown twice, but one Hide is enough. The icon stays only because Transition
        // still waits.
        mask.Hide(MaskType.Api);
        Assert.True(mask.LoadingIcon.IsLoading);
        mask.Hide(MaskType.Transition);
        Assert.False(mask.LoadingIcon.IsLoading);
        // the icon still fades
        Assert.True(mask.IsLoading());
        shell.Settle();
        Assert.False(mask.IsLoading());
    }

    [Fact]
    public void A_picture_that_does_not_come_covers_the_screen_at_once_but_not_for_long_and_opens_once()
    {
        Action<Sprite?>? arrive = null;
        var opened = new List<Sprite?>();
        shell.Stage.Run(shell.Stage.Await(Load, opened.Add));
        Assert.True(EventMask.Instance!.LoadingIcon.IsLoading);
        shell.Frames(150);
        Assert.Empty(opened);

        // The limit lies between 150 and 170 frames. After it the callback gets null, so whoever
        // waits can go on without a picture.
        shell.Frames(20);
        Assert.Equal([null], opened);
        Assert.False(EventMask.Instance.IsLoading());
        // The picture comes after the wait was given up, and must not call back a second time.
        arrive!(new Sprite(new Texture("late", new(8, 8), static _ => null!)));
        Assert.Single(opened);

        IEnumerator Load(Action<Sprite?> found)
        {
            arrive = found;
            while (true) yield return null;
        }
    }

    [Fact]
    public void Backgrounds_follow_each_other_even_when_one_is_hurried()
    {
        var back = BackCanvas.Instance!;
        var heard = new List<string>();
        Node Page(string name)
        {
            var page = new Node(name);
            page.MakeArea();
            // The graph of the real scene page gives the test page the animations by which it
            // comes and goes.
            page.Add<Animator>().Graph = shell.Template("ScenePage").Get<Animator>()!.Graph;
            return page;
        }
        string Shown() => string.Join(' ', back.Node.Children.Select(static page => page.Name));

        back.Add(Page("Wood"), () => heard.Add("wood"));
        Assert.Equal("DefaultBackground Wood", Shown());
        // Lake comes while Wood is still moving in, so Wood is dropped and its callback never
        // runs.
        back.Add(Page("Lake"), () => heard.Add("lake"));
        shell.Settle();
        Assert.Equal("Lake", Shown());

        back.Add(Page("Lake(Clone)"), () => heard.Add("again"));
        // Null takes the last page away and leaves the canvas empty, but it still calls back.
        back.Add(null, () => heard.Add("none"));
        shell.Settle();
        Assert.Equal("", Shown());
        Assert.Equal(["lake", "again", "none"], heard);
    }
}
