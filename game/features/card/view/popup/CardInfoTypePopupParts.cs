using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.Model.Deck;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Card;

/// <summary>Asks what shall be written under the cards.</summary>
public sealed class CardInfoTypePopupParts : PopupView
{
    public sealed record InitData(CardInfoType cardInfoType, DeckType deckType);

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData choice) return;
        foreach (var button in Node.FindAllDown<CardInfoTypeButton>(inactiveToo: true)) button.SetButtonStatus(choice.cardInfoType, choice.deckType);
        base.Show(container, data, action);
    }
}

public sealed class CardInfoTypeButton : BaseButton<ICardInfoTypeEventHandler>
{
    [Authored] CardInfoType cardInfoType;
    [Authored] Text label = null!;

    /// <summary>Shown on the one that is chosen.</summary>
    [Authored] Node current = null!;

    bool IsSkill => cardInfoType is CardInfoType.FrontSkill or CardInfoType.BackSkill or CardInfoType.AutoSkill or CardInfoType.QuestSkill;

    /// <summary>The skills of sub decks don't play a part.</summary>
    public void SetButtonStatus(CardInfoType chosen, DeckType deckType)
    {
        label.Content = CardListLabels.GetCardInfoType(cardInfoType);
        current.Active = cardInfoType == chosen;
        Node.Active = deckType == DeckType.MainDeck || !IsSkill;
    }

    public override void Execute(ICardInfoTypeEventHandler controller) => controller.OnClickCardInfoType(cardInfoType, Node.FindUp<PopupView>()!);
}
