/*
 * Lists what the board's views can ask of the scene they stand in, one small interface for each
 * concern, so that a controller takes on just those its scene needs. The post, new thread and
 * reply list controllers implement their share of them. Some calls act at once, while others
 * merely note a choice that the following scene transition reads, so their order matters.
 */
using Duzoru.Model.Bbs;
using Duzoru.Net.Http.Bbs;
using Duzoru.View.Bbs.ThreadList;

namespace Duzoru.EventHandler.Bbs;

/// <summary>
/// BbsPaging.Turn makes a page number of it, from the current page and the last reply's number.
/// </summary>
public enum PagingType { FirstPage = 0, PreviousPage = 1, NextPage = 2, LastPage = 3 }

public interface IBbsCategoryTabEventHandler
{
    void OnClickCategoryTab(BbsTabViewType tabCategory, bool insideScene, bool firstSoundFlag);
}

public interface IBbsConversationEventHandler
{
    /// <summary>
    /// The reply list just notes both values; the transition to the message post reads them, so
    /// this has to come first.
    /// </summary>
    void OnConversation(int id, int number);
}

public interface IBbsDeletePopupEventHandler
{
    /// <summary>
    /// Opens the question; the deletion itself is sent by OnDeleteReply.
    /// </summary>
    void OnOpenDeletePopup(int id);
}

public interface IBbsDeleteReplyEventHandler
{
    void OnDeleteReply(int id);
}

public interface IBbsFavoriteTabEventHandler
{
    void OnClickFavoriteTab(bool insideScene);
}

public interface IBbsFavoriteThreadEventHandler
{
    void OnClickFavoriteThread(int id, bool isFavorite);
}

public interface IBbsGetReplyEventHandler
{
    void OnGetReply(int id, DateDirection type);
}

public interface IBbsHideConversationEventHandler
{
    void OnHideConversation();
}

public interface IBbsMessagePostEventHandler
{
    void OnPostMessage();
}

public interface IBbsNewReplyEventHandler
{
    void OnNewReply();
}

public interface IBbsNewThreadCategorySelectedEventHandler
{
    void CategrySelected(BbsThreadCategoryType category);
}

public interface IBbsNewThreadEventHandler
{
    void OnNewThread();
}

public interface IBbsPagingEventHandler
{
    void OnPaging(PagingType type);
    void OnPaging(int page);
}

public interface IBbsPlayerNameButtonEventHandler
{
    /// <summary>
    /// Noted like a conversation, for the transition to the profile; with 0 the scene isn't left.
    /// </summary>
    void OnPlayerName(int userId);
    void OpenPopupMainRes(int number);
}

public interface IBbsReportEventHandler
{
    void OnReportThread(int id, string reason, string userName);
    void OnReportReply(int id, string reason, string userName);
    void OnPagingPopup(PagingType type);
    void OnOpenReportReplyPopup(int id, string userName);
    void OnOpenReportThreadPopup(int id, string userName);
}

public interface IBbsSearchThreadEventHandler
{
    void OnSearchThread(string title);
}

public interface IBbsShowConversationEventHandler
{
    void OnShowConversation(int number);
}

public interface IBbsShowReplyEventHandler
{
    void OnShowReply(int id);
}

public interface IBbsShowThreadSearchEventHandler
{
    void OnShowThreadSearch();
}
