namespace Engine;

/// <summary>
/// Stands as an element within a state of a graph and hears when an animator enters or leaves it. All animators with that
/// graph share it, so it keeps nothing of theirs.
/// </summary>
public abstract class StateBehaviour
{
    public virtual void OnStateEnter(Animator animator, StateInfo state, int layer) { }
    public virtual void OnStateExit(Animator animator, StateInfo state, int layer) { }
}
