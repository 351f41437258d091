namespace Engine.Music;

/// <summary>Plays a tune note by note, computing no more than the block that is asked for.</summary>
internal sealed class ScorePlayer : Playing
{
    const int MostVoices = 48;

    readonly Tune tune;
    readonly SynthVoice[] voices;
    readonly Chorus? chorus;
    readonly Echo? echo;
    readonly Bus toChorus = new(), toEcho = new();

    // how many silent blocks an echo may still come out of
    readonly int patience;

    long at;
    long passed;
    int next;
    int marks;
    int silent;
    volatile string lastMark = "";

    public ScorePlayer(Tune tune, long from = 0)
    {
        this.tune = tune;
        // every tap makes a player: it gets no more than its tune needs
        if (tune.Parts.Any(part => part.Instrument.Chorus > 0)) chorus = new();
        if (tune.Parts.Any(part => part.Instrument.Echo > 0)) echo = new(tune.EchoFrames);
        patience = 1 + (chorus != null ? 16 : 0) + (echo != null ? tune.EchoFrames / Pcm.Block : 0);
        var strings = tune.Parts.Max(part => part.Instrument.Layers.Count(layer => layer.Kind == LayerKind.Pluck));
        var sings = tune.Parts.Any(part => part.Instrument.Layers.Any(layer => layer.Kind == LayerKind.Mouth));
        voices = new SynthVoice[tune.LoopFrom is null ? Math.Min(tune.Notes.Length, MostVoices) : MostVoices];
        for (var i = 0; i < voices.Length; i++) voices[i] = new(strings, sings);
        passed = from / Pcm.Block * Pcm.Block;
        at = tune.Fold(passed);
        next = tune.FirstNoteFrom(at);
        PickUpHeldNotes();
    }

    public override long Position => Volatile.Read(ref passed);
    public override int MarksPassed => Volatile.Read(ref marks);

    public override string LastMark => lastMark;

    /// <summary>Whoever comes in late hears the chord that is lying, not a hole until the next one.</summary>
    void PickUpHeldNotes()
    {
        for (var i = 0; i < next; i++)
        {
            var note = tune.Notes[i];
            if (note.End > at + Pcm.Block && tune.Parts[note.Part].Instrument.Envelope.Sustain > 0)
                Start(note with { Start = at, Length = (int)(note.End - at) }, i);
        }
    }

    public override bool Render(Bus dry, Bus room)
    {
        for (; next < tune.Notes.Length && tune.Notes[next].Start <= at; next++) Start(tune.Notes[next], next);
        toChorus.Clear();
        toEcho.Clear();
        var sounding = false;
        foreach (var voice in voices)
        {
            if (!voice.Sounding) continue;
            voice.Render(dry, toChorus, toEcho, room);
            sounding = true;
        }
        chorus?.Render(toChorus, dry);
        echo?.Render(toEcho, dry, room);
        Advance();
        if (tune.LoopFrom is not null || next < tune.Notes.Length) return true;
        silent = sounding || !IsSilent(dry) ? 0 : silent + 1;
        return silent < patience;
    }

    protected override bool Pass()
    {
        Advance();
        next = tune.FirstNoteFrom(at);
        return tune.LoopFrom is not null || at < tune.Length;
    }

    void Advance()
    {
        at += Pcm.Block;
        Volatile.Write(ref passed, passed + Pcm.Block);
        if (tune.LoopFrom is { } from && at >= tune.Length)
        {
            at = from;
            next = tune.FirstNoteFrom(from);
        }
        foreach (var (start, name) in tune.Marks)
        {
            if (start != at) continue;
            lastMark = name;
            Volatile.Write(ref marks, marks + 1);
        }
    }

    void Start(in Note note, int number)
    {
        var free = voices[0];
        foreach (var voice in voices)
        {
            if (!voice.Sounding)
            {
                free = voice;
                break;
            }
            if (voice.Loudness < free.Loudness) free = voice;
        }
        free.Start(note, tune.Parts[note.Part], (uint)number * 2654435761 + 12345);
    }

    static bool IsSilent(Bus bus)
    {
        for (var i = 0; i < Pcm.Block; i += 4)
            if (MathF.Abs(bus.Left[i]) + MathF.Abs(bus.Right[i]) > 0.0003f) return false;
        return true;
    }
}
