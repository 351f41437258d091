/*
 * Carries data about rooms and people, without behaviour. InGameChat keys its rooms by
 * ChatRoom.roomId and swaps in the new ChatRoom whole when a known id is registered again. A
 * fetched list of ChatUserInfo replaces the MemberList of its room.
 */
namespace Zephan.Chat;

public class ChatRoom
{
    public int roomId { get; set; }
    public short roomType { get; set; }
    public string? roomName { get; set; }
    public int masterUserId { get; set; }
    public DateTime updatedTime { get; set; }
}

/// <summary>A member of a room.</summary>
public class ChatUserInfo
{
    public int userId { get; set; }
    public string? name { get; set; }
    public int gvgCharacterMstId { get; set; }
    public int level { get; set; }
    public int leaderCardMstId { get; set; }
    public int favoriteQiraMember1 { get; set; }
    public DateTime lastAccessTime { get; set; }
    public int currentTotalPower { get; set; }
    public int gvgTotalPower { get; set; }
    public int currentJobRoleType { get; set; }
    public int currentCostumeMstId { get; set; }
}

public class UserInfo
{
    public int userId { get; set; }
    public string? userName { get; set; }
}
