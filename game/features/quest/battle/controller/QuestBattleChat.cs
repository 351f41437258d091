/*
 * Connects the battle's chat to the room of the current quest battle. ForgetEarlierBattle sets the
 * room and clears what was stored of the last one, and the other overrides store messages and pass
 * them to the bubbles and notices.
 */
using Duzoru.Config;
using Duzoru.Controller.Battle;
using Duzoru.Data.Chat;
using Duzoru.Manager.QuestBattle;
using Duzoru.Model.QuestBattle;
using Duzoru.View.Battle;
using LumoCommon.Core.Local;
using Zephan.Chat;
using Zephan.Reflector;

namespace Duzoru.Controller.QuestBattle;

/// <summary>
/// The party's own room, which the player joins for the battle and leaves after it. What is said there also shows in the bubbles.
/// </summary>
public sealed class QuestBattleChat : BattleChat
{
    /// <summary>
    /// Zero until ForgetEarlierBattle has read it from the current battle, which must exist by
    /// then.
    /// </summary>
    int roomId;

    public override int ChatRoomId => roomId;

    protected override string ReflectorUrl => AppUrl.GetQuestReflectorConnectionUrl("");

    protected override int? LastMessageId
    {
        get => Kvs.Instance.GetDataSync<ChatQuestLastMessageValue>()?.lastMessageId;
        // Null is stored as 0, so it reads back as 0; null comes back only when nothing is stored.
        set => Kvs.Instance.SetData(new ChatQuestLastMessageValue(value ?? 0));
    }

    public override void Leave()
    {
        // The room is left only if it was joined and the connection is open; the base class cleans
        // up in either case.
        if (chat.RoomMap.ContainsKey(roomId) && ReflectorConnector.Instance.IsOpen()) chat.LeaveRoom(roomId, static _ => { }, null);
        base.Leave();
    }

    protected override void ForgetEarlierBattle()
    {
        roomId = QuestBattleModelRepository.Instance.FindCurrent()!.ChatRoomId;
        Kvs.Instance.Delete<ChatQuestMessageValue>();
        Kvs.Instance.Delete<ChatQuestLastMessageValue>();
    }

    protected override void KeepAsRead(List<Message> messages) => Kvs.Instance.SetData(new ChatQuestMessageValue(messages));

    /// <summary>
    /// Of a history only the last message reaches the bubbles, so old talk doesn't pop up all at
    /// once.
    /// </summary>
    protected override void OnNews(List<Message> messages, bool isHistory) =>
        CharacterChatPartsListView.Instance?.OnGetChatMessage(isHistory ? messages.TakeLast(1) : messages);

    protected override void ShowNotice(string words) => QuestBattleUiManager.Instance?.ShowSystemMessage(words);
}
