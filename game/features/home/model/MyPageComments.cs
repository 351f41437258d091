using Duzoru.Data.Mst;
using Duzoru.Data.MyPage;

namespace Duzoru.Model.MyPage;

/// <summary>Chooses among the lines that members say at home.</summary>
public sealed class MyPageComments(IReadOnlyList<MyPageCommentMstRecord> rows, IReadOnlyList<int> currentTypes)
{
    static readonly int[] randomCommentList = [11, 12, 13, 14, 15];

    /// <summary>The lines about the time of day; 0 when the server names none.</summary>
    int Timetable => randomCommentList.FirstOrDefault(currentTypes.Contains);

    public MyPageCommentMstRecord? Farewell => rows.FirstOrDefault(static row => row.type == (int)CommentConditionType.Graduate);

    /// <summary>One line for each thing that waits for the player, the most urgent first.</summary>
    public IEnumerable<MyPageCommentMstRecord> News(IEnumerable<int> types, IEnumerable<int> runningAreas) => types
        .Select(type => rows.FirstOrDefault(row => row.type == type && IsNews(row, runningAreas)))
        .OfType<MyPageCommentMstRecord>().OrderBy(static row => row.priority);

    /// <summary>What a member answers when she is touched.</summary>
    public List<MyPageCommentMstRecord> Answers(int member) => [.. rows.Where(row => (CommentConditionType)row.type switch
    {
        CommentConditionType.Always => row.qiraMemberMstId == member || row.qiraMemberMstId == 0,
        CommentConditionType.ByAdminRandom => currentTypes.Contains(row.type),
        _ => row.type == Timetable,
    })];

    /// <summary>What a member says when she is left alone.</summary>
    public List<MyPageCommentMstRecord> Musings(int member) =>
    [
        .. rows.Where(row => row.type == Timetable
            || (CommentConditionType)row.type is CommentConditionType.Always or CommentConditionType.Idle && row.qiraMemberMstId == member),
    ];

    /// <summary>What a member says as a visitor.</summary>
    public IEnumerable<MyPageCommentMstRecord> Introductions(int member) =>
        rows.Where(row => row.type == (int)CommentConditionType.Always && row.qiraMemberMstId == member);

    static bool IsNews(MyPageCommentMstRecord row, IEnumerable<int> runningAreas) => (CommentConditionType)row.type switch
    {
        CommentConditionType.Bbs or CommentConditionType.Friend or CommentConditionType.Mission or CommentConditionType.Quest => true,
        CommentConditionType.Guild or CommentConditionType.ByAdmin or CommentConditionType.NonGuildJoin => true,
        CommentConditionType.QuestEvent => runningAreas.Contains(row.objectId),
        _ => false,
    };
}
