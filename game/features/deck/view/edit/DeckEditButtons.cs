/*
 * Turns presses on the deck screens into calls on the controller. Each button names a handler
 * interface as its type argument, and its Execute calls one method of the handler it receives.
 * Most need no data; the others pass on a value authored on the button, the text of an input
 * field, or a deck id set beforehand. The buttons decide nothing themselves, so a change in what a
 * press does belongs in the handler.
 */
using Duzoru.Config.Deck;
using Duzoru.EventHandler.Deck;
using Duzoru.Model.Deck;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.Deck;

public sealed class DeckEditCardButton : BaseButton<IDeckEditCardEventHandler>
{
    [Authored] DeckType type;
    [Authored] Text deckCardEditButtonText = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        // Any type other than SubDeck gets the normal deck's text.
        deckCardEditButtonText.Content = type == DeckType.SubDeck ? DeckConfig.SubDeckText : DeckConfig.NormalDeckText;
    }

    public override void Execute(IDeckEditCardEventHandler controller) => controller.OnEditDeck();
}

public sealed class DeckEditCopyButton : BaseButton<IDeckEditCopyEventHandler>
{
    public override void Execute(IDeckEditCopyEventHandler controller) => controller.OnDeckCopy();
}

public sealed class DeckEditDeleteButton : BaseButton<IDeckEditDeleteEventHandler>
{
    public override void Execute(IDeckEditDeleteEventHandler controller) => controller.OnDeleteDeck();
}

public sealed class DeckEditNameButton : BaseButton<IDeckEditNameEventHandler>
{
    [Authored] TextCountInputField deckNameText = null!;

    /// <summary>
    /// Reads the text at the moment of the press and passes the enclosing popup along with it. The
    /// button has to sit somewhere below a PopupView, as the result of FindUp is used as if never
    /// null.
    /// </summary>
    public override void Execute(IDeckEditNameEventHandler controller) =>
        controller.OnEditDeckName(deckNameText.Text, Node.FindUp<PopupView>()!);
}

public sealed class DeckEditSetGvgButton : BaseButton<IDeckEditSetGvgEventHandler>
{
    /// <summary>
    /// Stays 0 until SetDeckId is called, so the row that owns the button must set it before a
    /// press.
    /// </summary>
    int deckId;

    public void SetDeckId(int id) => deckId = id;
    public override void Execute(IDeckEditSetGvgEventHandler controller) => controller.OnSetGvgDeck(deckId);
}

public sealed class DeckMenuButton : BaseButton<IDeckEventHandler>
{
    public override void Execute(IDeckEventHandler controller) => controller.OnClickDeckMenuPopup();
}

public sealed class DeckViewChangeButton : BaseButton<IDeckEventHandler>
{
    public override void Execute(IDeckEventHandler controller) => controller.OnViewChangeDeck();
}

public sealed class SubDeckTeamTabButton : BaseButton<IDeckEventHandler>
{
    /// <summary>
    /// Authored on each tab, so one class serves all the teams.
    /// </summary>
    [Authored] QiraTeam qiraTeam;

    public override void Execute(IDeckEventHandler controller) => controller.OnChangeTab(qiraTeam);
}

public sealed class SubDeckRecommendAllButton : BaseButton<IDeckEventHandler>
{
    public override void Execute(IDeckEventHandler controller) => controller.OnClickSetRecommendAll();
}

public sealed class SubDeckResetAllButton : BaseButton<IDeckEventHandler>
{
    public override void Execute(IDeckEventHandler controller) => controller.OnClickResetAll();
}

public sealed class DeckCardInfoTypeChangeButton : BaseButton<IDeckEventHandler>
{
    /// <summary>
    /// Tells the handler which side's card info is to change, the main deck's or the sub decks'.
    /// </summary>
    [Authored] DeckType type;

    public override void Execute(IDeckEventHandler controller) => controller.ShowCardInfoTypePopup(type);
}

public sealed class DeckMiniTutorialButton : BaseButton<IDeckEventHandler>
{
    public override void Execute(IDeckEventHandler controller) => controller.OnClickMiniTutorialButton();
}
