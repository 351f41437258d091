namespace Duzoru.Data.MyPage;

// When the guide on the home screen says a line.
public enum CommentConditionType
{
    Bbs = 1,
    Friend = 2,
    Mission = 3,
    Quest = 4,
    Always = 5,
    Guild = 6,
    Idle = 7,
    Graduate = 8,
    ByAdmin = 9,
    ByAdminRandom = 10,
    Timetable1 = 11,
    Timetable2 = 12,
    Timetable3 = 13,
    Timetable4 = 14,
    Timetable5 = 15,
    NonGuildJoin = 16,
    QuestEvent = 17,
}
