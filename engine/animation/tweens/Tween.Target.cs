namespace Engine;

public abstract partial class Tween
{
    /// <summary>Stops all tweens of an object or component, or with a text id, without completing them.</summary>
    /// <param name="target">An object stands for its components too.</param>
    public static void Stop(object target) => World.Current.Tweens.Each(target, static tween => tween.Stop());

    /// <summary>Finishes all tweens of an object or component, or with a text id.</summary>
    public static void Finish(object target) => World.Current.Tweens.Each(target, static tween => tween.Finish());

    internal string Name => Id ?? Target switch
    {
        Node node => node.Path,
        Component component => component.Path,
        _ => "tween",
    };

    internal virtual bool HasTarget => Target != null;

    /// <summary>What it changes was destroyed.</summary>
    internal virtual bool Orphaned => Target switch
    {
        Node node => !node.IsAlive(),
        Component component => !component.IsAlive(),
        _ => false,
    };

    internal virtual bool IsOn(object target) => target switch
    {
        string id => Id == id,
        Node node when Target is Component component => component.Node == node,
        _ => ReferenceEquals(Target, target),
    };

    internal virtual void Each(object target, Action<Tween> action)
    {
        if (IsOn(target)) action(this);
    }
}
