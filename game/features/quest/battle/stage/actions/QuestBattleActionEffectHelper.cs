using System.Collections;
using System.Globalization;
using Duzoru.Config.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Engine;
using static Duzoru.Config.Battle.BattleConfig;

namespace Duzoru.View.QuestBattle;

/// <summary>Which effect shows a deed, and how richly.</summary>
public static class QuestBattleActionEffectHelper
{
    static QuestBattleResourceManager Resources => QuestBattleResourceManager.Instance!;

    public static Node GetRecoveryEffectObj() => Resources.HealEffect[0];

    /// <summary>Nothing for a change of 0.</summary>
    public static Node? GetBuffDebuffEffectObj(int actionValue, int actionFlag, bool isBoth)
    {
        if (actionValue == 0) return null;
        var effects = actionValue > 0 ? Resources.BuffEffect : Resources.DebuffEffect;
        return effects[isBoth ? 2 : actionFlag == (int)ActionFlag.DefenceBuff ? 1 : 0];
    }

    /// <summary>1 to 3: the rarer the card, the richer its effects.</summary>
    public static int ConvertCardRarityToEffectTriggerNum(int cardRarity) => Math.Clamp(cardRarity - 2, 1, 3);

    /// <summary>A shadow's resource name ends in five digits: two for its kind, two for its rank, one for its attribute.</summary>
    [Spare]
    public static int ConvertEnemyRankToCardRarityNum(string resourceFileName)
    {
        var digits = resourceFileName.Replace(EnemyResourceNameBody, "", StringComparison.Ordinal);
        if (digits.Length < 4 || !int.TryParse(digits.AsSpan(2, 2), CultureInfo.InvariantCulture, out var rank)) return 1;
        return rank switch { < 1 => 1, 1 => 4, _ => 5 };
    }

    public static Node? EasyEffectObjectSelecter(int attackType, int actionFlag, int damageEffectType, int attribute, int actionValue) =>
        (AttackType)attackType switch
        {
            AttackType.None => Resources.EnemyDamageEffect[damageEffectType],
            AttackType.Normal => Resources.DamageEffect[0],
            AttackType.Skill when actionFlag == (int)ActionFlag.Recovery => GetRecoveryEffectObj(),
            _ => null,
        };

    /// <summary>From the stage if it has the effect, else from the shadows' bundle; nothing when neither has.</summary>
    public static IEnumerator LoadEffectPrefab(string name, Action<Node?>? callback)
    {
        if (Resources.GetEffectTemplateByName(name) is { } template) callback?.Invoke(template);
        else yield return QuestBattleResourceCacheManager.Instance.LoadEffectTemplate(name, callback);
    }

    internal static IEnumerator LoadOrWarn(string name, Action<Node> show) => LoadEffectPrefab(name, template =>
    {
        if (template != null) show(template);
        else Log.Warning("no such effect prefab [name] => " + name);
    });
}
