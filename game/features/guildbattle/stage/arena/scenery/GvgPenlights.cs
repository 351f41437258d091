using System.Numerics;
using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>The penlights of one guild's fans. They lean to and fro on the beat, each block a little after the one before.</summary>
public sealed class GvgPenlights : Component
{
    const float Beat = 1.6f, Lean = 0.42f, Lag = 0.7f;

    /// <summary>How far below the middle of their picture they are held.</summary>
    const float Wrist = 0.26f;

    List<SpriteRenderer> blocks = [];
    float time;

    [Authored] public Color Color { get; set; }

    protected override void OnStarted() => blocks = Node.FindAllDown<SpriteRenderer>();

    protected override void OnFrame()
    {
        time = (time + World.Delta) % Beat;
        for (var i = 0; i < blocks.Count; i++)
        {
            var lean = MathF.Sin(time / Beat * MathF.Tau - i * Lag) * Lean;
            blocks[i].Form = Matrix3x2.CreateSkew(lean, 0, new(0, -Wrist));
            blocks[i].Color = Color;
        }
    }
}
