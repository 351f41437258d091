using System.Collections;
using System.Numerics;
using Engine;
using LumoCommon.Core.Extension;

namespace LumoCommon.View;

/// <summary>Shakes an object, most often a camera, and brings it back to where it rested.</summary>
public sealed class CameraEffectView : Component
{
    [Authored(Optional = true)] float duration;
    [Authored(Optional = true)] float magnitude;

    /// <summary>Where targets rest whose shaking hasn't ended: a second shake must not take a shaken place for it.</summary>
    readonly Dictionary<Node, (Vector3 Place, int Shakes)> resting = [];

    public void CameraShakePlay(float duration, float magnitude, int count = 0, Node? shakeTarget = null, Action? callBack = null) =>
        Run(CameraShake(duration, magnitude, count, shakeTarget ?? Node, callBack));

    IEnumerator CameraShake(float seconds, float strength, int count, Node target, Action? callBack)
    {
        Log.Debug("CameraShake");
        var (rest, shakes) = resting.GetValueOrDefault(target, (target.Position, 0));
        resting[target] = (rest, shakes + 1);
        try
        {
            for (var pass = 0; pass <= count; pass++)
                for (var elapsed = 0f; elapsed < seconds;)
                {
                    elapsed += World.Delta;
                    // full strength for three quarters of the time
                    var damper = (1 - Math.Clamp(4 * elapsed / seconds - 3, 0, 1)) * strength;
                    target.Position = rest + new Vector3(Side() * damper, Side() * damper, 0);
                    yield return null;
                }
        }
        finally
        {
            shakes = resting[target].Shakes - 1;
            if (shakes > 0) resting[target] = (rest, shakes);
            else resting.Remove(target);
            target.Position = rest;
        }
        callBack?.Invoke();
    }

    static float Side() => IEnumerableExtension.Generator.NextSingle() * 2 - 1;
}
