/*
 * Shows the materials and the price of an evolution in a fixed row of slots. Slots, the items of
 * the evolution entry and the player's counts belong together by position, so all of them must
 * keep the same order. Each slot writes its own numbers; this component decides what is lacking
 * and which slots are hidden.
 */
using Duzoru.AssetBundle.Item;
using Duzoru.Model.Card;
using Duzoru.Model.Item;
using Duzoru.View.Card;
using Engine;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.Evolution;

/// <summary>What an evolution takes, and what the player has of it. Red, once set by a shortfall, stays.</summary>
public sealed class EvolutionMaterial : Component
{
    [Authored] EvolutionMaterialParts[] evolutionMaterialPartsList = [];

    // the confirmation has neither price nor button
    [Authored(Optional = true)] Text moneyHeadingText = null!, moneyValueText = null!;
    [Authored(Optional = true)] Button evolutionButton = null!;

    public void SetEvolutionButton(bool isSetEvolution) => evolutionButton.Interactable = isSetEvolution;

    /// <param name="itemModel">Nothing hides the slot.</param>
    public void SetMaterialCardImage(int selectCount, ItemModel? itemModel)
    {
        // Despite its name, selectCount is the index of the slot. A negative one is logged and
        // ignored, and one past the last slot throws.
        if (selectCount < 0)
        {
            Log.Error(Labels.NoValue);
            return;
        }
        var slot = evolutionMaterialPartsList[selectCount];
        slot.Node.Active = itemModel != null;
        // The slot is visible at once, and its picture follows when the loader calls back.
        if (itemModel != null) Run(ItemAssetLoader.Instance.LoadItemLSprite(itemModel.ItemMstId, slot.SetImage));
    }

    public void SetMoneyValueText(string? moneyValueString, bool isLacked)
    {
        Labels.Write(moneyValueText, moneyValueString, "必要な金額値が存在しない");
        // Heading and value turn red together, and only when there is a price to show.
        if (moneyValueString != null && isLacked) moneyHeadingText.Color = moneyValueText.Color = GetRgbColor(TextColor.Red);
    }

    public void SetMaterialRequiredCount(CardEvolutionMstModel entry)
    {
        // An item id of 0 marks an unused place in the entry, whose slot keeps its text.
        foreach (var (slot, need) in evolutionMaterialPartsList.Zip(entry.Items))
            if (need.ItemMstId != 0) slot.SetRequiredCount(need.ItemMstNum);
    }

    public void SetMaterialPossessionCount(List<int> possesionCountList, CardEvolutionMstModel entry)
    {
        // Having exactly enough is no shortfall: with 5 needed, 5 is fine and 4 is lacking. The
        // shortest of the three lists ends the loop.
        foreach (var (slot, count, need) in evolutionMaterialPartsList.Zip(possesionCountList, entry.Items))
            slot.SetPossessionCount(count, count < need.ItemMstNum);
    }

    public void MaterialListParticleStart(int listCount)
    {
        // Starts the effect on the first listCount slots; a larger number just takes them all.
        foreach (var slot in evolutionMaterialPartsList.Take(listCount))
            Run(slot.Get<CardParticleEffectParts>()!.ParticleStart(1, 0, 1.5f));
    }
}
