/*
 * Turns the effect columns of an enemy skill's master row into lists that can be searched by the
 * event of a motion. The repository finds the row by its id and has the factory wrap it. The model
 * parses each column at its first use and keeps the result, so a later change to the row's text
 * would not show.
 */
using System.Diagnostics.CodeAnalysis;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.QuestBattle;

/// <summary>How a shadow's skill looks: its motion, and the effects that the events of that motion set off.</summary>
public sealed class QuestEnemySkillMstModel(QuestEnemySkillMstRecord questEnemySkillMstRecord)
{
    /// <summary>Shown on a receiver.</summary>
    public sealed record HitEffectData(ActionDetailFlag hitEffectType, string actionEventKeyName, string effectName);

    /// <summary>Shown on a bone of the shadow itself.</summary>
    public sealed record ActionEventEffectData(string actionEventKeyName, string boneName, string effectName);

    /// <summary>
    /// Null until the first search; an empty list means that the column was read and held no
    /// effects.
    /// </summary>
    List<HitEffectData>? hits;
    List<ActionEventEffectData>? actions;

    public int MotionId => questEnemySkillMstRecord.motionId;

    /// <summary>
    /// Callers get the cached list itself, so changing it would change later searches. Each entry
    /// needs three parts: event key, bone, effect.
    /// </summary>
    public List<ActionEventEffectData> FindActionEffectDataAll() => actions ??=
        [.. EffectList.Read(questEnemySkillMstRecord.actionEffectName).Select(entry =>
            new ActionEventEffectData(entry[0], entry[1], entry[2]))];

    /// <summary>
    /// Several effects may share a key; the result is a new list, empty if none has it.
    /// </summary>
    public List<ActionEventEffectData> FindActionEffectDataByActionEventKey(string key) =>
        FindActionEffectDataAll().FindAll(effect => effect.actionEventKeyName == key);

    public HitEffectData? FindHitEffectDataByActionEventKeyAndHitEffectType(string key, ActionDetailFlag hitEffectType)
    {
        // Here the type comes first, then the event key and the effect, unlike the order in
        // actionEffectName.
        hits ??= EffectList.Read<ActionDetailFlag, HitEffectData>(
            questEnemySkillMstRecord.hitEffectName, (type, at, effect) => new(type, at, effect));
        // If two entries have the same key and type, the earlier one wins.
        return hits.Find(effect => effect.actionEventKeyName == key && effect.hitEffectType == hitEffectType);
    }
}

public sealed class QuestEnemySkillMstModelFactory : ZephanSingleton<QuestEnemySkillMstModelFactory>
{
    [return: NotNullIfNotNull(nameof(record))]
    public QuestEnemySkillMstModel? Create(QuestEnemySkillMstRecord? record) => record == null ? null : new QuestEnemySkillMstModel(record);
}

public sealed class QuestEnemySkillMstModelRepository()
    : MstModelRepository<QuestEnemySkillMstModelRepository, QuestEnemySkillMstRecord, QuestEnemySkillMstModel>(
        row => QuestEnemySkillMstModelFactory.Instance.Create(row), row => row.questEnemySkillMstId)
{
    public QuestEnemySkillMstModel? FindByQuestEnemySkillMstId(int id) => Find(id);
}
