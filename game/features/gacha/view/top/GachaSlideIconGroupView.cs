/*
 * Shows the position in a row of pickups as dots, one lit at a time. The dots are created by
 * InitGachaSlideIconGroupView, which has to run before a position is set.
 */
using Engine;

namespace Duzoru.View.Gacha;

/// <summary>A dot for each pickup.</summary>
public sealed class GachaSlideIconGroupView : Component
{
    [Authored] Node gachaSlideIconViewPrefab = null!;

    GachaSlideIconView[] gachaSlideIconViewArray = [];

    public void InitGachaSlideIconGroupView(int pickUpNumber, int first)
    {
        gachaSlideIconViewArray =
            [.. Enumerable.Range(0, pickUpNumber).Select(_ => gachaSlideIconViewPrefab.Copy(Node).Get<GachaSlideIconView>()!)];
        SetGachaSlideIconGroupView(first);
    }

    public void SetGachaSlideIconGroupView(int nextPickUpIndice)
    {
        // Rewrites every dot, so the old one needs no remembering. An index outside the row, such
        // as -1, leaves all dark.
        foreach (var (i, dot) in gachaSlideIconViewArray.Index()) dot.SetGachaSlideIconOnImage(i == nextPickUpIndice);
    }
}

public sealed class GachaSlideIconView : Component
{
    [Authored] Node gachaSlideIconOnImage = null!;

    public void SetGachaSlideIconOnImage(bool isSelected) => gachaSlideIconOnImage.Active = isSelected;
}
