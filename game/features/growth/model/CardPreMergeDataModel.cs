/*
 * Wraps the server's forecast of a merge in a model; the repository only passes on the record it
 * is given and has no lookup of its own, so the caller must bring the answer.
 */
using Duzoru.Data.Card;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.CardMerge;

/// <summary>What the server says that a merge would lead to.</summary>
public sealed record CardPreMergeDataModel(CardPreMergeData cardPreMergeData);

public sealed class CardPreMergeDataModelFactory()
    : ModelFactory<CardPreMergeDataModelFactory, CardPreMergeData, CardPreMergeDataModel>(static row => new(row));

public sealed class CardPreMergeDataModelRepository : ZephanSingleton<CardPreMergeDataModelRepository>
{
    public CardPreMergeDataModel GetByRecord(CardPreMergeData record) => CardPreMergeDataModelFactory.Instance.Create(record);
}
