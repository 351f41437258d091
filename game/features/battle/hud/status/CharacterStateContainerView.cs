/*
 * Shows one buff icon with its level number, growing and shrinking them by tweens. Init comes
 * first: it places the node for its side and records the scale to which the number returns. Then
 * SetActiveBuffType picks an icon by kind and sign and passes it to ShowIconImage or
 * HideIconImage. The last level comes from the caller, as BuffIconTurns does it, because none is
 * kept here.
 */
using System.Numerics;
using Engine;

namespace Duzoru.View.Battle;

public enum BuffType { Attack = 0, Defence = 1 }

/// <summary>One icon beside a character: her attack or her defence, raised or lowered, and by how many levels.</summary>
public sealed class CharacterStateContainerView : Component
{
    const float duration = 0.3f;

    static readonly Vector3 Mirrored = new(-1, 1, 1);

    [Authored] Image playerStateAttackBuffImage = null!, playerStateAttackDebuffImage = null!;
    [Authored] Image playerStateDefenceBuffImage = null!, playerStateDefenceDebuffImage = null!;
    [Authored] Image levelImage = null!;
    [Authored] Sprite[] levelSpriteResource = [];
    [Authored] Node ownStateAnchorPosition = null!, enemyStateAnchorPosition = null!;

    Image[]? stateImageList;
    Vector3 originLevelScale = Vector3.One;

    Image[] Icons => stateImageList ??=
        [playerStateAttackBuffImage, playerStateAttackDebuffImage, playerStateDefenceBuffImage, playerStateDefenceDebuffImage];

    public void Setup() => stateImageList = Icons;

    public void Init(bool isOwnSide)
    {
        Node.Area!.AnchoredPosition = (isOwnSide ? ownStateAnchorPosition : enemyStateAnchorPosition).Area!.AnchoredPosition;
        // mirrored twice, the number reads as ever
        if (!isOwnSide)
        {
            Node.Scale = Mirrored;
            levelImage.Node.Scale = Mirrored;
            levelImage.Node.Area!.Pivot = Vector2.Zero;
        }
        // Taken after the mirroring, because Grow sets the number to this scale: with (1, 1, 1)
        // the enemy's digits would read backwards.
        originLevelScale = Node.Scale;
        HideAllWithoutAnimation();
    }

    public void HideAllWithoutAnimation()
    {
        HideIcons();
        levelImage.Node.Active = false;
    }

    public void HideAll()
    {
        HideIcons();
        Shrink(levelImage, originLevelScale);
    }

    /// <param name="lastLevel">Of this kind, when it was last shown.</param>
    public void SetActiveBuffType(BuffType type, int level, int lastLevel)
    {
        HideIcons();
        // Another value, such as 2, would point past the four icons.
        if (!Enum.IsDefined(type)) return;
        // Only a new or reversed effect grows in: 1 after 0 gives 0 and -1 after 2 gives -2, while
        // 2 after 1 gives 2 and appears at full size.
        if (level != 0) ShowIconImage(IconOf(level), level, withAnimation: level * lastLevel < 1);
        else if (lastLevel != 0) HideIconImage(IconOf(lastLevel));
        else Log.Warning("something wrong status icon");

        // Relies on the order of Icons: lowered defence is 1 * 2 + 1 = 3, the last one.
        Image IconOf(int signed) => Icons[(int)type * 2 + (signed > 0 ? 0 : 1)];
    }

    public void ShowIconImage(Image target, int level, bool withAnimation)
    {
        // Levels count from 1, so 3 and -3 both take picture 2; level 0 gives -1, which changes
        // nothing.
        levelImage.ShowOneOf(levelSpriteResource, Math.Abs(level) - 1);
        Grow(levelImage, originLevelScale, withAnimation);
        if (level != 0) Grow(target, Vector3.One, withAnimation);
    }

    public void HideIconImage(Image image)
    {
        Shrink(image, Vector3.One);
        Shrink(levelImage, originLevelScale);
    }

    void HideIcons()
    {
        foreach (var icon in Icons) icon.Node.Active = false;
    }

    static void Grow(Image image, Vector3 rest, bool withAnimation)
    {
        // A shrink still under way would work against the new scale and switch the image off at
        // its end.
        Tween.Stop(image.Node);
        image.Node.Active = true;
        image.Node.Scale = withAnimation ? Vector3.Zero : rest;
        if (withAnimation) image.Node.ScaleTo(rest, duration).Ease(Ease.OutQuad);
    }

    static void Shrink(Image image, Vector3 rest)
    {
        if (!image.Node.Active) return;
        image.Node.ScaleTo(0, duration).Ease(Ease.OutQuad).OnComplete(() => (image.Node.Active, image.Node.Scale) = (false, rest));
    }
}
