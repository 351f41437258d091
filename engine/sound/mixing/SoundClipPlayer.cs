namespace Engine.Music;

internal sealed class SoundClipPlayer(SoundClip clip, bool loops, long from) : Playing
{
    long passed = Math.Max(0, from);

    public override long Position => Volatile.Read(ref passed);

    public override bool Render(Bus dry, Bus room)
    {
        if (clip.Frames == 0) return false;
        var at = loops ? passed % clip.Frames : passed;
        clip.Copy(at, dry);
        // the block in which a recording ends also holds its beginning
        if (loops && at + Pcm.Block > clip.Frames) clip.Copy(at - clip.Frames, dry);
        return Pass();
    }

    protected override bool Pass()
    {
        Volatile.Write(ref passed, passed + Pcm.Block);
        return clip.Frames > 0 && (loops || passed < clip.Frames);
    }
}
