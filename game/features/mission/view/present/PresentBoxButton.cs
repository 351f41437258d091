using System.Globalization;
using Engine;

namespace Duzoru.View.PresentBox;

/// <summary>The way to the present box. There is none while the box is empty.</summary>
public sealed class PresentBoxButton : Component
{
    public void SetPresentButton(int presentBoxValue) => Node.Active = presentBoxValue != 0;
}

/// <summary>How many presents wait.</summary>
public sealed class PresentBoxButtonBadge : Component
{
    const int MaxValue = 99;
    const string OverMaxValueText = "99+";

    [Authored] Text presentCount = null!;

    public void SetPresentBadge(int presentBoxValue)
    {
        Node.Active = presentBoxValue != 0;
        presentCount.Content = presentBoxValue > MaxValue ? OverMaxValueText : presentBoxValue.ToString(CultureInfo.InvariantCulture);
    }
}
