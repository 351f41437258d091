using System.Numerics;
using Duzoru.Config.Battle;
using Engine;

namespace Duzoru.View.QuestBattle;

/// <summary>Two equal parts that leapfrog as this is moved to the left, so that the scenery never runs out.</summary>
public sealed class QuestBattleBackgroundView : Component
{
    [Authored] QuestBattleBackgroundObjectView backgroundPartsLeft = null!, backgroundPartsRight = null!;

    float distance, targetLocalX;
    Node nextMoveObject = null!;

    public void SetupImage(IReadOnlyList<Sprite> sprites)
    {
        backgroundPartsLeft.SetupImage(sprites);
        backgroundPartsRight.SetupImage(sprites);
    }

    public void ReleaseImage()
    {
        backgroundPartsLeft.ReleaseImage();
        backgroundPartsRight.ReleaseImage();
    }

    protected override void OnStarted()
    {
        distance = backgroundPartsRight.Node.Position.X;
        nextMoveObject = backgroundPartsLeft.Node;
        targetLocalX = Node.Position.X - distance;
    }

    protected override void OnFrame()
    {
        if (Node.Position.X >= targetLocalX) return;
        targetLocalX = Node.Position.X - distance;
        nextMoveObject.Position = new Vector3(nextMoveObject.Position.X + 2 * distance, 0, 0);
        nextMoveObject = nextMoveObject == backgroundPartsLeft.Node ? backgroundPartsRight.Node : backgroundPartsLeft.Node;
    }
}

/// <summary>One width of scenery, in three strips.</summary>
public sealed class QuestBattleBackgroundObjectView : Component
{
    [Authored] SpriteRenderer backgroundFar = null!, backgroundNear = null!, backgroundFloor = null!;

    /// <param name="list">In the order of <see cref="BattleConfig.BackgroundType"/>; a shorter one changes nothing.</param>
    public void SetupImage(IReadOnlyList<Sprite> list)
    {
        if (list is not [var far, var near, var floor, ..]) return;
        backgroundFar.Sprite = far;
        backgroundNear.Sprite = near;
        backgroundFloor.Sprite = floor;
    }

    public void ReleaseImage() => backgroundFar.Sprite = backgroundNear.Sprite = backgroundFloor.Sprite = null;
}
