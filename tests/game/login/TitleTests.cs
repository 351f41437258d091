/*
 * Checks when a tap on the title screen starts a login. The title is copied from its template into
 * the shell's scene, and a Logins component on the stage node counts the calls that reach it as
 * ILoginEventHandler.
 */
using Duzoru.EventHandler.Login;
using Duzoru.View.Login;
using Engine;

namespace Tests;

public sealed class TitleTests : IDisposable
{
    readonly ShellWorld shell = new();

    public void Dispose() => shell.Dispose();

    [Fact]
    public void Only_a_title_that_invites_to_it_begins_a_login()
    {
        var logins = shell.Stage.Node.Add<Logins>();
        var title = shell.Template("TitleScreen").Copy(shell.Stage.Scene!.Roots[0].Find("Main")!).Get<LoginParts>()!;
        Tap();
        title.SetView(isSplash: false, "1.0.0", playerId: 7);
        shell.Frames(50);
        // Covers both the tap before SetView and the frames after it: neither may start a login.
        Assert.Equal(0, logins.Count);
        Tap();
        Assert.Equal(1, logins.Count);

        title.SetTouchDisable();
        Tap();
        // the tips come, and the title makes room for them
        title.HidePoster();
        Tap();
        Assert.Equal(1, logins.Count);
    }

    sealed class Logins : Component, ILoginEventHandler
    {
        public int Count { get; private set; }
        public void ExecuteLogin() => Count++;
    }

    void Tap()
    {
        // Press and release go into separate frames, so the input is seen as two steps.
        var at = shell.World.ScreenSize / 2;
        shell.Frames(1);
        shell.World.Inputs.Enqueue(new PointerPressed(at));
        shell.Frames(1);
        shell.World.Inputs.Enqueue(new PointerReleased(at));
        shell.Frames(1);
    }
}
