/*
 * Gives an account that is being prepared a chat history. `Prepare` ranks the fellows who are
 * friends, then opens groups and direct rooms with them, and fills the guild's room for a veteran.
 * Messages go through `ChatRoomRow.Post`, which never lets time run backwards within a room, so
 * they have to be posted oldest first.
 */
using Duzoru.View.Chat;
using Server.Social;
using Zephan.Chat;

namespace Server.Chat;

/// The rooms of the prepared accounts, and what has been said in them.
static class ChatShare
{
    const int LargeGroup = 25;

    static readonly string[] GroupNames =
    [
        "森の合唱団 本部", "夜ふかしコーチの会", "しずく推し集会所", "朝練組", "デッキ相談室", "アンコール周回部", "おやつの時間", "ズモ報告所", "のんびり勢",
        "ピコさんファンクラブ", "同期のつどい", "水属性研究会", "週末だけコーチ", "衣装を語る会", "ボス討伐 募集板", "通勤電車組", "Linden応援団", "まったり雑談",
        "イベント走り隊", "初心者お助け所", "きのこ派", "バースト練習会", "深夜のラジオ体操",
    ];

    [Prepares(Stage.Play)]
    static void Prepare(Call call, Account account)
    {
        var chats = new Chats(call);
        var relations = new Relations(call);
        var town = Town.Of(call.Master);
        // Friends follow each other. Eager ones who are not away and whose hours include 15 come
        // first, because the rooms below are filled from the front of this list.
        var friends = relations.Followed.Where(relations.IsFollowedBy).Select(town.Fellow).OfType<Fellow>()
            .OrderByDescending(friend => friend.Temper == Temper.Eager && friend.Row.AwayDays == 0 && friend.Row.Hours.Contains(15))
            .Select(friend => friend.Id).ToList();
        // A veteran's 23 groups use up `GroupNames`, so more groups need more names. Her 9 own
        // groups are one short of the limit for founding, the leader's 10 reach it.
        var (groups, owned, partners) = account.Pick(regular: (0, 0, 1), veteran: (23, 9, 22), leader: (10, 10, 0));

        for (var nth = 0; nth < groups; nth++)
        {
            // The doubled list lets a slice run past the end and start over. With 30 friends,
            // group 7 takes 5 of them from position 21. The remainder needs at least one friend.
            List<int> others = [.. friends.Concat(friends).Skip(nth * 3 % friends.Count).Take(nth == 0 ? LargeGroup - 1 : 3 + nth % 5)];
            var room =
                chats.Rooms.Open(ChatRoomType.Group, GroupNames[nth], nth < owned ? call.UserId : others[0], account.Now.AddDays(-2));
            // `Open` has put only the owner in. The union drops whoever comes twice, which happens
            // when friends are few.
            room.Members = [.. room.Members.Union(others).Union([call.UserId])];
            new SmallTalk(call, room).FillIn();
            // the large one is the liveliest
            if (nth == 0) new Saying(account.Now.AddMinutes(-1), others[0], "chat.talk").Post(call, room);
        }
        foreach (var (nth, id) in friends.Take(partners).Index())
        {
            // The first is 25 minutes old and each further one 410 minutes older: the third is
            // from 845 minutes ago.
            var at = account.Now.AddMinutes(-25 - nth * 410);
            // `Open` knows only the owner, so the pair is set right after: `ChatRooms.Of` passes
            // over a direct room without two in its pair.
            var room = chats.Rooms.Open(ChatRoomType.Direct, FormattableString.Invariant($"_{call.UserId}"), id, at);
            (room.Members, room.Pair) = ([id, call.UserId], [id, call.UserId]);
            new Saying(at, id, nth % 3 == 0 ? "chat.hello" : nth % 3 == 1 ? "chat.talk" : null).Post(call, room);
        }
        if (account.IsVeteran) FillGuildRoom(call, chats.GuildRoom!, account.Now);
    }

    /// Two busy days that end with the coach's own good night, then an ordinary one with two slips of the tongue.
    static void FillGuildRoom(Call call, ChatRoomRow room, DateTime now)
    {
        var talk = new SmallTalk(call, room);
        // Asks for 100 on each day, together as many as a room keeps. What is posted later pushes
        // out the oldest.
        List<Saying> sayings =
            [.. talk.On(now.Date.AddDays(-2), ChatRoomRow.Kept / 2), .. talk.On(now.Date.AddDays(-1), ChatRoomRow.Kept / 2)];
        foreach (var saying in sayings) saying.Post(call, room);
        // A minute before midnight, hence posted between yesterday's talk and today's.
        room.Post(call, call.User, "今日もありがとう！ おやすみなさい", (int)MessageType.Message, (int)Verdict.Good, now.Date.AddMinutes(-1));
        foreach (var saying in talk.Between(now.Date, now)) saying.Post(call, room);
        room.FilledUntil = now;
        // A new list, but of the room's own messages: rewording them changes the room. The coach's
        // own are left out so that the slips are always someone else's.
        var theirs = room.Messages.FindAll(message => message.userId != call.UserId);
        // on a clock from before the guild was founded nobody has said anything
        if (theirs.Count < 5) return;
        Reword(theirs[^3], "いまの負けはくそ〜って感じ", Verdict.Doubtful);
        Reword(theirs[^5], "", Verdict.Forbidden);

        static void Reword(Message message, string text, Verdict verdict)
        {
            message.data = text;
            message.messageType = (int)MessageType.Message;
            message.status = (int)verdict;
        }
    }
}
