namespace Duzoru.View.Chat;

/// <summary>One of the chat's four lists: group rooms, direct rooms, friends to choose from, members.</summary>
public interface IChatPaged
{
    ChatPages Pages { get; }
}

public static class ChatPaging
{
    extension(IChatPaged list)
    {
        /// <summary>From 0; -1 without pages.</summary>
        public int CurrentPageNum { get => list.Pages.Page; set => list.Pages.UpdatePage(value, isTurned: false); }

        public void OnClickMinPageButton() => list.Pages.UpdatePage(0);
        public void OnClickPrevPageButton() => list.Pages.UpdatePage(list.CurrentPageNum - 1);
        public void OnClickNextPageButton() => list.Pages.UpdatePage(list.CurrentPageNum + 1);
        public void OnClickMaxPageButton() => list.Pages.UpdatePage(int.MaxValue);
        public void SetScrollViewInitPosition() => list.Pages.ScrollToTop();
    }
}
