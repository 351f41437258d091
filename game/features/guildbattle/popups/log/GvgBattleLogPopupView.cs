/*
 * Shows a battle's history page by page, each fetched with the filter of the chosen tab. Tabs,
 * pager buttons, typed numbers and reloads all end in Load, whose answer replaces the filter,
 * page, page count and records together before the rows are rebuilt. Show has to set gvgDataId
 * before any request. A failed request leaves that state alone and only puts the tab back.
 */
using System.Globalization;
using Duzoru.Controller.Common;
using Duzoru.Net.Http.GvgOutBattle;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>"BattleLogPopup": who did what in a battle, running or over. The server filters and pages; nothing is kept.</summary>
public sealed class GvgBattleLogPopupView : PopupView
{
    public enum LogType { All = 0, Own = 1, SelfGuild = 2, EnemyGuild = 3, Art = 4 }

    public sealed record InitialData(int gvgDataId, bool isInGame);

    const int pageMinCount = 1;

    [Authored] TabStrip tabs = null!;
    [Authored] Node logDataWindow = null!, content = null!, logNoneObject = null!, reloadButton = null!;
    [Authored] ScrollView scroll = null!;
    [Authored] Button prevButton = null!, nextButton = null!, firstButton = null!, lastButton = null!;
    [Authored] TextInput pagerInputField = null!;
    [Authored] Text pagerPlaceholder = null!;

    /// <summary>
    /// pageMaxCount is 0 until the first answer, so its readers raise it to at least pageMinCount
    /// where a page number is needed.
    /// </summary>
    int gvgDataId, nowPageCount = pageMinCount, pageMaxCount;
    LogType type;
    GetBattleHistoryRes? battleHistoryRes;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitialData start) return;
        gvgDataId = start.gvgDataId;
        reloadButton.Active = start.isInGame;
        tabs.Show(["すべて", "自分", "味方", "相手", "奥義"], (int)type, ChangeLogType);
        base.Show(container, data, () =>
        {
            action?.Invoke();
            LoadHistoryList();
        });
    }

    public void ChangeLogType(int type)
    {
        // Compares with the type of the last answer, not with that of a request still on its way.
        if (!Enum.IsDefined((LogType)type) || (LogType)type == this.type) return;
        // The tab is marked at once, while the type field changes only with the answer. That is
        // why the error path of Load selects the old tab again.
        tabs.Select(type);
        Load((LogType)type, pageMinCount);
    }

    /// <summary>A page that there isn't means the nearest that there is.</summary>
    public void OnPagingValueChange(string text)
    {
        if (!int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var page)) return;
        // GoTo skips the page that is already shown, so typing its number has to reload it here.
        if (page == nowPageCount) Reload();
        else GoTo(page);
    }

    /// <summary>Whatever ends the typing, the field tells the current page again.</summary>
    public void Blank() => pagerInputField.Value = "";

    public void Reload() => LoadHistoryList();
    public void PrevPageLoad() => GoTo(nowPageCount - 1);
    public void NextPageLoad() => GoTo(nowPageCount + 1);
    public void FirstPageLoad() => GoTo(pageMinCount);
    public void LastPageLoad() => GoTo(pageMaxCount);

    void GoTo(int page)
    {
        // The lower limit is applied last and wins when pageMaxCount is 0. With 7 pages, 9 becomes
        // 7 and -2 becomes 1.
        page = Math.Max(Math.Min(page, pageMaxCount), pageMinCount);
        if (page != nowPageCount) Load(type, page);
    }

    void LoadHistoryList() => Load(type, nowPageCount);

    /// <summary>What is on show stays, with its tab and pager, until the next page is there.</summary>
    void Load(LogType wanted, int page) => GvgOutBattleApi.GetBattleHistory(gvgDataId, (int)wanted, page, answer =>
    {
        // The popup may be gone by the time the answer comes. The error path makes the same check
        // for the tabs, but still shows the error.
        if (!this.IsAlive()) return;
        (type, nowPageCount, pageMaxCount, battleHistoryRes) = (wanted, page, answer.gvgBattleHistoryPage, answer);
        PageInit();
        PagerPageCountUpdate(nowPageCount);
    }, errors =>
    {
        if (this.IsAlive()) tabs.Select((int)type);
        BaseController.Instance?.OnShowErrorPopup(errors);
    });

    void Reset()
    {
        // ToList takes a copy, because destroying an entry changes the children that are being
        // walked through.
        foreach (var entry in content.Children.ToList()) entry.DestroyNow();
        logNoneObject.Active = false;
    }

    void PageInit()
    {
        Reset();
        var entries = battleHistoryRes?.gvgBattleHistory ?? [];
        foreach (var entry in entries) logDataWindow.Copy(content).Get<GvgBattleLogDataWindow>()!.Init(entry);
        scroll.Position = new(0, 1);
        logNoneObject.Active = entries.Length == 0;
        // On page 1 of 3 only next and last are offered; on page 1 of 1, none of the four.
        Offer(nowPageCount > pageMinCount, prevButton, firstButton);
        Offer(nowPageCount < pageMaxCount, nextButton, lastButton);
    }

    static void Offer(bool leadsSomewhere, params ReadOnlySpan<Button> buttons)
    {
        foreach (var button in buttons)
        {
            button.Interactable = leadsSomewhere;
            (button.Get<Group>() ?? button.Node.Add<Group>()).Alpha = leadsSomewhere ? 1 : 0.3f;
        }
    }

    /// <summary>
    /// The parameter is the current page. Before any page count is known, or with none, it reads 1
    /// / 1.
    /// </summary>
    void PagerPageCountUpdate(int minCount) => pagerPlaceholder.Content = $"{minCount} / {Math.Max(pageMaxCount, pageMinCount)}";
}
