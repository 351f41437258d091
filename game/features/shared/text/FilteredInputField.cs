using LumoCommon.View;

namespace Duzoru.View.Common;

/// <summary>A field for words that others will read. Its scene has them judged by <see cref="TypedText"/> before it sends them.</summary>
public sealed class FilteredInputField : TextCountInputField
{
    public bool IsWithinLimits => IsWithin(Text ?? "");

    public bool IsWithin(string text) => !IsOutside(text.Length);
}
