using System.Runtime.CompilerServices;

namespace Engine.Music;

/// Sounds one note at a time, layer by layer, a block after the other.
internal sealed class SynthVoice(int strings, bool sings)
{
    private struct Tone
    {
        public uint Phase, Second, Seed;
        public float Level, Depth;
        public int String;
    }

    public const int MostLayers = 8;
    private readonly Tone[] tones = new Tone[MostLayers];
    private readonly PluckedString[] pluck = [.. Enumerable.Range(0, strings).Select(_ => new PluckedString())];
    private readonly Mouth? mouth = sings ? new() : null;
    private readonly float[] mono = new float[Pcm.Block];
    private readonly Bus own = new();

    private Part part = null!;
    private Instrument instrument = null!;
    private Note note;
    private Resonator filterLeft, filterRight;
    private float loudness;
    private float filterOpen;
    private float bend;
    private float age;
    private bool decaying;
    private int left;

    public bool Sounding { get; private set; }

    /// The quietest voice is the one to take when all are busy.
    public float Loudness => left > 0 ? loudness + 1 : loudness;

    public void Start(in Note next, Part player, uint seed)
    {
        (note, part, instrument) = (next, player, player.Instrument);
        left = next.Length;
        (loudness, age, decaying, Sounding) = (0, 0, false, true);
        (filterOpen, bend) = (instrument.Filter.Open, instrument.Bend.From);
        filterLeft.Reset();
        filterRight.Reset();
        var strung = 0;
        for (var i = 0; i < instrument.Layers.Length; i++)
        {
            var layer = instrument.Layers[i];
            seed = seed * 1664525 + 1013904223;
            tones[i] = new() { Seed = seed | 1, Level = 1, Depth = layer.Depth };
            // layers that are out of step from the start sound like several players
            if (layer.Kind is LayerKind.Saw or LayerKind.Pulse && i > 0) tones[i].Phase = seed;
            if (layer.Kind == LayerKind.Pluck)
            {
                pluck[strung].Start(Hertz(layer, note.Pitch), layer, ref tones[i].Seed);
                tones[i].String = strung++;
            }
            if (layer.Kind == LayerKind.Mouth) mouth!.Start(note.Syllable, player.Throat, seed | 1);
        }
    }

    /// Adds a block to the tune's own sound and to what its chorus, echo and room are given.
    public void Render(Bus dry, Bus chorus, Bus echo, Bus room)
    {
        var before = loudness;
        Age();
        own.Clear();
        var pitch = note.Pitch + bend + Shake();
        for (var i = 0; i < instrument.Layers.Length; i++) RenderLayer(instrument.Layers[i], ref tones[i], pitch);
        if (instrument.Filter.Kind != FilterKind.None) Filter();

        var level = note.Level * part.Level * instrument.Level;
        var (from, to) = (before * level, loudness * level);
        dry.Add(own, from, to);
        if (instrument.Chorus > 0) chorus.Add(own, from * instrument.Chorus, to * instrument.Chorus);
        if (instrument.Echo > 0) echo.Add(own, from * instrument.Echo, to * instrument.Echo);
        if (instrument.Room > 0) room.Add(own, from * instrument.Room, to * instrument.Room);
    }

    private void Age()
    {
        var shape = instrument.Envelope;
        age += Pcm.BlockSeconds;
        left -= Pcm.Block;
        bend *= Pcm.FallPerBlock(instrument.Bend.Over);
        filterOpen *= Pcm.FallPerBlock(instrument.Filter.Over);
        if (left < 0) loudness *= Pcm.FallPerBlock(shape.Release);
        else if (decaying) loudness = shape.Sustain + (loudness - shape.Sustain) * Pcm.FallPerBlock(shape.Decay);
        else
        {
            loudness = Math.Min(1, loudness + Pcm.BlockSeconds / Math.Max(shape.Attack, Pcm.BlockSeconds));
            decaying = loudness >= 1;
        }
        if (loudness >= 0.0005f || !(decaying || left < 0)) return;
        // the ramp of this block ends in silence
        loudness = 0;
        Sounding = false;
    }

    private float Shake()
    {
        var (rate, depth, after) = instrument.Vibrato;
        if (depth == 0 || age < after) return 0;
        return depth * Math.Min(1, (age - after) * 3) * MathF.Sin(2 * MathF.PI * rate * (age - after));
    }

