/*
 * Holds the direct rooms and the mode in which their rows are shown, and leaves paging and drawing
 * to ChatPages. Both work on the same List, so an item that Change replaces is seen at the next
 * drawing. A new message or badge doesn't ask for that drawing itself: UpdateView has to be called
 * after it.
 */
using Duzoru.EventHandler.Chat;
using Duzoru.Model.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Chat;

/// <summary>The list of the player's rooms with one coach each. Its rows tell either the latest message or who she is.</summary>
public sealed class DirectChatTopPartsView : Component, IChatPaged
{
    public enum UserViewMode { LatestMessage = 0, UserStatus = 1 }

    /// <summary>
    /// Can't be changed in place, so an update puts a copy made by "with" into the list.
    /// </summary>
    public sealed record ItemData(int roomId, int userId, string? userName, int currentJobRoleType, int userLevel, int gvgTotalPower,
        int favoriteMemberMstId, string favoriteMemberName, int costumeMstId, string lastAccessTimeString, string latestMessage,
        string latestCreatedTimeString, bool hasNewMessageBadge, CardMstModel? cardMstModel);

    List<ItemData> itemDataList = [];
    UserViewMode currentUserViewMode;

    [Authored] public ChatPages Pages { get; private set; } = null!;

    public void SetView(List<ItemData> list)
    {
        // Has to be set before Pages.Set, which draws the first page at once. Each page turn thus
        // starts with the latest messages, while a mere Redraw doesn't call Turning and keeps the
        // mode just chosen.
        Pages.Turning = () => currentUserViewMode = UserViewMode.LatestMessage;
        // The page count is fixed here: 45 rooms give (45 + 19) / 20 = 3 pages.
        Pages.Set(itemDataList = list, ChatPages.CountOf(list.Count),
            (DirectChatTopListItemPartsView row, ItemData item) => row.SetView(item, currentUserViewMode));
    }

    public void SetLatestMessage(int roomId, string message, string createdTimeString) =>
        Change(roomId, item => item with { latestMessage = message, latestCreatedTimeString = createdTimeString });

    public void SetNewMessageBadge(int roomId) => Change(roomId, static item => item with { hasNewMessageBadge = true });
    public void UpdateView() => Pages.Redraw();
    public void DirectChatUpdateView() => UpdateView();

    /// <summary>
    /// Reaches the rows that are below this node at the moment of the call, not items on other
    /// pages.
    /// </summary>
    public void AvatarSetActive(bool isActive)
    {
        foreach (var row in Node.FindAllDown<DirectChatTopListItemPartsView>()) row.AvatarSetActive(isActive);
    }

    public void OnClickUserViewChangeButton()
    {
        currentUserViewMode = currentUserViewMode == UserViewMode.LatestMessage ? UserViewMode.UserStatus : UserViewMode.LatestMessage;
        UpdateView();
    }

    /// <summary>
    /// FindIndex gives -1 for a room that isn't listed, and the list then stays as it is.
    /// </summary>
    void Change(int roomId, Func<ItemData, ItemData> change)
    {
        if (itemDataList.FindIndex(item => item.roomId == roomId) is >= 0 and var index) itemDataList[index] = change(itemDataList[index]);
    }
}

public sealed class ChatUserViewChangeButtonView : BaseButton<IChatUserViewChangeEventHandler>
{
    public override void Execute(IChatUserViewChangeEventHandler controller) => controller.OnUserViewChange();
}
