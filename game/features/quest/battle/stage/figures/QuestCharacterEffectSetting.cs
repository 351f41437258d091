/*
 * Shows effects on a figure's bones from a list authored in its template. Init applies the start
 * entries, and the animator's enter and exit reports apply those for the state concerned. All of
 * them pass through Apply, which hands the work to the character above this node.
 */
using Engine;
using LumoCommon.Core.Common;

namespace Duzoru.View.QuestBattle;

/// <summary>Stands in a figure's template and shows effects on its bones: from the start, or as it enters and leaves states.</summary>
public sealed class QuestCharacterEffectSetting : Component, IAnimatorStateEnterHandler, IAnimatorStateExitHandler
{
    public enum EventType { OnStart = 0, OnEnterState = 1, OnExitState = 2 }

    public enum OperationType { Create = 0, Destroy = 1 }

    public sealed class EngineEventEffectSetting
    {
        [Authored] public EventType eventType;
        [Authored(Optional = true)] public OperationType operationType;
        [Authored(Optional = true)] public string stateName = "";
        [Authored] public string boneName = "", effectName = "";
    }

    [Authored] List<EngineEventEffectSetting> engineEventEffects = [];

    /// <summary>
    /// Wear calls this after it has set SkeletonObject, which SetEffect reads.
    /// </summary>
    public void Init() => Apply(EventType.OnStart, null);
    public void OnStateEnter(StateInfo state, int layer) => Apply(EventType.OnEnterState, state.Name);
    public void OnStateExit(StateInfo state, int layer) => Apply(EventType.OnExitState, state.Name);

    void Apply(EventType when, string? state)
    {
        if (Node.FindUp<QuestBattleCharacterBase>() is not { } character) return;
        // A null state, as from Init, matches every start entry whatever its stateName; otherwise
        // the names must be equal, case included.
        foreach (var entry in engineEventEffects.Where(entry => entry.eventType == when && (state == null || entry.stateName == state)))
        {
            if (entry.operationType == OperationType.Create) character.SetEffect(entry.boneName, entry.effectName);
            else character.UnsetEffect(entry.boneName, entry.effectName);
        }
    }
}
