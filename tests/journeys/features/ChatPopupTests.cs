/*
 * Plays the chat popup in this process and looks at its state from the watcher. One test follows
 * the connection and the entered rooms while the popup opens and closes; the other fills a room by
 * hand and reads its rows of dates.
 */
using Duzoru.View.Chat;
using Zephan.Chat;
using Zephan.Http.Util;
using Zephan.Reflector;

namespace Tests;

[Collection(nameof(Watched))]
public class ChatPopupTests
{
    const string Options = "--show CardMenu --player veteran";

    const string Open = """
        tap Tabs/Chat
        wait object ChatOtherRow

        """;

    [Fact]
    public async Task A_closed_popup_leaves_no_line_and_no_room_behind()
    {
        const string close = """
            tap NormalChatTopPopup/Window/Close
            wait no object NormalChatTopPopup

            """;
        // Doesn't wait for a row as Open does, so that with answers delayed the popup closes
        // before its connection is done.
        const string closeWhileItConnects = """
            trouble "delay=1s"
            tap Tabs/Chat
            wait object NormalChatTopPopup

            """ + close + "trouble \"\"\n";
        (bool IsOpen, int Rooms) busiest = default, last = default;
        await Watched.Play(Options, Open + close + Open + close + closeWhileItConnects + "advance 20", world =>
        {
            if (world.Find<InGameChat>() is not { } chat) return;
            last = (ReflectorConnector.Instance.IsOpen(), chat.EnteredRoomList.Count);
            // Only a higher count replaces it, so the expected (true, 1) also proves that there
            // were never two rooms at once.
            if (last.Rooms > busiest.Rooms) busiest = last;
        });
        Assert.Equal(((true, 1), (false, 0)), (busiest, last));
    }

    [Fact]
    public async Task Dates_stand_above_their_days_and_go_with_them()
    {
        List<string> shown = [];
        await Watched.Play(Options, Open + "advance 0.2", world =>
        {
            // Once something is shown, later frames do nothing: all four lists are heard within
            // one frame.
            if (shown.Count > 0 || world.Find<OtherChatPartsView>()?.Node.FindUp<ChatRoomPartsView>() is not { } room) return;
            var (today, talk) = (ServerTime.Now.Date, new List<Message>());
            room.ClearMessageList();
            Hear((today.AddMonths(-1), 1), (today.AddDays(-2), 10), (today.AddDays(-1), 39));
            Hear((today, 1));
            // more at once than the list holds of two days
            Hear((today, 20));
            Hear((today, 60));

            void Hear(params (DateTime Day, int Count)[] days)
            {
                foreach (var day in days.SelectMany(static run => Enumerable.Repeat(run.Day, run.Count)))
                    talk.Add(new() { messageId = talk.Count + 1, data = "やあ", status = 2, createdTime = day });
                // Gets the whole talk so far, not just the new messages, so the view itself has to
                // drop the oldest.
                room.SetMessageList(talk, selfUserId: 0);
                Assert.Equal(ChatRoomPartsView.MaxMessageNum, room.Node.FindAllDown<BaseChatPartsView>().Count);
                shown.Add(string.Join(' ', room.Node.FindAllDown<DateChatPartsView>().Select(static row => row.GetLastUpdateDate())));
            }
        });
        // Today is 2030/1/16. The first 1 + 10 + 39 lines keep all three dates; one more pushes
        // out the line of 2029/12/16, and 20 more push out the ten of 1/14. After 60 more only
        // today's lines are left, and no date is read.
        Assert.Equal(["2029/12/16 2030/1/14 2030/1/15", "2030/1/14 2030/1/15 2030/1/16", "2030/1/15 2030/1/16", ""], shown);
    }
}