    private static float Hertz(Layer layer, float pitch) =>
        (layer.Hertz > 0 ? layer.Hertz * MathF.Pow(2, (pitch - 60) / 12) : 440 * MathF.Pow(2, (pitch - 69) / 12)) * layer.Ratio;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void RenderLayer(Layer layer, ref Tone tone, float pitch)
    {
        if (tone.Level < 0.0002f) return;
        var hertz = Hertz(layer, pitch);
        // nothing that lies beyond hearing is worth a sample, and above half the rate it would fold back
        if (hertz > Pcm.Rate * 0.45f && layer.Kind is not LayerKind.Noise) return;
        var step = Wave.Step(hertz);
        var output = mono;
        switch (layer.Kind)
        {
            case LayerKind.Sine:
                for (var i = 0; i < output.Length; i++, tone.Phase += step) output[i] = Wave.Sine(tone.Phase);
                break;
            case LayerKind.Triangle:
                for (var i = 0; i < output.Length; i++, tone.Phase += step) output[i] = Wave.Triangle(tone.Phase);
                break;
            case LayerKind.Saw:
                var turn = hertz / Pcm.Rate;
                for (var i = 0; i < output.Length; i++, tone.Phase += step) output[i] = Wave.Saw(tone.Phase, turn);
                break;
            case LayerKind.Pulse:
                RenderPulse(layer, ref tone, step, hertz / Pcm.Rate);
                break;
            case LayerKind.Noise:
                for (var i = 0; i < output.Length; i++) output[i] = Wave.Noise(ref tone.Seed);
                break;
            case LayerKind.Fm:
                RenderFm(layer, ref tone, step);
                break;
            case LayerKind.Pluck:
                pluck[tone.String].Render(output);
                break;
            case LayerKind.Mouth:
                mouth!.Render(output, hertz);
                break;
        }
        var from = tone.Level * layer.Level;
        if (layer.Fade > 0) tone.Level *= Pcm.FallPerBlock(layer.Fade);
        var to = tone.Level * layer.Level;
        var pan = Math.Clamp(layer.Pan + instrument.Pan + part.Pan, -1, 1);
        var (toLeft, toRight) = (MathF.Sqrt(0.5f * (1 - pan)), MathF.Sqrt(0.5f * (1 + pan)));
        Bus.AddRamp(output, own.Left, from * toLeft, to * toLeft);
        Bus.AddRamp(output, own.Right, from * toRight, to * toRight);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void RenderPulse(Layer layer, ref Tone tone, uint step, float turn)
    {
        var shift = (uint)(long)(layer.Width * 4294967296.0);
        for (var i = 0; i < mono.Length; i++, tone.Phase += step)
            mono[i] = 0.6f * (Wave.Saw(tone.Phase, turn) - Wave.Saw(tone.Phase + shift, turn));
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void RenderFm(Layer layer, ref Tone tone, uint step)
    {
        const float radian = 683565276f;
        var by = (uint)(long)(step * (double)layer.By);
        var depth = tone.Depth * radian;
        for (var i = 0; i < mono.Length; i++, tone.Phase += step, tone.Second += by)
            mono[i] = Wave.Sine(tone.Phase + (uint)(long)(Wave.Sine(tone.Second) * depth));
        if (layer.Calm > 0) tone.Depth *= Pcm.FallPerBlock(layer.Calm);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Filter()
    {
        var shape = instrument.Filter;
        var hertz = shape.Hertz * MathF.Pow(2, filterOpen + shape.Follow * (note.Pitch - 60) / 12);
        filterLeft.Tune(hertz, shape.Peak);
        filterRight.Tune(hertz, shape.Peak);
        var (l, r) = (own.Left, own.Right);
        switch (shape.Kind)
        {
            case FilterKind.Low:
                for (var i = 0; i < Pcm.Block; i++) (l[i], r[i]) = (filterLeft.Low(l[i]), filterRight.Low(r[i]));
                break;
            case FilterKind.High:
                for (var i = 0; i < Pcm.Block; i++) (l[i], r[i]) = (filterLeft.High(l[i]), filterRight.High(r[i]));
                break;
            case FilterKind.Band:
                for (var i = 0; i < Pcm.Block; i++) (l[i], r[i]) = (filterLeft.Band(l[i]), filterRight.Band(r[i]));
                break;
        }
    }
}
