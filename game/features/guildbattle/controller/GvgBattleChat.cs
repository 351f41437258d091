/*
 * Ties the common battle chat to the guild's room. OnGetRoomList finds the room and enters it,
 * ForgetEarlierBattle sets the moment from which messages count, and OnNews passes them on to the
 * screen. The last message id and the read messages are kept in Kvs.
 */
using Duzoru.Config;
using Duzoru.Controller.Battle;
using Duzoru.Data.Chat;
using Duzoru.Manager.GvgBattle;
using Duzoru.Model.GvgBattle;
using LumoCommon.Core.Local;
using Zephan.Chat;

namespace Duzoru.Controller.GvgBattle;

/// <summary>The guild's room for its battles. What is said there also runs through the tickers, and shows in bubbles.</summary>
public sealed class GvgBattleChat : BattleChat
{
    const int chatRoomType = 3;

    int chatRoomId;
    DateTime doorsOpened;

    public override int ChatRoomId => chatRoomId;

    protected override string ReflectorUrl => AppUrl.GetGvgReflectorConnectionUrl("");

    protected override int? LastMessageId
    {
        get => Kvs.Instance.GetDataSync<ChatGvgLastMessageValue>()?.lastMessageId;
        // A null is stored as 0, which the getter then returns.
        set => Kvs.Instance.SetData(new ChatGvgLastMessageValue(value ?? 0));
    }

    public override void OnGetRoomList(List<ChatRoom> list)
    {
        // Without a room of this type the chat is not entered and the id stays as it was.
        if (list.Find(static room => (int)room.roomType == chatRoomType) is not { } own) return;
        chatRoomId = own.roomId;
        Enter();
    }

    protected override void ForgetEarlierBattle()
    {
        // With a start at 21:00 and a wait of 600 seconds, messages count from just after 20:50.
        doorsOpened = GvgBattleNow.CurrentBattle.StartTime.AddSeconds(-LoadedConfig.BattleWaitTime);
        Kvs.Instance.Delete<ChatGvgMessageValue>();
    }

    protected override bool IsOfThisBattle(Message message) => message.createdTime > doorsOpened;

    protected override void KeepAsRead(List<Message> messages) => Kvs.Instance.SetData(new ChatGvgMessageValue(messages));

    protected override void OnNews(List<Message> messages, bool isHistory)
    {
        if (messages.Count == 0) return;
        GvgBattleUiManager.Instance!.UpdateNewestChatMessage(messages);
        // History reaches the tickers only; bubbles are for what is said now.
        if (!isHistory) GvgBattleController.Instance?.Behaviour?.OnGetChatMessage(messages);
    }

    protected override void ShowNotice(string words) => GvgBattleUiManager.Instance?.ShowSystemMessage(words);
}
