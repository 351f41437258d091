/*
 * Checks the page windows of a bulletin board by listing them from page 1 to the last; an empty
 * board still has one page.
 */
using Duzoru.View.Bbs.Common;

namespace Tests.Features.Bbs;

public class BbsPagingTests
{
    /// <summary>
    /// With 45 replies the numbers run to 46. The first page reaches back 20 from there, to 26, and
    /// the next ones continue below it.
    /// </summary>
    [Theory]
    [InlineData(0, "1-1")]
    [InlineData(20, "1-21")]
    [InlineData(21, "2-22 1-1")]
    [InlineData(45, "26-46 6-25 1-5")]
    public void Replies_are_paged_from_the_newest_with_a_place_for_the_opening_post(int newest, string windows) =>
        Assert.Equal(windows, Pages(newest, BbsPaging.ReplyWindow));

    [Theory]
    [InlineData(0, "0-0")]
    [InlineData(20, "0-20")]
    [InlineData(41, "0-20 20-40 40-41")]
    public void No_page_of_threads_reaches_past_the_last(int count, string windows) =>
        Assert.Equal(windows, Pages(count, BbsPaging.ThreadWindow));

    static string Pages(int count, Func<int, int, (int Min, int Max)> window) => string.Join(' ',
        Enumerable.Range(1, BbsPaging.LastPage(count)).Select(page => window(count, page)).Select(static one => $"{one.Min}-{one.Max}"));
}
