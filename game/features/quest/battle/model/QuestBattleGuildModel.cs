/*
 * Offers a read-only view of each side's combo. The repository picks the record from the snapshot
 * at every call and the factory wraps it, so callers get a model even when the record is missing.
 */
using Duzoru.Config;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.QuestBattle;
using Engine;
using Zephan;

namespace Duzoru.Model.QuestBattle;

/// <summary>The combo of one side.</summary>
public sealed class QuestBattleGuildModel(QuestBattleGuildRecord record)
{
    public int GuildDataId => record.guildDataId;
    public SideType Side => (SideType)record.side;
    public int ComboCount => record.comboCount;
    public int ComboRate => record.comboRate;
    public DateTime ComboResetTime => record.comboResetTime;
    /// <summary>
    /// Uses "at least", so a count above the limit is still the maximum.
    /// </summary>
    public bool IsMaxComboCount => ComboCount >= LoadedConfig.QuestTotalComboCountMax;
    public bool IsComboQira => record.enableComboQira > 0;
    public DateTime ComboQiraEndTime => record.comboQiraEndTime;
}

public sealed class QuestBattleGuildModelFactory : ZephanSingleton<QuestBattleGuildModelFactory>
{
    /// <summary>Without a record, a side that has no combo.</summary>
    public QuestBattleGuildModel Create(QuestBattleGuildRecord? record)
    {
        if (record == null) Log.Error("guild data not found");
        // The blank record isn't added to the snapshot, so the next call looks again and logs
        // again if there is still none.
        return new(record ?? new());
    }
}

public sealed class QuestBattleGuildModelRepository : ZephanSingleton<QuestBattleGuildModelRepository>
{
    /// <summary>
    /// A side's number doubles as its guild id: the search compares guildDataId, not the record's
    /// side field.
    /// </summary>
    public QuestBattleGuildModel FindBySide(SideType side) => QuestBattleGuildModelFactory.Instance.Create(
        QuestBattleDataManager.Instance.QuestBattleGuild?.FirstOrDefault(record => record.guildDataId == (int)side));

    public QuestBattleGuildModel FindOwn() => FindBySide(SideType.Lhs);
    public QuestBattleGuildModel FindEnemy() => FindBySide(SideType.Rhs);
}
