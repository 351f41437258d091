/*
 * Draws one tab of the menu in its two states, chosen and not chosen, with an optional glitter
 * effect on either label. Initialize comes first, as it sets the type that the menu compares and
 * the button reports.
 */
using Duzoru.Model.Gacha;
using Engine;
using static Duzoru.View.Gacha.GachaMenuParts;

namespace Duzoru.View.Gacha;

/// <summary>One tab: a button while another is chosen, else only its look.</summary>
public sealed class GachaMenuPartsView : Component
{
    [Authored] GachaMenuTabClickButton enableButton = null!;
    [Authored] Node disableButton = null!;
    [Authored] Text enableText = null!, disableText = null!;

    /// <summary>Glittering words in place of the labels.</summary>
    [Authored(Optional = true)] Node? enableEfect, disableEfect;

    public GachaMenuType MenuType { get; private set; }

    public void Initialize(GachaGroupModel group)
    {
        // A plain cast, so group ids must match the enum's numbers; an unknown id is kept
        // unchecked.
        MenuType = (GachaMenuType)group.GachaGroupId;
        enableText.Content = disableText.Content = group.Name;
        enableButton.SetGachaMenuType(MenuType);
    }

    public void SetEnable(bool isSelected)
    {
        disableButton.Active = isSelected;
        enableButton.Node.Active = !isSelected;
    }

    public void SetEnableTextWithDisableEfects() => Glitter(false);
    public void SetDisableTextWithEnableEfects() => Glitter(true);

    void Glitter(bool isOn)
    {
        // A label is hidden just when an effect exists to replace it, so a tab without one keeps
        // its plain words.
        enableText.Enabled = !isOn || enableEfect == null;
        disableText.Enabled = !isOn || disableEfect == null;
        enableEfect?.Active = isOn;
        disableEfect?.Active = isOn;
    }
}
