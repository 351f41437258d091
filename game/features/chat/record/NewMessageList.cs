namespace Duzoru.Net.Http.Chat;

// The newest message of one chat room.
public class NewMessageList
{
    public int roomId { get; set; }
    public int roomType { get; set; }
    public int lastMessageId { get; set; }
}
