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
    public void OnExitToNextTab(TabButtonType tabButton)
    {
        if (chatTop == null) return;
        chatTop.CloseChatInputList();
        TurnAway();
        chatTop.SetTabButtonSelected(tabButton);
        if (tabButton == TabButtonType.Group) FetchRooms(OnGetGroupRoomList, refused: ShowGroupRooms);
        else if (tabButton == TabButtonType.Direct) FetchRooms(OnGetDirectRoomList, refused: ShowDirectRooms);
        else if (known.IsGuildKnown) ShowGuildRoom();
        else FetchRooms(OnGetInitRoomList, refused: chatTop.ShowNothing);
    }

    public void OnOpenGroupChat(int roomId) =>
        Enter(roomId, room => chatTop!.OpenGroupChat(room.roomName, room.masterUserId == OwnId, GetIsPenalty()));

    public void OnOpenDirectChat(int roomId) => EnterDirect(roomId, known.directMemberDic.GetValueOrDefault(roomId)?.name);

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
        chatTop!.SetGuildRoom(known.roomGuild, GetIsPenalty());
        Enter(known.guildRoomId, room => chatTop.SetGuildRoom(room, GetIsPenalty()));
    }

    /// <param name="refused">Shows what was known before, behind the reason.</param>
    void FetchRooms(Action<List<ChatRoom>> then, Action refused) => WhenConnected(() => chat.GetRoomList(
        Current<List<ChatRoom>>(rooms =>
        {
            known.Keep(rooms);
            then(rooms);
        }),
        Current<NubboResError>(error =>
        {
            refused();
            controller.OnShowErrorPopup(error);
        })));

    /// <param name="show">Called when the player is in, and again whenever she is back after the line was lost.</param>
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
