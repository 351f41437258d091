/*
 * Plays a note from Start until Sounding turns false, one block per Render. Each Render first ages
 * the note, which moves loudness, bend and filter on, then mixes the layers into `own`, filters
 * that and adds it to the buses as a ramp from the old loudness to the new. Tones, strings, mouth
 * and filter keep their state between blocks, and Start sets them anew for the next note.
 */
namespace Engine.Music;

/// <summary>Sounds one note at a time, layer by layer, a block after the other.</summary>
internal sealed class SynthVoice(int strings, bool sings)
{
    public const int MostLayers = 8;
    readonly Tone[] tones = new Tone[MostLayers];
    /// <summary>
    /// An instrument needs one string for each of its Pluck layers, so `strings` must cover the
    /// largest number that this voice will meet.
    /// </summary>
    readonly PluckedString[] pluck = [.. Enumerable.Range(0, strings).Select(_ => new PluckedString())];
    readonly Mouth? mouth = sings ? new() : null;
    /// <summary>
    /// Scratch space: `mono` holds one layer at a time, `own` the sum of them before the filter.
    /// </summary>
    readonly float[] mono = new float[Pcm.Block];
    readonly Bus own = new();

    Part part = null!;
    Instrument instrument = null!;
    Note note;
    Resonators filter;
    float loudness;
    float filterOpen;
    float filterOctaves;
    float bend;
    /// <summary>
    /// What remains after one block of the way to sustain, of the loudness after the end, of the
    /// bend and of the filter's opening.
    /// </summary>
    float decay, release, unbend, close;
    float age;
    bool decaying;
    /// <summary>
    /// Frames for which the note is still held; below 0 it is in its release.
    /// </summary>
    int left;

    public bool Sounding { get; private set; }

    /// <summary>The quietest voice is the one to take when all are busy.</summary>
    public float Loudness => left > 0 ? loudness + 1 : loudness;

    public void Start(in Note next, Part player, uint seed)
    {
        note = next;
        part = player;
        instrument = player.Instrument;
        left = next.Length;
        loudness = 0;
        age = 0;
        decaying = false;
        Sounding = true;
        filterOpen = instrument.Filter.Open;
        bend = instrument.Bend.From;
        decay = Pcm.FallPerBlock(instrument.Envelope.Decay);
        release = Pcm.FallPerBlock(instrument.Envelope.Release);
        unbend = Pcm.FallPerBlock(instrument.Bend.Over);
        close = Pcm.FallPerBlock(instrument.Filter.Over);
        filter.Reset();
        // NaN differs from every number, so the first Filter call of a note is sure to tune.
        filterOctaves = float.NaN;
        var strung = 0;
        for (var i = 0; i < instrument.Layers.Length; i++)
        {
            var layer = instrument.Layers[i];
            // Gives each layer a seed of its own; the product may overflow and wraps round.
            seed = seed * 1664525 + 1013904223;
            tones[i] = new(layer, Hertz(layer, next.Pitch), seed);
            // layers that are out of step from the start sound like several players
            if (layer.Kind is LayerKind.Saw or LayerKind.Pulse && i > 0) tones[i].Phase = (int)seed;
            if (layer.Kind == LayerKind.Pluck)
            {
                pluck[strung].Start(tones[i].Hertz, layer, seed);
                // Strings are counted apart from layers: Pluck, Sine, Pluck use strings 0 and 1.
                tones[i].String = strung++;
            }
            if (layer.Kind == LayerKind.Mouth) mouth!.Start(note.Syllable, player.Throat, seed);
        }
    }

    /// <summary>Adds a block to the tune's own sound and to what its chorus, echo and room are given.</summary>
    public void Render(Bus dry, Bus chorus, Bus echo, Bus room)
    {
        // Kept before Age changes it, so that this block's ramp starts where the last one ended.
        var before = loudness;
        Age();
        own.Clear();
        var away = bend + Shake();
        // Semitones become a factor, 12 to 2 and -12 to 0.5; a shift too small to hear is spared
        // the power.
        var shift = MathF.Abs(away) < 0.002f ? 1 : MathF.Pow(2, away / 12);
        for (var i = 0; i < instrument.Layers.Length; i++) RenderLayer(instrument.Layers[i], ref tones[i], shift);
        if (instrument.Filter.Kind != FilterKind.None) Filter();

        var level = note.Level * part.Level * instrument.Level;
        var (from, to) = (before * level, loudness * level);
        dry.Add(own, from, to);
        if (instrument.Chorus > 0) chorus.Add(own, from * instrument.Chorus, to * instrument.Chorus);
        if (instrument.Echo > 0) echo.Add(own, from * instrument.Echo, to * instrument.Echo);
        if (instrument.Room > 0) room.Add(own, from * instrument.Room, to * instrument.Room);
    }

