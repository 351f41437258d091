/*
 * Buttons around the writing strip and its popups, each of which turns a tap into one call on a
 * handler interface. The phrase and stamp buttons are given their model beforehand and send text
 * from it, while the others carry no data or read a field at the tap. Most get the handler as an
 * argument of Execute; ChatMessageInputFieldButton takes the tap itself and reaches its handler
 * through BaseController.Tell.
 */
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Chat;
using Duzoru.Model.Chat;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Chat;

public sealed class ChatFixedMessageButtonView : BaseButton<IChatSendFixedMessageEventHandler>
{
    ChatFixedMessageDataModel? chatFixedMessageDataModel;

    [Authored] Text chatFixedMessageButtonText = null!;

    /// <summary>
    /// Null until a model is set, and Execute then hands that null on.
    /// </summary>
    string? Phrase => chatFixedMessageDataModel?.chatFixedMessageData.fixedMessage;

    public void SetFixedMessageDataModel(ChatFixedMessageDataModel model)
    {
        chatFixedMessageDataModel = model;
        chatFixedMessageButtonText.Content = Phrase.Literal();
    }

    public override void Execute(IChatSendFixedMessageEventHandler controller) => controller.OnSendFixedMessage(Phrase);
}

/// <summary>Without a stamp it only fills its page.</summary>
public sealed class ChatStampButtonView : BaseButton<IChatSendStampEventHandler>
{
    ChatStampMstModel? chatStampMstModel;

    [Authored] Image image = null!;

    /// <summary>
    /// Null also switches the image off, so one call serves for a picture that loaded and for one
    /// that didn't.
    /// </summary>
    public void SetImage(Sprite? sprite) => (image.Sprite, image.Enabled) = (sprite, sprite != null);

    public void SetStampMstModel(ChatStampMstModel model)
    {
        (chatStampMstModel, Button.Interactable) = (model, true);
        // Formatted without regard to the device's language. A model without a record gives plain
        // "Stamp".
        Node.Name = FormattableString.Invariant($"Stamp{model.chatStampMstRecord?.chatStampMstId}");
    }

    /// <summary>
    /// What is sent is the stamp's replaceMessage and not its id. ChatListView finds the stamp
    /// again by comparing this text with a message's data.
    /// </summary>
    public override void Execute(IChatSendStampEventHandler controller)
    {
        if (chatStampMstModel?.chatStampMstRecord is { } stamp) controller.OnSendStamp(stamp.replaceMessage);
    }
}

public sealed class ChatInputCloseButtonView : BaseButton<IChatInputCloseEventHandler>
{
    public override void Execute(IChatInputCloseEventHandler controller) => controller.OnCloseChatInputParts();
}

/// <summary>Lies over the strip while the player is barred from writing.</summary>
public sealed class ChatInputDisableButtonView : BaseButton<IChatInputDisableEventHandler>
{
    public override void Execute(IChatInputDisableEventHandler controller) => controller.OnOpenDisablePopup();
}

public sealed class ChatContractOkButtonView : BaseButton<IChatSendMessageEventHandler>
{
    [Authored] TextInput messageInputField = null!;

    /// <summary>
    /// Reads the field at the tap and passes an empty text on as well, so the handler has to deal
    /// with that.
    /// </summary>
    public override void Execute(IChatSendMessageEventHandler controller) => controller.OnSendMessage(messageInputField.Value);
}

/// <summary>Beside the strip's field, where a tap on it leads to the entry popup.</summary>
public sealed class ChatMessageInputFieldButton : Component, ITapHandler
{
    public void OnPointerClick(Pointer pointer) =>
        BaseController.Tell<IChatContractEventHandler>(static scene => scene.OnInputFieldClicked());
}
