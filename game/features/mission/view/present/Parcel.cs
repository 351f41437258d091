using System.Numerics;
using Engine;
using LumoCommon.Manager.Sound;

namespace Duzoru.View.PresentBox;

/// <summary>A present in its wrapping: the ribbon is pulled open, the lid hops off, and an echo rises with each note.</summary>
public sealed class Parcel : Component
{
    const float PullAt = 0.12f, HopAt = 0.4f, FirstNoteAt = 0.5f, SecondsPerNote = 0.125f;

    /// <summary>The two loops of the bow, left and right.</summary>
    [Authored] Image[] loops = [];

    [Authored] Node box = null!;
    [Authored] Node lid = null!;
    [Authored] Node light = null!;

    /// <summary>They stand where they end up, and begin within the box.</summary>
    [Authored] Node[] echoes = [];

    [Authored] SoundPlayData sound = null!;

    public Sequence Open()
    {
        SoundManager.Instance?.Play(sound);
        var motion = new Sequence();
        foreach (var (index, loop) in loops.Index())
        {
            var side = index * 2 - 1;
            motion.Insert(PullAt, loop.Node.MoveTo(loop.Node.Position + new Vector3(side * 120, 20, 0), 0.32f).Ease(Ease.InBack))
                .Insert(PullAt + 0.16f, loop.Node.ScaleYTo(0.25f, 0.16f))
                .Insert(PullAt + 0.24f, loop.FadeTo(0, 0.12f));
        }
        light.Scale = Vector3.Zero;
        var rest = lid.Position + new Vector3(160, -84, 0);
        motion.Insert(HopAt - 0.06f, box.PunchScale(new Vector3(0.12f, -0.14f, 0), 0.4f, vibrato: 6))
            .Insert(HopAt, lid.MoveXTo(rest.X, 0.5f).Ease(Ease.Linear))
            .Insert(HopAt, lid.MoveYTo(lid.Position.Y + 90, 0.2f).Ease(Ease.OutQuad))
            .Insert(HopAt + 0.2f, lid.MoveYTo(rest.Y, 0.42f).Ease(Ease.OutBounce))
            .Insert(HopAt, lid.TurnTo(new Vector3(0, 0, -16), 0.5f))
            .Insert(HopAt, light.ScaleTo(1, 0.5f).Ease(Ease.OutBack));
        foreach (var (index, echo) in echoes.Index())
        {
            var (goal, at) = (echo.Position, FirstNoteAt + index * SecondsPerNote);
            (echo.Position, echo.Scale) = (box.Position, Vector3.Zero);
            motion.Insert(at, echo.MoveTo(goal, 0.5f).Ease(Ease.OutBack)).Insert(at, echo.ScaleTo(1, 0.3f));
        }
        return motion;
    }
}
