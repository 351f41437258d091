using System.Numerics;
using Duzoru.Config;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Chat;

/// <summary>Twenty rows a page, which slide in at every turn. The pages are counted once, when the list is set.</summary>
public sealed class ChatPages : Component, IChatPaged
{
    public const int MaxItemCountPerPage = 20;

    Action<ListPlace> fill = static _ => { };
    Func<int> count = static () => 0;
    int pageCount;
    bool isStale;

    [Authored] RowList rows = null!;
    [Authored] ScrollView scrollView = null!;
    [Authored] Node noDataText = null!;
    [Authored] Node pagerParts = null!;
    [Authored] Text pagerNumValueText = null!;
    [Authored] Button first = null!, prev = null!, next = null!, last = null!;

    public ChatPages Pages => this;
    public int Page { get; private set; } = -1;

    /// <summary>Is told before a page is drawn.</summary>
    public Action? Turning { get; set; }

    public static int CountOf(int entries) => (entries + MaxItemCountPerPage - 1) / MaxItemCountPerPage;

    /// <summary>"3/10", with the 3 in yellow once it has reached the limit. For a dark ground.</summary>
    public static string Against(int count, int limit) => count < limit
        ? "{0}/{1}".Filled(count, limit)
        : "<color={0}>{1}</color>/{2}".Filled(TextColorConfig.GetHtmlColor(TextColorConfig.TextColor.Yellow), count, limit);

    /// <summary>Shows the first page. The list stays its owner's, who may change it and then redraw.</summary>
    public void Set<TEntry, TRow>(List<TEntry> entries, int pages, Action<TRow, TEntry> fillRow) where TRow : class
    {
        (pageCount, count) = (pages, () => entries.Count);
        fill = place => rows.Show([.. entries.Skip(Page * MaxItemCountPerPage).Take(MaxItemCountPerPage)], fillRow, place);
        this.OnClickMinPageButton();
    }

    public void UpdatePage(int page, bool isTurned = true)
    {
        Page = pageCount == 0 ? -1 : Math.Clamp(page, 0, pageCount - 1);
        Turning?.Invoke();
        Draw();
        if (isTurned) this.SetScrollViewInitPosition();
        pagerParts.Active = count() > 0;
        pagerNumValueText.Content = "{0}/{1}".Filled(Page + 1, pageCount);
        foreach (var button in (Button[])[first, prev]) SetUsable(button, Page > 0);
        foreach (var button in (Button[])[next, last]) SetUsable(button, Page < pageCount - 1);
        rows.SlideIn();
    }

    public void ScrollToTop() => scrollView.Position = Vector2.UnitY;

    /// <summary>Fills the rows again before the next picture: once, however many entries have changed.</summary>
    public void Redraw() => isStale = true;

    protected override void OnCreated()
    {
        first.OnClick.Add(this.OnClickMinPageButton);
        prev.OnClick.Add(this.OnClickPrevPageButton);
        next.OnClick.Add(this.OnClickNextPageButton);
        last.OnClick.Add(this.OnClickMaxPageButton);
    }

    protected override void OnFrame()
    {
        if (isStale && !scrollView.IsDragged) Draw();
    }

    void Draw()
    {
        isStale = false;
        fill(rows.Place);
        noDataText.Active = count() == 0;
    }

    static void SetUsable(Button button, bool isUsable)
    {
        button.Interactable = button.Shrinks = isUsable;
        var color = TextColorConfig.GetRgbColor(isUsable ? TextColorConfig.TextColor.Navy : TextColorConfig.TextColor.Gray);
        foreach (var arrow in button.Node.Children) arrow.Get<Image>()!.Color = color;
    }
}
