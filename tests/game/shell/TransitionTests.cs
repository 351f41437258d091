/*
 * Follows BaseController from scene to scene in a ShellWorld: the order of events, wishes that are
 * dropped or fail, the way back and the mask over the screen. Each test asks for a transition,
 * lets frames pass until it has settled, then reads the scenes present, the history and the event
 * list. Enter and Back go through BaseController.Instance, since the controller in charge changes
 * with each scene.
 */
using Duzoru.Controller.Common;
using Duzoru.View.Common;
using Engine;

namespace Tests;

public sealed class TransitionTests : IDisposable
{
    readonly ShellWorld shell = new();

    public void Dispose() => shell.Dispose();

    static bool IsWaiting => EventMask.Instance!.IsLoading();

    [Fact]
    public void The_next_scene_comes_before_the_old_one_goes_and_is_told_what_it_begins_with()
    {
        shell.Stage.OnTransitionSceneStart<StageController>("Stage", new StageController.InitialData("hello"),
            () => shell.Events.Add("entered"), BaseController.TransitionTime);
        Assert.True(IsWaiting);
        shell.Settle();

        // Both controllers write to the same list: "leaving" and "destroyed" are the old one's,
        // the rest the new one's or the callback's.
        Assert.Equal(["leaving", "created", "destroyed", "given hello", "entered", "started"], shell.Events);
        Assert.Equal("Stage", shell.Scenes);
        Assert.False(IsWaiting);
    }

    [Fact]
    public void An_error_that_a_scene_tells_in_its_last_frames_does_not_silence_those_of_the_next()
    {
        // Kept in a variable, because shell.Stage would fail to cast as soon as CardMenu's
        // controller takes over.
        var leaving = shell.Stage;
        leaving.OnTransitionSceneStart("CardMenu");
        // Complains in each frame the old controller lives, so the last popup comes as late as
        // possible; the static flag must still end false.
        while (leaving.IsAlive())
        {
            leaving.OnShowErrorRetryPopup("つながりません", static () => { }, isLock: false);
            shell.Frames(1);
        }
        Assert.False(BaseController.errorPopupSingleton);
    }

    [Fact]
    public void A_second_wish_while_one_is_on_its_way_is_dropped()
    {
        shell.Stage.OnTransitionSceneStart("CardMenu");
        shell.Frames(3);
        shell.Stage.OnTransitionSceneStart("DeckTop");
        shell.Settle();

        Assert.Equal("CardMenu", shell.Scenes);
        Assert.Equal("Stage CardMenu", shell.History);
    }

    [Theory]
    [InlineData("")]
    [InlineData("NoSuchScene")]
    [InlineData("Broken")]
    public void A_scene_that_cannot_come_leaves_the_player_where_they_were(string name)
    {
        // An empty name, an unknown one, and one that is known but throws while being built must
        // all end alike.
        shell.Stage.OnTransitionSceneStart(name);
        shell.Settle();

        Assert.Equal("Stage", shell.Scenes);
        Assert.Equal("Stage", shell.History);
        Assert.False(IsWaiting);
        Assert.True(shell.Stage.IsTopOfPopup("CommonOKPopup"));

        // With the popup closed, the next wish is heard: a failed transition doesn't block later
        // ones.
        shell.Stage.OnHideTopPopup(null);
        shell.Settle();
        shell.Stage.OnTransitionSceneStart("CardMenu");
        shell.Settle();
        Assert.Equal("CardMenu", shell.Scenes);
    }

    [Fact]
    public void The_way_back_skips_scenes_that_nobody_comes_back_to_and_ends_with_a_question()
    {
        shell.Stage.UpdateCurrentInitialData(new StageController.InitialData("as I was"));
        foreach (var scene in (string[])["GachaEvent", "GachaAnimation", "GachaOnceResult"]) Enter(scene);

        // From GachaOnceResult the way back passes over GachaAnimation to GachaEvent.
        Back();
        Assert.Equal("Stage GachaEvent", shell.History);
        Back();
        Assert.Contains("given as I was", shell.Events);
        Assert.Equal("Stage", shell.History);

        Back();
        Assert.Equal("Stage", shell.Scenes);
        Assert.True(shell.Stage.IsTopOfPopup("CommonConfirmPopup"));
    }

    [Fact]
    public void The_history_keeps_the_last_ten()
    {
        // With Stage that makes twelve entries; the ten kept are those of i = 1 to 10, and the
        // last is CardMenu.
        for (var i = 0; i < 11; i++) Enter(i % 2 == 0 ? "CardMenu" : "DeckTop");
        Assert.Equal(10, BaseController.queueDatas.Count);
        Assert.Equal("CardMenu", BaseController.queueDatas[^1].scene);
        Assert.DoesNotContain("Stage", shell.History);
    }

    void Enter(string scene)
    {
        BaseController.Instance!.OnTransitionSceneStart(scene);
        shell.Settle();
    }

    void Back()
    {
        BaseController.Instance!.OnTransitionSceneBackStart();
        shell.Settle();
    }

    [Fact]
    public void A_mask_that_a_scene_raised_for_itself_goes_with_it()
    {
        var mask = EventMask.Instance!;
        mask.Show(MaskType.Scene);
        // ToList fixes the images now, while the mask is up; a lazy query would look only after
        // the transition and find none enabled.
        var raised = mask.Node.FindAllDown<Engine.Image>().Where(static image => image is { Enabled: true, CatchesTaps: true }).ToList();
        shell.Stage.OnTransitionSceneStart("Stage");
        shell.Settle();
        Assert.False(Assert.Single(raised).Enabled);
    }
}
