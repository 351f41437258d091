/*
 * Checks an animator's clips against the node it sits on and complains with the file line of the
 * track or event at fault. Each track is bound on trial with its own new Originals, where null
 * means a missing target. Events are matched by name to operations of the node's components, and
 * their arguments are converted on trial.
 */
namespace Engine;

public sealed partial class Animator : IAnswers, ISelfChecked
{
    bool IAnswers.Has(string kind, string name) => Graph.Has(kind, name);

    /// <summary>Clips are read without their objects; here they meet.</summary>
    void ISelfChecked.Check(Action<string, FileLine?> complain)
    {
        foreach (var clip in Graph.Clips)
        {
            foreach (var track in clip.Tracks)
                if (track.Bind(Node, new Originals(Node)) == null)
                {
                    var change = $"The clip {clip.Name} changes {track.Field} of \"{track.Path}\"";
                    complain($"{change}, which {Node.Name} doesn't have.", track.Line);
                }
            foreach (var called in clip.Events) Check(called, clip, complain);
        }
    }

    void Check(ClipEvent called, MotionClip clip, Action<string, FileLine?> complain)
    {
        // the clips of a rig serve many, and not all of those listen
        if (!Node.Components.Any(called.IsHeardBy) && !clip.Tracks.Any(static track => track is RigTrack))
            complain($"The clip {clip.Name} calls {called.Call}, which no component of {Node.Name} has.", called.Line);
        foreach (var component in Node.Components)
        {
            // Only an operation with exactly one parameter has its argument tried.
            if (Bindings.Operation(component.GetType(), called.Call)?.GetParameters() is not [var takes]) continue;
            // The converted value is dropped; only the exception matters.
            try { called.Argument(takes.ParameterType); }
            catch (Exception exception) { complain(exception.GetBaseException().Message, called.Line); }
        }
    }
}
