using Duzoru.Model.Gacha;
using Engine;
using static Duzoru.View.Gacha.GachaMenuParts;

namespace Duzoru.View.Gacha;

/// <summary>The row of tabs.</summary>
public sealed class GachaMenuParts : Component
{
    /// <summary>The ids of the groups.</summary>
    public enum GachaMenuType { None = 0, Pickup = 1, Event = 2, Rare = 3, Ticket = 4 }

    [Authored] GachaMenuPartsView[] gachaMenuPartsViewList = [];

    public void Initialize(IEnumerable<GachaGroupModel> groups)
    {
        foreach (var (tab, group) in gachaMenuPartsViewList.Zip(groups)) tab.Initialize(group);
    }

    /// <param name="isGacha">Whether the chosen tab has anything on offer.</param>
    public void OnGachaMenuButtonType(GachaMenuType type, bool isGacha, bool isShowEffect)
    {
        foreach (var tab in gachaMenuPartsViewList)
        {
            tab.SetEnable(tab.MenuType == type);
            if (type == GachaMenuType.Pickup && !isGacha) tab.SetEnableTextWithDisableEfects();
            if (isShowEffect && tab.MenuType == GachaMenuType.Pickup) tab.SetDisableTextWithEnableEfects();
        }
    }
}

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
        MenuType = (GachaMenuType)group.GachaGroupId;
        enableText.Content = disableText.Content = group.Name;
        enableButton.SetGachaMenuType(MenuType);
    }

    public void SetEnable(bool isSelected) => (disableButton.Active, enableButton.Node.Active) = (isSelected, !isSelected);

    public void SetEnableTextWithDisableEfects() => Glitter(false);
    public void SetDisableTextWithEnableEfects() => Glitter(true);

    void Glitter(bool isOn)
    {
        enableText.Enabled = !isOn || enableEfect == null;
        disableText.Enabled = !isOn || disableEfect == null;
        enableEfect?.Active = isOn;
        disableEfect?.Active = isOn;
    }
}
