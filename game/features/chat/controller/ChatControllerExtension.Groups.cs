using Duzoru.Config;
using Duzoru.Config.Common;
using Duzoru.EventHandler.Chat;
using Duzoru.Net.Common;
using Duzoru.Net.Http.Chat;
using Duzoru.View.Chat;
using Duzoru.View.Common;
using Zephan.Chat;
using Zephan.Http;

namespace Duzoru.Controller.Chat;

/// <summary>Founding a group, naming it, and the two ways to be rid of one.</summary>
public sealed partial class ChatControllerExtension : IChatShowPopupEventHandler, IGroupChatSettingCreateEventHandler,
    IGroupChatEditRoomNameEventHandler, IChatLeaveGroupEventHandler, IChatRemoveGroupEventHandler
{
    const string NewGroupRequest = "GroupChatSettingAddPopup";

    static readonly Popup<GroupChatEditRoomNameData> NamePopup = new("GroupChatEditRoomNamePopup");

    GroupChatSettingPopupView? groupChatSettingPopup;
    GroupChatEditRoomNamePopupView? groupChatEditRoomNamePopup;
    List<int> groupChatSettingSelectedUserIdList = [];

    /// <summary>A name is with the filter.</summary>
    bool onProcess;

    /// <summary>What the open popups are about, as the button said that opened them. Null for a new group.</summary>
    ChatRoom? editedRoom;

    public void OnShowChatPopup(string pagePopupName)
    {
        if (isPreparePopup) return;
        editedRoom = pagePopupName == NewGroupRequest ? null : currentChatRoom;
        if (pagePopupName == NewGroupRequest) AskForNewGroup();
        else if (editedRoom is not { } room) return;
        else if (pagePopupName == SettingPopup.Name) FetchMembers(room, members => ShowGroupChatSetting(room.roomId, members));
        else if (pagePopupName == MemberListPopup.Name) FetchMembers(room, members => ShowMembers(room, members));
        else if (pagePopupName == NamePopup.Name) controller.Open(NamePopup, new(this, room.roomName ?? ""));
    }

    public void OnShowGroupChatSettingPopup(GroupChatSettingPopupView view) => groupChatSettingPopup = view;
    public void OnShowGroupChatEditRoomNamePopup(GroupChatEditRoomNamePopupView view) => groupChatEditRoomNamePopup = view;

    public void OnCreateGroupChat(List<int> selectedUserIdList)
    {
        groupChatSettingSelectedUserIdList = selectedUserIdList;
        if (editedRoom is not { } room) controller.Open(NamePopup, new(this, ""));
        else controller.OnHidePopup(groupChatSettingPopup, () => AddMembers(room, selectedUserIdList, null, null));
    }

    public void OnEditRoomName(string? roomName)
    {
        if (onProcess) return;
        if (string.IsNullOrWhiteSpace(roomName))
        {
            Say(string.IsNullOrEmpty(roomName) ? "グループ名が入力されていません" : CommonMessageConfig.SpaceErrorMessage);
            return;
        }
        onProcess = true;
        TypedText.Check(roomName, () =>
        {
            onProcess = false;
            controller.OnHidePopup(groupChatEditRoomNamePopup, () =>
            {
                if (editedRoom is { } room) Rename(room, roomName);
                else controller.OnHidePopup(groupChatSettingPopup, () => Create(roomName));
            });
        }, () => onProcess = false);
    }

    public void OnLeaveGroupChat()
    {
        if (currentChatRoom is not { } room || room.masterUserId == OwnId) return;
        AskToGo(Quoting("{0}から退出します\nよろしいですか？", room.roomName), () => chat.LeaveRoom(room.roomId, Gone(room), Stayed()));
    }

    public void OnRemoveGroupChat()
    {
        if (currentChatRoom is not { } room || room.masterUserId != OwnId) return;
        AskToGo("オーナーがこのチャットを退出した場合\nこのチャットは解散されます\nよろしいですか？",
            () => chat.RemoveRoom(room.roomId, Gone(room), Stayed()));
    }

    void AskForNewGroup()
    {
        if (OwnedGroups >= LoadedConfig.MaxChatCreateRoomNum || known.roomGroupList.Count >= LoadedConfig.MaxChatJoinRoomNum)
            Say("グループチャットの上限数に達しているため、新規作成できません");
        else if (GetIsPenalty()) OnOpenDisablePopup();
        else ShowGroupChatSetting(0, []);
    }

    void Create(string roomName) => WhenConnected(() => chat.CreateRoom(roomName,
        Current<ChatRoom?>(room => OnCreateRoomGroupChat(room!, groupChatSettingSelectedUserIdList)),
        (int)ChatRoomType.Group, controller.OnShowErrorPopup));

    /// <summary>The room is there, also if its members were refused: the player is led into it either way.</summary>
    void OnCreateRoomGroupChat(ChatRoom room, List<int> userIdList) =>
        AddMembers(room, userIdList, () => OnOpenGroupChat(room.roomId), () => OnOpenGroupChat(room.roomId));

    void Rename(ChatRoom room, string roomName) => ChatApi.SetChatName(room.roomId, roomName, Current<CommonRes>(_ =>
    {
        room.roomName = roomName;
        chatTop!.SetChatRoomName(roomName);
    }), controller.OnShowErrorPopup);

    void AskToGo(string question, Action go) => controller.OnShowConfirmPopup(question, () =>
    {
        chatTop?.HideMainView();
        WhenConnected(go);
    }, null, null);

    Action<ChatRoom?> Gone(ChatRoom room) => Current<ChatRoom?>(_ => OnLeaveRoom(room));

    Action<NubboResError> Stayed() =>
        Current<NubboResError>(error => controller.OnShowErrorPopup(error, () => OnExitChat(ChatRoomType.Group), null));

    void OnLeaveRoom(ChatRoom room)
    {
        currentChatRoom = null;
        var kind = (ChatRoomType)room.roomType;
        var words = kind == ChatRoomType.Direct ? LeftPartner
            : Quoting(room.masterUserId == OwnId ? "{0}を解散しました" : "{0}を退出しました", room.roomName);
        Say(words, () => OnExitChat(kind));
    }
}
