/*
 * Shows one friend as a row and passes presses on to the popup above it. The row keeps no choice
 * of its own: GroupChatSettingPopupView holds the chosen ids and sets each row's button from them.
 */
using Duzoru.Model.Card;
using Duzoru.View.Friend;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.Chat;

/// <summary>A friend who may be chosen.</summary>
public sealed class GroupChatSettingMemberItemPartsView : ChatCoachRow
{
    [Authored, ForEach(typeof(GroupChatSettingPopupView.SelectButtonMode))] ViewChanger selectButtonViewChanger = null!;
    [Authored] RelationshipParts relationshipParts = null!;

    /// <summary>
    /// Looked up through the row's ancestors, so presses work only beneath a
    /// GroupChatSettingPopupView.
    /// </summary>
    GroupChatSettingPopupView Popup => Node.FindUp<GroupChatSettingPopupView>()!;

    public void Init(int jobRole, string? name, int level, int totalPower, string memberName, int userId, string loginTime,
        string? relationship, CardMstModel? card)
    {
        Fill(jobRole, name, level, totalPower, memberName, userId, loginTime, card);
        relationshipParts.SetUi(relationship);
    }

    /// <summary>
    /// The enum's number serves as the changer's index, so the authored states must keep the enum's
    /// order.
    /// </summary>
    public void SetSelectButton(GroupChatSettingPopupView.SelectButtonMode mode) => selectButtonViewChanger.Current = (int)mode;
    public void Select() => Popup.OnClickSelectButton(this);
    public void Deselect() => Popup.OnClickDeselectButton(this);
}
