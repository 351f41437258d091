/*
 * Makes the sound of a sung note block by block. Start picks the vowel to reach, the shape to
 * begin from and the strength of hiss and voice by the syllable's onset. Each Render then moves
 * the shape a little towards the vowel, tunes the hollows to it, fills `buzz` and `air` with fresh
 * sound and sends both through the hollows. Hollows 0 to 2 carry the vowel, and 3 carries the
 * hiss.
 */
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Engine.Music;

/// <summary>Sings one syllable: a buzz of the throat through three resonances, which the vowel sets.</summary>
internal sealed class Mouth
{
    readonly record struct Shape(float First, float Second, float Third, float Low, float Middle, float Bright);

    /// <summary>
    /// Rows stand in the order of the Vowel enum, whose number is the index: E is 3 and finds 560,
    /// 2250, 3100 hertz. Change both together.
    /// </summary>
    static readonly Shape[] Vowels =
    [
        new(900, 1400, 3000, 1f, 0.8f, 0.3f),
        new(330, 2700, 3500, 1f, 0.55f, 0.4f),
        new(380, 1150, 2800, 1f, 0.35f, 0.12f),
        new(560, 2250, 3100, 1f, 0.6f, 0.3f),
        new(540, 950, 2900, 1f, 0.7f, 0.15f),
        new(300, 1250, 2600, 0.8f, 0.12f, 0.05f),
    ];

    Resonators hollows;
    Shape now, goal;
    readonly float[] buzz = new float[Pcm.Block];
    readonly float[] air = new float[Pcm.Block];
    Vector256<uint> seeds;
    int phase;
    float throat;
    float hiss;
    float hissFall;
    float voice;
    float voiceRise;

    public void Start(Syllable syllable, float size, uint noise)
    {
        throat = size;
        seeds = Wave.Seeds(noise);
        phase = 0;
        goal = Vowels[(int)syllable.Vowel];
        now = syllable.Onset switch
        {
            Onset.Glide => Vowels[(int)Vowel.I],
            Onset.Soft => Vowels[(int)Vowel.N],
            _ => goal,
        };
        (hiss, hissFall, voice, voiceRise) = syllable.Onset switch
        {
            Onset.Hiss => (0.9f, 0.06f, 0f, 0.05f),
            Onset.Stop => (1.2f, 0.02f, 0f, 0.015f),
            _ => (0.04f, 0.3f, 0.3f, 0.02f),
        };
        // Until here both hold seconds. Now hissFall is what remains after a block, and voiceRise
        // is the share of the missing voice that a block adds.
        hissFall = Pcm.FallPerBlock(hissFall);
        voiceRise = 1 - Pcm.FallPerBlock(voiceRise);
        hollows.Reset();
        // Tuned once per note, as the vowel does not move the hollow of the hiss.
        hollows.Tune(3, 5200 * size, 0.83f);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Render(float[] output, float hertz)
    {
        const float pace = 0.06f;
        now = new(Near(now.First, goal.First), Near(now.Second, goal.Second), Near(now.Third, goal.Third),
            Near(now.Low, goal.Low), Near(now.Middle, goal.Middle), Near(now.Bright, goal.Bright));
        // a voice above its first resonance would lose its ground tone
        hollows.Tune(0, Math.Max(now.First * throat, hertz), 0.62f);
        hollows.Tune(1, now.Second * throat, 0.17f);
        hollows.Tune(2, now.Third * throat, 0.11f);
        voice += (1 - voice) * voiceRise;
        hiss *= hissFall;
        Breathe(hertz);
        hollows.Resonate(buzz, air, Vector128.Create(1.6f * now.Low, 1.6f * now.Middle, 1.6f * now.Bright, hiss), output);

        static float Near(float from, float to) => from + (to - from) * pace;
    }

    /// <summary>
    /// Fills eight samples at a time, so Pcm.Block must be a multiple of eight. `phase` runs on
    /// from block to block, since a restart would click.
    /// </summary>
    void Breathe(float hertz)
    {
        var step = Wave.Step(hertz);
        for (var i = 0; i < Pcm.Block; i += 8, phase += 8 * step)
        {
            var noise = Wave.Noise(ref seeds);
            noise.CopyTo(air, i);
            (voice * (Wave.Saw(Wave.Phases(phase, step), hertz / Pcm.Rate) + 0.05f * noise)).CopyTo(buzz, i);
        }
    }
}
