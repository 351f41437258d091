/*
 * Shows the player's groups, the counts through GroupCounts and the rows through ChatPages. It
 * shares its List with ChatPages, so a replaced item appears at the next drawing. A new message or
 * badge asks for that drawing itself, but only if it changed the item.
 */
using Engine;

namespace Duzoru.View.Chat;

/// <summary>The list of the player's groups.</summary>
public sealed class GroupChatTopPartsView : Component, IChatPaged
{
    public sealed record ItemData(int roomId, string? roomName, bool isMaster, string updatedTimeText, string latestMessage,
        bool hasNewMessageBadge);

    List<ItemData> itemDataList = [];

    [Authored] GroupCounts counts = null!;
    [Authored] public ChatPages Pages { get; private set; } = null!;

    /// <param name="isPenalty">Doesn't dim the button: its tap tells the player why not.</param>
    public void SetView(List<ItemData> list, int joinRoomNum, int maxChatJoinRoomNum, int createRoomNum, int maxChatCreateRoomNum,
        bool isPenalty)
    {
        counts.Show(joinRoomNum, maxChatJoinRoomNum, createRoomNum, maxChatCreateRoomNum, mayCreate: createRoomNum < maxChatCreateRoomNum);
        // Pages are counted from joinRoomNum and not from the list: 21 joined rooms make two
        // pages.
        Pages.Set(itemDataList = list, ChatPages.CountOf(joinRoomNum),
            static (GroupChatTopListItemPartsView row, ItemData item) => row.SetView(item));
    }

    public void SetLatestMessage(int roomId, string message) => Change(roomId, item => item with { latestMessage = message });
    public void SetNewMessageBadge(int roomId) => Change(roomId, static item => item with { hasNewMessageBadge = true });
    public void UpdateView() => Pages.Redraw();

    void Change(int roomId, Func<ItemData, ItemData> change)
    {
        var index = itemDataList.FindIndex(item => item.roomId == roomId);
        // Records compare by value, so a second badge for a room that has one ends here and costs
        // no redraw. So does a room that isn't listed.
        if (index < 0 || change(itemDataList[index]) is not { } changed || changed == itemDataList[index]) return;
        itemDataList[index] = changed;
        UpdateView();
    }
}
