/*
 * Shows the threads of the chosen tab and switches the tabs, the button for a new thread and the
 * notice for an empty list. Reload picks and sorts the threads by tab, then the inherited Show
 * cuts out the page and refills the list. Setup must run first, or the tabs do not listen to their
 * toggles.
 */
using Duzoru.Model.Bbs;
using Engine;

namespace Duzoru.View.Bbs.ThreadList;

/// <summary>The board: four tabs over a page of threads.</summary>
public sealed class BbsThreadListMainViewFacade : BbsThreadsFacade<BbsThreadListMainViewFacade>
{
    [Authored] BbsTabViewBase[] tabViewList = [];
    [Authored] Node newThreadButton = null!;
    [Authored] Node noThreadList = null!;

    protected override bool ShowsBadges => true;

    public override void Setup()
    {
        base.Setup();
        foreach (var tab in tabViewList) tab.Setup();
    }

    /// <summary>Their group switches the others off.</summary>
    public void SetTabViewType(BbsTabViewType type) => Array.Find(tabViewList, tab => tab.bbsTabViewType == type)?.toggle.On = true;

    [Spare]
    public BbsTabViewType GetTabViewType() =>
        Array.Find(tabViewList, static tab => tab.toggle.On)?.bbsTabViewType ?? BbsTabViewType.Official;
    public void SetNoThreadList(bool isEmpty) => noThreadList.Active = isEmpty;
    public void SetNewThreadButtonEnable(bool isEnabled) => newThreadButton.Active = isEnabled;
    public void Reload(BbsTabViewType type, int min, int max) => Show(ReloadThreadData(type), min, max);

    /// <summary>
    /// Official threads go by ascending FavoriteQiraMember, then by kana name; the other tabs by
    /// latest update. Favorite needs its own case, since it is no category that the cast could look
    /// up.
    /// </summary>
    static IEnumerable<BbsThreadModel> ReloadThreadData(BbsTabViewType type) => type switch
    {
        BbsTabViewType.Official => BbsThreadRepository.Instance.FindByCategory(BbsThreadCategoryType.Official)
            .OrderBy(static thread => thread.FavoriteQiraMember).ThenBy(static thread => thread.KanaName, StringComparer.InvariantCulture),
        BbsTabViewType.Favorite => NewestFirst(BbsThreadRepository.Instance.FindByFavorite()),
        _ => NewestFirst(BbsThreadRepository.Instance.FindByCategory(type.ToCategoryType())),
    };
}
