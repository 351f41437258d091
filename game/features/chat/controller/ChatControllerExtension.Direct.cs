using System.Collections;
using Duzoru.EventHandler.Chat;
using Duzoru.Net.Http.Chat;
using Duzoru.View.Chat;
using Zephan.Chat;
using Zephan.Http;
using static Duzoru.View.Chat.NormalChatTopPopupView;

namespace Duzoru.Controller.Chat;

/// <summary>The room with one chosen coach: the player has it in her list, or has left it, or it is yet to be made.</summary>
public sealed partial class ChatControllerExtension : IChatRemoveDirectEventHandler
{
    /// <summary>Of the direct room on show. A room that was made just now may not be in the table of partners yet.</summary>
    string? partnerName;

    string LeftPartner => Quoting("{0}さんとの\n個人チャットから退出しました", partnerName);

    public void OnRemoveDirectChat(int roomId)
    {
        if (currentChatRoom is not { } room || room.roomId != roomId) return;
        AskToGo(Quoting("{0}さんとの\n個人チャットから退出します\nよろしいですか？", partnerName), () => chat.RemoveRoom(roomId, Gone(room), _ =>
        {
            Say(Quoting("{0}さんとの\n個人チャットから退出できませんでした。しばらくたってから再度お試しください。", partnerName));
            chatTop?.SetTouchAble();
        }));
    }

    void StartDirectChat(int directUserId, string? directUserName)
    {
        chatTop!.SetTabButtonSelected(TabButtonType.Direct);
        FetchRooms(rooms => OnGetRoomListCreateDirectChat(rooms, directUserId, directUserName), refused: ShowDirectRooms);
    }

    void OnGetRoomListCreateDirectChat(List<ChatRoom> rooms, int directUserId, string? directUserName) =>
        FetchPartners(() => Run(SetRoomMemberListCreateDirectChatAsync(rooms, directUserId, directUserName)));

    IEnumerator SetRoomMemberListCreateDirectChatAsync(List<ChatRoom> rooms, int directUserId, string? directUserName) => WithPopup(() =>
    {
        if (rooms.Find(room => known.directMemberDic.GetValueOrDefault(room.roomId)?.userId == directUserId) is { } listed)
            EnterDirect(listed.roomId, directUserName);
        else Contact(directUserId, directUserName);
    });

    void Contact(int userId, string? userName)
    {
        var found = Current<ChatRoom?>(room => OnCreateRoomDirectChat(room!, userId, userName));
        var refused = Current<NubboResError?>(error => controller.OnShowErrorPopup(error, BackToDirectRooms, null));
        ChatApi.GetDirectRoomContact(userId, Current<GetDirectRoomContactRes>(contact => WhenConnected(() =>
        {
            if (contact.roomId < 1) chat.CreateRoom(FormattableString.Invariant($"_{userId}"), found, (int)ChatRoomType.Direct, refused);
            else
            {
                chatTop!.OpenDirectChat(contact.roomId, userName, GetIsPenalty());
                chat.JoinRoom(contact.roomId, found, refused);
            }
        })), errors => refused(errors.FirstOrDefault()));
    }

    void OnCreateRoomDirectChat(ChatRoom room, int directUserId, string? directUserName) => AddMembers(room, [directUserId], () =>
    {
        EnterDirect(room.roomId, directUserName);
        ChatApi.GetRoomListToDirectChat(known.Keep, null);
    }, BackToDirectRooms);

    void BackToDirectRooms() => OnExitChat(ChatRoomType.Direct);

    void EnterDirect(int roomId, string? name) => Enter(roomId, _ =>
    {
        chatTop!.OpenDirectChat(roomId, partnerName = name, GetIsPenalty());
        StartNewMessagePolling(isInit: false);
    });
}
