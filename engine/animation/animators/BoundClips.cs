namespace Engine;

/// <summary>The clips that an animator or figure has played, each with the objects that it changes.</summary>
sealed class BoundClips(Component player)
{
    readonly Originals originals = new(player.Node);
    readonly Dictionary<MotionClip, BoundTrack[]> known = [];

    public void Show(MotionClip clip, float time)
    {
        foreach (var track in Find(clip))
        {
            track.Apply(time);
            // it has hidden its own object, which is as before now and to stay so
            if (!player.Node.ActiveInTree) return;
        }
    }

    /// <summary>Puts back everything as it was before.</summary>
    public void Restore() => originals.Restore();

    BoundTrack[] Find(MotionClip clip)
    {
        if (known.TryGetValue(clip, out var tracks)) return tracks;
        var bound = new List<BoundTrack>();
        foreach (var track in clip.Tracks)
        {
            if (track.Bind(player.Node, originals) is { } found) bound.Add(found);
            else Log.Warning($"{player.Path}: the clip {clip.Name} changes {track.Field} of \"{track.Path}\", which isn't there");
        }
        return known[clip] = [.. bound];
    }
}
