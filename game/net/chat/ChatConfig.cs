/*
 * Supplies the addresses and names that the chat uses towards the game server and the relay.
 * InGameChat resolves IChatConfig from the container at each use, so the implementation registered
 * there decides. DuzoruChatConfig replaces the two addresses and inherits the event name and the
 * room names from ChatConfigDefault.
 */
using System.Globalization;

namespace Zephan.Chat
{
    public interface IChatConfig
    {
        string GetApiUrlRoot();

        /// <summary>The relay event that brings new messages.</summary>
        string GetReflectorReplyEventName();

        string GetSendMessageUrlForReflector();
        string GetReflectorRoomId(int roomId);
    }

    public class ChatConfigDefault : IChatConfig
    {
        public virtual string GetApiUrlRoot() => "http://localhost/";
        public virtual string GetReflectorReplyEventName() => "response:received_chat_message";
        /// <summary>
        /// The relative path replaces whatever follows the last slash of the root, so an overriding
        /// root that has a path must end in a slash.
        /// </summary>
        public virtual string GetSendMessageUrlForReflector() =>
            new Uri(new Uri(GetApiUrlRoot()), "reflector/chat/send_text_message").AbsoluteUri;
        /// <summary>
        /// The invariant culture keeps the name the same on every device: room 12 gives
        /// chat_room_12.
        /// </summary>
        public virtual string GetReflectorRoomId(int roomId) => "chat_room_" + roomId.ToString(CultureInfo.InvariantCulture);
    }
}

namespace Duzoru.Config.Chat
{
    // for a chat with settings of its own; as it is, it shares the game's
    public class DuzoruConnectionConfig : Zephan.Http.ConnectionDefaultConfig;
    [Spare] public class DuzoruMsgPackConfig(DeploymentKeys keys) : MsgPackConfig(keys);

    public class DuzoruChatConfig : Zephan.Chat.ChatConfigDefault
    {
        public const string SendChatMessageToPenaltyUserMessage = "メッセージの送信に制限がかかっているため\n投稿できません";

        public override string GetApiUrlRoot() => AppUrl.GetApiUrl("/");
        public override string GetSendMessageUrlForReflector() =>
            new Uri(new Uri(AppUrl.GetRelayReflectorApiUrl("/")), "json/chat/send_text_message").AbsoluteUri;
    }
}
