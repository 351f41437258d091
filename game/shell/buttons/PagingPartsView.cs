using System.Globalization;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Common;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.Common;

/// <summary>
/// Tells which page of a list is shown and asks the scene for others. It never turns a page itself: whoever shows one
/// calls <see cref="UpdatePageIndex"/>.
/// </summary>
public sealed class PagingPartsView : Component
{
    const int FirstPageIndex = 1;
    const string PagingTextFormat = "{0} / {1}";

    int nowPage = FirstPageIndex, maxPage = FirstPageIndex;
    bool isSkipButton;

    [Authored] PagingPrevButton prevButton = null!;
    [Authored] PagingNextButton nextButton = null!;
    [Authored(Optional = true)] PagingFirstButton? firstButton;
    [Authored(Optional = true)] PagingLastButton? lastButton;
    [Authored] Text pagingText = null!;

    /// <summary>Either the plain text or a field to type a page into.</summary>
    [Authored(Optional = true)] ViewChanger? viewChanger;

    [Authored(Optional = true)] TextInput? pagerInputField;
    [Authored(Optional = true)] Text? pagerPlaceholder;

    IEnumerable<PagingButton?> Buttons => isSkipButton ? [prevButton, nextButton, firstButton, lastButton] : [prevButton, nextButton];

    /// <param name="isSkipButton">Whether there are buttons to the first and the last page.</param>
    public void SetData(int maxPage, bool isSkipButton, int pageNum, bool isInputText)
    {
        this.maxPage = Math.Max(maxPage, FirstPageIndex);
        this.isSkipButton = isSkipButton;
        foreach (var button in Buttons.OfType<PagingButton>())
        {
            button.Node.Active = true;
            button.SetData(this);
        }
        if (viewChanger != null) viewChanger.Current = isInputText ? 1 : 0;
        UpdatePageIndex(pageNum);
    }

    public void UpdatePageIndex(int nowPage)
    {
        this.nowPage = nowPage;
        pagingText.Content = PagingTextFormat.Filled(nowPage, maxPage);
        if (pagerPlaceholder != null) pagerPlaceholder.Content = pagingText.Content;
        foreach (var button in Buttons) button?.UpdateView();
    }

    public int GetFirstPage() => FirstPageIndex;
    public int GetLastPage() => maxPage;
    public int GetNextPage() => nowPage + 1;
    public int GetPrevPage() => nowPage - 1;
    public bool IsPrevPage() => GetPrevPage() >= FirstPageIndex;
    public bool IsNextPage() => GetNextPage() <= maxPage;

    /// <summary>Whatever ends the typing, the field tells again where the player is.</summary>
    public void Blank() => pagerInputField?.Value = "";

    /// <summary>Bound to Enter in the field.</summary>
    public void OnPagingValueChange(string text)
    {
        if (!int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var page)) return;
        page = Math.Clamp(page, FirstPageIndex, maxPage);
        BaseController.Tell<IPagingEventHandler>(handler => handler.ChangePage(page));
    }
}
