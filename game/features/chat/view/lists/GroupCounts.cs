using Engine;

namespace Duzoru.View.Chat;

/// <summary>How many groups the player is in and owns, and the button for one more.</summary>
public sealed class GroupCounts : Component
{
    [Authored] Text groupChatRoomCountValueText = null!;
    [Authored] Text groupChatCreatedRoomCountValueText = null!;
    [Authored] Button groupChatNewGroupButton = null!;

    public void Show(int joined, int mostJoined, int created, int mostCreated, bool mayCreate)
    {
        groupChatRoomCountValueText.Content = ChatPages.Against(joined, mostJoined);
        groupChatCreatedRoomCountValueText.Content = ChatPages.Against(created, mostCreated);
        groupChatNewGroupButton.Interactable = mayCreate;
    }
}

/// <summary>The notice for a player who is in no group.</summary>
public sealed class GroupChatUnusablePartsView : Component
{
    [Authored] GroupCounts counts = null!;
    /// <summary>Tells why the button is off.</summary>
    [Authored] Node barredNote = null!;

    public void SetView(int maxChatJoinRoomNum, int maxChatCreateRoomNum, bool isPenalty)
    {
        counts.Show(0, maxChatJoinRoomNum, 0, maxChatCreateRoomNum, mayCreate: !isPenalty);
        barredNote.Active = isPenalty;
    }
}
