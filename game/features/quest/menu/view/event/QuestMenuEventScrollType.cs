/*
 * Ties a scroll view to the tab it belongs to and gives access to the banners in it.
 */
using Engine;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;

namespace Duzoru.View.QuestMenu;

/// <summary>Beside the list of one tab.</summary>
public sealed class QuestMenuEventScrollType : Component
{
    [Authored] QuestEventTabType selectType;

    /// <summary>
    /// Built on first use and kept, so there is one for this list.
    /// </summary>
    internal ListEntrance List => field ??= new(Get<ScrollView>()!);

    /// <summary>
    /// Read from the children at each enumeration; every row must carry a banner view.
    /// </summary>
    internal IEnumerable<QuestMenuEventBannerView> Banners =>
        Get<ScrollView>()!.Content.Children.Select(static row => row.Get<QuestMenuEventBannerView>()!);

    public QuestEventTabType GetQuestEventScrollType() => selectType;
}
