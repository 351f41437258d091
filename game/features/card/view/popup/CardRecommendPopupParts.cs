using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Card;

/// <summary>Asks which kinds of cards may be chosen for the player. None at all is no answer.</summary>
public sealed class CardRecommendPopupParts : PopupView
{
    public sealed record InitialData(CardListSettingModel cardListSettingModel);

    [Authored] Node okButton = null!;

    /// <summary>Stands in the button's place while nothing is switched on.</summary>
    [Authored] Node alertText = null!;

    CardListSettingModel? cardListSettingModel;

    List<CardSwitchParts> Sections => Node.FindAllDown<CardSwitchParts>(inactiveToo: true);

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitialData initial) return;
        cardListSettingModel = initial.cardListSettingModel;
        foreach (var section in Sections)
        {
            section.Read(cardListSettingModel.Record);
            section.Changed += OnClickButton;
        }
        OnClickButton();
        base.Show(container, data, action);
    }

    public void SetCardRecommendSettingModel() => Sections.ForEach(section => section.Write(cardListSettingModel!.Record));

    public void OnSetAllResetButton() => Sections.ForEach(static section => section.Reset());

    void OnClickButton()
    {
        okButton.Active = Sections.Exists(static section => section.IsEnable);
        alertText.Active = !okButton.Active;
    }
}

public sealed class CardMaterialRecommendButton : BaseButton<ICardMaterialRecommendEventHandler>
{
    public override void Execute(ICardMaterialRecommendEventHandler controller) => controller.OnRecommend();
}

public sealed class CardRecommendSettingOpenButton : BaseButton<ICardRecommendSettingEventHandler>
{
    public override void Execute(ICardRecommendSettingEventHandler controller) => controller.OnRecommendSettingOpen();
}

public sealed class CardRecommendSettingCloseButton : BaseButton<ICardRecommendSettingEventHandler>
{
    public override void Execute(ICardRecommendSettingEventHandler controller)
    {
        var popup = Node.FindUp<CardRecommendPopupParts>()!;
        popup.SetCardRecommendSettingModel();
        controller.OnRecommendSettingClose(popup);
    }
}
