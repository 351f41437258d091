using Engine;
using LumoCommon.Core.Common;
using static Duzoru.Config.Battle.BattleConfig;

namespace Duzoru.View.Battle;

/// <summary>
/// Owns a queue of actions and plays them. A battle derives from it, names its kinds of action in an enumeration whose members carry
/// a <see cref="BattleActionInfo"/>, and has a routine of that name for each, which takes a <see cref="BattleActionExecParam"/>.
/// </summary>
public abstract class BattleActionBehaviour : Component, IAnimatorStateEnterHandler, IAnimatorStateExitHandler
{
    readonly StateCallbacks exits = new();

    protected BattleType tagType;
    protected Type actionInfoEnumType = null!;
    protected BattleActionManager.DelegateRunJudgementFunction? runJudgementFunc;
    protected BattleActionManager.DelegateDeleteJudgementFunction? deleteJudgementFunction;

    public BattleType Tag => tagType;
    public BattleActionManager ActionManager { get; private set; } = null!;

    /// <summary>Sets the four fields above, before the queue is made of them.</summary>
    protected abstract void SetInformation();

    protected virtual void DoAwake() { }
    protected virtual void DoStart() { }
    protected virtual void DoUpdate() { }

    protected sealed override void OnCreated()
    {
        SetInformation();
        ActionManager = new(this, actionInfoEnumType, runJudgementFunc, deleteJudgementFunction);
        DoAwake();
    }

    protected sealed override void OnStarted() => DoStart();

    protected sealed override void OnFrame()
    {
        ActionManager.UpdateAction();
        DoUpdate();
    }

    public void EnqueueAction(Enum action, int targetUserSideId, int targetUserId, Action? callback, params object[] args) =>
        ActionManager.EnqueueAction(action, targetUserSideId, targetUserId, callback, args);

    public void DeleteEntryActionQueue() => ActionManager.DeleteEntryActionByJudgementFunction();
    public void ResetActionQueue() => ActionManager.ResetActionQueue();
    public bool IsRunningAction() => ActionManager.IsRunningAction();

    public void RegistExitAnimationStateCallback(CharacterState state, Action callback) => exits.Set(state, callback);
    public void RemoveExitAnimationStateCallback(CharacterState state) => exits.Remove(state);
    public void ClearExitAnimationStateCallback() => exits.Clear();

    public virtual void OnStateEnter(StateInfo state, int layer) { }
    public virtual void OnStateExit(StateInfo state, int layer) => exits.Call(state);
}
