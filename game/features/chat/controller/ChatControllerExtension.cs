using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.Model.Card;
using Duzoru.Model.Chat;
using Duzoru.Model.Penalty;
using Duzoru.Model.User;
using Duzoru.Net.Http.Chat;
using Duzoru.View.Chat;
using Duzoru.View.Common;
using Engine;
using Zephan.Chat;
using static Duzoru.View.Chat.NormalChatTopPopupView;

namespace Duzoru.Controller.Chat;

/// <summary>
/// Runs the chat popup. A scene's controller gets one beside it when the player first asks for the chat there. All its files
/// use the fields in this one; any other field belongs to the file that it stands in.
/// </summary>
public sealed partial class ChatControllerExtension : Component
{
    public static readonly Popup<NormalChatPopupData> TopPopup = new("NormalChatTopPopup");

    readonly KnownRooms known = new();
    readonly OutgoingText outgoing = new();

    BaseController controller = null!;
    InGameChat chat = null!;
    UserModel? userModel;
    List<ChatStampMstModel> stampModelList = [];
    NormalChatTopPopupView? chatTop;

    /// <summary>The one that the player is in; none while she looks at a list.</summary>
    ChatRoom? currentChatRoom;

    /// <summary>The people for a popup are being fetched.</summary>
    bool isPreparePopup;

    int OwnId => userModel?.UserId ?? 0;

    /// <param name="callback">Not called when the phrases can't be had; the player is told instead.</param>
    public void Initialize(Action? callback)
    {
        controller = BaseController.Instance!;
        if ((chat = Get<InGameChat>()!) == null)
        {
            chat = Node.Add<InGameChat>();
            var listener = Node.Add<NormalChatMessageListener>();
            listener.Init(this);
            chat.AddMessageListener(listener);
        }
        userModel = UserModelRepository.Instance.GetOwn();
        stampModelList = ChatStampMstModelRepository.Instance.GetAll();

        if (ChatFixedMessageDataModelRepository.Instance.GetAll().Count > 0) callback?.Invoke();
        else ChatApi.GetFixedMessageList(Current<GetFixedMessageListRes>(_ => callback?.Invoke()), controller.OnShowErrorPopup);
    }

    /// <param name="targetUserId">From 1 on, the popup opens straight into the room with that coach.</param>
    public NormalChatPopupData PopupInitData(int targetUserId, string? targetUserName) =>
        new(this, ChatFixedMessageDataModelRepository.Instance.GetAll(), stampModelList, targetUserId, targetUserName);

    public void OnShowNormalChatTopPopup(NormalChatTopPopupView chatTop, int directUserId, string? directUserName) =>
        SetChatPopup(chatTop, directUserId, directUserName);

    public void OnHideNormalChatTopPopup()
    {
        HangUp();
        chatTop = null;
    }

    public bool Runs(PopupView popup) => popup == chatTop;

    public static bool GetIsPenalty() => PenaltyModelRepository.Instance.GetOwn().IsPenaltyTime;

    /// <summary>Leaves all rooms and ends all that is waited for. The line itself is closed by the scene, a frame later.</summary>
    public void HangUp()
    {
        TurnAway();
        StopNewMessagePolling();
        outgoing.Forget();
        chat.HangUp();
        known.IsGuildKnown = false;
    }

    void SetChatPopup(NormalChatTopPopupView popup, int directUserId, string? directUserName)
    {
        chatTop = popup;
        chat.ReflectorUrl = AppUrl.GetChatReflectorConnectionUrl("");
        if (directUserId < 1) OnExitToNextTab(TabButtonType.Guild);
        else StartDirectChat(directUserId, directUserName);
    }

    void Say(string message, Action? then = null) => controller.OnShowOkPopup(message, then, null);

    /// <summary>Names that players have chosen stand in it letter for letter.</summary>
    static string Quoting(string format, params string?[] names) => format.Filled([.. names.Select(static name => name.Literal())]);

    static CardMstModel? CardOf(int cardMstId) => CardMstModelRepository.Instance.GetByCardMstId(cardMstId);
}
