using System.Numerics;
using Engine;

namespace App.Steps;

/// <summary>Presses and drags as a player does, at pixels of the told screen. Each method goes on frame by frame.</summary>
sealed class Finger(World world, Patience patience)
{
    // a finger that pauses for less still gives the list some speed
    const float SecondsDragged = 0.3f, SecondsAtRest = 0.5f;

    public IEnumerable<IWait> Tap(Vector2 at, float seconds = 0)
    {
        world.Inputs.Enqueue(new PointerPressed(at));
        // the press is felt in the next frame, however long that is; time counts from there
        yield return Wait.EndOfFrame;
        if (seconds > 0)
            foreach (var frame in patience.Pass(seconds)) yield return frame;
        world.Inputs.Enqueue(new PointerReleased(at));
        yield return Wait.EndOfFrame;
    }

    /// <param name="way">In units of the canvas, y upwards.</param>
    /// <param name="held">So long it rests before it moves.</param>
    public IEnumerable<IWait> Drag(Vector2 from, Vector2 way, float held = 0)
    {
        var to = from + way * world.ScreenSize.X / Canvas.Width;
        world.Inputs.Enqueue(new PointerPressed(from));
        yield return Wait.EndOfFrame;
        if (held > 0)
            foreach (var frame in patience.Pass(held)) yield return frame;
        for (var begun = world.Now; world.Now - begun < SecondsDragged;)
        {
            var part = (float)(world.Now - begun) / SecondsDragged;
            world.Inputs.Enqueue(new PointerMoved(Vector2.Lerp(from, to, part)));
            yield return Wait.EndOfFrame;
        }
        // rests before it lets go, so that a list stops where it was dragged to
        world.Inputs.Enqueue(new PointerMoved(to));
        yield return Wait.EndOfFrame;
        foreach (var frame in patience.Pass(SecondsAtRest)) yield return frame;
        world.Inputs.Enqueue(new PointerReleased(to));
        yield return Wait.EndOfFrame;
    }
}
