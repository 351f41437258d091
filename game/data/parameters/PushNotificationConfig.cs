/*
 * Carries the player's notification switches from the server and back. The answer holds them
 * directly, while the update request wraps the same eight in a ColumnNameList, so a switch added
 * to one type is needed in the other too.
 */
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.Config;

/// <summary>What the player wants to be told of while the game is closed.</summary>
public sealed class GetPushNotificationConfigRes : AppResBase
{
    public bool isNotification { get; set; }
    public bool isGvgNotification { get; set; }
    public bool isGvcNotification { get; set; }
    public bool isStaminaNotification { get; set; }
    public bool isDirectChatNotification { get; set; }
    public bool isGroupChatNotification { get; set; }
    public bool isEventNotification { get; set; }
    public bool isGvgCallMemberNotification { get; set; }
}

/// <summary>The same switches on their way back.</summary>
public sealed class ColumnNameList
{
    /// <summary>
    /// A plain bool can't say "unchanged": a switch that isn't copied over reads as false. To
    /// change one, fill in the other seven from the last answer.
    /// </summary>
    public bool isNotification { get; set; }
    public bool isGvgNotification { get; set; }
    public bool isGvcNotification { get; set; }
    public bool isStaminaNotification { get; set; }
    public bool isDirectChatNotification { get; set; }
    public bool isGroupChatNotification { get; set; }
    public bool isEventNotification { get; set; }
    public bool isGvgCallMemberNotification { get; set; }
}

public sealed class UpdatePushNotificationConfigReq : AppReqBase
{
    /// <summary>
    /// Null until the caller sets it; a new request brings no list of its own.
    /// </summary>
    public ColumnNameList? columnNameList { get; set; }
}
