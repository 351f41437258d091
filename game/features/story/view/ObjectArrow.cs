/*
 * Sets one image beside a node or an exact point and lets it bob there until Hide. PointAt
 * measures the room above the target in the space of the image's parent, so the image needs a
 * parent with an area. It may be called again without Hide, since it stops the earlier bob itself.
 */
using System.Numerics;
using Engine;
using static Duzoru.View.Common.MiniConversationPopup;

namespace Duzoru.View.Common;

/// <summary>Points at a thing on the screen, from above where there is room for it.</summary>
sealed class ObjectArrow(Image image)
{
    const float ObjectArrowMovePos = 20, ObjectArrowMoveSpeed = 0.5f, Gap = 6;
    const float ObjectArrowRotateUp = 0, ObjectArrowRotateDown = 180, ObjectArrowRotateRight = 270, ObjectArrowRotateLeft = 90;

    Tween? bob;

    /// <summary>
    /// Null while hidden, because the image keeps its last sprite after Hide.
    /// </summary>
    public Sprite? Shown => image.Enabled ? image.Sprite : null;

    /// <param name="look">Drawn pointing upwards.</param>
    /// <param name="mark">The exact point, where the screen names one.</param>
    public void PointAt(Node target, Vector3? mark, Sprite look, Vector2 size)
    {
        image.Sprite = look;
        // The smaller ratio keeps the proportions: a look of 200 by 100 in a size of 100 by 100
        // becomes 100 by 50.
        image.Node.Area!.SizeDelta = look.Size * MathF.Min(size.X / look.Size.X, size.Y / look.Size.Y);
        image.Enabled = true;

        var node = image.Node;
        var (bottom, top) = mark is { } point ? (point, point) : (Edge(target, bottom: true), Edge(target, bottom: false));
        var room = node.Parent!.Area!.Rect.Top - node.Parent.ToLocal(top).Y;
        // A size 66 high needs more than 66 + 20 + 6 = 92 above the target; otherwise the arrow
        // goes below and points up.
        var isAbove = room > size.Y + ObjectArrowMovePos + Gap;
        var away = (node.Area!.Size.Y / 2 + Gap) * (isAbove ? 1 : -1);
        // Stopped before the position is set, or the old tween would go on moving the node.
        bob?.Stop();
        node.Turn = new Vector3(0, 0, TurnOf(isAbove ? ArrowDirectionType.Down : ArrowDirectionType.Up));
        node.Position = node.Parent.ToLocal(isAbove ? top : bottom) + new Vector3(0, away, 0);
        // The bob takes the sign of the offset, so it swings away from the target: 39 above goes
        // to 59, 39 below to -59.
        bob = node.MoveYTo(node.Position.Y + MathF.CopySign(ObjectArrowMovePos, away), ObjectArrowMoveSpeed)
            .Ease(Ease.InSine).Loop(Tween.Endless, LoopType.BackAndForth);
    }

    public void Hide()
    {
        bob?.Stop();
        image.Enabled = false;
    }

    static float TurnOf(ArrowDirectionType direction) => direction switch
    {
        ArrowDirectionType.Down => ObjectArrowRotateDown,
        ArrowDirectionType.Left => ObjectArrowRotateLeft,
        ArrowDirectionType.Right => ObjectArrowRotateRight,
        _ => ObjectArrowRotateUp,
    };

    static Vector3 Edge(Node target, bool bottom)
    {
        var rect = target.Area!.Rect;
        return target.ToWorld(new Vector3(rect.Center.X, bottom ? rect.Y : rect.Top, 0));
    }
}
