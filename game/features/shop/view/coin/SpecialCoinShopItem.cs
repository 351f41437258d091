/*
 * Shows one ticket's name, description, price and picture, and exposes its buy button so that the
 * list can give it the product and ticket.
 */
using Duzoru.View.Coin;
using Duzoru.View.Common;
using Engine;
using HarkinGameLib;

namespace Duzoru.View.Shop;

/// <summary>The row of a ticket.</summary>
public sealed class SpecialCoinShopItem : Component
{
    [Authored] SpecialCoinBuyButton specialCoinBuyButton = null!;
    [Authored] Image assetSprite = null!;
    [Authored] Text priceText = null!, title = null!, description = null!;

    public SpecialCoinBuyButton GetSpecialCoinBuyButton() => specialCoinBuyButton;

    /// <summary>
    /// Leaves the button alone; it has to be set separately. Missing strings become blank, which
    /// clears what the copied template held.
    /// </summary>
    public void Initialize(Product product, Sprite? sprite)
    {
        title.Content = product.getName() ?? "";
        description.Content = product.getDescription() ?? "";
        priceText.Content = product.getFormattedPrice() ?? "";
        assetSprite.Fit(sprite);
    }
}
