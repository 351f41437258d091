namespace Server.User;

/// What the player wants to be told of while the game is closed.
sealed class Notifications
{
    public bool IsNotification { get; set; } = true;
    public bool IsGvgNotification { get; set; } = true;
    public bool IsGvcNotification { get; set; } = true;
    public bool IsStaminaNotification { get; set; } = true;
    public bool IsDirectChatNotification { get; set; } = true;
    public bool IsGroupChatNotification { get; set; } = true;
    public bool IsEventNotification { get; set; } = true;
    public bool IsGvgCallMemberNotification { get; set; } = true;
}
