/*
 * Gathers the parts of a draw button and changes them together, so that its views needn't know
 * them. Enable and Disable both go through Paint, which sets face, price plate, shadow and outline
 * as one set: green for a single draw, yellow for several, black for none. The end text and the
 * badge are switched apart from these looks.
 */
using System.Numerics;
using Engine;
using static Duzoru.Config.TextColorConfig;
using static Duzoru.Config.TextColorConfig.TextColor;

namespace Duzoru.View.Gacha;

/// <summary>All that a draw button shows, wherever it stands. Its views only decide what that shall be.</summary>
public sealed class GachaButtonFace : Component
{
    public const float BadgeWidth = 240, WideBadgeWidth = 300;
    /// <summary>
    /// The f makes this a float division, about 0.498; between whole numbers it would give 0.
    /// </summary>
    const float BadgeHeight = 48, DisabledIconAlpha = 127 / 255f;

    [Authored] Button gachaButton = null!;
    [Authored] Image gachaButtonImage = null!;
    [Authored] Text times = null!;
    [Authored] Text badgeText = null!;
    [Authored] Shadow textShadow = null!;
    [Authored] Outline textOutline = null!;
    [Authored] GachaButtonImageProvider gachaButtonImageProvider = null!;

    [Authored] public Text Label { get; private set; } = null!;
    [Authored] public Image Plate { get; private set; } = null!;
    [Authored] public Image Icon { get; private set; } = null!;
    [Authored] public Text Price { get; private set; } = null!;

    /// <summary>Takes the label's place when nothing is left to draw.</summary>
    [Authored] public Text End { get; private set; } = null!;

    /// <summary>
    /// Taken from the text's parent, so hiding it hides the text along with whatever else lies
    /// under that node.
    /// </summary>
    Node Badge => badgeText.Node.Parent!;

    public void Enable(bool isSingle)
    {
        var faces = gachaButtonImageProvider;
        gachaButton.Interactable = true;
        Label.Color = Color.White;
        if (isSingle)
            Paint(faces.GreenButtonColorImage, faces.GreenButtonPriceColorImage, GachaGreenButtonTextShadow, GachaGreenButtonTextOutline);
        else
            Paint(faces.YellowButtonColorImage, faces.YellowButtonPriceColorImage,
                GachaYellowButtonTextShadow, GachaYellowButtonTextOutline);
    }

    public void Disable()
    {
        var faces = gachaButtonImageProvider;
        (gachaButton.Interactable, gachaButton.Shrinks) = (false, false);
        Paint(faces.BlackButtonColorSprite, faces.BlackButtonPriceColorSprite, GachaBlackButtonTextShadow, GachaBlackButtonTextOutline);
        // White leaves the icon's own colours as they are; only the alpha drops.
        Icon.Color = Color.White.WithAlpha(DisabledIconAlpha);
        Label.Color = times.Color = Price.Color = GetRgbColor(GachaBlackButtonText);
    }

    /// <summary>
    /// Both come from one flag, so exactly one of the two is active.
    /// </summary>
    public void ShowEnd(bool isEnded) => (End.Node.Active, Label.Node.Active) = (isEnded, !isEnded);

    /// <param name="words">Without any there is no badge.</param>
    /// <param name="width">Where it shall not keep its own.</param>
    public void ShowBadge(string? words, float? width = null)
    {
        // Null and an empty string both hide the badge.
        Badge.Active = !string.IsNullOrEmpty(words);
        badgeText.Content = words ?? "";
        // A given width also sets the height to BadgeHeight, so BadgeWidth makes it 240 by 48;
        // null leaves the size alone.
        if (width is { } wanted) Badge.Area!.Size = new Vector2(wanted, BadgeHeight);
    }

    /// <summary>
    /// Lasts only until the next Enable or Disable, as Paint sets both colours again; own colours
    /// must be set after those.
    /// </summary>
    public void SetTextColor(Color shadow, Color outline) => (textShadow.Color, textOutline.Color) = (shadow, outline);

    void Paint(Sprite face, Sprite plate, TextColor shadow, TextColor outline)
    {
        (gachaButtonImage.Sprite, Plate.Sprite) = (face, plate);
        SetTextColor(GetRgbColor(shadow), GetRgbColor(outline));
    }
}
