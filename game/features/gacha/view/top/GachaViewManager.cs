/*
 * Creates the four tab pages from one prefab and holds them for others to fill. The page
 * properties are null until InitGachaViewManager has run.
 */
using Duzoru.View.Gacha;
using Engine;

namespace Duzoru.Manager.Gacha;

/// <summary>Holds a page for each tab, and the notice that stands in for an empty one.</summary>
public sealed class GachaViewManager : Component
{
    [Authored] Node gachaScrollViewPrefab = null!;

    [Authored] public GachaCloseView GachaCloseView { get; private set; } = null!;

    public GachaScrollView? PickupGachaView { get; private set; }
    public GachaScrollView? EventGachaView { get; private set; }
    public GachaScrollView? RareGachaView { get; private set; }
    public GachaScrollView? TicketGachaView { get; private set; }

    public void InitGachaViewManager()
    {
        PickupGachaView = Add("Pickup");
        EventGachaView = Add("Event");
        RareGachaView = Add("Rare");
        TicketGachaView = Add("Ticket");
    }

    GachaScrollView Add(string name)
    {
        // Pages start inactive, so none shows before a tab is opened.
        var page = gachaScrollViewPrefab.Copy(Node);
        (page.Name, page.Active) = (name, false);
        return page.Get<GachaScrollView>()!;
    }
}
