/*
 * Opens the field for a free text, with its length limit taken from the loaded configuration at
 * each showing. The controller receives the popup through OnShowContractPopup and can replace the
 * text later with SetMessage.
 */
using Duzoru.Config;
using Duzoru.Controller.Chat;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.Chat;

public sealed record ChatContractData(ChatControllerExtension controller, string message);

/// <summary>Where a free text is written.</summary>
public sealed class ChatContractPopupView : EntryPopup, IReads<ChatContractData>
{
    [Authored] TextCountInputField messageInputField = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Data of another kind ends the call before anything is shown.
        if (data is not ChatContractData entry) return;
        messageInputField.SetMaxCharacterLimit(LoadedConfig.MaxFreeMessageLength);
        base.Show(container, data, action + (() => entry.controller.OnShowContractPopup(this)));
        SetMessage(entry.message);
    }

    public void SetMessage(string text) => messageInputField.Text = text;
    public void OnMessageInputFieldOverLimit() => okButton.Interactable = false;
    /// <summary>
    /// Unlike the popup for a group's name, this one also accepts a text that hasn't been changed.
    /// </summary>
    public void OnMessageInputFieldUnderLimit() => okButton.Interactable = true;
}
