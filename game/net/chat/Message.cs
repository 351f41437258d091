namespace Zephan.Chat;

public class Message
{
    public int messageId { get; set; } // grows across all rooms
    public int roomId { get; set; }
    public int userId { get; set; }
    public string? userName { get; set; }
    public string? data { get; set; }
    public int messageType { get; set; } // 0 free text, 1 fixed phrase, 2 stamp
    public string? parameter { get; set; }
    public int status { get; set; } // what the keyword filter said when it was sent
    public int reportedCount { get; set; }
    public DateTime createdTime { get; set; }
}
