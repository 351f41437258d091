using Engine;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.Card;

/// <summary>A figure as it is, and as it will be once the player agrees.</summary>
public sealed class GrowthValueParts : Component
{
    [Authored] public Text beforeValueText { get; private set; } = null!;
    [Authored] Text afterValueText = null!;
    [Authored] Outline afterValueOutline = null!;
    [Authored] Node arrowImage = null!;

    public void SetBefore(string value) => beforeValueText.Content = value;

    /// <param name="value">Nothing while the player hasn't chosen what to use.</param>
    public void SetAfter(string? value)
    {
        afterValueText.Node.Active = arrowImage.Active = value != null;
        afterValueText.Content = value ?? "";
    }

    /// <summary>What becomes more stands out.</summary>
    public void SetRising(bool isRising)
    {
        afterValueText.Color = GetRgbColor(isRising ? TextColor.Orange : TextColor.Navy);
        afterValueOutline.Enabled = isRising;
    }
}
