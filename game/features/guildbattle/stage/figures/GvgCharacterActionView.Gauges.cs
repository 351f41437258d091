using Duzoru.Data.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.View.GvgBattle;
using static Duzoru.Config.Battle.BattleConfig;
using static Duzoru.View.GvgBattle.GvgBattleCharacterStatusPartsView;

namespace Duzoru.View.Character;

// An act holds its targets' gauges back when it begins, moves them as its hits land, and lets go of them however it ends.
public sealed partial class GvgCharacterActionView
{
    public static void EntryActionHpVariationData(GvgActionEffectData actionData)
    {
        foreach (var main in actionData.MainEffectCharaDataList)
        {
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

    public static void ExecuteActionHpVariationData(GvgActionEffectCharaData effectCharacterData) =>
        PlayHpChange(effectCharacterData.TargetCharacter, effectCharacterData.HpVariationIndex);

    public static void ExecuteActionHpVariationData(GvgActionSubEffectData subEffectData, GvgActionSubEffectInfoData effectInfoData) =>
        PlayHpChange(subEffectData.TargetCharacter, effectInfoData.HpVariationIndex);

    static GvgBattleCharacterStatusPartsView? BarOf(GvgBattleStageCharacterData? target) =>
        target == null ? null : GvgBattleUiManager.Instance?.StatusPartsList.FindByUserId(target.userId);

    static int RegistHpChange(
        GvgBattleStageCharacterData? target, AttackPattern pattern, int value, int beforeHp, GvgBattleUserActInfluenceData cause) =>
        pattern is AttackPattern.Attack or AttackPattern.Heal && BarOf(target) is { } bar
            ? bar.RegistHpVariationData(pattern == AttackPattern.Attack ? -value : value, beforeHp, cause.gvgHistoryId)
            : NoHpVariation;

    static void PlayHpChange(GvgBattleStageCharacterData? target, int index)
    {
        if (index != NoHpVariation) BarOf(target)?.StartUpdateHpFromVariationData(index);
    }

    /// <summary>The act is over, or will never be played: no gauge and no fall waits for it any longer.</summary>
    static void ReleaseTargets(GvgActionEffectData act)
    {
        foreach (var main in act.MainEffectCharaDataList) Release(main.TargetCharacter, main.HpVariationIndex, main.Killed);
        foreach (var sub in act.SubEffectDataList)
            foreach (var info in sub.EffectInfoDataList) Release(sub.TargetCharacter, info.HpVariationIndex, info.Killed);

        void Release(GvgBattleStageCharacterData? target, int index, bool killed)
        {
            if (index != NoHpVariation) BarOf(target)?.DropHpVariationData(index);
            if (killed) target?.charActionView.ForgetSlayer(act.OwnerCharacterUserId);
        }
    }
}
