using Duzoru.EventHandler.Costume;
using Duzoru.EventHandler.FavoriteMember;
using Engine;

namespace Duzoru.View.Common.Costume;

/// <summary>Hands the chosen costume to the scene.</summary>
public sealed class HideCostumeChangePopupButton : BaseButton<IHideCostumePopupEventHandler>
{
    int costumeMstId;

    public void SetId(int id) => costumeMstId = id;

    public override void Execute(IHideCostumePopupEventHandler controller) =>
        controller.OnHideCostumePopup(Node.FindUp<PopupView>()!, costumeMstId);
}

public sealed class ShowCostumeChangePopupButton : BaseButton<IFavoriteMemberEventHandler>
{
    public override void Execute(IFavoriteMemberEventHandler controller) => controller.OnShowCostumePopup();
}

/// <summary>Marks the button that chooses a costume of the list; the entry itself answers the tap.</summary>
public sealed class CostumeSelectButton : Engine.Component;

/// <summary>Marks the button that puts the chosen costume on; <see cref="HideCostumeChangePopupButton"/> answers the tap.</summary>
public sealed class CostumeChangeSetButton : Engine.Component;
