using Engine;

namespace LumoCommon.Core.Common;

public interface IAnimationEventReceiver
{
    void OnAnimationEvent(string eventName);
}

public interface IAnimatorStateEnterHandler
{
    void OnStateEnter(StateInfo state, int layer);
}

public interface IAnimatorStateExitHandler
{
    void OnStateExit(StateInfo state, int layer);
}

/// <summary>Brings the events of clips to the nearest view that wants them, on its own object first.</summary>
public sealed class AnimationEventRelay : Component
{
    public void SendEvent(string eventName) => Node.FindUp<IAnimationEventReceiver>()?.OnAnimationEvent(eventName);
}

/// <summary>Hears what an animator on its object reports, and hands it on to the nearest view above.</summary>
public sealed class AnimatorEventRelay : Component, IAnimatorStateEnterHandler, IAnimatorStateExitHandler
{
    public void OnStateEnter(StateInfo state, int layer) =>
        Node.FindUp<IAnimatorStateEnterHandler>(fromParent: true)?.OnStateEnter(state, layer);
    public void OnStateExit(StateInfo state, int layer) =>
        Node.FindUp<IAnimatorStateExitHandler>(fromParent: true)?.OnStateExit(state, layer);
}

/// <summary>Stands in a state and tells every handler on the animator's object, switched off ones too, that it was entered.</summary>
public sealed class AnimatorStateEnterDispatcher : StateBehaviour
{
    public override void OnStateEnter(Animator animator, StateInfo state, int layer) =>
        StateDispatch.Tell<IAnimatorStateEnterHandler>(animator, handler => handler.OnStateEnter(state, layer));
}

public sealed class AnimatorStateExitDispatcher : StateBehaviour
{
    public override void OnStateExit(Animator animator, StateInfo state, int layer) =>
        StateDispatch.Tell<IAnimatorStateExitHandler>(animator, handler => handler.OnStateExit(state, layer));
}

static class StateDispatch
{
    public static void Tell<T>(Animator animator, Action<T> tell) where T : class
    {
        if (!animator.Node.TellAll(tell)) Log.Warning("animator event receiver does not exist");
    }

    /// <summary>Tells every handler on the object, also those that are switched off.</summary>
    /// <returns>Whether there is any.</returns>
    public static bool TellAll<T>(this Node node, Action<T> tell) where T : class
    {
        var handlers = node.GetAll<T>();
        // an earlier one may have destroyed the object
        foreach (var handler in handlers.TakeWhile(_ => node.IsAlive()))
        {
            try { tell(handler); }
            catch (Exception exception) { Log.Error(((Component)(object)handler).Path, exception); }
        }
        return handlers.Count > 0;
    }
}
