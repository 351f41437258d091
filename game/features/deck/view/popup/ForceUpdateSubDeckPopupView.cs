/*
 * Fills the offer with the count and message from the loaded configuration and puts the popup into
 * one of two states by a single flag. Show passes the InitData to SetView before the base popup
 * takes over.
 */
using Duzoru.Config;
using Duzoru.View.Common;
using Engine;
using static Duzoru.View.Deck.DeckWords;

namespace Duzoru.View.Deck;

/// <summary>Offers to fill the sub decks of all decks, for a present. Not while the player's guild is matched or fights.</summary>
public sealed class ForceUpdateSubDeckPopupView : PopupView
{
    public sealed record InitData(bool isMatchingGvg, Action okAct);

    [Authored] Text presentCountText = null!, cautionText = null!;
    [Authored] Node gvgCaution = null!, cancelButton = null!, offButton = null!;
    [Authored] HidePagePopupButton okButton = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData offer) return;
        SetView(offer.isMatchingGvg, offer.okAct);
        base.Show(container, data, action);
    }

    public void SetView(bool isMatchingGvg, Action okAct)
    {
        // Set in both states, though the button can be pressed only in the one that shows it.
        okButton.SetAction(okAct);
        presentCountText.Content = Number(LoadedConfig.TeamChangeSubDeckRewardNum);
        cautionText.Content = LoadedConfig.TeamChangeSubDeckMessage;
        // These three and the OK button exclude each other, so a matched guild leaves no way to
        // accept.
        gvgCaution.Active = cancelButton.Active = offButton.Active = isMatchingGvg;
        okButton.Node.Active = !isMatchingGvg;
    }
}
