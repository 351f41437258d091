using System.Collections;
using Duzoru.Config;
using Duzoru.Config.Common;
using Duzoru.Model.Chat;
using Duzoru.Model.QiraMember;
using Duzoru.Net.Http.Chat;
using Duzoru.View.Chat;
using Duzoru.View.Common;
using Zephan.Chat;
using Zephan.Http;

namespace Duzoru.Controller.Chat;

/// <summary>The lists of group rooms and of direct rooms.</summary>
public sealed partial class ChatControllerExtension
{
    int OwnedGroups => known.roomGroupList.Count(room => room.masterUserId == OwnId);

    public static string GetLoginTimeString(DateTime loginTime) => SpanWords.Ago.Since(loginTime);

    public void OnGetGroupRoomList(List<ChatRoom> rooms) => Run(SetGroupRoomAsync());
    public void OnGetDirectRoomList(List<ChatRoom> rooms) => FetchPartners(() => Run(SetDirectRoomAsync()));

    IEnumerator SetGroupRoomAsync() => WithPopup(ShowGroupRooms);
    IEnumerator SetDirectRoomAsync() => WithPopup(ShowDirectRooms);

    void ShowGroupRooms()
    {
        var rows = known.roomGroupList.ConvertAll(room =>
            new GroupChatTopPartsView.ItemData(room.roomId, room.roomName, room.masterUserId == OwnId, Updated(room), "", false));
        chatTop!.SetGroupRoomList(rows, rows.Count, LoadedConfig.MaxChatJoinRoomNum, OwnedGroups, LoadedConfig.MaxChatCreateRoomNum,
            GetIsPenalty());
        MarkRows();
        FetchLatest(textOf => known.roomGroupList.ForEach(room => chatTop.SetGroupRoomListLatestMessage(room.roomId, textOf(room))));
    }

    void ShowDirectRooms()
    {
        var isListed = chatTop!.SetDirectRoomList([.. known.directMemberDic.Select(static entry => RowOf(entry.Key, entry.Value))]);
        MarkRows();
        if (!isListed) return;
        FetchLatest(textOf =>
        {
            foreach (var room in known.roomDirectList) chatTop.SetDirectRoomListLatestMessage(room.roomId, textOf(room), Updated(room));
            chatTop.DirectChatUpdateView();
        });
    }

    /// <summary>When it is refused, the list is shown with the partners who were known.</summary>
    void FetchPartners(Action then) => ChatApi.GetRoomListToDirectChat(
        Current<GetRoomListToDirectChatRes>(answer =>
        {
            known.directMemberDic.Clear();
            known.Keep(answer);
            then();
        }),
        Current<IEnumerable<NubboResError>>(errors =>
        {
            ShowDirectRooms();
            controller.OnShowErrorPopup(errors);
        }));

    void FetchLatest(Action<Func<ChatRoom, string>> show) => ChatRoomLatestMessageListModelRepository.Instance.GetModel(
        Current<ChatRoomLatestMessageListModel>(latest =>
            show(room => Summary(latest.chatRoomLatestMessageList.messageList!.FirstOrDefault(entry => entry.roomId == room.roomId)))),
        Current<IEnumerable<NubboResError>>(controller.OnShowErrorPopup));

    string Summary(MessageList? latest) => latest switch
    {
        null => "新着メッセージはありません",
        { status: 0 } => CommonMessageConfig.ChatDeletedMessage,
        _ when stampModelList.Exists(stamp => stamp.chatStampMstRecord?.replaceMessage == latest.data) => "スタンプを送信しました",
        _ => latest.data ?? "",
    };

    static string Updated(ChatRoom room) => "更新日:{0:yyyy/M/d HH:mm}".Filled(room.updatedTime);

    static DirectChatTopPartsView.ItemData RowOf(int roomId, ChatUserInfo partner) => new(
        roomId, partner.userId, partner.name, partner.currentJobRoleType, partner.level, partner.gvgTotalPower, partner.favoriteQiraMember1,
        QiraMemberMstModelRepository.Instance.GetByQiraMemberId(partner.favoriteQiraMember1)?.Name ?? "", partner.currentCostumeMstId,
        GetLoginTimeString(partner.lastAccessTime), latestMessage: "", latestCreatedTimeString: "", hasNewMessageBadge: false,
        CardOf(partner.leaderCardMstId));
}
