using System.Collections;
using Duzoru.Config;
using Duzoru.Controller.Chat;
using Duzoru.View.Common;
using Engine;
using Zephan.Reflector;

namespace Duzoru.Controller.Common;

/// <summary>The chat can be opened in almost every scene, and must be left before it.</summary>
public abstract partial class BaseController
{
    protected ChatControllerExtension? chatExtension;

    public void SetUpChatExtension(Action? callback)
    {
        if (chatExtension != null || AppDefine.Holds<AppDefine.ChatOffSceneType>(SceneName)) callback?.Invoke();
        else (chatExtension = Node.Add<ChatControllerExtension>()).Initialize(callback);
    }

    /// <summary>With a coach, it opens straight into the room with her.</summary>
    public void OpenChat(int userId = 0, string? userName = null, Action? shown = null) => SetUpChatExtension(() =>
    {
        if (chatExtension != null) Open(ChatControllerExtension.TopPopup, chatExtension.PopupInitData(userId, userName), shown);
    });

    bool IsChat(PopupView popup) => chatExtension?.Runs(popup) == true;

    void LeaveChat() => chatExtension?.HangUp();

    /// <summary>The frame in between lets the farewells go out.</summary>
    IEnumerator CloseChatLine(Action then)
    {
        ShowMask();
        LeaveChat();
        yield return null;
        ReflectorConnector.Instance.Close();
        then();
    }
}
