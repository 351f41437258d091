using Engine;

namespace Duzoru.Controller.Common;

/// <summary>Stands in the states of an animator and tells the scene of them.</summary>
public sealed class ControllerFsm : StateBehaviour
{
    public override void OnStateEnter(Animator animator, StateInfo state, int layer) =>
        BaseController.Instance?.OnEnterState(animator, state, layer);
    public override void OnStateExit(Animator animator, StateInfo state, int layer) =>
        BaseController.Instance?.OnExitState(animator, state, layer);
}
