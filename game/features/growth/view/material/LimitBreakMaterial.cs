/*
 * Shows as many slots as the base card has limit breaks left and fills them by index. Initialize
 * must come first, because it sets the room that the count text is written against.
 */
using Duzoru.Model.Card;
using Engine;

namespace Duzoru.View.Card;

/// <summary>A slot for each limit that the base card has left.</summary>
public sealed class LimitBreakMaterial : MaterialPanel
{
    [Authored] LimitBreakCardView[] cardViewList = [];
    [Authored] Text hintText = null!;

    int room;

    public void Initialize(int currentLimitBreakCount)
    {
        // With a maximum of 4 and a count of 1 the room is 3, so slots 0 to 2 are shown and the
        // rest hidden.
        room = CardModel.LimitBreakMaxCount - currentLimitBreakCount;
        foreach (var (i, view) in cardViewList.Index()) view.Node.Active = i < room;
    }

    /// <param name="materialName">The one that fits the base card, by its own name.</param>
    public void SetHint(string? materialName) => hintText.Content = $"枠をタップ：同じカードか「{materialName}」";

    /// <summary>
    /// Returns the filled slot so that the caller can go on with it, or null when there was no card
    /// to put in.
    /// </summary>
    public LimitBreakCardView? SetMaterialCard(int selectCount, CardModel? cardModel)
    {
        if (cardModel == null)
        {
            Log.Error(Labels.NoValue);
            return null;
        }
        cardViewList[selectCount].Init(cardModel);
        return cardViewList[selectCount];
    }

    public void SetMaterialCountValueText(string? text) =>
        Labels.Write(materialCountValueText, text == null ? null : $"{text}/{room}", NoCount);

    public void SetMoneyValueText(string? text, bool canLimiteBreak)
    {
        Labels.Write(moneyValueText, text, NoPrice);
        // Red tells that the break can't be done, and is left out when there is no price to paint.
        if (text != null && !canLimiteBreak) PaintPriceRed();
    }

    public void SetLimitBreakButton(bool isSetLimitBreak) => goButton.Interactable = isSetLimitBreak;

    public void MaterialListParticleStart(int listCount)
    {
        foreach (var view in cardViewList.Take(listCount)) view.Get<MaterialSlot>()!.Vanish(1.5f);
    }
}
