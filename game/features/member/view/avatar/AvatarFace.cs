using Engine;

namespace Duzoru.View.Avatar;

/// <summary>The slots that a member's expression is made of.</summary>
static class AvatarFace
{
    public const string Eye = "1.Eye", Eyebrow = "1.Eyebrow", Mouth = "1.Mouth";
    public const string Opened = "Eye_Op", Closed = "Eye_Cl";

    /// <param name="eye">Nothing leaves the eyes as they are.</param>
    public static void Show(SkeletonFigure figure, string? eye, string eyebrow, string mouth)
    {
        if (eye != null) figure.Show(Eye, eye);
        figure.Show(Eyebrow, eyebrow);
        figure.Show(Mouth, mouth);
    }
}
