/*
 * Wraps a limit break preview in a read-only model, which the repository gets by handing the
 * record to the factory. A missing record is replaced by a fresh one first, so callers needn't
 * check for null, but can't tell a missing preview from one full of zeros.
 */
using Duzoru.Data.Card;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.Card;

/// <summary>What the server says that a limit break would lead to.</summary>
public sealed class CardPreLimitBreakDataModel(CardPreLimitBreakLogDataRecord preview)
{
    /// <summary>
    /// Worked out from the record on each read; the model stores no numbers of its own.
    /// </summary>
    public int CostMoney => preview.costMoney;
    public int AfterLevel => preview.afterLevel;
    public int AfterLimitBreakCount => preview.afterLimitBreakCount;
    public int AfterMaxLevel => preview.afterMaxLevel;
    public int AfterExpPercent => preview.afterExpPercent;
    public int AfterFrontSkillMaxLevel => preview.afterFrontSkillMaxLevel;
    public int AfterBackSkillMaxLevel => preview.afterBackSkillMaxLevel;
    public int AfterAutoSkillMaxLevel => preview.afterAutoSkillMaxLevel;
    public int AfterQuestSkillMaxLevel => preview.afterQuestSkillMaxLevel;
}

/// <summary>
/// Gives the base factory the lambda that wraps a row.
/// </summary>
public sealed class CardPreLimitBreakDataModelFactory()
    : ModelFactory<CardPreLimitBreakDataModelFactory, CardPreLimitBreakLogDataRecord, CardPreLimitBreakDataModel>(static row => new(row));

public sealed class CardPreLimitBreakDataModelRepository : ZephanSingleton<CardPreLimitBreakDataModelRepository>
{
    /// <summary>An answer without a preview reads as zeros.</summary>
    public CardPreLimitBreakDataModel GetByRecord(CardPreLimitBreakLogDataRecord? record) =>
        CardPreLimitBreakDataModelFactory.Instance.Create(record ?? new());
}
