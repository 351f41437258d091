/*
 * Shows a room's messages over the stage and holds the strip to write with. OnStarted puts the
 * button in its open mode and disables the strip; Init later fills and enables it, then tells the
 * scene's handler, whose request for the room ends in SetMessageList. The button's mode is also
 * the record of whether the messages are open, so Fade changes both together.
 */
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Battle;
using Duzoru.Model.Chat;
using Duzoru.View.Chat;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;
using Zephan.Chat;

namespace Duzoru.View.Battle;

/// <summary>The strip to write with below a battle's cards, and the room's messages, which open over the stage.</summary>
public sealed class BattleChatTopView : Component
{
    /// <summary>What a tap on the button does next.</summary>
    public enum OpenChatButtonMode { Close = 0, Open = 1 }

    const int MaxMessageNum = 50;
    const float fadeDuration = 0.08f;

    [Authored] ChatListView battleChatListView = null!;
    [Authored] Group battleChatScrollView = null!;
    [Authored] ChatInputPartsView chatInputParts = null!;
    [Authored] ViewChanger openChatButtonViewChanger = null!;
    [Authored] Node newMessageBadge = null!;
    [Authored] ReportMessagePopup reportMessagePopupTemplate = null!;

    bool hasHistory;

    /// <summary>
    /// The mode names what the next tap does, so Close means that the messages are open now.
    /// </summary>
    bool IsOpen => openChatButtonViewChanger.Current == (int)OpenChatButtonMode.Close;

    public void Init(List<ChatFixedMessageDataModel> fixedMessageModelList, List<ChatStampMstModel> stampModelList, bool isPenalty)
    {
        chatInputParts.Fill(fixedMessageModelList, stampModelList);
        chatInputParts.SetEnabled(true);
        chatInputParts.SetPenaltyEnabled(!isPenalty);
        battleChatListView.Init(stampModelList);
        // Comes last: the answer leads to SetMessageList, and the rows are to find the stamps
        // already given to the list.
        BaseController.Tell<IBattleChatEventHandler>(static handler => handler.OnGetChatList());
    }

    public void OpenChatField()
    {
        Fade(open: true);
        // Set directly, since SetNewMessageBadge does nothing once Fade has marked the messages as
        // open.
        newMessageBadge.Active = false;
        battleChatScrollView.Node.LayOut();
        battleChatListView.SetScrollValue(0);
    }

    /// <summary>
    /// Fades from full alpha whatever was shown before, so GoBack calls it only when the messages
    /// are open.
    /// </summary>
    public void CloseChatField() => Fade(open: false);

    /// <summary>Closes what is open in front: the phrases and stamps, or else the messages.</summary>
    /// <returns>False when there was nothing to close.</returns>
    public bool GoBack()
    {
        // Read before anything is closed, because closing changes both answers. With phrases and
        // messages open, the first call closes the phrases, the second the messages, and a third
        // returns false.
        var isOpen = chatInputParts.IsListOpen || IsOpen;
        if (chatInputParts.IsListOpen) CloseChatInputList();
        else if (isOpen) CloseChatField();
        return isOpen;
    }

    /// <returns>Those that are new.</returns>
    public List<Message> SetMessageList(List<Message> messages, List<Message> alreadyReadMessageList, int selfUserId)
    {
        // Compared by id over the whole history, not just the rows shown: a first call with 60
        // messages returns 60 as new, but hands the list the last 50.
        var known = alreadyReadMessageList.Select(static message => message.messageId).ToHashSet();
        var news = messages.FindAll(message => !known.Contains(message.messageId));
        battleChatListView.Show(messages.TakeLast(MaxMessageNum), news, selfUserId, isLive: hasHistory);
        // Set after Show, so that only the first call passes isLive as false, even if it brought
        // no messages.
        hasHistory = true;
        return news;
    }

    /// <summary>While the messages are open the player sees the news for herself.</summary>
    public void SetNewMessageBadge(bool isActive)
    {
        if (!IsOpen) newMessageBadge.Active = isActive;
    }

    public ReportMessagePopup GetReportMessagePopupTemplate() => reportMessagePopupTemplate;
    public void CloseChatInputList() => chatInputParts.CloseChatInputList();
    public void AvatarSetActive(bool isActive) => battleChatListView.AvatarSetActive(isActive);

    protected override void OnStarted()
    {
        openChatButtonViewChanger.Current = (int)OpenChatButtonMode.Open;
        chatInputParts.Init();
        chatInputParts.SetEnabled(false);
    }

    void Fade(bool open)
    {
        var area = battleChatScrollView;
        openChatButtonViewChanger.Current = (int)(open ? OpenChatButtonMode.Close : OpenChatButtonMode.Open);
        // An earlier fade must not go on changing the alpha that is set next.
        Tween.Stop(area);
        (area.Alpha, area.Node.Active) = (open ? 0 : 1, true);
        AvatarSetActive(open);
        // The area stays active while it fades out and is switched off only at the end.
        area.FadeTo(open ? 1 : 0, fadeDuration).OnComplete(() => area.Node.Active = open);
    }
}

/// <summary>
/// Passes the tap to the scene, whose chat opens the messages and keeps them as read.
/// </summary>
public sealed class BattleChatOpenButtonView : BaseButton<IBattleChatOpenEventHandler>
{
    public override void Execute(IBattleChatOpenEventHandler controller) => controller.OnOpenChatList();
}
