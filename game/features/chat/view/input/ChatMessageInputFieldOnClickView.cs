/*
 * Copies what is typed into a separate label, gives the field focus when the guard button is
 * tapped, and in a battle sends the text once editing ends. A text is cleared from the field
 * afterwards in either kind of chat.
 */
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Chat;
using Engine;

namespace Duzoru.View.Chat;

/// <summary>A field behind a button, whose text is shown in a label of its own.</summary>
public sealed class ChatMessageInputFieldOnClickView : Component
{
    [Authored] TextInput inputField = null!;
    [Authored] Text messageText = null!;
    [Authored] Button guardButton = null!;
    [Authored(Optional = true)] public Calls onFocus = new();

    public void OnValueChanged() => messageText.Content = inputField.Value.Literal();

    public void OnEndEdit(bool isBattleChat)
    {
        // Null and "" both fail this pattern, so an edit that ends without text sends nothing.
        if (inputField.Value is not { Length: > 0 } text) return;
        if (isBattleChat) BaseController.Tell<IChatSendMessageEventHandler>(scene => scene.OnSendMessage(text));
        inputField.Value = "";
    }

    protected override void OnStarted() => guardButton.OnClick.Add(() =>
    {
        inputField.Focus();
        onFocus.Invoke(this);
    });
}
