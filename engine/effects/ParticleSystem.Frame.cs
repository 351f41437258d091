/*
 * Steps the particles once a frame and paints them. OnLateFrame first corrects places for the
 * object's own movement, then Advance moves the old particles before Bear adds new ones, so a
 * newborn isn't aged by the step that made it. Live particles fill the first count entries of the
 * shared array, in no lasting order.
 */
using System.Numerics;

namespace Engine;

public sealed partial class ParticleSystem
{
    protected internal override void OnLateFrame()
    {
        if (!IsPlaying && count == 0) return;
        if (LeavesTrail) StayBehind();
        Advance(World.Delta * PlaybackSpeed);
        Node.Touch();
    }

    void Advance(float seconds)
    {
        Move(seconds);
        if (IsPlaying) Bear(seconds);
    }

    void Bear(float seconds)
    {
        time += seconds;
        if (time < 0) return;
        while (nextBurst < Bursts.Count && time >= Bursts[nextBurst].At) Emit(Bursts[nextBurst++].Count);
        // Only time after the start delay counts: a 0.1 s delay and a 0.25 s step leave 0.15 s, so
        // a rate of 20 owes 3.
        owed += MathF.Min(seconds, time) * Rate;
        var whole = (int)owed;
        owed -= whole;
        Emit(whole);
        if (time < Duration) return;
        if (Loop) (time, nextBurst) = (time % Duration, 0);
        else IsPlaying = false;
    }

    void Move(float seconds)
    {
        // Held at 0, so that a long step stops them rather than reversing them.
        var slower = MathF.Max(0, 1 - Drag * seconds);
        for (var i = count - 1; i >= 0; i--)
        {
            ref var particle = ref particles[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Life)
            {
                // The last one fills the gap; going backwards, it has already been moved.
                particle = particles[--count];
                continue;
            }
            particle.Speed = particle.Speed * slower + Gravity * seconds;
            particle.Place += particle.Speed * seconds;
            particle.Turn += particle.Spin * seconds;
        }
    }

    /// <summary>The object has moved, and they are to stay where they are seen.</summary>
    void StayBehind()
    {
        var now = Node.World3D;
        if (now == lastWorld || !Matrix4x4.Invert(now, out var inverse)) return;
        // From old local to world to new local. Where the matrix can't be inverted, lastWorld
        // stays, and a later frame makes up the whole way.
        var shift = lastWorld * inverse;
        lastWorld = now;
        for (var i = 0; i < count; i++)
        {
            var place = Vector3.Transform(new Vector3(particles[i].Place, 0), shift);
            particles[i].Place = new Vector2(place.X, place.Y);
        }
    }

    protected internal override Texture? Picture => Sprite?.Texture;

    protected internal override void Draw(Painter painter)
    {
        if (Sprite == null) return;
        painter.Additive = Additive;
        foreach (ref readonly var particle in particles.AsSpan(0, count))
        {
            var part = particle.Age / particle.Life;
            var turn = (Aligned ? MathF.Atan2(particle.Speed.Y, particle.Speed.X) : 0) + particle.Turn * MathF.PI / 180;
            var place = particle.Place;
            // Sways only the picture; the stored place stays unswayed.
            if (Sway != 0) place.X += MathF.Sin(particle.Phase + particle.Age * 2.2f) * Sway;
            var at = Form * Matrix3x2.CreateScale(particle.Size * SizeOverLife.At(part)) * Matrix3x2.CreateRotation(turn);
            at.Translation += place;
            painter.Draw(Sprite, at, ColorOverLife.At(part) * color);
        }
        painter.Additive = false;
    }
}
