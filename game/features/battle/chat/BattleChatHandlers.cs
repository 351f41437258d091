namespace Duzoru.EventHandler.Battle;

public interface IBattleChatEventHandler
{
    /// <summary>The panel is ready for the room's messages.</summary>
    void OnGetChatList();
}

public interface IBattleChatOpenEventHandler
{
    void OnOpenChatList();
}
