/*
 * Turns a map and a member's rank into a point on the stage. Setup reads the named spots of the
 * scene's maps into one array, indexed by the map's number, and GetStandPosition only looks up
 * what was read. Setup must therefore run first, and a spot that moves afterwards isn't followed.
 */
using System.Numerics;
using Duzoru.Manager.Battle;
using Duzoru.Manager.GvgBattle;
using Engine;
using Zephan;
using static Duzoru.Manager.GvgBattle.CharacterPositionMap;

namespace Duzoru.View.GvgBattle;

/// <summary>The stand points that the stage's scene marks, read once for a battle.</summary>
public sealed class GvgCharactorPositionManager : ZephanSingleton<GvgCharactorPositionManager>
{
    public const string PlayerSpot = "posPlayer";
    public const int PositionDataLargeNum = 16, PositionDataSmallNum = 5;

    const string PlayerBackSpot = "posBackPlayer", EnemySpot = "posEnemy";

    /// <summary>The points of one map: the numbered ones first, then the player's, as far as it has any.</summary>
    public sealed class CharactorPositionData(Vector3[] position, int playerPosIndex, int playerBackPosIndex)
    {
        /// <summary>
        /// Counts from 0, while the spots' names count from 1: index 0 is pos1.
        /// </summary>
        public Vector3 NormalPosition(int num) => position[num];
        /// <summary>
        /// The index is -1 for a map read without this spot, and the access then throws.
        /// </summary>
        public Vector3 PlayerFrontPosition() => position[playerPosIndex];
        [Spare] public Vector3 PlayerBackPosition() => position[playerBackPosIndex];
    }

    CharactorPositionData[] playerPositionData = [];

    /// <param name="number">From 1.</param>
    public static string Spot(int number) => $"pos{number}";

    public static Node? FindSpot(CharacterPositionMap map, string name) =>
        BattleResourceManager.Instance!.SkeletonCharacterPositionMap[(int)map].Find(name);

    public void Setup()
    {
        playerPositionData = new CharactorPositionData[Enum.GetValues<CharacterPositionMap>().Length];
        Read(NormalOurFront, PositionDataLargeNum);
        // The numbered spots take indices 0 to 15, posBackPlayer 16 and posPlayer 17.
        Read(NormalOurBack, PositionDataLargeNum, PlayerBackSpot, PlayerSpot);
        Read(Recovery, PositionDataSmallNum, PlayerSpot);
        Read(NormalEnemyBack, PositionDataLargeNum, PlayerBackSpot, PlayerSpot);
        Read(NormalEnemyFront, PositionDataLargeNum);
    }

    /// <summary>
    /// Has to follow Setup, which replaces the whole array. With no numbered spots, posEnemy lands
    /// at index 0, where GetStandPosition looks for the statue.
    /// </summary>
    [Spare] public void SetupEnemyPositionSiege() => Read(SeigeStatue, 0, EnemySpot);

    /// <param name="isOwn">The player is never out of sight: behind, she has a spot of her own.</param>
    /// <param name="positionNumber">From 1.</param>
    public Vector3 GetStandPosition(bool isOwn, CharacterPositionMap standType, int positionNumber)
    {
        // In a back row the player gets posPlayer whatever her rank; elsewhere rank 3 gives index
        // 2, which is pos3. In Recovery only ranks 1 to 5 have a spot.
        var spots = playerPositionData[(int)standType];
        return standType switch
        {
            NormalOurBack or NormalEnemyBack when isOwn => spots.PlayerFrontPosition(),
            SeigeStatue => spots.NormalPosition(0),
            _ => spots.NormalPosition(positionNumber - 1),
        };
    }

    void Read(CharacterPositionMap map, int numbered, params string[] named)
    {
        var spots = Enumerable.Range(1, numbered).Select(Spot).Concat(named).Select(name => FindSpot(map, name)).ToList();
        // A spot missing from the scene becomes the zero point instead of being left out, so those
        // after it keep their indices.
        playerPositionData[(int)map] = new(
            [.. spots.Select(static spot => spot?.WorldPosition ?? Vector3.Zero)], IndexOf(PlayerSpot), IndexOf(PlayerBackSpot));

        int IndexOf(string name) => spots.FindIndex(spot => spot?.Name == name);
    }
}
