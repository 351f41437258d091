using Duzoru.Config;
using Duzoru.EventHandler.Bbs;

namespace Duzoru.View.Bbs.Common;

/// <summary>Twenty to a page. Threads count from the first of their list, replies from the newest.</summary>
public static class BbsPaging
{
    const int PerPage = BbsConfig.ItemCountInPage;

    /// <summary>Nothing has a page too.</summary>
    public static int LastPage(int count) => (Math.Max(count, 1) - 1) / PerPage + 1;

    public static int Turn(PagingType type, int page, int count) => type switch
    {
        PagingType.FirstPage => BbsConfig.FirstPage,
        PagingType.PreviousPage => page - 1,
        PagingType.NextPage => page + 1,
        _ => LastPage(count),
    };

    public static int Clamp(int page, int count) => Math.Clamp(page, BbsConfig.FirstPage, LastPage(count));

    /// <summary>Places in the sorted list; the second is the first that isn't shown.</summary>
    public static (int Min, int Max) ThreadWindow(int count, int page) => (PerPage * (page - 1), Math.Min(PerPage * page, count));

    /// <summary>
    /// The lowest and the highest number. On page 1 the highest is one beyond the newest, and stands for the opening post.
    /// </summary>
    public static (int Min, int Max) ReplyWindow(int newest, int page) =>
        (Math.Max(newest - PerPage * page + 1, 1), newest - PerPage * (page - 1) + (page == 1 ? 1 : 0));
}
