using System.Numerics;
using Engine;

namespace LumoCommon.Core.Render;

/// <summary>Pins an element of the screen to where a sprite of the world is seen.</summary>
public sealed class FollowSprite : Component
{
    [Authored] SpriteRenderer followee = null!;
    [Authored] Camera spriteCamera = null!;

    protected override void OnLateFrame()
    {
        var point = spriteCamera.ToViewport(followee.Node.WorldPosition);
        Node.Area!.AnchorMin = Node.Area.AnchorMax = new Vector2(point.X, point.Y);
    }
}

/// <summary>Keeps an object of the world where an element of the screen is seen, though another camera draws that.</summary>
public sealed class FollowUI : Component
{
    [Authored] Node followee = null!;
    [Authored] Camera uiCamera = null!;
    [Authored] Camera spriteCamera = null!;

    protected override void OnLateFrame()
    {
        var centre = followee.ToWorld(new Vector3(followee.Area!.Rect.Center, 0));
        Node.WorldPosition = spriteCamera.ToWorld(uiCamera.ToViewport(centre));
    }
}
