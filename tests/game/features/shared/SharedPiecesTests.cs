/*
 * Covers small shared rules: wording of time spans, the swipe of a cover row, the lines of a
 * present receipt and the sorting of shop products. The swipe test feeds pointer input frame by
 * frame into a TestWorld, and the receipt test needs a GameWorld; the others call plain functions.
 */
using System.Numerics;
using Duzoru.Config;
using Duzoru.ControllerExtension.PresentBox;
using Duzoru.Data.PresentBox;
using Duzoru.Model.PresentBox;
using Duzoru.View.Common;
using Engine;
using Zephan.Purchase;

namespace Tests;

public class SharedPiecesTests
{
    /// <summary>
    /// Spans are cut down, not rounded: 5:59:59 is five hours. The second wording has no seconds,
    /// so 30 seconds read as 0 minutes, and the third calls anything under a minute online and
    /// stops at 99 days. Negative spans count as zero.
    /// </summary>
    [Theory]
    [InlineData("1.05:00:00", "あと1日", "残り1日", "1日前")]
    [InlineData("05:59:59", "あと5時間", "残り5時間", "5時間前")]
    [InlineData("00:59:59", "あと59分", "残り59分", "59分前")]
    [InlineData("00:00:30", "あと30秒", "残り0分", "ログイン中")]
    [InlineData("-00:05:30", "あと0秒", "残り0分", "ログイン中")]
    [InlineData("400.00:00:00", "あと400日", "残り400日", "99日前")]
    public void A_span_is_told_in_its_largest_whole_unit(string written, string left, string remaining, string lastAccess)
    {
        // Parsing with the invariant culture keeps the test independent of the machine's regional
        // settings.
        var span = TimeSpan.Parse(written, System.Globalization.CultureInfo.InvariantCulture);
        Assert.Equal((left, remaining, lastAccess), (SpanWords.Left.Of(span), SpanWords.Remaining.Of(span), SpanWords.LastAccess.Of(span)));
    }

    [Fact]
    public void A_short_flick_brings_the_next_cover_and_a_finger_that_rests_brings_none()
    {
        var test = new TestWorld();
        var flow = test.Canvas.Box("Row", 0, 0, 750, 300).Add<CoverFlow>();
        flow.Fill("inertia", true);
        flow.Show(test.Canvas.Box("Cover", 0, 500, 100, 100), 5, static (_, _) => { }, first: 2);
        // The rounds share one row, so each starts from the cover the last one left: 2 to 3, back
        // to 2, then unchanged. The last round has the same movement as the first and differs just
        // in the twenty frames of rest before release.
        foreach (var (way, framesAtRest, front) in new[] { (-10, 0, 3), (10, 0, 2), (-10, 20, 2) })
        {
            test.Do(new PointerPressed(new Vector2(375, 150)));
            for (var i = 1; i <= 3; i++) test.Do(new PointerMoved(new Vector2(375 + way * i, 150)));
            for (var i = 0; i < framesAtRest; i++) test.Do();
            test.Do(new PointerReleased(new Vector2(375 + way * 3, 150)));
            // These frames let the row settle before its front cover is read.
            for (var i = 0; i < 30; i++) test.Do();
            Assert.Equal(front, flow.Current);
        }
    }

    [Fact]
    public void The_lines_of_a_receipt_name_what_came_however_new_the_others_in_the_box_are()
    {
        using var game = new GameWorld();
        // These two must not appear: held is still in the box, and expired is passed as expired.
        var (held, expired) = (Present(2, ObjectType.FreeCoin, 5), new PresentBoxDataModel(Present(4, ObjectType.Money, 7)));
        List<PresentBoxDataModel> asked =
        [
            new(Present(1, ObjectType.Money, 1000)), new(held), new(Present(3, ObjectType.CurrentCoin, 30)), expired,
            new(Present(5, ObjectType.Money, 200)), new(Present(6, (ObjectType)77, 1)),
        ];
        // Amounts of one type are added up, 1000 + 200, while the 7 of the expired present stay
        // out. Present 99 is in the box but was not asked for, so it has no effect. Type 77 has no
        // name, and its line keeps just the amount.
        var lines = PresentBoxControllerExtention.CreateGainItemNameList(asked, [Present(99, ObjectType.Money, 1), held], [expired]);
        Assert.Equal(["ゴールド ×1,200", "クリスタル ×30", " ×1"], lines);

        static PresentBoxDataRecord Present(int id, ObjectType type, int num) =>
            new() { presentDataId = id, objectType = (int)type, num = num };
    }

    /// <summary>
    /// In mode 0 a consumable has no campaign whatever its limit; otherwise a limit of 0 means
    /// first purchase and a higher one a count. An unknown mode returns the value Exception instead
    /// of throwing.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 3, GameLibProductSaleType.CampaignNone)]
    [InlineData(0, 0, 3, GameLibProductSaleType.CountLimited)]
    [InlineData(0, 0, 0, GameLibProductSaleType.FirstLimited)]
    [InlineData(2, 1, 0, GameLibProductSaleType.Increase)]
    [InlineData(5, 1, 0, GameLibProductSaleType.CampaignNone)]
    [InlineData(6, 0, 0, GameLibProductSaleType.PriceDownLimited)]
    [InlineData(3, 1, 0, GameLibProductSaleType.Exception)]
    public void A_product_is_sorted_by_its_campaign(int mode, int consumable, int limit, GameLibProductSaleType sort) =>
        Assert.Equal(sort, PurchaseGameLibProductManager.GetProductSaleType(mode, consumable, limit));
}
