using Duzoru.Controller.Common;
using Duzoru.EventHandler.Chat;
using Engine;

namespace Duzoru.View.Chat;

/// <summary>The strip's own field. A battle sends what is typed there; elsewhere it is handed on to the entry popup.</summary>
public sealed class ChatMessageInputFieldView : Component
{
    ChatContractPopupView? chatContractPopupView;
    string tmpOnEndEditInputFieldText = "";

    [Authored] TextInput inputField = null!;

    public void SetChatContractPopupView(ChatContractPopupView view) => chatContractPopupView = view;

    public void OnValueChanged()
    {
        var text = tmpOnEndEditInputFieldText != "" ? tmpOnEndEditInputFieldText : inputField.Value;
        tmpOnEndEditInputFieldText = "";
        if (chatContractPopupView.IsAlive()) chatContractPopupView.SetMessage(text);
    }

    public void OnEndEdit(bool isBattleChat)
    {
        if (inputField.Value is not { Length: > 0 } text) return;
        if (isBattleChat) BaseController.Tell<IChatSendMessageEventHandler>(scene => scene.OnSendMessage(text));
        // emptying the field is a change too, which must not empty the popup
        else tmpOnEndEditInputFieldText = text;
        inputField.Value = "";
    }
}
