using Engine;

namespace Duzoru.View.Shop;

/// <summary>An entry of the stall.</summary>
public sealed class ShopWare : Component
{
    [Authored, Asks("trigger Sway")] Animator animator = null!;

    public void Sway() => animator.SetTrigger(nameof(Sway));
}
