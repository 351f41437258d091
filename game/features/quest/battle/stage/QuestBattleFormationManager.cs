/*
 * Works out the standing places of both sides and hands them out through GetStandPosition.
 * Coaches' places are read from the markers of a position map; shadows' places come from the
 * formation that fits their sizes, or from a zigzag when none does. Both setups must run before
 * their side is asked for, since an unknown rank gives the zero vector.
 */
using System.Numerics;
using Duzoru.Config.QuestBattle;
using Duzoru.Model.QuestBattle;
using Engine;
using LumoCommon;

namespace Duzoru.Manager.QuestBattle;

/// <summary>Where everybody stands: coaches on the stage's markers, shadows in the formation that fits their sizes.</summary>
public sealed class QuestBattleFormationManager : SceneSingleton<QuestBattleFormationManager>
{
    const int playerPositionNum = 5;

    [Authored] public QuestBattleFormations FormationData { get; private set; } = null!;

    Node? playerPositionMap;
    Vector3[] playerPositionData = new Vector3[playerPositionNum];

    /// <summary>By rank.</summary>
    Vector3[] enemyPositionData = [];

    public void SetPlayerPositionMapData(Node positionMap)
    {
        playerPositionMap = positionMap;
        SetupPlayerFormationObject();
    }

    /// <summary>
    /// Rank 1 lands at index 0, from marker pos1. A missing map or marker gives the zero vector.
    /// </summary>
    public void SetupPlayerFormationObject() => playerPositionData =
        [.. Enumerable.Range(1, playerPositionNum).Select(rank => playerPositionMap?.Find($"pos{rank}")?.WorldPosition ?? Vector3.Zero)];

    public void SetupEnemyFormationPosition(IEnumerable<QuestBattleMemberModel> enemyModels)
    {
        var shadows = enemyModels.OrderBy(shadow => shadow.MemberRank).ToList();
        var sizes = shadows.ConvertAll(shadow => shadow.Size);
        var formation = FormationData.Fitting(sizes);
        if (formation == null) Log.Warning($"No formation has places for shadows of the sizes {string.Join(", ", sizes)}");

        // Indexed by rank itself, so the length is the highest rank plus one. Ranks 1, 2 and 4
        // give five entries, of which 0 and 3 stay zero.
        enemyPositionData = new Vector3[shadows.Count == 0 ? 0 : shadows[^1].MemberRank + 1];
        for (var i = 0; i < shadows.Count; i++)
        {
            // Picks the next free place of this size: with sizes 1, 2, 1 the third shadow has one
            // before it and takes the second place for size 1.
            var earlierOfItsSize = sizes.Take(i).Count(size => size == sizes[i]);
            enemyPositionData[shadows[i].MemberRank] = formation?.PlacesOf(sizes[i]).ElementAtOrDefault(earlierOfItsSize) ?? Spread(i);
        }
    }

    /// <summary>
    /// Player ranks start at 1 and are shifted by one; enemy ranks are the index. Only enemy places
    /// are scaled, as the players' are already world positions.
    /// </summary>
    public Vector3 GetStandPosition(SideType side, int memberRank) => side == SideType.Lhs
        ? playerPositionData.ElementAtOrDefault(memberRank - 1)
        : enemyPositionData.ElementAtOrDefault(memberRank) * Node.Scale;

    /// <summary>A zigzag down the shadows' half of the stage.</summary>
    static Vector3 Spread(int index) => new(index % 2 == 0 ? 2.4f : 5.4f, 4.5f - index % 5 * 2, 0);
}
