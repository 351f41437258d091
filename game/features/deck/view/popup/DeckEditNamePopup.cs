/*
 * Lets the player type a deck's name. Show hands over to the base popup and then fills the field,
 * whose two limit handlers lock and unlock the OK button.
 */
using Duzoru.Config.Deck;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.Deck;

public sealed class DeckEditNamePopup : PopupView
{
    public sealed record InitData(string? deckName);

    [Authored] Button okButton = null!;
    [Authored] TextCountInputField deckNameInputField = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData naming) return;
        base.Show(container, data, action);
        Initialize(naming.deckName);
    }

    public void Initialize(string? deckName)
    {
        // The limit goes first, so that it already holds when the name is put in.
        deckNameInputField.SetMaxCharacterLimit(DeckConfig.LongestName);
        deckNameInputField.Text = deckName;
    }

    public void OnInputFieldOverLimit() => okButton.Interactable = false;
    public void OnInputFieldUnderLimit() => okButton.Interactable = true;
}
