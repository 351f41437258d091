/*
 * Plays named sets of tweens on the node that carries this component. Playing an item, by name or
 * at the start, sets its from values, builds a tween for each enabled value and gives the first of
 * them the completion callback. Completion invokes the item's calls and then plays the item named
 * as next, so items can form chains. An item that builds no tween waits out its duration instead.
 * What runs is kept in the item's two lists, which is how it can be stopped by name, or all at
 * once when the component is destroyed.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace LumoCommon.View;

/// <summary>Movements of its object that a template describes and code or other movements play by name.</summary>
public sealed class TweenView : Component
{
    /// <summary>
    /// Names are looked up from the front, and the first match wins in both Play and Stop. A later
    /// item with the same name is reached only by its two start flags or by a Stop without a name.
    /// </summary>
    [Authored] List<TweenItem> list = [];

    public sealed class TweenItem
    {
        [Authored] public string name = "";
        /// <summary>
        /// Shared by all the enabled values of the item, and also the length of the wait when there
        /// is nothing to tween.
        /// </summary>
        [Authored(Optional = true)] public float duration = 1;
        [Authored(Optional = true)] public Ease ease = Ease.Linear;

        /// <summary>0 and 1 play once, -1 for ever.</summary>
        [Authored(Optional = true)] public int loopNum;

        [Authored(Optional = true)] public LoopType loopType = LoopType.Restart;
        [Authored(Optional = true)] public Vector3TweenValue position = new();
        [Authored(Optional = true)] public Vector2TweenValue anchoredPosition = new();
        [Authored(Optional = true)] public Vector3TweenValue rotation = new();
        [Authored(Optional = true)] public Vector3TweenValue scale = new();
        [Authored(Optional = true)] public FloatTweenValue alpha = new();
        [Authored(Optional = true)] public bool playOnStart;
        [Authored(Optional = true)] public bool applyFromValueOnAwake;
        /// <summary>
        /// Empty ends the chain. An item that names itself begins again each time it completes.
        /// </summary>
        [Authored(Optional = true)] public string nextTween = "";
        [Authored(Optional = true)] public Calls onCopmlete = new();

        // all that plays for this item: a second play may join the first
        internal readonly List<Tween> Playing = [];
        internal readonly List<Routine> Waiting = [];
    }

    public abstract class TweenValue<T> where T : struct
    {
        /// <summary>
        /// While this is off, from is not applied and to is not played.
        /// </summary>
        [Authored(Optional = true)] public bool enabled;
        [Authored(Optional = true)] public T from;
        [Authored(Optional = true)] public T to;
    }

    public sealed class Vector3TweenValue : TweenValue<Vector3>;
    public sealed class Vector2TweenValue : TweenValue<Vector2>;
    public sealed class FloatTweenValue : TweenValue<float>;

    /// <summary>
    /// An empty or unknown name does nothing, so OnComplete can pass nextTween on unchecked.
    /// </summary>
    public void Play(string name)
    {
        if (name.Length > 0 && list.Find(item => item.name == name) is { } found) PlayTweenItem(found);
    }

    /// <summary>Without completing anything. No name stops all.</summary>
    public void Stop(string name = "")
    {
        foreach (var item in list)
        {
            if (name.Length > 0 && item.name != name) continue;
            foreach (var tween in item.Playing) tween.Stop();
            foreach (var wait in item.Waiting) wait.Stop();
            item.Playing.Clear();
            item.Waiting.Clear();
            // Only the first match is stopped, the same item that Play would have found.
            if (name.Length > 0) return;
        }
    }

    protected override void OnCreated() => list.FindAll(item => item.applyFromValueOnAwake).ForEach(ApplyFromValue);

    protected override void OnStarted() => list.FindAll(item => item.playOnStart).ForEach(PlayTweenItem);

    /// <summary>
    /// The empty name stops every item, so no tween or wait goes on to act on a destroyed node.
    /// </summary>
    protected override void OnDestroyed() => Stop();

    void ApplyFromValue(TweenItem item)
    {
        if (item.position.enabled) Node.Position = item.position.from;
        if (item.anchoredPosition.enabled) Area.AnchoredPosition = item.anchoredPosition.from;
        if (item.rotation.enabled) Node.Turn = item.rotation.from;
        if (item.scale.enabled) Node.Scale = item.scale.from;
        if (item.alpha.enabled) SetAlpha(item.alpha.from);
    }

    /// <summary>
    /// Evaluated only for items that enable anchoredPosition, so the others also work on a node
    /// without a rectangle.
    /// </summary>
    Area Area => Node.Area ?? throw new InvalidCastException($"{Node.Path} has no rectangle to move by its anchors");

    /// <summary>
    /// A Graphic takes precedence, and a Group is changed only where there is no Graphic. With
    /// neither, nothing happens.
    /// </summary>
    void SetAlpha(float alpha)
    {
        if (Get<Graphic>() is { } graphic) graphic.Color = graphic.Color.WithAlpha(alpha);
        else if (Get<Group>() is { } group) group.Alpha = alpha;
    }

    void PlayTweenItem(TweenItem item)
    {
        // Drops what has ended, so the lists don't grow with each replay. What still runs stays
        // listed, and Stop can still reach it.
        item.Playing.RemoveAll(static tween => tween.Ended);
        item.Waiting.RemoveAll(static wait => wait.Ended);
        // Must come before the tweens are built: MoveTo, SlideTo and ScaleTo are given only a
        // target, so they start from where the node stands.
        ApplyFromValue(item);
        // Tweens is lazy, and each enumeration would create new ones. The list makes sure that the
        // tweens set up, stored and given the callback are the same objects.
        var tweens = Tweens(item).ToList();
        // Turns the template's default 0 into one play; 3 stays 3 and -1 stays -1.
        foreach (var tween in tweens) tween.On(Node).Loop(item.loopNum == 0 ? 1 : item.loopNum, item.loopType);
        item.Playing.AddRange(tweens);
        // Only one tween reports, so an item with position and alpha completes once and not twice.
        // The first will do, as all share duration and loops. With no tweens a routine waits
        // instead, but only on an active node; on an inactive one OnComplete is not called.
        if (tweens.Count > 0) tweens[0].OnComplete(() => OnComplete(item));
        else if (Node.ActiveInTree) item.Waiting.Add(Run(WaitFor(item)));
    }

    IEnumerable<Tween> Tweens(TweenItem item)
    {
        if (item.position.enabled) yield return Node.MoveTo(item.position.to, item.duration).Ease(item.ease);
        if (item.anchoredPosition.enabled) yield return Area.SlideTo(item.anchoredPosition.to, item.duration).Ease(item.ease);
        // not from the angle that is read back: -1 degree reads as 359, and would go the long way round
        if (item.rotation.enabled)
            yield return Tween.Value(item.rotation.from, item.rotation.to, item.duration, turn => Node.Turn = turn).Ease(item.ease);
        if (item.scale.enabled) yield return Node.ScaleTo(item.scale.to, item.duration).Ease(item.ease);
        // a fade always has the usual ease, whatever the item says
        if (item.alpha.enabled && (Get<Graphic>() ?? (Component?)Get<Group>()) != null)
            yield return Tween.Value(item.alpha.from, item.alpha.to, item.duration, SetAlpha);
    }

    IEnumerator WaitFor(TweenItem item)
    {
        // One duration only: loopNum has no part in this wait.
        yield return Wait.Seconds(item.duration);
        OnComplete(item);
    }

    void OnComplete(TweenItem item)
    {
        // The calls come before the next item, whose from values may therefore overwrite what they
        // set on the node.
        item.onCopmlete.Invoke(this);
        Play(item.nextTween);
    }
}
