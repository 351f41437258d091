/*
 * Defines what the chat stores on the device: the marks of opened messages and, separately for GVG
 * and quest, a list of messages and a last message id. Each value can be made empty or with its
 * content.
 */
using Duzoru.Net.Http.Chat;
using LumoCommon.Core.Local;
using Zephan.Chat;

namespace Duzoru.Data.Chat;

// The last messages that the player has opened, room by room.
public class ChatNewMessageValue : ExcludeDeleteStoredValueBase
{
    /// <summary>
    /// SeenMarks appends to this list without removing older marks, so a room may occur several
    /// times and its last entry is the one that counts.
    /// </summary>
    public List<NewMessageList>? openedMessageList { get; set; }

    /// <summary>
    /// Leaves the list null, which SeenMarks takes as no marks yet.
    /// </summary>
    public ChatNewMessageValue() { }

    public ChatNewMessageValue(List<NewMessageList> openedMessageList) => this.openedMessageList = openedMessageList;
}

public class ChatGvgMessageValue : StoredValueBase
{
    public List<Message>? acquireMessageList { get; set; }

    public ChatGvgMessageValue() { }

    public ChatGvgMessageValue(List<Message> acquireMessageList) => this.acquireMessageList = acquireMessageList;
}

public class ChatQuestMessageValue : StoredValueBase
{
    public List<Message>? acquireMessageList { get; set; }

    public ChatQuestMessageValue() { }

    public ChatQuestMessageValue(List<Message> acquireMessageList) => this.acquireMessageList = acquireMessageList;
}

public class ChatGvgLastMessageValue : StoredValueBase
{
    public int lastMessageId { get; set; }

    /// <summary>
    /// Leaves the id at 0.
    /// </summary>
    public ChatGvgLastMessageValue() { }

    public ChatGvgLastMessageValue(int lastMessageId) => this.lastMessageId = lastMessageId;
}

public class ChatQuestLastMessageValue : StoredValueBase
{
    public int lastMessageId { get; set; }

    public ChatQuestLastMessageValue() { }

    public ChatQuestLastMessageValue(int lastMessageId) => this.lastMessageId = lastMessageId;
}
