namespace Duzoru.View.Chat;

/// <summary>Who talks in a room.</summary>
public enum ChatRoomType { Direct = 0, Group = 1, Guild = 2, GVG = 3, Quest = 4 }
