using System.Collections;
using Duzoru.EventHandler.Chat;
using Duzoru.View.Chat;
using Zephan.Chat;
using Zephan.Http;
using static Duzoru.View.Chat.NormalChatTopPopupView;

namespace Duzoru.Controller.Chat;

/// <summary>The tabs, and the ways into a room and out of it.</summary>
public sealed partial class ChatControllerExtension : IChatTabEventHandler, IChatOpenGroupChatEventHandler, IChatOpenDirectChatEventHandler,
    IChatExitEventHandler
{
    ChatRoom? roomGuild, currentChatRoom;
    List<ChatRoom> roomGroupList = [], roomDirectList = [];

    /// <summary>The guild's room is looked for once in an opening.</summary>
    bool isGuildKnown;

    int guildRoomId => roomGuild?.roomId ?? -1;

    public void OnExitToNextTab(TabButtonType tabButton)
    {
        if (chatTop == null) return;
        chatTop.CloseChatInputList();
        TurnAway();
        chatTop.SetTabButtonSelected(tabButton);
        if (tabButton == TabButtonType.Group) FetchRooms(OnGetGroupRoomList, refused: ShowGroupRooms);
        else if (tabButton == TabButtonType.Direct) FetchRooms(OnGetDirectRoomList, refused: ShowDirectRooms);
        else if (isGuildKnown) ShowGuildRoom();
        else FetchRooms(OnGetInitRoomList, refused: chatTop.ShowNothing);
    }

    public void OnOpenGroupChat(int roomId) =>
        Enter(roomId, room => chatTop!.OpenGroupChat(room.roomName, room.masterUserId == OwnId, GetIsPenalty()));

    public void OnOpenDirectChat(int roomId) => EnterDirect(roomId, directMemberDic.GetValueOrDefault(roomId)?.name);

    public void OnExitChat(ChatRoomType chatRoomType)
    {
        if (chatRoomType == ChatRoomType.Group) OnExitToNextTab(TabButtonType.Group);
        else if (chatRoomType == ChatRoomType.Direct) OnExitToNextTab(TabButtonType.Direct);
        else chatTop?.HideMainView();
    }

    public void OnEnterRoom(ChatRoom room, Action? callback)
    {
        currentChatRoom = room;
        callback?.Invoke();
    }

    void OnGetInitRoomList(List<ChatRoom> rooms) => Run(SetInitAsync());

    IEnumerator SetInitAsync() => WithPopup(() =>
    {
        ShowGuildRoom();
        StartNewMessagePolling(isInit: true);
    });

    void ShowGuildRoom()
    {
        chatTop!.SetGuildRoom(roomGuild, GetIsPenalty());
        Enter(guildRoomId, room => chatTop.SetGuildRoom(room, GetIsPenalty()));
    }

    /// <param name="refused">Shows what was known before, behind the reason.</param>
    void FetchRooms(Action<List<ChatRoom>> then, Action refused) => WhenConnected(() => chat.GetRoomList(
        Current<List<ChatRoom>>(rooms =>
        {
            if (!isGuildKnown)
            {
                roomGuild = OfKind(rooms, ChatRoomType.Guild).FirstOrDefault();
                isGuildKnown = true;
            }
            roomGroupList = OfKind(rooms, ChatRoomType.Group);
            roomDirectList = OfKind(rooms, ChatRoomType.Direct);
            then(rooms);
        }),
        Current<NubboResError>(error =>
        {
            refused();
            controller.OnShowErrorPopup(error);
        })));

    /// <summary>The latest first.</summary>
    static List<ChatRoom> OfKind(List<ChatRoom> rooms, ChatRoomType kind) =>
        [.. rooms.Where(room => room.roomType == (int)kind).OrderByDescending(static room => room.updatedTime)];

    /// <param name="show">Called when she is in, and again whenever a lost line has brought her back.</param>
    void Enter(int roomId, Action<ChatRoom> show)
    {
        if (chatTop == null || !chat.RoomMap.ContainsKey(roomId)) return;
        TurnAway();
        chatTop.HideMainView();
        chatTop.ClearChatRoomMessageList();
        WhenConnected(() =>
        {
            chat.EnterRoom(roomId, Current<ChatRoom>(room => OnEnterRoom(room, () => show(room))), OnGetMessageList);
            Await(() => currentChatRoom != null);
        });
    }
}
