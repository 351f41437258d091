/*
 * Measures the chat while ScreenBench plays its steps. PartOfFrame names what the current frame
 * belongs to, and on the way notes how long each opening took and feeds in live messages through
 * Hear. Run prints the collected figures afterwards, and only if the steps succeeded.
 */
using System.Diagnostics;
using Duzoru.Controller.Chat;
using Duzoru.Data.Chat;
using Duzoru.Net.Http.Chat;
using Duzoru.View.Chat;
using Engine;
using LumoCommon.Core.Local;
using Zephan.Chat;

namespace Bench;

/// <summary>A full room: how soon it opens, what it costs while it scrolls, and what a live message costs after years of reading.</summary>
sealed class ChatBench
{
    const int Marks = 5000, LiveMessages = 20;

    /// <summary>
    /// Milliseconds: one entry for each opening of the popup, and one for each message fed in.
    /// </summary>
    readonly List<double> openings = [], live = [];
    /// <summary>
    /// When the popup was last seen missing; null once the current opening has been counted.
    /// </summary>
    long? lastClosed;
    bool hasMarks;
    int rebuilt;

    public static async Task<int> Run()
    {
        var bench = new ChatBench();
        var exitCode = await ScreenBench.Run(["bench/steps/chat.steps"], bench.PartOfFrame);
        if (exitCode != 0) return exitCode;
        Console.WriteLine("scrolling: allowed 3 yardsticks");
        // Needs at least one opening in the steps. The first and the last are reported, as the
        // first also bears what is done only once.
        TownBench.Tell("from the footer to the rows, the first time", bench.openings[0], allowed: 500);
        TownBench.Tell("from the footer to the rows, again", bench.openings[^1], allowed: 500);
        TownBench.Tell($"a live message with {Marks} marks, median", bench.live.Order().ElementAt(bench.live.Count / 2), allowed: 10);
        Console.WriteLine($"old rows made anew: {bench.rebuilt} (allowed 0)");
        return 0;
    }

    string? PartOfFrame()
    {
        var world = World.Current;
        // Stored once, in the card menu, so that the marks are there before the live messages
        // come.
        if (!hasMarks && world.Main?.Name == "CardMenu") StoreMarks();
        if (world.Find<NormalChatTopPopupView>() is not { } popup)
        {
            // Overwritten in every frame without the popup, so it ends up at the last frame before
            // the opening, close to the tap.
            lastClosed = Stopwatch.GetTimestamp();
            return null;
        }
        if (popup.Node.FindDown<OtherChatPartsView>() is not { } row) return "chat, opening";
        // The first row ends the opening. Clearing the time afterwards keeps later frames from
        // counting it again.
        if (lastClosed is { } tapped) openings.Add(Stopwatch.GetElapsedTime(tapped).TotalMilliseconds);
        lastClosed = null;
        if (popup.Node.FindDown<ChatFixedMessageButtonView>() == null)
            return row.Node.FindUp<ScrollView>() is { IsDragged: false, Velocity.Y: 0 } ? "chat, at rest" : "chat, scrolling";
        // the phrases are opened last, as the sign for this
        if (live.Count < LiveMessages) Hear(popup);
        return "chat, live messages";
    }

    void StoreMarks()
    {
        hasMarks = true;
        var marks = Enumerable.Range(1, Marks).Select(static nth => new NewMessageList { roomId = -1, lastMessageId = -nth });
        Kvs.Instance.SetData(new ChatNewMessageValue([.. marks]));
    }

    void Hear(NormalChatTopPopupView popup)
    {
        var (chat, before) = (popup.World.Find<InGameChat>()!, popup.Node.FindAllDown<BaseChatPartsView>());
        var roomId = chat.EnteredRoomId;
        var messages = chat.RoomMap[roomId].MessageList;
        // The room must already hold a message of this type, which serves as the pattern for the
        // new one.
        var last = messages.FindLast(static message => message.messageType == (int)MessageType.Message)!;
        // An id one above the highest, such as 58 after 57, makes it new, and the time of the last
        // message keeps the list in order.
        messages.Add(new()
        {
            messageId = messages.Max(static message => message.messageId) + 1, roomId = roomId, userId = last.userId,
            userName = last.userName, data = last.data, parameter = last.parameter, status = last.status,
            createdTime = messages[^1].createdTime,
        });
        var begun = Stopwatch.GetTimestamp();
        chat.Get<ChatControllerExtension>()!.OnGetMessageList(roomId, messages);
        live.Add(Stopwatch.GetElapsedTime(begun).TotalMilliseconds);
        // Rows that were not there before, less the one for the new message: four such rows mean
        // that three old ones were made anew.
        rebuilt += popup.Node.FindAllDown<BaseChatPartsView>().Except(before).Count() - 1;
    }
}
