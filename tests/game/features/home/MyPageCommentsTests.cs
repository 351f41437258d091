/*
 * Checks which comment lines are chosen for news, touches, pauses and introductions. All tests
 * draw on one table, whose rows get their position as id, and compare the ids that come back.
 */
using Duzoru.Data.Mst;
using Duzoru.Model.MyPage;

namespace Tests.Features.Home;

public class MyPageCommentsTests
{
    /// <summary>By their ids, from 1.</summary>
    static readonly MyPageCommentMstRecord[] rows =
    [
        .. new (int Type, int Member, int Priority, int Area)[]
        {
            (3, 0, 5, 0), (3, 0, 1, 0), (4, 0, 2, 0), (6, 0, 5, 0), (17, 0, 0, 301), (17, 0, 9, 302),
            (5, 7, 0, 0), (5, 0, 0, 0), (5, 8, 0, 0), (7, 7, 0, 0), (10, 0, 0, 0), (11, 0, 0, 0), (13, 0, 0, 0), (8, 19, 0, 0),
        }.Select(static (row, i) => new MyPageCommentMstRecord
        {
            myPageCommentMstId = i + 1, type = row.Type, qiraMemberMstId = row.Member, priority = row.Priority, objectId = row.Area,
        }),
    ];

    /// <summary>
    /// One line per type is said, the one of highest priority: 1 beats 2. The order of types is
    /// neither that of the request nor numeric, and row 5 falls out because area 301 is not
    /// running.
    /// </summary>
    [Fact]
    public void News_are_said_by_urgency_and_only_of_events_that_run() =>
        Assert.Equal([3, 4, 1, 6], Ids(new MyPageComments(rows, []).News([10, 6, 3, 17, 4, 5], runningAreas: [302])));

    [Fact]
    public void A_touch_a_pause_and_a_visit_each_have_their_own_lines()
    {
        // Rows with member 0 suit any member in Answers, but Musings leaves out row 8. Rows 11 and
        // 12 appear because types 10 and 11 were passed in.
        var comments = new MyPageComments(rows, [10, 13, 11]);
        Assert.Equal([7, 8, 11, 12], Ids(comments.Answers(7)));
        Assert.Equal([7, 10, 12], Ids(comments.Musings(7)));
        Assert.Equal([9], Ids(comments.Introductions(8)));
        Assert.Equal([7, 8], Ids(new MyPageComments(rows, []).Answers(7)));
    }

    static IEnumerable<int> Ids(IEnumerable<MyPageCommentMstRecord> lines) => lines.Select(static line => line.myPageCommentMstId);
}
