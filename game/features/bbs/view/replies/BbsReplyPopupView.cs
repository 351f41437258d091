/*
 * Shows part of a conversation in a popup. Setup comes first, as the requests and the list use the
 * thread and number it stores; LoadData then fetches the numbers and fills the list.
 * UpdateCurrentPage asks again but ignores the numbers that come, and draws the ones it holds from
 * the store.
 */
using Duzoru.Controller.Common;
using Duzoru.Net.Http.Bbs;
using Duzoru.View.Bbs.Common;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Bbs.ReplyList;

/// <summary>The reply that a quote points to, or the replies that quote one, the newest first.</summary>
public sealed class BbsReplyPopupView : PopupView
{
    int bbsThreadDataId, ownerNumber;
    bool mainResOnly;
    List<int> numberList = [];

    [Authored] BbsReplyCells cells = null!;
    [Authored] Text heading = null!;

    public void Setup(int threadId, int number, bool isQuote)
    {
        bbsThreadDataId = threadId;
        ownerNumber = number;
        mainResOnly = isQuote;
        numberList = [];
        heading.Content = isQuote ? "もとの書き込み" : $"{number}への返信";
        // Empties the list, so that the last conversation isn't seen while the new one loads.
        cells.Clear();
    }

    public void LoadData() => Ask(DateDirection.Newest, numbers =>
    {
        numberList = [.. numbers];
        Fill(staysPut: false);
    });

    /// <summary>After a deletion or a report: the same replies, as they are now.</summary>
    public void UpdateCurrentPage() => Ask(DateDirection.Newer, _ => ResizeScroller());

    /// <summary>
    /// A count, not a reply's number: replies 3, 8 and 15 give 3. It is 0 until LoadData has its
    /// answer.
    /// </summary>
    public int GetLastNumber() => numberList.Count;
    public void ResizeScroller() => Fill(staysPut: true);

    /// <summary>
    /// A quote shows the one reply it points to, whatever numbers were loaded.
    /// </summary>
    void Fill(bool staysPut) => cells.Show(bbsThreadDataId, null, mainResOnly ? [ownerNumber] : numberList.OrderDescending(), staysPut);

    void Ask(DateDirection type, Action<IEnumerable<int>> then) => BbsApi.ConversationList(bbsThreadDataId, ownerNumber, 0, (int)type,
        numbers =>
        {
            // The popup may be gone by the time the answer comes.
            if (this.IsAlive()) then(numbers);
        }, errors => BaseController.Instance?.OnShowErrorPopup(errors, Close, null));
}
