using System.Numerics;

namespace Engine;

/// <summary>
/// What has come to the front since the player pressed. It may ask whether to sell a card, and the second half of a double click would
/// say yes before anybody has read it. What has a single button asks nothing: whoever taps on through such things loses no tap.
/// </summary>
sealed record Unread(Node Node, Vector2 PressedAt, double PressedTime)
{
    const float DoubleClickSeconds = 0.5f, DoubleClickWidth = 40;

    /// <summary>Whether a press there, on an object of it, is that second half.</summary>
    public bool IsHit(Node? over, Vector2 at)
    {
        var world = Node.World;
        // in a slow frame, the press may be as old as the frame before
        return world.Now - world.Delta - PressedTime < DoubleClickSeconds
            && Vector2.Distance(at, PressedAt) < DoubleClickWidth * world.ScreenSize.X / Canvas.Width
            && Pointer.Contains(Node, over) && Node.FindAllDown<Button>().Count > 1;
    }
}
