using Zephan.Chat;

namespace Duzoru.Controller.Battle;

/// <summary>The chat client tells a room's history to its listeners only. This one hands it to the battle.</summary>
public sealed class BattleChatMessageListener : BaseMessageListener
{
    BattleChat? battle;

    public void BattleChatInit(BattleChat battleChat) => battle = battleChat;
    [Spare] public void QuestChatInit(BattleChat questChat) => BattleChatInit(questChat);

    public override void OnGetMessageList(int roomId, List<Message> messageList) => battle?.OnGetMessageList(roomId, messageList);
}
