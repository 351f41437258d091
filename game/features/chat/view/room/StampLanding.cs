using System.Collections;
using System.Numerics;
using Engine;
using LumoCommon.Manager.Sound;
using Zephan;

namespace Duzoru.View.Chat;

/// <summary>A stamp that arrives live is slapped on: it falls, squashes, and a puff of small echoes flies from under it.</summary>
public sealed class StampLanding : Component
{
    const int Echoes = 9;
    const float Fall = 0.14f, Flight = 0.55f, Reach = 135;

    [Authored] Node sticker = null!;
    [Authored] Image echo = null!;
    [Authored] Color[] colors = [];
    /// <summary>Each stamp sounds the next of these, so that a flurry of them plays the theme.</summary>
    [Authored] SoundPlayData[] notes = [];

    static ref int landed => ref RunningGame.Keeps<int>();

    public void Play(Func<bool> isReady)
    {
        sticker.Scale = Vector3.Zero;
        Run(Steps());

        IEnumerator Steps()
        {
            yield return Wait.Until(isReady);
            sticker.Scale = new Vector3(1.45f, 1.6f, 1);
            new Sequence()
                .Append(sticker.ScaleTo(new Vector3(1.2f, 0.74f, 1), Fall).Ease(Ease.InQuad).OnComplete(Puff))
                .Append(sticker.ScaleTo(new Vector3(0.93f, 1.1f, 1), 0.12f).Ease(Ease.OutQuad))
                .Append(sticker.ScaleTo(Vector3.One, 0.16f).Ease(Ease.OutBack));
        }
    }

    protected override void OnDisabled() => sticker.Scale = Vector3.One;

    void Puff()
    {
        SoundManager.Instance?.Play(notes[landed++ % notes.Length]);
        for (var i = 0; i < Echoes; i++)
        {
            var spark = echo.Node.Copy(Node);
            spark.Index = 0;
            spark.Active = true;
            spark.Get<Image>()!.Color = colors[i % colors.Length];
            var (across, up) = MathF.SinCos(MathF.Tau * i / Echoes);
            spark.MoveTo(spark.Position + new Vector3(across, up * 0.85f, 0) * Reach * (1 - i % 2 * 0.15f), Flight).Ease(Ease.OutExpo);
            spark.ScaleTo(Vector3.Zero, Flight).Ease(Ease.InQuad).OnComplete(spark.Destroy);
        }
    }
}
