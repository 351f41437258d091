/*
 * Writes the counts and sums of a sale as the caller hands them over, and adds nothing up itself.
 * The button is set apart from the count, so the caller has to update both when the choice
 * changes.
 */
using Duzoru.Controller.Common;
using Engine;

namespace Duzoru.View.Card;

/// <summary>Below a short list of cards to sell: what the player has, and what she would get.</summary>
public sealed class CardSaleMaterial : Component
{
    [Authored] Button cardSaleButton = null!;
    [Authored] Text goldValueText = null!, getGoldValueText = null!, medalValueText = null!, getMedalValueText = null!;
    [Authored] Text selectCountValueText = null!;

    /// <summary>
    /// Clears what depends on the choice and leaves the gold and medals the player owns.
    /// </summary>
    [Spare]
    public void OnSelectResetButton()
    {
        SetCardSaleButton(false);
        getGoldValueText.Content = getMedalValueText.Content = selectCountValueText.Content = "0";
    }

    /// <summary>
    /// A negative count is handed on as null together with the message, so it is never written as a
    /// number. Zero is a valid count.
    /// </summary>
    public void SetSelectCountValueText(int count) => Labels.Write(
        selectCountValueText, count < 0 ? null : $"{count}/{CardMaterialSelectionController.MaxSellCount}", "選択素材値が存在しない");

    public void SetCardSaleButton(bool isCardSale) => cardSaleButton.Interactable = isCardSale;
    public void SetGoldValueText(string? text) => Labels.Write(goldValueText, text, "所持コイン値が存在しない");
    public void SetGetGoldValueText(string? text) => Labels.Write(getGoldValueText, text, "獲得コイン値が存在しない");
    public void SetMedalValueText(string? text) => Labels.Write(medalValueText, text, "所持メダル値が存在しない");
    public void SetGetMedalValueText(string? text) => Labels.Write(getMedalValueText, text, "獲得メダル値が存在しない");
}
