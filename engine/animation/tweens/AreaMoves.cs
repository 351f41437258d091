/*
 * Offers tweens for the position, size and anchors of an Area. Each method gives the private Tween
 * helper a way to read the present value, a way to write it, the Mix that blends between the two
 * ends, the goal and the seconds. The helper builds the OwnedTween and ties it to the area's node.
 */
using System.Numerics;

namespace Engine;

/// <summary>Tweens of a rectangle on a canvas.</summary>
public static class AreaMoves
{
    extension(Area area)
    {
        /// <summary>Moves its anchored position.</summary>
        public Tween<Vector2> SlideTo(Vector2 to, float seconds) =>
            area.Tween(static area => area.AnchoredPosition, static (area, value) => area.AnchoredPosition = value,
                Mix.Vector2, to, seconds);

        // Writes X and takes Y afresh from the area at each step, so SlideYTo can run at the same
        // time without either undoing the other.
        public Tween<float> SlideXTo(float to, float seconds) =>
            area.Tween(static area => area.AnchoredPosition.X,
                static (area, value) => area.AnchoredPosition = area.AnchoredPosition with { X = value }, Mix.Float, to, seconds);

        // From 20 to 60, a quarter of the way gives 20 * 0.75 + 60 * 0.25 = 30.
        public Tween<float> SlideYTo(float to, float seconds) =>
            area.Tween(static area => area.AnchoredPosition.Y,
                static (area, value) => area.AnchoredPosition = area.AnchoredPosition with { Y = value }, Mix.Float, to, seconds);

        /// <summary>Changes its size beyond the anchors: the whole size unless it stretches with its parent.</summary>
        public Tween<Vector2> SizeTo(Vector2 to, float seconds) =>
            area.Tween(static area => area.SizeDelta, static (area, value) => area.SizeDelta = value, Mix.Vector2, to, seconds);

        // Replaces both coordinates at once, but leaves AnchorMax to its own tween.
        public Tween<Vector2> AnchorMinTo(Vector2 to, float seconds) =>
            area.Tween(static area => area.AnchorMin, static (area, value) => area.AnchorMin = value, Mix.Vector2, to, seconds);

        public Tween<Vector2> AnchorMaxTo(Vector2 to, float seconds) =>
            area.Tween(static area => area.AnchorMax, static (area, value) => area.AnchorMax = value, Mix.Vector2, to, seconds);

        // The accessors get the area as an argument, which lets the callers pass static lambdas
        // that capture nothing.
        OwnedTween<Area, T> Tween<T>(Func<Area, T> read, Action<Area, T> write, Mix<T> mix, T to, float seconds) where T : struct =>
            new OwnedTween<Area, T>(area, read, write, mix, to, seconds).On(area.Node);
    }
}
