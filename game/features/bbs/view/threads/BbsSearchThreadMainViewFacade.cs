/*
 * Drives the title search of the board. Reload asks the repository for the threads whose title
 * matches, sorts them newest first and hands them to the inherited Show, which keeps one page. The
 * input events clean the typed title and lock the search button while it is over its limit.
 */
using Duzoru.Model.Bbs;
using Duzoru.View.Bbs.ThreadList;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.Bbs.SearchThread;

/// <summary>A field for the beginning of a title, over the threads that were found.</summary>
public sealed class BbsSearchThreadMainViewFacade : BbsThreadsFacade<BbsSearchThreadMainViewFacade>
{
    [Authored] TextCountInputField threadTitleInputField = null!;
    [Authored] Button searchButton = null!;
    [Authored] Node noSearchText = null!;

    protected override bool ShowsBadges => false;

    public void SetNoSearchText(int count) => noSearchText.Active = count == 0;
    public void Reload(string searchWord, int min, int max) =>
        Show(NewestFirst(BbsThreadRepository.Instance.FindByTitle(searchWord)), min, max);
    public string GetSearchThreadTitle() => threadTitleInputField.Text ?? "";

    public void OnTitleInputSelected() => threadTitleInputField.SelectAll();
    /// <summary>
    /// Takes out pasted line breaks, so two lines "ab" and "cd" become "abcd". Spaces wait for
    /// OnTitleInputEnded, since trimming here would eat the one just typed between two words.
    /// </summary>
    public void OnTitleInputChanged() => threadTitleInputField.Text = GetSearchThreadTitle().ReplaceLineEndings("");
    public void OnTitleInputEnded() => threadTitleInputField.Text = GetSearchThreadTitle().Trim();
    public void OnTitleInputOverLimit() => searchButton.Interactable = false;
    public void OnTitleInputUnderLimit() => searchButton.Interactable = true;
}
