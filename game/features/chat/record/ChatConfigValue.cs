/*
 * Bundles the chat's numeric settings, such as the limits on rooms and members, into one stored
 * value.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Chat;

public class ChatConfigValue : StoredValueBase
{
    public int getNewMessageApiIntervalSec { get; set; }
    public int maxChatJoinRoomNum { get; set; }
    public int maxChatCreateRoomNum { get; set; }
    public int maxChatRoomJoinUserNum { get; set; }
    public int maxFreeMessageLength { get; set; }
}
