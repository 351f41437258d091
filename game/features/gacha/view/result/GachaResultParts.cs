/*
 * Holds what the results of one and of several cards share: the card count, the info text, the
 * draws that are left and the button that draws again. Subclasses decide through Number how price
 * and remaining draws are written. SetRemaining or NoRemaining must come before SetButtonDisable,
 * because the hasRemaining that they set decides how the disabled button looks.
 */
using System.Numerics;
using Duzoru.Config.Gacha;
using Engine;

namespace Duzoru.View.Gacha;

/// <summary>What both results show around their cards.</summary>
public abstract class GachaResultParts : Component
{
    const float GachaButton003CrystalCountValueTextTicketWidth = 40, GachaButton003IconImageTicketSize = 36;

    [Authored] Text possessionCardCountValueText = null!, gachaResultInfoValueText = null!, gachaCountValueText = null!;
    [Authored] Node gachaResultInfoValuePart = null!, gachaCountParts = null!;

    /// <summary>The button that draws again.</summary>
    [Authored] protected GachaButtonFace gachaButton003 = null!;

    [Authored] protected GachaResultGetItemGroupParts gachaResultGetItemGroupParts = null!;

    /// <summary>
    /// Until NoRemaining is called, the offer counts as one with a limited number of draws.
    /// </summary>
    bool hasRemaining = true;

    public void SetPossessionCardCountValueText(int possessionCardCountValue, int possessionCardCountMaxValue) =>
        possessionCardCountValueText.Content = $"{possessionCardCountValue.Grouped()}/{possessionCardCountMaxValue.Grouped()}";

    public void SetGachaResultInfoValueText(string? gachaResultInfoValueString) =>
        gachaResultInfoValueText.Write(gachaResultInfoValueString);
    public void SetGachaResultInfoValuePart(bool enable) => gachaResultInfoValuePart.Active = enable;

    public void SetButtonIcon(bool isTicket, Sprite? iconSprite)
    {
        // For crystals the button keeps its icon, width and alignment as they are; the steps below
        // are for tickets only.
        if (!isTicket) return;
        var (icon, price) = (gachaButton003.Icon, gachaButton003.Price);
        icon.Sprite = iconSprite;
        // Without a sprite the image is switched off.
        icon.Enabled = iconSprite != null;
        // The single argument fills both axes, which makes a square of 36 by 36.
        icon.Node.Area!.Size = new Vector2(GachaButton003IconImageTicketSize);
        price.Get<LayoutElement>()!.PreferredWidth = GachaButton003CrystalCountValueTextTicketWidth;
        price.Align = TextAlign.Center;
    }

    public void SetGachaButton003CrystalText(int crystalCount) => gachaButton003.Price.Content = Number(crystalCount);

    public void SetDrawCountValueText(int count) => gachaButton003.Label.Content = GachaConfig.GachaText.Filled(count.Grouped());

    public void SetRemaining(int remaining)
    {
        // Shows the count and records the limit in one step, so that the two cannot differ.
        gachaCountParts.Active = hasRemaining = true;
        gachaCountValueText.Content = Number(remaining);
    }

    public void NoRemaining() => gachaCountParts.Active = hasRemaining = false;

    /// <summary>An offer that is used up says so; one that only lacks tickets keeps its price, in grey.</summary>
    public void SetButtonDisable()
    {
        gachaButton003.Disable();
        gachaButton003.ShowBadge(null);
        // After NoRemaining there is no limit to use up, so the button is only disabled and loses
        // its badge, and the price stays. Otherwise the end sign takes the place of the plate.
        if (!hasRemaining) return;
        gachaButton003.ShowEnd(true);
        gachaButton003.Plate.Node.Active = false;
        // Sets the count to 0 and leaves hasRemaining true, so a second call takes the same way.
        SetRemaining(0);
    }

    [Spare] public void SetButtonTextColor(Color shadowColor, Color outlineColor) => gachaButton003.SetTextColor(shadowColor, outlineColor);

    /// <summary>How the price and the draws that are left are written.</summary>
    protected abstract string Number(int number);
}
