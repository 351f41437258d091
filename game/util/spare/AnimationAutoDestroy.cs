using Engine;

namespace Duzoru.Util;

/// <summary>Destroys its object when the animation that it began with has ended or given way to another.</summary>
public sealed class AnimationAutoDestroy : Component
{
    Animator animator = null!;
    int lastStateHash;
    int layerNo;

    /// <summary>Serves until the start, which watches the object's own animator instead.</summary>
    public void Init(Animator animator, int layerNo, int lastStateHash) =>
        (this.animator, this.layerNo, this.lastStateHash) = (animator, layerNo, lastStateHash);

    protected override void OnStarted()
    {
        animator = Get<Animator>()!;
        (lastStateHash, layerNo) = (animator.State().FullPathHash, 0);
    }

    protected override void OnFrame()
    {
        var state = animator.State(layerNo);
        if (state.FullPathHash != lastStateHash || !(state.NormalizedTime < 1)) Node.Destroy();
    }
}
