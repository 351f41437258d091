using System.Numerics;
using Duzoru.Manager.Battle;
using Duzoru.Manager.GvgBattle;
using Engine;
using Zephan;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.View.GvgBattle;

/// <summary>The stand points that the stage's scene marks.</summary>
public sealed class GvgCharactorPositionManager : ZephanSingleton<GvgCharactorPositionManager>
{
    const string PlayerSpot = "posPlayer";

    Dictionary<string, Vector3>[] playerPositionData = [];

    public void Setup() => playerPositionData = [.. BattleResourceManager.Instance!.SkeletonCharacterPositionMap
        .Select(static map => map.Children.ToDictionary(static spot => spot.Name, static spot => spot.WorldPosition))];

    /// <param name="isOwn">The player is never out of sight: behind, she has a spot of her own.</param>
    public Vector3 GetStandPosition(bool isOwn, CharacterPositionMap standType, int positionNumber)
    {
        var spots = playerPositionData[(int)standType];
        return spots.GetValueOrDefault(isOwn && OwnMember.IsBack() ? PlayerSpot : $"pos{positionNumber}");
    }

}
