/*
 * Runs a routine that places the object anew at each step, from the followed node's world position
 * plus an offset. It begins at start if a node is set, or with a later call, and reads its fields
 * every time, so a new offset counts from the next step.
 */
using System.Collections;
using System.Numerics;
using Engine;
using LumoCommon.Util;

namespace Duzoru.View.Common;

/// <summary>Keeps its object at a distance from another one, wherever that goes.</summary>
public sealed class FollowObjectPosition : Component
{
    Routine? updatePositionCoroutine;

    [Authored(Optional = true)] Node? followObject;
    [Authored(Optional = true)] Vector3 relativePosition;

    // along these the object keeps its own place
    [Authored(Optional = true)] bool isFixX;
    [Authored(Optional = true)] bool isFixY;
    [Authored(Optional = true)] bool isFixZ;

    public void SetFollowObject(Node? go)
    {
        followObject = go;
        StartFollow();
    }

    public void SetRelativePosition(Vector3 relativePosition) => this.relativePosition = relativePosition;

    public void StartFollow()
    {
        // Otherwise two routines would move the object at once.
        updatePositionCoroutine?.Stop();
        updatePositionCoroutine = Run(UpdatePosition());
    }

    protected override void OnStarted()
    {
        if (followObject != null) StartFollow();
    }

    IEnumerator UpdatePosition()
    {
        // Ends when the followed node is gone or null; following again takes a new start.
        while (followObject.IsAlive())
        {
            var distance = relativePosition * (PlatformUtil.IsTallerThanBaseResolution() ? PlatformUtil.GetResolutionRatio() : 1);
            var (own, goal) = (Node.WorldPosition, followObject.WorldPosition + distance);
            // A fixed axis takes the object's present value, so other code can still move it along
            // that one.
            Node.WorldPosition = new Vector3(isFixX ? own.X : goal.X, isFixY ? own.Y : goal.Y, isFixZ ? own.Z : goal.Z);
            yield return null;
        }
    }
}
