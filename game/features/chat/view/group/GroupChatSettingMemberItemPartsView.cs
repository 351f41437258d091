using Duzoru.Model.Card;
using Duzoru.Net.Http.RelationShip;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.Chat;

/// <summary>A friend who may be chosen.</summary>
public sealed class GroupChatSettingMemberItemPartsView : ChatCoachRow
{
    [Authored] ViewChanger selectButtonViewChanger = null!;
    /// <summary>Shown when the player follows her, and when she follows the player.</summary>
    [Authored] Node followMark = null!, followedMark = null!;

    GroupChatSettingPopupView Popup => Node.FindUp<GroupChatSettingPopupView>()!;

    public void Init(int jobRole, string? name, int level, int totalPower, string memberName, int userId, string loginTime,
        string? relationship, CardMstModel? card)
    {
        Fill(jobRole, name, level, totalPower, memberName, userId, loginTime, card);
        followMark.Active = relationship is nameof(RelationShipEnum.FOLLOW) or nameof(RelationShipEnum.FRIEND);
        followedMark.Active = relationship is nameof(RelationShipEnum.FOLLOWED) or nameof(RelationShipEnum.FRIEND);
    }

    public void SetSelectButton(GroupChatSettingPopupView.SelectButtonMode mode) => selectButtonViewChanger.Current = (int)mode;
    public void Select() => Popup.OnClickSelectButton(this);
    public void Deselect() => Popup.OnClickDeselectButton(this);
}
