using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.Model.Chat;
using Duzoru.Model.Penalty;
using Duzoru.Model.User;
using Duzoru.Net.Http.Chat;
using Duzoru.Util;
using Duzoru.View.Battle;
using Engine;
using Zephan.Chat;
using Zephan.Reflector;

namespace Duzoru.Controller.Battle;

/// <summary>
/// The chat of a battle. The scene's controller hands it what the panel's buttons ask; each battle derives from it to
/// say which room is its own and what becomes of the news. Here: entering and hearing.
/// </summary>
public abstract partial class BattleChat : Component
{
    const float Pause = 5;

    BattleChatTopView? battleChatTop;
    int ownUserId;
    bool isGetFirstMessage;

    /// <summary>Those that have their rows, oldest first.</summary>
    List<Message> acquireMessageList = [];

    public abstract int ChatRoomId { get; }

    protected InGameChat chat { get; private set; } = null!;

    protected abstract string ReflectorUrl { get; }

    /// <summary>Kept in the store: the newest message that the badge has told of.</summary>
    protected abstract int? LastMessageId { get; set; }

    static BaseController Controller => BaseController.Instance!;

    /// <summary>Once a scene. Ends when the panel can be used; the room is entered after that.</summary>
    public IEnumerator ChatInit(BattleChatTopView panel)
    {
        battleChatTop = panel;
        ownUserId = UserModelRepository.Instance.GetOwn()?.UserId ?? 0;
        ForgetEarlierBattle();
        chat.ReflectorUrl = ReflectorUrl;

        // without phrases the player can still write and send stamps
        var phrases = ChatFixedMessageDataModelRepository.Instance;
        if (phrases.GetAll().Count == 0) yield return Together.Await(done => ChatApi.GetFixedMessageList(_ => done(), _ => done()));
        while (!ReflectorConnector.Instance.IsOpen()) yield return null;
        if (panel.IsAlive()) panel.Init(phrases.GetAll(), ChatStampMstModelRepository.Instance.GetAll(), GetIsPenalty());
    }

    public static bool GetIsPenalty() => PenaltyModelRepository.Instance.GetOwn().IsPenaltyTime;

    public void OnGetChatList() => chat.GetRoomList(OnGetRoomList, _ => TryAgain());

    public virtual void OnGetRoomList(List<ChatRoom> list)
    {
        if (chat.RoomMap.ContainsKey(ChatRoomId)) Enter();
        else chat.JoinRoom(ChatRoomId, OnJoinRoom, _ => TryAgain());
    }

    public void OnJoinRoom(ChatRoom? room) => Enter();
    public void OnEnterRoom(ChatRoom? room, Action? callback) => callback?.Invoke();

    /// <summary>The stage shows who is there.</summary>
    public void OnGetRoomMemberList(int roomId, List<ChatUserInfo> list) { }

    public void GetMessageList() => chat.GetMessageList(ChatRoomId, OnGetMessageList, null);

    /// <param name="messages">All that has been said in the room, each time.</param>
    public void OnGetMessageList(int roomId, List<Message> messages)
    {
        if (roomId != ChatRoomId || !battleChatTop.IsAlive()) return;
        var sorted = messages.Where(IsOfThisBattle).OrderBy(static message => message.createdTime).ToList();
        var news = battleChatTop.SetMessageList(sorted, acquireMessageList, ownUserId);
        if (news is [.., var newest] && newest.messageId != LastMessageId)
        {
            LastMessageId = newest.messageId;
            if (newest.userId != ownUserId) battleChatTop.SetNewMessageBadge(true);
        }
        acquireMessageList = sorted;
        OnNews(news, isHistory: !isGetFirstMessage);
        isGetFirstMessage = true;
    }

    public void OnOpenChatList()
    {
        battleChatTop?.OpenChatField();
        KeepAsRead([.. acquireMessageList]);
    }

    /// <inheritdoc cref="BattleChatTopView.GoBack"/>
    public bool GoBack() => battleChatTop?.GoBack() == true;

    /// <summary>Before the scene is left, and before its line is closed.</summary>
    public virtual void Leave()
    {
        battleChatTop = null;
        StopRoutines();
        chat.HangUp();
    }

    /// <summary>Takes out of the store what mustn't outlast a battle.</summary>
    protected abstract void ForgetEarlierBattle();

    protected abstract void KeepAsRead(List<Message> messages);

    /// <param name="isHistory">They were said before the player came.</param>
    protected abstract void OnNews(List<Message> messages, bool isHistory);

    protected virtual bool IsOfThisBattle(Message message) => true;

    protected override void OnCreated()
    {
        chat = Node.Add<InGameChat>();
        var listener = Node.Add<BattleChatMessageListener>();
        listener.BattleChatInit(this);
        chat.AddMessageListener(listener);
    }

    protected void Enter()
    {
        if (!battleChatTop.IsAlive()) return;
        chat.EnterRoom(ChatRoomId,
            room => OnEnterRoom(room, () => chat.GetRoomMemberList(ChatRoomId, OnGetRoomMemberList, null)), OnGetMessageList);
    }

    /// <summary>No question about the chat may cover a battle.</summary>
    void TryAgain()
    {
        if (battleChatTop.IsAlive()) After(Pause, OnGetChatList);
    }
}
