using Duzoru.Config;
using Engine;

namespace Duzoru.View.Card;

/// <summary>Around the materials of a merge or a limit break: how many they are, their price, and whether the server agrees.</summary>
public abstract class MaterialPanel : Component
{
    protected const string NoCount = "強化素材数値が存在しない", NoPrice = "必要な金額値が存在しない";

    [Authored] protected Text materialCountValueText = null!, moneyValueText = null!;

    /// <summary>Greyed until a preview allows the change.</summary>
    [Authored] protected Button goButton = null!;

    [Authored] Node noticeImage = null!;
    [Authored] Text noticeText = null!;

    public virtual void SetNoticeText(string? text) => (noticeImage.Active, noticeText.Content) = (true, text ?? "");

    protected void PaintPriceRed() => Labels.Paint(moneyValueText, TextColorConfig.TextColor.DeepPink);
}
