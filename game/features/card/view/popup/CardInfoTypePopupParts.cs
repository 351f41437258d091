/*
 * Lets the player pick what is written under the cards. Show hands the current choice and the deck
 * type to the switches below the popup, which label, mark and hide themselves. A tap passes the
 * switch's value and the popup to the scene's handler; the choice isn't stored here.
 */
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
        // Other data ends here, before base.Show is reached.
        if (data is not InitData choice) return;
        SetView(choice.cardInfoType, choice.deckType);
        base.Show(container, data, action);
    }

    public void SetView(CardInfoType cardInfoType, DeckType deckType) =>
        Node.FindAllDown<CardInfoTypeParts>(inactiveToo: true).ForEach(part => part.SetButtonStatus(cardInfoType, deckType));
}

public sealed class CardInfoTypeParts : CardChoiceParts<CardInfoType>
{
    [Authored] public CardInfoType cardInfoType { get; private set; }

    /// <summary>The skills of sub decks don't play a part.</summary>
    public bool IsCardInfoTypeSkillExclusion() => cardInfoType is >= CardInfoType.FrontSkill and <= CardInfoType.QuestSkill;

    public void SetButtonStatus(CardInfoType chosen, DeckType deckType)
    {
        Offer(cardInfoType, CardListSettingModel.GetCardInfoType(cardInfoType));
        SetButtonStatus(chosen);
        // The front to quest skill choices are offered for the main deck only. SetView looks for
        // inactive switches too, so one hidden for a sub deck comes back when the main deck is
        // shown.
        Node.Active = deckType == DeckType.MainDeck || !IsCardInfoTypeSkillExclusion();
    }
}

public sealed class CardInfoTypeButton : BaseButton<ICardInfoTypeEventHandler>
{
    public override void Execute(ICardInfoTypeEventHandler controller) =>
        controller.OnClickCardInfoType(Get<CardInfoTypeParts>()!.cardInfoType, Node.FindUp<PopupView>()!);
}
