using System.Numerics;
using Engine;

/// <summary>Where enemies may stand. A battle takes the formation that has just as many places of each size as it has enemies.</summary>
public sealed class QuestBattleFormations
{
    [Authored] public List<QuestBattleFormation> formations = [];
}

public sealed class QuestBattleFormation
{
    [Authored(Optional = true)] public List<Vector3> smallEnemyPositions = [];
    [Authored(Optional = true)] public List<Vector3> middleEnemyPositions = [];
    [Authored(Optional = true)] public List<Vector3> largeEnemyPositions = [];
    [Authored(Optional = true)] public List<Vector3> xlargeEnemyPositions = [];
}
