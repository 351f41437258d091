/*
 * Checks how a tap on a button becomes calls on the handlers at the stage's node, and how the
 * pager works out its page numbers. Make builds a button under Canvas, and Press queues a press
 * and a release with a chosen number of frames between them. Listener writes what it hears into
 * StageController.Events, which the tests read back through shell.Events. Dispose ends the
 * ShellWorld that a test has used.
 */
using System.Numerics;
using Duzoru.EventHandler.Common;
using Duzoru.View.Common;
using Engine;

namespace Tests;

public sealed class ButtonTests : IDisposable
{
    readonly ShellWorld shell = new();

    public void Dispose() => shell.Dispose();

    interface IClicked { void Click(); }

    interface IPressed { void Press(); }

    sealed class Tile : BaseButton<IClicked, IPressed>
    {
        public override void ExecuteClick(IClicked controller) => controller.Click();
        public override void ExecutePress(IPressed controller) => controller.Press();
    }

    sealed class Plain : BaseButton<IClicked>
    {
        public override void Execute(IClicked controller) => controller.Click();
    }

    sealed class Grumpy : Component, IClicked
    {
        public void Click() => throw new InvalidOperationException("not now");
    }

    sealed class Listener : Component, IClicked, IPressed
    {
        public void Click() => StageController.Events.Add("click");
        public void Press() => StageController.Events.Add("press");
    }

    [Fact]
    public void A_tap_reaches_all_on_the_controllers_object_that_understand_it()
    {
        // Grumpy goes on first and throws at a click, so the listener hears it only if one
        // handler's exception doesn't stop the others.
        shell.Stage.Node.Add<Grumpy>();
        var listener = shell.Stage.Node.Add<Listener>();
        var button = Make<Plain>();
        Press(button, 1);
        button.Get<Button>()!.Interactable = false;
        Press(button, 1);
        button.Get<Button>()!.Interactable = true;
        listener.Enabled = false;
        Press(button, 1);
        // Three taps give one click: the second met a button that is not interactable, the third a
        // disabled listener.
        Assert.Equal(["click"], shell.Events);
    }

    [Theory]
    [InlineData(4, "click")]
    [InlineData(14, "press")]
    public void A_resting_finger_presses_and_a_short_one_clicks(int frames, string heard)
    {
        shell.Stage.Node.Add<Listener>();
        Press(Make<Tile>(), frames);
        Assert.Equal([heard], shell.Events);
    }

    /// <summary>
    /// Buttons that lead nowhere stay silent: page 2 of 3 offers 1 1 3 3, but page 1 only 2 3. With
    /// 0 pages the text still says 1 / 1.
    /// </summary>
    [Theory]
    [InlineData(0, 1, "1 / 1", "")]
    [InlineData(3, 1, "1 / 3", "2 3")]
    [InlineData(3, 2, "2 / 3", "1 1 3 3")]
    [InlineData(3, 3, "3 / 3", "1 2")]
    public void A_pager_offers_the_pages_that_there_are(int pages, int page, string text, string offered)
    {
        var turner = shell.Stage.Node.Add<Turner>();
        var node = shell.Template("Pager").Copy(Canvas);
        var pager = node.Get<PagingPartsView>()!;
        pager.SetData(pages, isSkipButton: true, page, isInputText: false);
        foreach (var button in node.FindAllDown<PagingButton>()) button.OnPointerClick(shell.World.Pointer);

        Assert.Equal(text, node.Find("Place/Page")!.Get<Text>()!.Content);
        Assert.Equal(offered, string.Join(' ', turner.Pages));

        turner.Pages.Clear();
        // Numbers are brought into range, 0 to 1 and 99 to the last page, while "two" and the
        // empty text change nothing, so four entries give two pages.
        foreach (var typed in (string[])["0", "99", "two", ""]) pager.OnPagingValueChange(typed);
        Assert.Equal([1, Math.Max(pages, 1)], turner.Pages);
    }

    sealed class Turner : Component, IPagingEventHandler
    {
        public List<int> Pages { get; } = [];
        public void ChangePage(int page) => Pages.Add(page);
    }

    Node Canvas => shell.Stage.Scene!.Roots[0].Find("Main")!;

    Node Make<T>() where T : Component, new()
    {
        var node = Canvas.AddChild("Button");
        node.Area!.SizeDelta = new Vector2(200, 80);
        node.Add<Image>();
        node.Add<Button>();
        node.Add<T>();
        return node;
    }

    void Press(Node button, int frames)
    {
        // The press aims at the middle of the screen, so a button has to lie there to be hit.
        shell.Frames(1);
        var at = shell.World.ScreenSize / 2;
        shell.World.Inputs.Enqueue(new PointerPressed(at));
        shell.Frames(frames);
        shell.World.Inputs.Enqueue(new PointerReleased(at));
        shell.Frames(1);
    }
}
