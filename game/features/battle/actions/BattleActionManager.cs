namespace Duzoru.View.Battle;

/// <summary>Plays actions one after another for each character, and those of different characters side by side.</summary>
public sealed class BattleActionManager(
    BattleActionBehaviour owner, Type enumType,
    BattleActionManager.DelegateRunJudgementFunction? execJudgmentFunc,
        BattleActionManager.DelegateDeleteJudgementFunction? purgeJudgmentFunc)
{
    public enum ActionStatus { Wait = 0, Run = 1, Delete = 2 }

    public delegate ActionStatus DelegateRunJudgementFunction(BattleActionEntryParam entry);

    public delegate bool DelegateDeleteJudgementFunction(BattleActionEntryParam entry);

    readonly List<BattleActionEntryParam> waitingActionList = [];
    readonly List<ActionWatchdog> runningActionList = [];
    long actionTaskID = -1;

    [Spare] public string TagName { get; } = owner.Node.Name;

    /// <summary>An entry leaves the queue without having been played.</summary>
    public event Action<BattleActionEntryParam>? Dropped;

    public void EnqueueAction(Enum action, int targetUserSideId, int targetUserId, Action? callback, params object[] args) =>
        waitingActionList.Add(new(action, targetUserSideId, targetUserId, args, callback));

    /// <summary>Once a frame. What a starting action appends is judged in the same pass.</summary>
    public void UpdateAction()
    {
        for (var i = 0; i < waitingActionList.Count;)
        {
            var entry = waitingActionList[i];
            var status = execJudgmentFunc?.Invoke(entry) ?? ActionStatus.Run;
            if (status == ActionStatus.Delete) Drop(i);
            else if (status == ActionStatus.Wait || IsBusy(entry.TargetUserId) || Describe(entry.ActionIdent) is not { } info) i++;
            else
            {
                waitingActionList.RemoveAt(i);
                Start(entry, info);
            }
        }
    }

    public void DeleteEntryActionByJudgementFunction()
    {
        for (var i = waitingActionList.Count - 1; i >= 0; i--)
            if (purgeJudgmentFunc?.Invoke(waitingActionList[i]) == true) Drop(i);
    }

    /// <summary>Only forgets: what runs goes on to its end, and its callback still comes.</summary>
    public void ResetActionQueue()
    {
        while (waitingActionList.Count > 0) Drop(waitingActionList.Count - 1);
        runningActionList.Clear();
    }

    public bool IsRunningAction() => waitingActionList.Count > 0 || runningActionList.Count > 0;

    public bool IsRunningAction(Enum action) => runningActionList.Exists(running => running.ActionExecParam.ActionIdent.Equals(action));

    public void OnActionTaskFinishCallback(long id) => runningActionList.RemoveAll(running => running.ID == id);

    // the side isn't compared: the server gives no id to both
    bool IsBusy(int userId) => runningActionList.Exists(running => running.ActionExecParam.TargetUserId == userId);

    BattleActionInfo? Describe(Enum action) => action.GetType() == enumType ? BattleActionInfo.Of(action) : null;

    void Start(BattleActionEntryParam entry, BattleActionInfo info)
    {
        var param = new BattleActionExecParam(entry.ActionIdent, entry.TargetUserSideId, entry.TargetUserId, entry.Args);
        var watchdog = new ActionWatchdog(++actionTaskID, owner, info, param, entry.Callback);
        // listed first: an action may end within its first step, and must then find itself here
        runningActionList.Add(watchdog);
        owner.Run(watchdog.DoProcess(info.LimitTime, OnActionTaskFinishCallback));
    }

    void Drop(int index)
    {
        var entry = waitingActionList[index];
        waitingActionList.RemoveAt(index);
        Dropped?.Invoke(entry);
    }
}
