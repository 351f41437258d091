/*
 * Lets the player choose which kinds of cards may be picked on their behalf. Show reads the
 * setting into the sections, and their Changed event keeps the OK button and the alert in step
 * with them. The sections hold the choice until the close button writes it into the same setting
 * object and calls the handler. The other buttons only pass the request on to their handlers.
 */
using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Card.RecommendPopup;

/// <summary>Asks which kinds of cards may be chosen for the player. None at all is no answer.</summary>
public sealed partial class CardRecommendPopupParts : PopupView
{
    public sealed record InitialData(
        CardListSettingModel cardListSettingModel, CardRecommendType[] recommendType, CardRefinePopupType cardRefinePopupType);

    [Authored] Node okButton = null!;

    /// <summary>Stands in the button's place while nothing is switched on.</summary>
    [Authored] Node alertText = null!;

    InitialData initial = null!;

    List<CardRecommendSectionParts> Sections => field ??= Node.FindAllDown<CardRecommendSectionParts>(inactiveToo: true);

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitialData given) return;
        initial = given;
        // Subscribed before Initialize, because the SetButtonStatus in there raises Changed, and
        // that sets the OK button for the choice just read.
        Sections.ForEach(section => section.Changed += OnClickButton);
        Initialize();
        base.Show(container, data, action);
    }

    public void Initialize()
    {
        foreach (var section in Sections)
        {
            // A kind that isn't offered is hidden but still read, so writing back leaves its
            // switches as they were.
            section.Node.Active = initial.recommendType.Contains(section.RecommendType);
            section.Read(initial.cardListSettingModel);
        }
        // Only after the loop: each section's Changed asks the sections whether something is on,
        // so they must all have been read.
        SetButtonStatus();
    }

    public void SetButtonStatus() => Sections.ForEach(static section => section.SetButtonStatus());
    public void SetCardRecommendSettingModel() => Sections.ForEach(section => section.Write(initial.cardListSettingModel));
    public void OnSetAllResetButton() => Sections.ForEach(static section => section.Reset());
    public void OnClickButton() => SetEnabledOKButton(Sections.Exists(static section => section.IsEnable));
    public void SetEnabledOKButton(bool isEnabled) => (okButton.Active, alertText.Active) = (isEnabled, !isEnabled);
}

public sealed class CardMaterialRecommendButton : BaseButton<ICardMaterialRecommendEventHandler>
{
    public override void Execute(ICardMaterialRecommendEventHandler controller) => controller.OnRecommend(null);
}

public sealed class CardRecommendSettingOpenButton : BaseButton<ICardRecommendSettingOpenEventHandler>
{
    public override void Execute(ICardRecommendSettingOpenEventHandler controller) => controller.OnRecommendSettingOpen();
}

public sealed class CardRecommendSettingCloseButton : BaseButton<ICardRecommendSettingCloseEventHandler>
{
    public override void Execute(ICardRecommendSettingCloseEventHandler controller)
    {
        var popup = Node.FindUp<CardRecommendPopupParts>()!;
        // Must come before the handler, which would otherwise find the old choice in the setting.
        popup.SetCardRecommendSettingModel();
        controller.OnRecommendSettingClose(popup, null);
    }
}

public sealed class CardRecommendSettingResetButton : BaseButton<ICardRecommendSettingResetEventHandler>
{
    public override void Execute(ICardRecommendSettingResetEventHandler controller) =>
        controller.OnClickRecommendSettingReset(Node.FindUp<CardRecommendPopupParts>()!);
}
