/*
 * Links one field to one search button. OnCreated sets the limit and the handlers; afterwards the
 * limit's events decide whether the button can be pressed, and within the limit Take has the last
 * word.
 */
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Guild;

/// <summary>Asks for the one word that is searched for.</summary>
public abstract class OneFieldSearchPopup : PopupView
{
    [Authored] protected FilteredInputField inputField = null!;
    [Authored] protected Button searchButton = null!;
    [Authored] string hint = "";

    protected abstract int Longest { get; }

    /// <summary>
    /// Take is not called here, so the button still holds the last word that fitted. Disabling it
    /// keeps that word from being searched for.
    /// </summary>
    public void OnInputFieldOverLimit() => searchButton.Interactable = false;
    public void OnInputFieldUnderLimit() => searchButton.Interactable = Take(inputField.Text ?? "");
    public void OnTitleInputChanged() => inputField.RemoveLineBreaks();
    public void OnTitleInputEnded() => inputField.UpdatePlaceholder();

    /// <summary>Hands the word to the button.</summary>
    /// <returns>Whether it can be searched for.</returns>
    protected abstract bool Take(string word);

    protected override void OnCreated()
    {
        inputField.Prepare(Longest, OnTitleInputChanged, OnTitleInputEnded);
        inputField.PlaceholderText!.Content = hint;
        inputField.onCharacterLimitOver.Add(_ => OnInputFieldOverLimit());
        inputField.onCharacterLimitUnder.Add(_ => OnInputFieldUnderLimit());
    }
}
