/*
 * Shows a pager dot as one of two images: OnActive lights one, hides the other and keeps the state
 * in isActive.
 */
using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>The dot of one page.</summary>
public sealed class GvgBattleArtPopupPagerAnchorView : Component
{
    [Authored] Node OnImage = null!, OffImage = null!;

    public bool isActive { get; private set; }

    public void OnActive(bool active)
    {
        isActive = active;
        OnImage.Active = active;
        OffImage.Active = !active;
    }
}
