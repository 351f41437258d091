/*
 * Checks the rules by which popups open, wait, close and share their masks, and how errors take
 * precedence over other popups. The tests ask the stage to show or hide something, let the shell
 * settle, and then look at Open for the names in the list, at Masks, and at what the callbacks put
 * into heard. Press answers a popup by its path and PressBack uses the key. Errors share the
 * static BaseController.errorPopupSingleton, which must be false again once they are answered, or
 * later errors would stay silent.
 */
using Duzoru.Controller.Common;
using Duzoru.View.Common;
using Engine;

namespace Tests;

public sealed class PopupTests : IDisposable
{
    readonly ShellWorld shell = new();
    readonly List<string> heard = [];

    public void Dispose() => shell.Dispose();

    StageController Stage => shell.Stage;
    string Open => string.Join(' ', shell.Popups.CurrentPopupList.Select(static popup => popup.Node.Name));

    /// <summary>The masks that stand among the popups, without the one that they are copies of.</summary>
    int Masks => shell.Popups.Node.Children.Count(static child => child.Active && child.Get<PopupBackgroundMask>() != null);

    [Fact]
    public void A_popup_opened_by_the_answer_to_another_takes_its_place()
    {
        Stage.OnShowConfirmPopup("?", () =>
        {
            heard.Add(Open);
            Stage.OnShowOkPopup("!", null, null);
        }, null, () => heard.Add("shown"));
        shell.Settle();
        Press("CommonConfirmPopup/Window/Ok");

        // The answer runs while the question is still in the list, so the new popup is asked for
        // before the old one has left.
        Assert.Equal(["shown", "CommonConfirmPopup"], heard);
        Assert.Equal("CommonOKPopup", Open);
        Assert.Equal(1, Masks);
    }

    [Fact]
    public void Closing_means_declining_or_agreeing_where_nothing_can_be_declined()
    {
        Stage.OnShowConfirmPopup("?", () => heard.Add("yes"), () => heard.Add("no"), null);
        Stage.OnShowOkPopup("!", () => heard.Add("ok"), null);
        shell.Settle();
        Assert.Equal(2, Masks);
        for (var i = 0; i < 2; i++)
        {
            shell.Popups.Popup!.Close();
            shell.Settle();
        }

        // The one on top closes first. The OK popup has nothing to decline, so closing it counts
        // as ok, while the question runs its second callback.
        Assert.Equal(["ok", "no"], heard);
        Assert.Equal(0, Masks);
    }

    /// <summary>Without a mask in between, the screen would flash.</summary>
    [Fact]
    public void The_last_mask_waits_for_the_popup_with_the_servers_answer()
    {
        var isGone = false;
        Stage.OnShowOkPopup("?", null, null);
        shell.Settle();
        Stage.OnHidePopup(shell.Popups.Popup, () => isGone = true);
        while (!isGone) shell.Frames(1);
        // Settle would run on until the mask has gone too, so the test steps by single frames to
        // catch the moment when the popup has left and its mask has not.
        shell.Frames(1);
        Assert.Equal(("", 1), (Open, Masks));
        Stage.OnShowOkPopup("!", null, null);
        // The new popup takes over the mask that was left, so there is still one, not two.
        Assert.Equal(1, Masks);
    }

    [Fact]
    public void What_cannot_be_shown_leaves_nothing_behind()
    {
        // The first popup exists but gets data of the wrong type, and the second has no template.
        // Neither may call back, or the caller would think that it is on the screen.
        Stage.OnShowPopup("CommonOKPopup", "not what it takes", () => heard.Add("shown"));
        Stage.OnShowPopup("NoSuchPopup", () => heard.Add("shown"));
        shell.Settle();

        Assert.Empty(heard);
        Assert.Equal("", Open);
        Assert.Equal(0, Masks);
        Assert.False(IsCovered);
    }

    [Fact]
    public void A_popup_may_be_closed_while_it_comes_while_it_goes_and_after()
    {
        Stage.OnShowOkPopup("?", null, () => heard.Add("shown"));
        shell.Frames(1);
        var popup = shell.Popups.Popup;
        // The popup is only a frame old. It finishes coming in before it goes, which is why
        // "shown" is heard first.
        Stage.OnHidePopup(popup, () => heard.Add("gone"));
        Stage.OnHidePopup(popup, () => Stage.OnHidePopup(popup, () => heard.Add("gone too")));
        shell.Settle();
        // A popup that has already gone still calls back, so a caller may hide it without checking
        // first.
        Stage.OnHidePopup(popup, () => heard.Add("long gone"));
        Assert.Equal(["shown", "gone", "gone too", "long gone"], heard);
        Assert.False(IsCovered);
    }

    [Fact]
    public void All_close_one_after_the_other()
    {
        foreach (var word in (string[])["a", "b", "c"]) Stage.OnShowOkPopup(word, null, null);
        shell.Settle();
        Stage.OnHidePopupAll(() => heard.Add(Open));
        shell.Frames(30);
        // One entry means one call, and its empty text means that the list was already empty by
        // then.
        Assert.Equal([""], heard);
    }

