using Duzoru.Config;
using Duzoru.EventHandler.Chat;
using Duzoru.Model.RelationShip;
using Duzoru.Net.Common;
using Duzoru.Net.Http.Chat;
using Duzoru.Net.Http.RelationShip;
using Duzoru.View.Chat;
using Duzoru.View.Common;
using Engine;
using Zephan.Chat;
using Zephan.Http;

namespace Duzoru.Controller.Chat;

/// <summary>Who is in a group: seeing them, adding friends, sending somebody away.</summary>
public sealed partial class ChatControllerExtension : IGroupMemberListRemoveEventHandler
{
    static readonly Popup<GroupChatSettingData> SettingPopup = new("GroupChatSettingPopup");
    static readonly Popup<GroupMemberListData> MemberListPopup = new("GroupMemberListPopup");

    GroupMemberListPopupView? groupMemberListPopup;
    List<ChatUserInfo> groupMemberList = [];

    public void OnShowGroupMemberListPopupView(GroupMemberListPopupView view) => groupMemberListPopup = view;

    public void OnRemoveMember(int userId)
    {
        if (currentChatRoom is not { } room) return;
        var name = groupMemberList.Find(member => member.userId == userId)?.name;
        controller.OnShowConfirmPopup(Quoting("{0}さんを{1}から\n削除します\nよろしいですか？", name, room.roomName), Remove, null, null);

        void Remove() => ChatApi.RemoveRoomUser(room.roomId, userId, _ =>
        {
            Say(Quoting("{0}さんを削除しました", name));
            if (groupMemberListPopup.IsAlive()) groupMemberListPopup.RemoveMember(userId);
        }, controller.OnShowErrorPopup);
    }

    void FetchMembers(ChatRoom room, Action<List<ChatUserInfo>> then)
    {
        isPreparePopup = true;
        ChatAPI.GetRoomMemberList(room.roomId, Current(then), error => NotPrepared([error]));
    }

    void NotPrepared(IEnumerable<NubboResError> errors)
    {
        isPreparePopup = false;
        controller.OnShowErrorPopup(errors);
    }

    void ShowMembers(ChatRoom room, List<ChatUserInfo> members)
    {
        (groupMemberList, isPreparePopup) = (members, false);
        var cards = members.ConvertAll(static member => CardOf(member.leaderCardMstId));
        var pages = ChatPages.CountOf(members.Count);
        controller.Open(MemberListPopup,
            new(this, members, cards, pages, LoadedConfig.MaxChatRoomJoinUserNum, members.Count, room.masterUserId));
    }

    /// <param name="roomId">0 for a new group.</param>
    void ShowGroupChatSetting(int roomId, List<ChatUserInfo> joinedUserInfoList)
    {
        var joined = joinedUserInfoList.Select(static member => member.userId).Append(OwnId).ToHashSet();
        RelationShipApi.GetRelationDataList([nameof(RelationShipEnum.FRIEND)], Current<RelationShipDataListRes>(answer =>
        {
            var friends = FriendModelFactory.Instance.CreateModelList(answer.friendRelationshipDataRecordList ?? []);
            friends.RemoveAll(friend => joined.Contains(friend.TargetUserId));
            isPreparePopup = false;
            var cards = friends.ConvertAll(static friend => CardOf(friend.LeaderCardMstId));
            var pages = ChatPages.CountOf(friends.Count);
            controller.Open(SettingPopup, new(this, friends, cards, pages, LoadedConfig.MaxChatRoomJoinUserNum, joined.Count));
        }), NotPrepared);
    }

    /// <param name="added">Follows what the server has to say of those who were left out.</param>
    /// <param name="refused">Follows the reason.</param>
    void AddMembers(ChatRoom room, List<int> userIdList, Action? added, Action? refused)
    {
        if (userIdList.Count == 0)
        {
            added?.Invoke();
            return;
        }
        ChatApi.AddRoomUser(room.roomId, [.. userIdList], Current<CommonRes>(answer =>
        {
            if (string.IsNullOrEmpty(answer.message)) added?.Invoke();
            else Say(answer.message.Literal(), added);
        }), Current<IEnumerable<NubboResError>>(errors => controller.OnShowErrorPopup(errors, refused, null)));
    }
}
