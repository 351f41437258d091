/*
 * Holds the tabs of the board and what a tap or a switch on them does. A tap is passed on to the
 * scene through BaseController.Tell, as a category or as the favourites. The toggle's change,
 * hooked up by Setup, decides whether the button for a new thread is shown.
 */
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Bbs;
using Duzoru.Model.Bbs;
using Engine;

namespace Duzoru.View.Bbs.ThreadList;

/// <summary>The first three have the numbers of their categories.</summary>
public enum BbsTabViewType { Undefined = 0, Official = 1, Strategy = 2, Recruitement = 3, Favorite = 4 }

public static class BbsTabViewTypeExtension
{
    /// <summary>
    /// A cast by number, so both enums must keep the same numbers, 1 to 3. Favorite is no category
    /// and must be handled before this, as ReloadThreadData does.
    /// </summary>
    public static BbsThreadCategoryType ToCategoryType(this BbsTabViewType tab) => (BbsThreadCategoryType)tab;
    public static BbsTabViewType ToTabViewType(this BbsThreadCategoryType category) => (BbsTabViewType)category;
}

/// <summary>Stands beside a tab's toggle. Threads can be begun only where players write them.</summary>
public abstract class BbsTabViewBase : Component, ITapHandler
{
    [Authored] public BbsTabViewType bbsTabViewType { get; private set; }

    public Toggle toggle => Get<Toggle>()!;

    public void Setup() => toggle.OnChange.Add(isOn =>
    {
        var takesThreads = bbsTabViewType is not (BbsTabViewType.Official or BbsTabViewType.Favorite);
        // Only the tab that goes on decides; the one going off could otherwise overwrite its
        // answer.
        if (isOn) BbsThreadListMainViewFacade.Instance?.SetNewThreadButtonEnable(takesThreads);
    });

    public abstract void OnPointerClick(Pointer pointer);
}

public sealed class BbsCategoryTabView : BbsTabViewBase
{
    public override void OnPointerClick(Pointer pointer) =>
        BaseController.Tell<IBbsCategoryTabEventHandler>(scene => scene.OnClickCategoryTab(bbsTabViewType, true, true));
}

public sealed class BbsFavoriteTabView : BbsTabViewBase
{
    public override void OnPointerClick(Pointer pointer) =>
        BaseController.Tell<IBbsFavoriteTabEventHandler>(static scene => scene.OnClickFavoriteTab(true));
}