    [Fact]
    public void Errors_about_the_whole_game_come_one_at_a_time_and_nothing_covers_them()
    {
        Stage.OnShowOkPopup("before", null, null);
        shell.Settle();
        EventMask.Instance!.Show(MaskType.Api);
        Stage.OnCommonBackToTopPopup("first");
        Stage.OnShowErrorRetryPopup("second", () => { }, isLock: true);
        Stage.OnShowOkPopup("third", null, null);
        shell.Settle();
        // The first error goes on top of the popup that was there, while neither the second error
        // nor the third popup joins the list. The Api mask is taken away as well, since it would
        // keep the player from pressing Ok.
        Assert.Equal("CommonOKPopup CommonBackToTopPopup", Open);
        Assert.False(EventMask.Instance.IsLoading());

        Press("CommonBackToTopPopup/Window/Ok");
        Assert.Equal("Login", shell.Scenes);
        Assert.False(BaseController.errorPopupSingleton);
    }

    [Fact]
    public void What_failed_for_good_behind_the_retry_question_is_told_after_it()
    {
        Stage.OnShowErrorRetryPopup("again?", () => heard.Add("retried"), isLock: true);
        Stage.OnCommonBackToTopPopup("it is over");
        shell.Settle();
        Press("CommonConfirmPopup/Window/Ok");
        // Pressing Ok on the question would normally retry, but a final error is waiting behind
        // it, so the retry is left out and that error opens instead.
        Assert.Empty(heard);

        Press("CommonBackToTopPopup/Window/Ok");
        Assert.Equal("Login", shell.Scenes);
    }

    [Fact]
    public void A_page_and_what_the_player_must_know_wait_for_each_other()
    {
        // The page comes back empty at once, so the test needs no network.
        PageLoader.Fetch = static (_, _, _) => Task.FromResult(new PageReply(200, "text/html", []));
        Stage.OnShowErrorRetryPopup("again?", static () => { }, isLock: false);
        // The page is asked for while the question is open, so it is held back and opens only
        // after the answer. Below it is the other way round: the error waits until the page is
        // closed.
        Stage.OnShowWebView(BaseController.CommonWebViewPopupWithTitlePartsName, "/news", null, null);
        shell.Settle();
        Assert.Equal("CommonConfirmPopup", Open);
        Press("CommonConfirmPopup/Window/Ok");
        Assert.Equal("CommonWebViewPopupWithTitleParts", Open);

        Stage.OnCommonBackToTopPopup("it is over");
        shell.Settle();
        Assert.Equal("CommonWebViewPopupWithTitleParts", Open);
        Stage.OnHideTopPopup(null);
        shell.Settle();
        Assert.Equal("CommonBackToTopPopup", Open);
    }

    [Fact]
    public void An_error_that_goes_with_its_scene_does_not_silence_the_next()
    {
        Stage.OnTransitionSceneStart("Stage");
        // Two frames in, the change of scene is still under way, so the error opens in the scene
        // that is about to go.
        shell.Frames(2);
        Stage.OnCommonBackToTopPopup("nobody will read this");
        shell.Settle();
        Stage.OnShowErrorRetryPopup("this they will", () => { }, isLock: false);
        shell.Settle();
        // The first error vanished with its scene, unanswered. The second one opens only if that
        // also freed the place for errors.
        Assert.Equal("CommonConfirmPopup", Open);
    }

    [Fact]
    public void The_back_key_answers_a_popup_once_whatever_the_scene_is_and_opens_no_way_past_the_title()
    {
        foreach (var scene in (string[])["Help", "QuestMenuTop"])
        {
            // The controller is fetched anew through Instance, because the scene has changed and
            // Stage belongs to the one from the beginning.
            BaseController.Instance!.OnTransitionSceneStart(scene);
            shell.Settle();
            BaseController.Instance.OnShowOkPopup(scene, () => heard.Add(scene), null);
            shell.Settle();
            PressBack();
            // The second press comes while the popup is closing. It must neither answer again nor
            // take the player out of the scene.
            PressBack();
            shell.Settle();
            Assert.Equal(scene, shell.Scenes);
        }
        Assert.Equal(["Help", "QuestMenuTop"], heard);

        BaseController.Instance!.OnForceUpdatePopup();
        shell.Settle();
        PressBack();
        shell.Settle();
        // On the popup that demands an update the back key counts as the answer and leads to the
        // title, not back into the game.
        Assert.Equal("Login", shell.Scenes);
        Assert.False(BaseController.errorPopupSingleton);
    }

    static bool IsCovered => EventMask.Instance!.Node.FindAllDown<Image>().Any(static image => image.Enabled && image.Node.Name == "Scene");

    void PressBack()
    {
        shell.World.Inputs.Enqueue(new KeyPressed("Escape"));
        shell.Frames(1);
    }

    void Press(string path)
    {
        // The click goes straight to the node's handler and not through a place on the screen, so
        // masks don't stop it. If the popup is not open, Find gives nothing and the test fails
        // here.
        shell.Popups.Node.Find(path)!.Tell<ITapHandler>(handler => handler.OnPointerClick(shell.World.Pointer));
        shell.Settle();
    }
}
