using Duzoru.Model.Bbs;
using Duzoru.Model.User;
using Engine;

namespace Duzoru.View.Bbs.Common;

/// <summary>A list of posts, each as high as its text needs. One hidden cell takes their measures before any is shown.</summary>
public sealed class BbsReplyCells : Component, IListSource
{
    BbsReplyListItemView? ruler;
    List<Action<BbsReplyListItemView>> posts = [];
    float[] heights = [];

    [Authored] RecyclingList scroller = null!;
    [Authored] BbsReplyListItemView replyListItemPrefab = null!;

    public static int OwnUserId => UserModelRepository.Instance.GetOwn()?.UserId ?? 0;

    float Width => scroller.Content.Area!.Size.X;

    /// <summary>What each cell is set up with is read now, once.</summary>
    /// <param name="openingPost">Stands before the replies.</param>
    /// <param name="staysPut">For the same posts again, after one of them has changed.</param>
    public void Show(int threadId, BbsThreadModel? openingPost, IEnumerable<int> numbers, bool staysPut = false)
    {
        var (own, scrolled) = (OwnUserId, staysPut ? 1 - scroller.Position.Y : 0);
        posts = openingPost == null ? [] : [cell => cell.Setup(openingPost, openingPost.UserId == own)];
        foreach (var reply in numbers.Select(number => BbsReplyRepository.Instance.FindByNumber(threadId, number)).OfType<BbsReplyModel>())
            posts.Add(cell => cell.Setup(reply, threadId, reply.UserId == own, readOnlyItem: false, isGrandChild: false));
        heights = [.. posts.Select(Measure)];
        scroller.Source = this;
        scroller.Reload(Math.Clamp(scrolled, 0, 1));
    }

    public void Clear() => Show(0, null, []);

    public BbsReplyListItemView? Find(int id) => scroller.Content.FindAllDown<BbsReplyListItemView>().FirstOrDefault(cell => cell.Id == id);

    int IListSource.GetNumberOfCells(RecyclingList list) => posts.Count;
    float IListSource.GetCellViewSize(RecyclingList list, int dataIndex) => heights[dataIndex];

    Node IListSource.GetCellView(RecyclingList list, int dataIndex, int cellIndex)
    {
        var cell = list.Take(replyListItemPrefab);
        posts[dataIndex](cell);
        return cell.Node;
    }

    float Measure(Action<BbsReplyListItemView> post)
    {
        ruler ??= replyListItemPrefab.Node.Copy(Node).Get<BbsReplyListItemView>()!;
        ruler.Node.Active = false;
        post(ruler);
        return ruler.HeightAt(Width);
    }
}
