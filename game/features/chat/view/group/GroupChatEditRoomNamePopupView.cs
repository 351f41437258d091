/*
 * Lets the player type a group's name and hands it to the scene. Show sets the limits, 1 to 20
 * characters, and fills in the default name. The two limit methods then switch okButton, and
 * GroupChatEditRoomNameOkButtonView sends the field's value to OnEditRoomName.
 */
using Duzoru.Controller.Chat;
using Duzoru.EventHandler.Chat;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.Chat;

public sealed record GroupChatEditRoomNameData(ChatControllerExtension controller, string defaultRoomName);

/// <summary>Where a group gets its name, or another one.</summary>
public sealed class GroupChatEditRoomNamePopupView : EntryPopup, IReads<GroupChatEditRoomNameData>
{
    public const int LongestName = 20;

    string tmpRoomName = "";

    [Authored] TextCountInputField roomNameInputField = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not GroupChatEditRoomNameData given) return;
        // Set before the field gets its text, because OnRoomNameInputFieldUnderLimit compares the
        // two.
        tmpRoomName = given.defaultRoomName;
        roomNameInputField.SetLimits(least: 1, LongestName);
        base.Show(container, data, action + (() => given.controller.OnShowGroupChatEditRoomNamePopup(this)));
        roomNameInputField.Text = tmpRoomName;
    }

    public void OnRoomNameInputFieldOverLimit() => okButton.Interactable = false;
    /// <summary>
    /// A length within the limits isn't enough: a name equal to the one given at the start keeps
    /// the button off.
    /// </summary>
    public void OnRoomNameInputFieldUnderLimit() => okButton.Interactable = roomNameInputField.Text != tmpRoomName;
}

public sealed class GroupChatEditRoomNameOkButtonView : BaseButton<IGroupChatEditRoomNameEventHandler>
{
    [Authored] TextInput roomNameInputField = null!;

    public override void Execute(IGroupChatEditRoomNameEventHandler controller) => controller.OnEditRoomName(roomNameInputField.Value);
}
