using System.Globalization;
using Engine;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.Card;

/// <summary>A figure as it is, and as it will be once the player agrees.</summary>
public sealed class GrowthValueParts : Component
{
    static readonly Color rising = Color.Parse("#ff9600");

    [Authored] Text beforeValueText = null!;
    [Authored] Text afterValueText = null!;
    [Authored] Node arrowImage = null!;

    public void SetBefore(string value)
    {
        beforeValueText.Content = value;
        afterValueText.Node.Active = arrowImage.Active = false;
    }

    public void SetBefore(int value) => SetBefore(value.ToString("N0", CultureInfo.InvariantCulture));

    /// <param name="isRising">It becomes more: then it stands out.</param>
    public void SetAfter(int value, bool isRising)
    {
        afterValueText.Node.Active = arrowImage.Active = true;
        afterValueText.Content = value.ToString("N0", CultureInfo.InvariantCulture);
        afterValueText.Color = isRising ? rising : GetRgbColor(TextColor.Navy);
    }
}
