/*
 * Collects what is needed to show one action: the influence behind it, the kind of attack, the
 * main targets, and the further effects on characters. The object can be filled, played and
 * emptied with Clear for the next action.
 */
using System.Numerics;
using Duzoru.Config.GvgBattle;
using Engine;
using static Duzoru.Config.Battle.BattleConfig;

namespace Duzoru.Data.GvgBattle;

// What a member's action looks like on the map.
public class GvgActionEffectData
{
    public GvgBattleUserActInfluenceData? MainInfluenceData { get; set; }
    public bool AttackFlag { get; set; }
    public AttackModeCheck AttackMode { get; set; }
    public AttributeType AttributeType { get; set; }
    public AttackPattern AttackPattern { get; set; }
    public AttackType AttackType { get; set; }
    public bool IsOwnerCharacterFront { get; set; }
    public Node? ActionEffect { get; set; }
    public Vector3 MainTargetPosition { get; set; }
    public List<GvgActionEffectCharaData> MainEffectCharaDataList { get; } = [];
    public List<GvgActionSubEffectData> SubEffectDataList { get; } = [];

    /// <summary>
    /// Needs MainInfluenceData; before it is set, or after Clear, this throws.
    /// </summary>
    public int OwnerCharacterUserId => MainInfluenceData!.actionUserId;

    /// <summary>
    /// Resets every property, so a new one has to be added here or its value carries over into the
    /// next action.
    /// </summary>
    public void Clear()
    {
        MainInfluenceData = null;
        AttackFlag = false;
        AttackMode = AttackModeCheck.Normal;
        AttributeType = AttributeType.Void;
        AttackPattern = AttackPattern.None;
        AttackType = AttackType.None;
        IsOwnerCharacterFront = false;
        // Drops only the reference; the node isn't destroyed here.
        ActionEffect = null;
        MainTargetPosition = default;
        // Emptied in place, so whoever still holds the list sees it empty too.
        MainEffectCharaDataList.Clear();
        SubEffectDataList.Clear();
    }

    public void AddMainTargetCharacterDataList(GvgActionEffectCharaData target) => MainEffectCharaDataList.Add(target);
    public void AddSubEffectData(GvgActionSubEffectData subEffect) => SubEffectDataList.Add(subEffect);
}

public class GvgActionEffectCharaData
{
    public GvgBattleStageCharacterData? TargetCharacter { get; set; }
    public Vector3 TargetPosition { get; set; }
    /// <summary>
    /// -1 means no entry in the gauge's queue, as in GvgBattleHpVariationData; 0 is a usable index.
    /// </summary>
    public int HpVariationIndex { get; set; } = -1;
    public int SkillMstId { get; set; }
    public int CardMstId { get; set; }
    public int CardRarity { get; set; }
    public int ActionValue { get; set; }
    public int BeforeHp { get; set; }
    public bool Killed { get; private set; }

    /// <summary>
    /// Above zero counts as killed: 1 gives true, 0 false. A later call with 0 takes it back.
    /// </summary>
    public void SetKilled(int killed) => Killed = killed > 0;
}
