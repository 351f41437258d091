/*
 * Shows one member of a group as a row, marked if she owns it. GroupMemberListPopupView fills it
 * through Init, and the remove button sends the row's user id to OnRemoveMember.
 */
using Duzoru.EventHandler.Chat;
using Duzoru.Model.Card;
using Duzoru.View.Common;
using Engine;
using Zephan.Http;

namespace Duzoru.View.Chat;

public sealed class GroupMemberItemPartsView : ChatCoachRow
{
    [Authored] Node ownerImage = null!;
    [Authored] Node removeButton = null!;

    public void Init(int jobRole, string? name, int level, int totalPower, string memberName, int userId, string loginTime,
        CardMstModel? card, bool isMaster, int masterUserId)
    {
        Fill(jobRole, name, level, totalPower, memberName, userId, loginTime, card);
        ownerImage.Active = isMaster;
        // With user 7 as owner, she sees the button on user 9's row but not on her own, and user 9
        // sees it on no row.
        removeButton.Active = !isMaster && masterUserId == NubboUserInfo.UserId;
    }
}

public sealed class GroupMemberListRemoveButtonView : BaseButton<IGroupMemberListRemoveEventHandler>
{
    [Authored] GroupMemberItemPartsView item = null!;

    public override void Execute(IGroupMemberListRemoveEventHandler controller) => controller.OnRemoveMember(item.GetUserId);
}
