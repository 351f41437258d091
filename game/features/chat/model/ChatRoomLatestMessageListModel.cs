/*
 * Asks the server for the rooms' newest messages and wraps the answer in a model before the caller
 * sees it. The repository stores nothing itself, so each GetModel makes a new request.
 */
using Duzoru.Net.Http.Chat;
using LumoCommon.Core.Local;
using Zephan;
using Zephan.Http;

namespace Duzoru.Model.Chat;

/// <summary>The newest message of each room that has one.</summary>
public sealed record ChatRoomLatestMessageListModel(GetRoomLatestMessageListRes chatRoomLatestMessageList);

public sealed class ChatRoomLatestMessageListModelFactory()
    : ModelFactory<ChatRoomLatestMessageListModelFactory, GetRoomLatestMessageListRes, ChatRoomLatestMessageListModel>(
        static answer => new(answer));

public sealed class ChatRoomLatestMessageListModelRepository : ZephanSingleton<ChatRoomLatestMessageListModelRepository>
{
    public INubboAPI GetModel(Action<ChatRoomLatestMessageListModel> callback, Errors? onError) =>
        ChatApi.GetRoomLatestMessageList(answer =>
        {
            // Without a list, neither callback nor onError is called from here; an empty list does
            // reach callback.
            if (answer.messageList == null) Engine.Log.Debug("最新メッセージデータが存在しません。");
            else callback(new(answer));
        }, onError);
}
