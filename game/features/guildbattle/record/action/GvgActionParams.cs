/*
 * Holds the parameters of three kinds of action on the map: a change of places, an art's effect,
 * and a simple action with owner and target.
 */
using System.Numerics;
using Duzoru.Config.QuestBattle;
using Engine;
using static Duzoru.Config.Battle.BattleConfig;

namespace Duzoru.Data.GvgBattle;

// Two members change places between the rows.
public class GvgActionPositionChangeData
{
    /// <summary>
    /// -1 stands for nobody, both at the start and after Clear.
    /// </summary>
    public int ActionUserId { get; set; } = -1;
    public int ReceivedUserId { get; set; } = -1;
    public Vector3 MainTargetPosition { get; set; }

    public void Clear()
    {
        ActionUserId = -1;
        ReceivedUserId = -1;
        MainTargetPosition = default;
    }
}

// One effect of a guild's art on one character.
public class GvgArtEffectData
{
    public int ArtMstId { get; set; }
    public AttackPattern AttackPattern { get; set; }
    public AttackType AttackType { get; set; }
    public AttributeType AttributeType { get; set; }
    public Vector3 TargetPosition { get; set; }
    public GvgBattleStageCharacterData? TargetCharacter { get; set; }
    public int ActionValue { get; set; }
    public Node? ActionEffect { get; set; }
}

/// <summary>
/// A struct, so each assignment copies it and later changes stay in that copy, though
/// TargetCharacter still refers to the same object. A default value has ids of 0, not -1.
/// </summary>
public struct GvgActionSimpleParam
{
    public float ActionTime { get; set; }
    public int OwnerCharacterId { get; set; }
    public SideType OwnerSide { get; set; }
    public int TargetCharacterId { get; set; }
    public SideType TargetSide { get; set; }
    public GvgBattleStageCharacterData? TargetCharacter { get; set; }
}
