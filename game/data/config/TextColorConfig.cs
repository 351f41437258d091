using Engine;

namespace Duzoru.Config;

/// <summary>The colours that texts are written in, by name.</summary>
public static class TextColorConfig
{
    public enum TextColor
    {
        White, Black, Gray, LightBlue, Blue, Red, Navy, Yellow, Orange, RedBrown, MyPageBlue, BadgeYellow, Pink, DeepPink,
        Alpha, HalfAlpha, DarkGray, LightGray, GachaGreenButtonTextShadow, GachaGreenButtonTextOutline,
        GachaYellowButtonTextShadow, GachaYellowButtonTextOutline, GachaBlackButtonTextShadow, GachaBlackButtonTextOutline,
        GachaBlackButtonText, GaugeNone, MemberTabButtonBlue, ShopTextOutlineBlue, ShopTextOutlinePink,
    }

    /// <summary>Colours a part of a text: first the colour's code, then the part.</summary>
    public const string TextInlineColor = "<color={0}>{1}</color>";

    // in the order of their names
    static readonly string[] colors =
    [
        "#ffffff", "#000000", "#a8a8a8", "#c1e7ff", "#0062da", "#f32570", "#1946a1", "#fff600", "#ff9600", "#57143a", "#005ca3",
        "#ffe400", "#ffa8df", "#f5266e", "#00000000", "#ffffff82", "#323232", "#6a8bc0", "#007665", "#03968e", "#d94505",
        "#df5a00", "#303030", "#3a3a3a", "#a9a9a9", "#c8c8c8", "#1946a1", "#0084ff", "#ff00c0",
    ];

    /// <summary>These are for whole texts and shadows; within a text they are white.</summary>
    static readonly TextColor[] withoutCode =
    [
        TextColor.Black, TextColor.HalfAlpha, TextColor.LightGray, TextColor.GachaGreenButtonTextShadow,
        TextColor.GachaGreenButtonTextOutline, TextColor.GachaYellowButtonTextShadow, TextColor.GachaYellowButtonTextOutline,
        TextColor.GachaBlackButtonTextShadow, TextColor.GachaBlackButtonTextOutline, TextColor.GachaBlackButtonText,
        TextColor.GaugeNone, TextColor.MemberTabButtonBlue, TextColor.ShopTextOutlineBlue, TextColor.ShopTextOutlinePink,
    ];

    public static Color GetRgbColor(TextColor tc) => Enum.IsDefined(tc) ? Color.Parse(colors[(int)tc]) : Color.White;

    public static string GetHtmlColor(TextColor tc) => Enum.IsDefined(tc) && !withoutCode.Contains(tc) ? colors[(int)tc] : "#ffffff";
}
