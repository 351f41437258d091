/*
 * Sends the chat's HTTP requests for rooms, direct contacts, push calls, new messages and the two
 * kinds of phrases, fixed messages and auto words. Each method pairs one path with its request and
 * answer types and leaves the sending to Post, whose INubboAPI it returns. The phrase methods also
 * give Post a step that puts the answered list into the local Rdb through Keep, so reading,
 * setting and resetting phrases all update the same stored records. The other answers reach only
 * the caller's callback.
 */
using Duzoru.Data.Chat;
using Duzoru.Net.Common;
using LumoCommon.Core.Local;
using Zephan.Http;
using static Duzoru.Net.Common.FeatureApi;

namespace Duzoru.Net.Http.Chat;

/// <summary>All of chat but the messages themselves, which travel over the relay.</summary>
public static class ChatApi
{
    /// <summary>
    /// Each path is used by exactly one method below, and the answer type given there must fit what
    /// the server sends for it.
    /// </summary>
    public const string SetChatNameUrl = "/api/chat/set_chat_name";
    public const string AddRoomUserUrl = "/api/chat/add_room_user";
    public const string RemoveRoomUserUrl = "/api/chat/remove_room_user";
    public const string GetRoomLatestMessageListUrl = "/api/chat/get_room_latest_message_list";
    public const string GetDirectRoomContactUrl = "/api/chat/get_direct_room_contact";
    public const string GetRoomListToDirectChatUrl = "/api/chat/get_room_list_to_direct_chat";
    public const string SetIsChatPushCallUrl = "/api/chat/set_is_chat_push_call";
    public const string GetFixedMessageListUrl = "/api/chat/get_fixed_message_list";
    public const string SetFixedMessageUrl = "/api/chat/set_fixed_message";
    public const string ResetFixedMessageUrl = "/api/chat/reset_fixed_message";
    public const string GetAutoWordListUrl = "/api/chat/get_auto_word_list";
    public const string SetAutoWordUrl = "/api/chat/set_auto_word";
    public const string ResetAutoWordUrl = "/api/chat/reset_auto_word";
    public const string GetNewMessageUrl = "/api/chat/get_new_message";

    public static INubboAPI SetChatName(int roomId, string roomName, Action<CommonRes>? callback, Errors? onError) =>
        Post(SetChatNameUrl, new SetChatNameReq { roomId = roomId, roomName = roomName }, callback, onError);

    /// <summary>
    /// Takes several users at once, whereas RemoveRoomUser takes a single one.
    /// </summary>
    public static INubboAPI AddRoomUser(int roomId, int[] addUserIdList, Action<CommonRes>? callback, Errors? onError) =>
        Post(AddRoomUserUrl, new AddRoomUserReq { roomId = roomId, addUserIdList = addUserIdList }, callback, onError);

    /// <summary>
    /// Both arguments are ints, so a swap would compile: the room comes first, then the user who
    /// leaves it.
    /// </summary>
    public static INubboAPI RemoveRoomUser(int roomId, int removeUserId, Action<CommonRes>? callback, Errors? onError) =>
        Post(RemoveRoomUserUrl, new RemoveRoomUserReq { roomId = roomId, removeUserId = removeUserId }, callback, onError);

    /// <summary>
    /// Has no arguments, so Post is called without a request object.
    /// </summary>
    public static INubboAPI GetRoomLatestMessageList(Action<GetRoomLatestMessageListRes>? callback, Errors? onError) =>
        Post(GetRoomLatestMessageListUrl, callback, onError);

    /// <summary>
    /// Asks which room is shared with the given user. A successful answer may still hold no room:
    /// check that its roomId is at least 1 before opening it.
    /// </summary>
    public static INubboAPI GetDirectRoomContact(int addUserId, Action<GetDirectRoomContactRes>? callback, Errors? onError) =>
        Post(GetDirectRoomContactUrl, new GetDirectRoomContactReq { addUserId = addUserId }, callback, onError);

    public static INubboAPI GetRoomListToDirectChat(Action<GetRoomListToDirectChatRes>? callback, Errors? onError) =>
        Post(GetRoomListToDirectChatUrl, callback, onError);

    /// <summary>
    /// Sends the wanted state itself, not a toggle, so repeating the call asks for the same
    /// setting.
    /// </summary>
    public static INubboAPI SetIsChatPushCall(bool isChatPushCall, Action<SetIsChatPushCallRes>? callback, Errors? onError) =>
        Post(SetIsChatPushCallUrl, new SetIsChatPushCallReq { isChatPushCall = isChatPushCall }, callback, onError);

    /// <summary>
    /// The element type of the answered list decides which records Keep replaces, so fixed messages
    /// and auto words don't touch each other. A null list is handed on as an empty one.
    /// </summary>
    public static INubboAPI GetFixedMessageList(Action<GetFixedMessageListRes>? callback, Errors? onError) =>
        Post(GetFixedMessageListUrl, callback, onError, static answer => Keep(answer.chatFixedMessageDataList));

    /// <summary>
    /// What is sent and what is stored differ in type: FixedMessage entries go out, and the records
    /// that come back are kept. Edits therefore reach Rdb from the answer, not from the argument.
    /// </summary>
    public static INubboAPI SetFixedMessage(FixedMessage[] chatFixedMessageList, Action<SetFixedMessageListRes>? callback,
        Errors? onError) =>
        Post(SetFixedMessageUrl, new SetFixedMessageReq { chatFixedMessageList = chatFixedMessageList }, callback, onError,
            static answer => Keep(answer.chatFixedMessageDataList));

    /// <summary>
    /// Sends no phrases; the ones to keep after the reset come in the answer, which has the same
    /// type as that of SetFixedMessage.
    /// </summary>
    public static INubboAPI ResetFixedMessage(Action<SetFixedMessageListRes>? callback, Errors? onError) =>
        Post(ResetFixedMessageUrl, callback, onError, static answer => Keep(answer.chatFixedMessageDataList));

    public static INubboAPI GetAutoWordList(Action<GetAutoWordListRes>? callback, Errors? onError) =>
        Post(GetAutoWordListUrl, callback, onError, static answer => Keep(answer.chatAutoWordDataList));

    /// <summary>
    /// Works as SetFixedMessage does, for auto words. Because the answer replaces the stored list,
    /// it has to be complete even if only one word was edited.
    /// </summary>
    public static INubboAPI SetAutoWord(AutoWord[] chatAutoWordList, Action<SetAutoWordListRes>? callback, Errors? onError) =>
        Post(SetAutoWordUrl, new SetAutoWordReq { chatAutoWordList = chatAutoWordList }, callback, onError,
            static answer => Keep(answer.chatAutoWordDataList));

    public static INubboAPI ResetAutoWord(Action<SetAutoWordListRes>? callback, Errors? onError) =>
        Post(ResetAutoWordUrl, callback, onError, static answer => Keep(answer.chatAutoWordDataList));

    /// <summary>
    /// With isBackgroundConnection true the request runs without the mask, which suits polling
    /// while the player goes on; by default the mask is used.
    /// </summary>
    public static INubboAPI GetNewMessage(Action<GetNewMessageRes>? callback, Errors? onError, bool isBackgroundConnection = false) =>
        Post(GetNewMessageUrl, callback, onError, isWithoutMask: isBackgroundConnection);

    /// <summary>Every answer about phrases has all of them, also when the request named only those that were edited.</summary>
    static void Keep<T>(T[]? phrases) where T : RecordBase => Rdb.Instance.Replace(phrases ?? []);
}
