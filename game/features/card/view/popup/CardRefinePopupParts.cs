using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Card;

/// <summary>Where the filter leaves out a switch, because no card of the list could answer to it.</summary>
public enum CardRefinePopupType { None = 0, BaseEvolution = 1 }

/// <summary>Asks which cards a list shall show.</summary>
public sealed class CardRefinePopupParts : PopupView
{
    public sealed record InitialData(CardListSettingModel cardListSettingModel, CardRefineType[] refineType, CardRefinePopupType cardRefinePopupType);

    /// <summary>Nothing that still evolves has five stars.</summary>
    [Authored] Node rarity5Parts = null!;

    CardListSettingModel? cardListSettingModel;

    List<CardSwitchParts> Sections => Node.FindAllDown<CardSwitchParts>(inactiveToo: true);

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitialData initial) return;
        cardListSettingModel = initial.cardListSettingModel;
        foreach (var section in Sections)
        {
            section.Node.Active = initial.refineType.Contains(section.RefineType);
            section.Read(cardListSettingModel.Record);
        }
        rarity5Parts.Active = initial.cardRefinePopupType != CardRefinePopupType.BaseEvolution;
        base.Show(container, data, action);
    }

    public void SetCardListSettingModel()
    {
        foreach (var section in Sections) section.Write(cardListSettingModel!.Record);
    }

    public void OnSetAllResetButton() => Sections.ForEach(static section => section.Reset());
}

public sealed class CardRefineButton : BaseButton<ICardRefineEventHandler>
{
    public override void Execute(ICardRefineEventHandler controller)
    {
        var popup = Node.FindUp<CardRefinePopupParts>()!;
        popup.SetCardListSettingModel();
        controller.OnClickRefine(popup);
    }
}
