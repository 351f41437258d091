/*
 * Tries small widgets on the Stage scene's canvas: numbers drawn with pictures, grid spacing,
 * banner strips and fading badges. Simple ones are built node by node, with their fields filled
 * before they join a node; strips are copied from the content's template. Whatever moves by itself
 * is watched by letting frames of 0.05 pass and noting what shows.
 */
using System.Numerics;
using Duzoru.Model.Banner;
using Duzoru.View.Common;
using Engine;

namespace Tests;

public sealed class WidgetTests : IDisposable
{
    readonly ShellWorld shell = new();

    public void Dispose() => shell.Dispose();

    Node Canvas => shell.Stage.Scene!.Roots[0].Find("Main")!;

    /// <summary>
    /// Short numbers get leading zeros, long ones keep their last four digits, larger ones are cut
    /// to the most allowed, and negative ones become 0.
    /// </summary>
    [Theory]
    [InlineData(42, 9999, "0042")]
    [InlineData(12345, int.MaxValue, "2345")]
    [InlineData(1234, 999, "0999")]
    [InlineData(-5, 100, "0000")]
    public void Numbers_are_written_with_pictures(int value, int most, string shown)
    {
        var node = Canvas.AddChild("Number");
        var font = node.AddChild("Font");
        // The digit's place among the children picks its picture, and the sprite's name lets the
        // shown number be read back.
        for (var digit = 0; digit < 10; digit++)
            font.AddChild("Digit").Add<Image>().Sprite = new Sprite(new Texture($"{digit}", new(8, 8), static _ => null!));
        // ToList makes the four places once; each further pass over the query would add four more
        // nodes.
        var places = Enumerable.Range(0, 4).Select(_ => node.AddChild("Place").Add<Image>()).ToList();
        var view = new UITextView();
        view.Fill("FontContainer", font);
        node.Add(view);
        view.Notify(value, most);
        Assert.Equal(shown, string.Concat(places.Select(static place => place.Sprite!.Name)));
    }

    /// <summary>
    /// Three cells of 200 fit into 700, and the 100 left over makes two gaps of 50. In 300 only one
    /// column fits, so there is no gap to widen.
    /// </summary>
    [Theory]
    [InlineData(700, true, 50)]
    [InlineData(700, false, 10)]
    [InlineData(300, true, 10)]
    public void Columns_spread_over_the_room(float width, bool fit, float spacing)
    {
        var node = Canvas.AddChild("Grid");
        node.Area!.SizeDelta = new Vector2(width, 100);
        var grid = node.Add<Grid>();
        (grid.Cell, grid.Spacing) = (new(200, 50), new(10, 10));
        var spread = new GridLayoutSpacingExpansion();
        spread.Fill("horizontalFit", fit);
        node.Add(spread);
        shell.Frames(1);
        Assert.Equal(new Vector2(spacing, 10), grid.Spacing);
    }

    [Fact]
    public void Banners_turn_by_themselves_and_begin_again()
    {
        var strip = shell.Template("BannerStrip").Copy(Canvas);
        var pages = strip.Find("Pages")!;
        Assert.False(pages.Active);
        // An empty list leaves the pages hidden.
        strip.Get<CommonBannerParts>()!.SetData([], CommonBannerParts.BannerSize.LSize);
        shell.Settle();
        Assert.False(pages.Active);

        strip.Get<CommonBannerParts>()!.SetData(Enumerable.Range(1, 3).Select(static id =>
            new BannerDataModel(new() { bannerMstId = id, resourceName = "home_banner_fire" })), CommonBannerParts.BannerSize.LSize);
        shell.Settle();
        var seen = new List<int>();
        for (var i = 0; i < 5; i++)
        {
            // Three pages lie at 0, 0.5 and 1, so doubling gives the page number. The 60 frames
            // between looks make 3 seconds, enough for one turn.
            seen.Add((int)MathF.Round(pages.Get<ScrollSnapSelector>()!.Position.X * 2));
            shell.Frames(60);
        }
        Assert.Equal([0, 1, 2, 0, 1], seen);
    }

    [Fact]
    public void A_strip_of_cards_has_a_page_for_each_though_no_picture_comes()
    {
        var strip = shell.Template("BannerStrip").Copy(Canvas);
        strip.Get<CommonBannerParts>()!.SetCardData(
            [new(new() { id = 1, series = 4 }), new(new() { id = 2, series = 5 })], CommonBannerParts.BannerSize.SSize);
        shell.Settle();
        Assert.Equal([4, 5], strip.FindAllDown<CommonBannerDetailParts>().Select(static page => page.seriesMstId));
    }

    [Fact]
    public void Marks_in_one_place_take_turns()
    {
        var group = new BadgeFadeGroup();
        var badges = Enumerable.Range(0, 2).Select(_ =>
        {
            var badge = new BadgeFade();
            var node = Canvas.AddChild("Badge");
            badge.Fill("image", node.Add<Image>());
            badge.Fill("speed", 0.1f);
            node.Add(badge);
            return badge;
        }).ToArray();
        group.Fill("badgeList", badges);
        Canvas.AddChild("Badges").Add(group);
        var seen = "";
        for (var i = 0; i < 30; i++)
        {
            shell.Frames(1);
            var shown = string.Concat(badges.Select(static badge => badge.Get<Image>()!.Color.A > 0 ? "1" : "0"));
            // Notes a state only when it differs from the last one noted, and passes over moments
            // when both are hidden. Both visible at once would be noted as "11" and fail the test.
            if (!seen.EndsWith(shown, StringComparison.Ordinal) && shown != "00") seen += " " + shown;
        }
        Assert.StartsWith(" 10 01 10", seen);
    }
}
