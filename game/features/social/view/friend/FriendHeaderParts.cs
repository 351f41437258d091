using Duzoru.Config.Friend;
using Duzoru.Model.RelationShip;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Util;

namespace Duzoru.View.Friend;

/// <summary>The line above a list: how many of how many, and how they are sorted.</summary>
public sealed class FriendHeaderParts : Component
{
    [Authored] Text friendCountText = null!, sortingValueText = null!, friendCountHeaderText = null!;

    public void SetListCount(int count, int limit) => friendCountText.Content = FormattableString.Invariant($"{count}/{limit}");
    public void SetFriendCountHeaderText(FriendListSettingType type) =>
        friendCountHeaderText.Content = FriendConfig.GetFriendCountHeaderText(type);

    public void SetSortingView(FriendListSettingModel? setting)
    {
        if (setting == null) return;
        var by = Enum.IsDefined(setting.SortingType) ? EnumString.ToLabel(setting.SortingType) : "";
        sortingValueText.Content = by + "｜" + EnumString.ToLabel(setting.SortingOrderType);
    }
}

public sealed class FriendPageTabParts : Component
{
    [Authored] Text friendCountText = null!;

    public void SetUI(string text) => friendCountText.Content = text;
}

/// <summary>A small pager whose buttons ask the scene for the page before and after.</summary>
public sealed class FriendFooterPagerParts : SmallPager
{
    [Authored] Button nextButton = null!, prevButton = null!;

    protected override void SetWays(bool hasPrev, bool hasNext) => (prevButton.Interactable, nextButton.Interactable) = (hasPrev, hasNext);
}
