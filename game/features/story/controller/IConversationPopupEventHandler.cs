using Duzoru.View.Common;

namespace Duzoru.EventHandler.Common;

/// <summary>Told when a conversation has come to its end. It's still open then.</summary>
public interface IConversationPopupEventHandler
{
    void EndConversation(ConversationPopup popup);
    void EndMiniConversation(MiniConversationPopup popup);
}
