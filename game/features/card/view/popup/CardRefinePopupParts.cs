/*
 * Lets the player choose which cards a list shows. Show reads the list's setting into rows of
 * switches, and the rows keep the player's changes to themselves. The refine button writes them
 * into the same setting object and then calls its handler. Resetting is left to a handler of its
 * own, which gets the popup to act on.
 */
using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Card;

/// <summary>Where the filter leaves out a switch, because no card of the list could answer to it.</summary>
public enum CardRefinePopupType { None = 0, BaseEvolution = 1 }

/// <summary>Asks which cards a list shall show.</summary>
public sealed partial class CardRefinePopupParts : PopupView
{
    public sealed record InitialData(
        CardListSettingModel cardListSettingModel, CardRefineType[] refineType, CardRefinePopupType cardRefinePopupType);

    [Authored] CardRefineRarityParts rarityParts = null!;

    InitialData initial = null!;

    /// <summary>
    /// Looked up once and kept. Inactive rows are included, since Initialize has to reach those it
    /// has hidden before.
    /// </summary>
    List<CardRefineSectionParts> Sections => field ??= Node.FindAllDown<CardRefineSectionParts>(inactiveToo: true);

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitialData given) return;
        initial = given;
        Initialize();
        base.Show(container, data, action);
    }

    /// <summary>Rows that aren't offered are read too, so that they are written back as they were.</summary>
    public void Initialize()
    {
        foreach (var section in Sections)
        {
            section.Node.Active = initial.refineType.Contains(section.RefineType);
            section.Read(initial.cardListSettingModel);
        }
        SetButtonStatus();
        // For BaseEvolution this hides the five-star part without clearing its switch, so Write
        // still stores the value that was read.
        rarityParts.SetButton(initial.cardRefinePopupType);
    }

    public void SetButtonStatus() => Sections.ForEach(static section => section.SetButtonStatus());
    public void SetCardListSettingModel() => Sections.ForEach(section => section.Write(initial.cardListSettingModel));
    /// <summary>
    /// Clears hidden rows too, but only in the popup; the setting keeps its values until
    /// SetCardListSettingModel.
    /// </summary>
    public void OnSetAllResetButton() => Sections.ForEach(static section => section.Reset());
}

public sealed class CardRefineResetButton : BaseButton<ICardRefineResetEventHandler>
{
    public override void Execute(ICardRefineResetEventHandler controller) =>
        controller.OnClickRefineReset(Node.FindUp<CardRefinePopupParts>()!);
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
