using Zephan.Chat;

namespace Duzoru.Controller.Chat;

/// <summary>Hands a room's history from the chat client to the popup's controller.</summary>
public sealed class NormalChatMessageListener : BaseMessageListener
{
    ChatControllerExtension? chatController;

    public void Init(ChatControllerExtension chatController) => this.chatController = chatController;

    public override void OnGetMessageList(int roomId, List<Message> messageList) => chatController?.OnGetMessageList(roomId, messageList);
}
