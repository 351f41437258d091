/*
 * Groups the further effects of an action by character: target and position are held once, and
 * each effect adds an entry to the list with its own value and kill flag.
 */
using System.Numerics;
using Engine;
using static Duzoru.Config.Battle.BattleConfig;

namespace Duzoru.Data.GvgBattle;

// What else an action does to one character.
public class GvgActionSubEffectData
{
    public GvgBattleStageCharacterData? TargetCharacter { get; set; }
    public Vector3 TargetPosition { get; set; }
    public List<GvgActionSubEffectInfoData> EffectInfoDataList { get; set; } = [];

    /// <summary>
    /// Throws while TargetCharacter is null, so set the target first.
    /// </summary>
    public int TargetUserId => TargetCharacter!.userId;

    public void AddTargetCharacterData(GvgActionSubEffectInfoData info) => EffectInfoDataList.Add(info);
}

public class GvgActionSubEffectInfoData
{
    public GvgBattleUserActInfluenceData? InfluenceData { get; set; }
    public AttackType AttackType { get; set; }
    public AttackPattern AttackPattern { get; set; }
    public int ActionValue { get; set; }
    public int BeforeHp { get; set; }
    public Node? ActionEffect { get; set; }
    public bool Killed { get; private set; }
    /// <summary>
    /// Stays -1 until a gauge entry is assigned, since 0 is a usable index.
    /// </summary>
    public int HpVariationIndex { get; set; } = -1;

    public void SetKilled(int killed) => Killed = killed > 0;
}
