using Duzoru.View.Bbs.Common;
using Engine;
using LumoCommon;

namespace Duzoru.View.Bbs.ReplyList;

/// <summary>A conversation in the order of its numbers, for templates that want one outside the popup.</summary>
public sealed class BbsConversationScrollView : SceneSingleton<BbsConversationScrollView>
{
    [Authored] BbsReplyCells cells = null!;

    /// <param name="offset">At 0 the reply that began it comes first.</param>
    public void Setup(int threadId, int ownerNumber, IEnumerable<int> numbers, int offset) =>
        cells.Show(threadId, null, offset == 0 ? numbers.Prepend(ownerNumber) : numbers);
}
