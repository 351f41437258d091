using Duzoru.Config;
using Engine;

namespace Duzoru.View.Card;

/// <summary>How the screens of growth write their values.</summary>
static class Labels
{
    /// <summary>From here on a card's star is another.</summary>
    public const int HighRarity = 5;

    public const string NoName = "名前が存在しない", NoValue = "値が存在しない", NoSuchKind = "指定した属性は存在しません";

    /// <summary>A missing text is logged as <paramref name="lack"/>, and the label stays as it is.</summary>
    public static void Write(Text label, string? text, string lack)
    {
        if (text == null) Log.Error(lack);
        else label.Content = text;
    }

    public static void Paint(Text label, TextColorConfig.TextColor color) => label.Color = TextColorConfig.GetRgbColor(color);
    public static void Show(Image image, Sprite? sprite) => (image.Sprite, image.Enabled) = (sprite, sprite != null);
}
