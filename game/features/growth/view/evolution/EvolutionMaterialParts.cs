/*
 * Writes the needed and owned numbers of one material and shows its picture. Negative numbers are
 * treated as invalid and become null for Labels.Write, along with a message.
 */
using Duzoru.View.Card;
using Engine;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.Evolution;

/// <summary>One item that an evolution takes.</summary>
public sealed class EvolutionMaterialParts : Component
{
    [Authored] Text materialRequiredCountText = null!, materialPossessionValueText = null!;
    [Authored] Image evolutionMaterialItemImage = null!;

    /// <summary>
    /// Zero is valid and gives "×0".
    /// </summary>
    public void SetRequiredCount(int requiredCount) =>
        Labels.Write(materialRequiredCountText, requiredCount < 0 ? null : $"×{requiredCount.Grouped()}", "素材の必要数が不正です");

    public void SetPossessionCount(int possessionCount, bool isLacked)
    {
        // The heading has its own white tag, so the red of a shortfall colours the number alone.
        var text = possessionCount < 0 ? null : $"<color=white>所持:</color>{possessionCount.Grouped()}";
        Labels.Write(materialPossessionValueText, text, "素材の所持数が不正です");
        if (text != null && isLacked) Labels.Paint(materialPossessionValueText, TextColor.Red);
    }

    public void SetImage(Sprite? sprite) => Labels.Show(evolutionMaterialItemImage, sprite);
}
