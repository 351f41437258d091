using Engine;

namespace Duzoru.View.Bbs.Common;

/// <summary>Tells how often a reply was quoted, and leads to those that did.</summary>
public sealed class BbsReplyListItemHeaderView : Component
{
    const int MostCounted = 999;

    [Authored] BbsShowConversationButton fromConversationButton = null!;
    [Authored] Text fromConversationButtonText = null!;

    public void ShowQuotes(int number, int count)
    {
        fromConversationButton.Node.Active = count != 0;
        fromConversationButton.Setup(number);
        fromConversationButtonText.Content = count > MostCounted ? "999+" : $"{count}";
    }
}
