/*
 * Chooses the lines that the favourite speaks in the home greeting. During a greeting, topics
 * gather in `commentType` through Say: OfTheDay adds its own on the first visit of a day, Notice
 * at each greeting after the tutorial. Settle must come last, since it ranks what was gathered and
 * replaces the list.
 */
using Duzoru.Data.Mst;
using Duzoru.Data.MyPage;
using Server.Social;
using static Duzoru.Net.Http.MyPage.MyPageApi;

namespace Server.Home;

/// What the favourite talks about.
static class Topics
{
    const int MostNews = 3;

    /// <summary>
    /// Must stay sorted and begin at 0, as Settle takes the last entry that has begun: 18 o'clock
    /// gives the one from 16. Timetable5 stands twice because it spans midnight, from 23 until 5.
    /// </summary>
    static readonly (int FromHour, CommentConditionType Lines)[] Timetable =
    [
        (0, CommentConditionType.Timetable5), (5, CommentConditionType.Timetable1), (11, CommentConditionType.Timetable2),
        (16, CommentConditionType.Timetable3), (19, CommentConditionType.Timetable4), (23, CommentConditionType.Timetable5),
    ];

    /// Asks the favourite to mention it, which she does unless three other things are more urgent.
    public static void Say(this GetMyPageInfoRes answer, CommentConditionType topic) =>
        answer.commentType = [.. answer.commentType, (int)topic];

    /// What would be tiresome to hear at every visit.
    public static void OfTheDay(Call call, GetMyPageInfoRes answer)
    {
        if (answer.directAnnounceMstIdList.Length > 0) answer.Say(CommentConditionType.ByAdmin);
        if (call.Me.Guild == null) answer.Say(CommentConditionType.NonGuildJoin);
        if (call.Master.Rows<QuestEventMstRecord>().Any(row => call.Calendar.Runs(row.startTime, row.endTime)))
            answer.Say(CommentConditionType.QuestEvent);
    }

    /// Keeps the most urgent, and adds the small talk.
    public static void Settle(Call call, GetMyPageInfoRes answer)
    {
        // The lowest priority number comes first, and a topic without a row drops out. Distinct
        // comes before Take, or several rows of one topic could use up all three places.
        var news = call.Master.Rows<MyPageCommentMstRecord>().Where(row => answer.commentType.Contains(row.type))
            .OrderBy(row => row.priority).Select(row => row.type).Distinct().Take(MostNews);
        var hour = Timetable.Last(hours => hours.FromHour <= call.Now.Hour).Lines;
        answer.commentType = [(int)CommentConditionType.ByAdminRandom, (int)hour, .. news];
    }

    [Greets]
    static void Notice(Call call, GetMyPageInfoRes answer)
    {
        if (new Stamina(call).IsFull) answer.Say(CommentConditionType.Quest);
        var visits = call.Player.Get<Visits>();
        var followers = new Relations(call).Followers.ToHashSet();
        // Only a follower who isn't in the noted set is news; one who left is not. As the set is
        // then replaced, somebody who leaves and later returns is news again.
        if (!followers.IsSubsetOf(visits.Followers)) answer.Say(CommentConditionType.Friend);
        visits.Followers = followers;
    }

    /// <summary>
    /// Without this the first greeting would announce the followers that a prepared account starts
    /// with.
    /// </summary>
    [Prepares(Stage.Last)]
    static void KnowFollowers(Call call, Account account) => call.Player.Get<Visits>().Followers = [.. new Relations(call).Followers];
}
