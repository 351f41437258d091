/*
 * Fills the lottery page's tabs and switches between them. InitializeView readies the views, stops
 * the pickup transitions and lets SelectFirst choose a tab; from there on it takes the same path
 * as a player's tap. OnMenuTabClick has the page filled on its first visit, and then either
 * ActivateTab shows it or SetGachaInfo puts the close view in its place. The group and series
 * lists have to be filled before InitializeView runs.
 */
using System.Collections;
using Duzoru.Model.Gacha;
using Duzoru.View.Gacha;
using Engine;
using static Duzoru.View.Gacha.GachaMenuParts;

namespace Duzoru.Controller.Gacha;

public sealed partial class GachaEventController
{
    /// <summary>
    /// Changed last in a switch: until then CurrentPage still means the tab being left, and
    /// UnselectCurrent relies on that to hide the right page.
    /// </summary>
    GachaMenuType currentGachaMenuType;

    /// <summary>The pickup tab glitters while it has something on offer.</summary>
    bool isShowEffect;

    /// <summary>
    /// None is answered here, because GetGachaScrollView would log a warning for it.
    /// </summary>
    GachaScrollView? CurrentPage => currentGachaMenuType == GachaMenuType.None ? null : GetGachaScrollView(currentGachaMenuType);

    public void OnMenuTabClick(GachaMenuType gachaMenuType)
    {
        // A tap on the tab already shown does nothing, so its scroll position stays.
        if (gachaMenuType == currentGachaMenuType || GetGachaScrollView(gachaMenuType) is not { } page) return;
        if (gachaMenuType == GachaMenuType.Ticket) SetTicketGachaInfo(page, gachaMenuType);
        else SetGachaInfo(page, gachaMenuType);
        UpdateCurrentInitialData(new InitialData((int)gachaMenuType));
    }

    void InitializeView()
    {
        gachaViewManager.InitGachaViewManager();
        gachaMenuParts.Initialize(gachaGroupModelList);
        StopAllPickupTransition();
        SelectFirst();
    }

    void SelectFirst()
    {
        GachaMenuType[] tabs = [.. gachaGroupModelList.Select(static group => (GachaMenuType)group.GachaGroupId)];
        GachaMenuType[] filled = [.. tabs.Where(tab => SeriesOf(tab).Any())];
        var isAsked = transitionGachaMenuType != GachaMenuType.None;
        // An asked-for tab wins even when it is empty. Otherwise filled tabs go before empty ones,
        // each in the groups' order: with groups Event, Pickup and series only in Pickup, the
        // chain reads Pickup, Event, Pickup, and Pickup is taken. Without groups it is Pickup too.
        var first = isAsked ? transitionGachaMenuType : filled.Concat(tabs).FirstOrDefault(GachaMenuType.Pickup);
        // Set before the click, which passes it on to the menu button.
        isShowEffect = filled.Contains(GachaMenuType.Pickup) && (isAsked || first == GachaMenuType.Pickup);
        OnMenuTabClick(first);
    }

    void SetGachaInfo(GachaScrollView page, GachaMenuType type)
    {
        var offers = page.GachaBaseContentGroup;
        // The offers are created on the first visit only; later visits just check the dates again.
        if (!page.Initialized) offers.InstantiateGachaBase(SeriesOf(type), gachaTopNoticeMessage);
        page.Initialized = true;
        offers.CheckDateTime();
        if (offers.IsGacha())
        {
            Run(ActivateTab(type, page));
            return;
        }
        // Comes before the close view is set, because it switches that view's node off as well.
        UnselectCurrent();
        gachaViewManager.GachaCloseView.SetGachaCloseView(gachaGroupModelList.Find(group => group.GachaGroupId == (int)type));
        gachaMenuParts.OnGachaMenuButtonType(type, isGacha: false, isShowEffect);
        currentGachaMenuType = type;
    }

    /// <summary>This tab never shows the notice that it is empty.</summary>
    void SetTicketGachaInfo(GachaScrollView page, GachaMenuType type)
    {
        if (!page.Initialized) page.GachaBaseContentGroup.InstantiateTicketGachaBase(SeriesOf(type), null);
        page.Initialized = true;
        page.GachaBaseContentGroup.CheckDateTime();
        Run(ActivateTab(type, page));
    }

    /// <summary>
    /// Both callers have set Initialized by now, so the wait ends at once.
    /// </summary>
    IEnumerator ActivateTab(GachaMenuType type, GachaScrollView page)
    {
        while (!page.Initialized) yield return null;
        UnselectCurrent();
        StartPickupTransition(type);
        gachaMenuParts.OnGachaMenuButtonType(type, isGacha: true, isShowEffect);
        page.Node.Active = true;
        page.ResetScroll();
        currentGachaMenuType = type;
    }

    void UnselectCurrent()
    {
        gachaViewManager.GachaCloseView.Node.Active = false;
        if (CurrentPage is { } page) UnselectOne(page);
    }

    static void UnselectOne(GachaScrollView page)
    {
        page.GachaBaseContentGroup.StopAllPickupTransition();
        page.Node.Active = false;
    }

    void StartPickupTransition(GachaMenuType type) => GetGachaScrollView(type)?.GachaBaseContentGroup.StartAllPickupTransition();

    void StopCurrentPickupTransition() => CurrentPage?.GachaBaseContentGroup.StopAllPickupTransition();

    void StopAllPickupTransition()
    {
        foreach (var tab in (GachaMenuType[])[GachaMenuType.Pickup, GachaMenuType.Event, GachaMenuType.Rare])
            GetGachaScrollView(tab)?.GachaBaseContentGroup.StopAllPickupTransition();
    }

    /// <summary>
    /// Highest priority first, while the groups are sorted lowest first. Equal priorities keep the
    /// list's order.
    /// </summary>
    IEnumerable<GachaSeriesModel> SeriesOf(GachaMenuType type) =>
        gachaSeriesModelListAll.Where(series => series.GachaGroupId == (int)type).OrderByDescending(static series => series.Priority);

    GachaScrollView? GetGachaScrollView(GachaMenuType type)
    {
        switch (type)
        {
            case GachaMenuType.Pickup: return gachaViewManager.PickupGachaView;
            case GachaMenuType.Event: return gachaViewManager.EventGachaView;
            case GachaMenuType.Rare: return gachaViewManager.RareGachaView;
            case GachaMenuType.Ticket: return gachaViewManager.TicketGachaView;
            default:
                Log.Warning($"不明な{type}");
                return null;
        }
    }
}
