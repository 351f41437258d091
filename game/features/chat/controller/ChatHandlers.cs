/*
 * Declares the calls by which the chat's widgets reach the running scene. A button view such as
 * GroupMemberListRemoveButtonView derives from BaseButton of one interface, and its Execute is
 * given an implementer and passes on the value it has at hand. Most interfaces hold a single
 * method, so a scene can take up just the actions it supports, as ChatGalleryController does with
 * four of them.
 */
using Duzoru.View.Chat;
using Duzoru.View.Common;

namespace Duzoru.EventHandler.Chat;

// What the chat's buttons ask of a scene. The battles answer the first group too.

public interface IChatSendMessageEventHandler { void OnSendMessage(string? message); }
public interface IChatSendFixedMessageEventHandler { void OnSendFixedMessage(string? fixedMessage); }
public interface IChatSendStampEventHandler { void OnSendStamp(string? replaceMessage); }
public interface IChatInputCloseEventHandler { void OnCloseChatInputParts(); }
public interface IChatInputDisableEventHandler { void OnOpenDisablePopup(); }

public interface IReportMessageEventHandler
{
    void OnOpenReportMessagePopup(int roomId, int messageId, string? userName);
    void OnSendReportMessage(int roomId, int messageId, string? comment, PopupView? popupView);
}

public interface IChatContractEventHandler { void OnInputFieldClicked(); }
public interface IChatTabEventHandler { void OnExitToNextTab(NormalChatTopPopupView.TabButtonType tabButton); }
public interface IChatExitEventHandler { void OnExitChat(ChatRoomType chatRoomType); }
public interface IChatOpenGroupChatEventHandler { void OnOpenGroupChat(int roomId); }
public interface IChatOpenDirectChatEventHandler { void OnOpenDirectChat(int roomId); }
public interface IChatRemoveDirectEventHandler { void OnRemoveDirectChat(int roomId); }
public interface IChatUserViewChangeEventHandler { void OnUserViewChange(); }

public interface IChatShowPopupEventHandler { void OnShowChatPopup(string pagePopupName); }
public interface IChatLeaveGroupEventHandler { void OnLeaveGroupChat(); }
public interface IChatRemoveGroupEventHandler { void OnRemoveGroupChat(); }
public interface IGroupChatEditRoomNameEventHandler { void OnEditRoomName(string? roomName); }
/// <summary>
/// GroupChatSettingCreateButtonView passes a copy of the choice, so a handler may alter the list
/// without changing what the popup shows as selected.
/// </summary>
public interface IGroupChatSettingCreateEventHandler { void OnCreateGroupChat(List<int> selectedUserIdList); }
public interface IGroupMemberListRemoveEventHandler { void OnRemoveMember(int userId); }

/// <summary>
/// A step carries no page number, so the implementer has to hold the current page.
/// </summary>
public interface IChatPagerEventHandler
{
    void OnNextPageButton();
    void OnPrevPageButton();
}