    void Age()
    {
        var shape = instrument.Envelope;
        age += Pcm.BlockSeconds;
        left -= Pcm.Block;
        bend *= unbend;
        filterOpen *= close;
        // Asked first, so a short note is released even in mid attack. A note of three blocks is
        // held for three calls, and the fourth takes `left` below 0.
        if (left < 0) loudness *= release;
        else if (decaying) loudness = shape.Sustain + (loudness - shape.Sustain) * decay;
        else
        {
            // Rises in a straight line: an attack of four blocks adds 0.25 each time. The Max lets
            // an attack of 0 arrive within one block instead of dividing by 0.
            loudness = Math.Min(1, loudness + Pcm.BlockSeconds / Math.Max(shape.Attack, Pcm.BlockSeconds));
            decaying = loudness >= 1;
        }
        // A note in its attack may be this quiet without being over. With sustain 0 a note ends
        // here while it is still held.
        if (loudness >= 0.001f || !(decaying || left < 0)) return;
        // the ramp of this block ends in silence
        loudness = 0;
        Sounding = false;
    }

    /// <summary>
    /// Starts at 0 and reaches full depth a third of a second after `after`, so the pitch doesn't
    /// jump.
    /// </summary>
    float Shake()
    {
        var (rate, depth, after) = instrument.Vibrato;
        if (depth == 0 || age < after) return 0;
        return depth * Math.Min(1, (age - after) * 3) * MathF.Sin(2 * MathF.PI * rate * (age - after));
    }

    /// <summary>
    /// Pitch 69 is 440 hertz. A layer with hertz of its own has them at pitch 60 and moves with the
    /// note from there: 100 becomes 200 at pitch 72.
    /// </summary>
    static float Hertz(Layer layer, float pitch) =>
        (layer.Hertz > 0 ? layer.Hertz * MathF.Pow(2, (pitch - 60) / 12) : 440 * MathF.Pow(2, (pitch - 69) / 12)) * layer.Ratio;

    void RenderLayer(Layer layer, ref Tone tone, float shift)
    {
        // A layer that has faded out is skipped for the rest of the note.
        if (tone.Level < 0.001f) return;
        var hertz = tone.Hertz * shift;
        // nothing that lies beyond hearing is worth a sample, and above half the rate it would fold back
        if (hertz > Pcm.Rate * 0.45f && layer.Kind is not LayerKind.Noise) return;
        switch (layer.Kind)
        {
            // The string keeps the pitch from Start; bend and vibrato don't reach it.
            case LayerKind.Pluck: pluck[tone.String].Render(mono); break;
            case LayerKind.Mouth: mouth!.Render(mono, hertz); break;
            default: tone.Render(layer, hertz, mono); break;
        }
        var from = tone.Level * layer.Level;
        tone.Level *= tone.Fade;
        var to = tone.Level * layer.Level;
        // Pans add up, 0.5 and 0.7 to 1.2, and beyond 1 a root below would be taken of a negative
        // number.
        var pan = Math.Clamp(layer.Pan + instrument.Pan + part.Pan, -1, 1);
        // The squares of both sides add up to 1, which keeps the power even: the middle gives
        // 0.707 each, pan 1 gives 0 and 1.
        var (toLeft, toRight) = (MathF.Sqrt(0.5f * (1 - pan)), MathF.Sqrt(0.5f * (1 + pan)));
        Bus.AddRamp(mono, own.Left, from * toLeft, to * toLeft);
        Bus.AddRamp(mono, own.Right, from * toRight, to * toRight);
    }

    void Filter()
    {
        var shape = instrument.Filter;
        // The opening only shrinks by a factor; setting it to 0 lets `octaves` come to rest, and
        // the costly tuning stops.
        if (MathF.Abs(filterOpen) < 0.002f) filterOpen = 0;
        // With follow 1 the edge moves with the note: pitch 72 adds one octave, 1000 hertz to
        // 2000.
        var octaves = filterOpen + shape.Follow * (note.Pitch - 60) / 12;
        if (octaves != filterOctaves)
        {
            var hertz = shape.Hertz * MathF.Pow(2, octaves);
            var damping = 2 - 1.9f * Math.Clamp(shape.Peak, 0, 1);
            filter.Tune(0, hertz, damping);
            filter.Tune(1, hertz, damping);
            filterOctaves = octaves;
        }
        filter.Filter(own, shape.Kind);
    }
}
