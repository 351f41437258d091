/*
 * Two buttons of the favourites scene, which hand an authored value to the scene's handler when
 * executed. The tab button also ignores a tap on the chosen tab and swaps its own picture before
 * the scene hears of it.
 */
using Duzoru.EventHandler.FavoriteMember;
using Duzoru.View.Common;
using Duzoru.View.MemberLibrary;
using Engine;

namespace Duzoru.View.FavoriteMember;

public sealed class TransitionChangeFavoriteButton : BaseButton<IFavoriteMemberEventHandler>
{
    [Authored] MemberViewList.Favorite favorite;

    public override void Execute(IFavoriteMemberEventHandler controller) => controller.OnTransitionChangeFavorite(favorite);
}

/// <summary>A tab that lights itself and tells the scene its number.</summary>
public sealed class FavoriteMemberTabButton : BaseButton<IFavoriteMemberEventHandler>
{
    [Authored] int tabIdx;
    [Authored] FavoriteMemverTabParts tabImageParts = null!;
    [Authored] Image tabImage = null!;

    /// <summary>It's the chosen one already.</summary>
    [Authored(Optional = true)] public bool isClick { get; set; }

    public override void Execute(IFavoriteMemberEventHandler controller)
    {
        // Execute reads the flag but doesn't set it, so whoever switches tabs has to keep it up to
        // date.
        if (isClick) return;
        tabImage.Sprite = tabImageParts.TabImages[(int)FavoriteMemverTabParts.FavoriteMemberTabImage.Enable];
        controller.OnClickTabButton(tabIdx);
    }
}
