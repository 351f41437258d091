using System.Collections;
using System.Reflection;
using Engine;

namespace Duzoru.View.Battle;

/// <summary>One running action. It ends exactly once: with its routine, or at its time limit.</summary>
public sealed class ActionWatchdog(
    long id, BattleActionBehaviour owner, BattleActionInfo actionInfo, BattleActionExecParam actionExecParam, Action? userCallback)
{
    Routine? runningActionTask, timeObserveTask;

    public long ID => id;
    [Spare] public BattleActionInfo ActionInfo => actionInfo;
    public BattleActionExecParam ActionExecParam => actionExecParam;

    public IEnumerator DoProcess(float timeLimit, Action<long> callback)
    {
        timeObserveTask = owner.Run(AsyncLimitTime(timeLimit, callback));
        runningActionTask = owner.Run(Process());
        yield return Wait.Until(() => runningActionTask.Ended);
        // the watcher has cut it off, and has reported that
        if (runningActionTask.Stopped) yield break;
        timeObserveTask.Stop();
        Finish(callback);
    }

    /// <summary>A routine that is cut off still runs its <c>finally</c> blocks: there it tidies up after itself.</summary>
    public IEnumerator AsyncLimitTime(float time, Action<long> callback)
    {
        yield return Wait.Seconds(time);
        if (runningActionTask is { Ended: true }) yield break;
        Log.Warning($"{actionInfo.ProcessName} of {actionExecParam.TargetUserId} met its time limit");
        runningActionTask?.Stop();
        Finish(callback);
    }

    IEnumerator Process()
    {
        const BindingFlags any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        var process = owner.GetType().GetMethod(actionInfo.ProcessName, any, [typeof(BattleActionExecParam)])
            ?? throw new MissingMethodException(owner.GetType().Name, actionInfo.ProcessName);
        yield return process.Invoke(owner, BindingFlags.DoNotWrapExceptions, null, [actionExecParam], null);
    }

    void Finish(Action<long> callback)
    {
        try { userCallback?.Invoke(); }
        finally { callback(id); }
    }
}
