/*
 * Keeps one page of threads and feeds it to a recycling list, for the board and for the search. A
 * subclass sorts its threads and calls Show, which stores the page and reloads the list; the list
 * then asks back through IListSource for the count, the height and the cells. Cells are used
 * again, so the page holds the state and a cell only shows it. Faces of official threads are
 * loaded when first needed and shared through a dictionary.
 */
using System.Collections;
using Duzoru.AssetBundle.QiraMember;
using Duzoru.Config;
using Duzoru.Config.Member;
using Duzoru.Model.Bbs;
using Duzoru.Model.QiraMember;
using Duzoru.View.Bbs.Common;
using Engine;
using LumoCommon;

namespace Duzoru.View.Bbs.ThreadList;

/// <summary>What the tabs and the search both show: a page of threads, and the pager below it.</summary>
public abstract class BbsThreadsFacade<TSelf> : SceneSingleton<TSelf>, IListSource where TSelf : BbsThreadsFacade<TSelf>
{
    /// <summary>
    /// By the thread's IconId, which for an official thread is the member's id.
    /// </summary>
    readonly Dictionary<int, Sprite> QiraMemberFaceSpriteAll = [];
    List<BbsThreadModel> page = [];

    [Authored] RecyclingList scroller = null!;
    [Authored] BbsThreadListItemView threadListItemPrefab = null!;
    [Authored] BbsPagerView pager = null!;

    public int threadListNum { get; private set; }

    protected abstract bool ShowsBadges { get; }

    public virtual void Setup() => SetPage(1, 1);
    public void SetPage(int max, int current) => pager.SetPage(max, current);
    public void SetGetCount(int count) => threadListNum = count;
    public int GetCurrentPageNum() => pager.CurrentPage;
    public void SetPagertextBlank() => pager.Blank();
    public void OnPagingValueChange(string text) => pager.AskForPage(text);
    public int GetLastPage(int count) => BbsPaging.LastPage(count);
    public (int Min, int Max) GetNumberMinMax(int count, int page) => BbsPaging.ThreadWindow(count, page);

    public BbsThreadListItemView? GetListItemByThreadId(int id) =>
        scroller.Content.FindAllDown<BbsThreadListItemView>().FirstOrDefault(cell => cell.Id == id);

    /// <summary>The thread keeps its place until the page changes, whether or not its cell is in sight.</summary>
    public void UpdateFavorite(int id, bool isFavorite)
    {
        // The model is changed too, so that a cell filled again from it shows the new star.
        page.Find(thread => thread.Id == id)?.SetFavorite(isFavorite);
        GetListItemByThreadId(id)?.SetFavorite(isFavorite);
    }

    int IListSource.GetNumberOfCells(RecyclingList list) => page.Count;
    float IListSource.GetCellViewSize(RecyclingList list, int dataIndex) => BbsConfig.DefaultCellThreadHeight;

    Node IListSource.GetCellView(RecyclingList list, int dataIndex, int cellIndex)
    {
        var (cell, thread) = (list.Take(threadListItemPrefab), page[dataIndex]);
        cell.Node.Name = $"Thread{dataIndex + 1}";
        // Reset must come before Setup: Setup leaves icon, badge and postcard alone for an
        // official thread, so a cell used again would keep those of its last one.
        cell.Reset();
        cell.Setup(thread);
        if (thread.IsOfficial) ShowMember(cell, thread);
        return cell.Node;
    }

    protected void Show(IEnumerable<BbsThreadModel> sorted, int min, int max)
    {
        // The place min is included and max is not: 20 and 40 give the places 20 to 39, fewer if
        // the threads end sooner.
        page = [.. sorted.Take(min..max)];
        scroller.Source = this;
        scroller.Reload();
    }

    protected static IEnumerable<BbsThreadModel> NewestFirst(IEnumerable<BbsThreadModel> threads) =>
        threads.OrderByDescending(static thread => thread.UpdatedTime);

    void ShowMember(BbsThreadListItemView cell, BbsThreadModel thread)
    {
        switch (ShowsBadges ? (FavoriteType)thread.FavoriteQiraMember : FavoriteType.None)
        {
            case FavoriteType.God: cell.SetFavoriteQiraMemberFirst(); break;
            case FavoriteType.Second: cell.SetFavoriteQiraMemberSecond(); break;
            case FavoriteType.Third: cell.SetFavoriteQiraMemberThread(); break;
        }
        // An unknown member leaves the thread its badge, but no postcard and no face.
        if (QiraMemberMstModelRepository.Instance.GetByQiraMemberId(thread.IconId) is not { } member) return;
        cell.SetPostcard(TeamColors.Of(member));
        if (QiraMemberFaceSpriteAll.TryGetValue(thread.IconId, out var known)) cell.SetIcon(known);
        else Run(LoadBbsFaceIcon(member, cell, thread));
    }

    IEnumerator LoadBbsFaceIcon(QiraMemberMstModel member, BbsThreadListItemView cell, BbsThreadModel thread) =>
        QiraMemberAssetLoader.Instance.LoadQiraMemberBbsFaceIconSprite(member, face =>
        {
            // Two cells may load the same face at once; TryAdd keeps the first and does not throw.
            // A null is not kept, so the next cell tries again.
            if (face != null) QiraMemberFaceSpriteAll.TryAdd(thread.IconId, face);
            // the cell may show another thread by now
            if (cell.IsAlive() && cell.Id == thread.Id) cell.SetIcon(face);
        });
}
