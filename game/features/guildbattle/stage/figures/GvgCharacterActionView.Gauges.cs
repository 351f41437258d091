/*
 * Keeps the gauges of an act's targets in step with its hits. EntryActionHpVariationData registers
 * the coming changes with the targets' bars and stores the returned indices in the act's records.
 * ExecuteActionHpVariationData plays a stored index and then clears it to NoHpVariation, so
 * ReleaseTargets can go over the whole act at the end without playing a change twice.
 */
using Duzoru.Data.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.View.GvgBattle;
using static Duzoru.Config.Battle.BattleConfig;
using static Duzoru.View.GvgBattle.GvgBattleCharacterStatusPartsView;

namespace Duzoru.View.Character;

// An act holds its targets' gauges back when it begins, moves them as its hits land, and lets go of them however it ends.
public sealed partial class GvgCharacterActionView
{
    /// <summary>
    /// Call it once per act and before its hits land. A second call would overwrite the indices,
    /// and the changes registered first could no longer be played from these records.
    /// </summary>
    public static void EntryActionHpVariationData(GvgActionEffectData actionData)
    {
        foreach (var main in actionData.MainEffectCharaDataList)
        {
            // Main targets share the act's pattern and history id; a sub effect brings its own of
            // both.
            main.HpVariationIndex = RegistHpChange(
                main.TargetCharacter, actionData.AttackPattern, main.ActionValue, main.BeforeHp, actionData.MainInfluenceData!);
        }
        foreach (var sub in actionData.SubEffectDataList)
        {
            foreach (var info in sub.EffectInfoDataList)
            {
                info.HpVariationIndex = RegistHpChange(
                    sub.TargetCharacter, info.AttackPattern, info.ActionValue, info.BeforeHp, info.InfluenceData!);
            }
        }
    }

    public static void ExecuteActionHpVariationData(GvgActionEffectCharaData effectCharacterData)
    {
        PlayHpChange(effectCharacterData.TargetCharacter, effectCharacterData.HpVariationIndex);
        effectCharacterData.HpVariationIndex = NoHpVariation;
    }

    public static void ExecuteActionHpVariationData(GvgActionSubEffectData subEffectData, GvgActionSubEffectInfoData effectInfoData)
    {
        PlayHpChange(subEffectData.TargetCharacter, effectInfoData.HpVariationIndex);
        effectInfoData.HpVariationIndex = NoHpVariation;
    }

    /// <summary>
    /// Null without a target, a UI manager or a bar; callers then leave the gauge alone.
    /// </summary>
    static GvgBattleCharacterStatusPartsView? BarOf(GvgBattleStageCharacterData? target) =>
        target == null ? null : GvgBattleUiManager.Instance?.StatusPartsList.FindByUserId(target.userId);

    /// <summary>
    /// Blows and heals move a gauge, other patterns give NoHpVariation. The value comes without a
    /// direction: a blow of 300 on 1000 HP is registered as -300 with 1000 before it, a heal of 300
    /// as 300.
    /// </summary>
    static int RegistHpChange(
        GvgBattleStageCharacterData? target, AttackPattern pattern, int value, int beforeHp, GvgBattleUserActInfluenceData cause) =>
        pattern is AttackPattern.Attack or AttackPattern.Heal && BarOf(target) is { } bar
            ? bar.RegistHpVariationData(pattern == AttackPattern.Attack ? -value : value, beforeHp, cause.gvgHistoryId)
            : NoHpVariation;

    static void PlayHpChange(GvgBattleStageCharacterData? target, int index)
    {
        // NoHpVariation stands for a change that was never registered or has been played already.
        if (index != NoHpVariation) BarOf(target)?.StartUpdateHpFromVariationData(index);
    }

    /// <summary>The act is over, or will never be played: the gauges take what is left of it, and no fall waits for it.</summary>
    static void ReleaseTargets(GvgActionEffectData act)
    {
        foreach (var main in act.MainEffectCharaDataList)
        {
            ExecuteActionHpVariationData(main);
            // ForgetSlayer clears the mark only if it names this act's owner, so a target waiting
            // for somebody else's blow goes on waiting.
            if (main.Killed) main.TargetCharacter?.charActionView.ForgetSlayer(act.OwnerCharacterUserId);
        }
        foreach (var sub in act.SubEffectDataList)
        {
            foreach (var info in sub.EffectInfoDataList)
            {
                ExecuteActionHpVariationData(sub, info);
                if (info.Killed) sub.TargetCharacter?.charActionView.ForgetSlayer(act.OwnerCharacterUserId);
            }
        }
    }
}
