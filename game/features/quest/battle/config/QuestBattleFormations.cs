using System.Numerics;
using Engine;

namespace Duzoru.Config.QuestBattle;

/// <summary>Where enemies may stand. A battle takes the formation that has just as many places of each size as it has enemies.</summary>
public sealed class QuestBattleFormations
{
    [Authored] public List<QuestBattleFormation> formations = [];

    public QuestBattleFormation? Fitting(IReadOnlyCollection<int> sizes) => formations.Find(formation =>
        Enumerable.Range(1, 4).All(size => formation.PlacesOf(size).Count == sizes.Count(other => other == size)));
}

public sealed class QuestBattleFormation
{
    [Authored(Optional = true)] public List<Vector3> smallEnemyPositions = [];
    [Authored(Optional = true)] public List<Vector3> middleEnemyPositions = [];
    [Authored(Optional = true)] public List<Vector3> largeEnemyPositions = [];
    [Authored(Optional = true)] public List<Vector3> xlargeEnemyPositions = [];

    public List<Vector3> PlacesOf(int size) => size switch
    {
        1 => smallEnemyPositions,
        2 => middleEnemyPositions,
        3 => largeEnemyPositions,
        4 => xlargeEnemyPositions,
        _ => [],
    };
}
