/*
 * Checks how tips are drawn by their rates, and that the loading screens and the small loading
 * sign clean up after themselves. Dice takes the place of the random generator, so a draw is known
 * beforehand. The screen tests call Show and Hide more often than needed and then count the
 * callbacks and the nodes that are left.
 */
using Duzoru.Data.Mst;
using Duzoru.Model.Tips;
using Duzoru.View.Common;
using LumoCommon.Core.Extension;
using LumoCommon.Core.Local;

namespace Tests;

public sealed class LoadingTests : IDisposable
{
    readonly ShellWorld shell = new();

    public void Dispose() => shell.Dispose();

    sealed class Dice(int value) : Random(0)
    {
        /// <summary>
        /// Like a real generator it stays below maxValue: a 7 turns into the highest number
        /// allowed.
        /// </summary>
        public override int Next(int maxValue) => Math.Min(value, maxValue - 1);
    }

    /// <summary>
    /// The rates add up to the bounds 3, 8 and 10, and a draw that equals a bound still belongs to
    /// that tip: 3 gives tip 0, 4 to 8 tip 1, 9 and above tip 2. Without tips the result is null.
    /// </summary>
    [Theory]
    [InlineData("3 5 2", "0 3 4 8 9 10", "0 0 1 1 2 2")]
    [InlineData("0 0", "0 7", "0 0")]
    [InlineData("0 4", "0 1", "0 1")]
    [InlineData("", "0", "none")]
    public void Tips_with_higher_rates_come_more_often(string rates, string draws, string chosen)
    {
        var tips = rates.Split(' ', StringSplitOptions.RemoveEmptyEntries)
            .Select(static (rate, id) => new TipsMstModel(new() { tipsMstId = id, rate = rate[0] - '0' })).ToList();
        var found = draws.Split(' ').Select(draw =>
        {
            IEnumerableExtension.Generator = new Dice(draw == "10" ? 10 : draw[0] - '0');
            return LoadingScreenView.Draw(tips)?.TipsMstId.ToString(System.Globalization.CultureInfo.InvariantCulture) ?? "none";
        });
        Assert.Equal(chosen, string.Join(' ', found));
    }

    [Fact]
    public void A_loading_screen_leaves_nothing_behind_however_often_it_was_shown()
    {
        Rdb.Instance.Store(typeof(TipsMstRecord),
            new[] { new TipsMstRecord { tipsMstId = 1, type = 3, title = "tip", tips = "words", resourceName = "common_pico_wink" } });
        var screen = LoadingScreenView.Instance!;
        var root = screen.Node.Find("Loading")!;
        var hidden = 0;
        // Hiding a screen that this test has not shown yet must still call back, or whoever waits
        // for it would hang.
        screen.Hide(() => hidden++);
        shell.Frames(2);

        screen.Show(TipsType.Quest);
        screen.Show(TipsType.Quest);
        shell.Settle();
        Assert.Equal("ModalMaskParts BackgroundParts TipsViewParts", string.Join(' ', root.Children.Select(static part => part.Name)));
        screen.Hide(() => hidden++);
        // After three frames the screen is still on its way out when the next Hide comes, and both
        // callbacks must run.
        shell.Frames(3);
        screen.Hide(() => hidden++);
        shell.Settle();
        Assert.Equal((3, 0), (hidden, root.Children.Count));

        var tips = shell.Template("LoadingTipsView").Copy(shell.Stage.Scene!.Roots[0].Find("Main")!);
        var view = tips.Get<LoadingTipsView>()!;
        view.Show(TipsType.All);
        view.Show(TipsType.All);
        shell.Settle();
        // The second Show must not add a second page beside the first.
        Assert.Single(tips.Find("Main/Pages/Content")!.Children);
        view.Hide(() => hidden++);
        shell.Settle();
        Assert.Equal((4, "Main"), (hidden, string.Join(' ', tips.Children.Select(static part => part.Name))));
        Assert.Empty(tips.Find("Main/Pages/Content")!.Children);
    }

    [Fact]
    public void A_picture_that_comes_at_once_needs_no_sign_that_it_is_awaited()
    {
        var parts = shell.Template("MiniLoading").Copy(shell.Stage.Scene!.Roots[0].Find("Main")!).Get<MiniLoadingParts>()!;
        parts.Init();
        parts.StartLoading();
        shell.Frames(4);
        parts.EndLoading(null);
        // Eight frames have passed since the start, enough for the spinner as the second half
        // shows, so EndLoading must have called off the one still due.
        shell.Frames(4);
        Assert.False(parts.Node.Find("Spinner")!.Active);
        parts.StartLoading();
        shell.Frames(8);
        Assert.True(parts.Node.Find("Spinner")!.Active);
    }
}
