/*
 * Turns a master row into the price of evolving a card: money and five places for materials. The
 * repository has the factory wrap each row and keys it by cardMstId, the card as it is before
 * evolving.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Card;

/// <summary>What a card needs to evolve.</summary>
public sealed partial class CardEvolutionMstModel(CardEvolutionMstRecord row)
{
    /// <param name="ItemMstId">0 for a place that isn't needed.</param>
    public readonly record struct Need(int ItemMstId, int ItemMstNum);

    public int Money => row.money;

    /// <summary>Always five.</summary>
    public IReadOnlyList<Need> Items { get; } =
    [
        new(row.itemMstId1, row.itemMstNum1), new(row.itemMstId2, row.itemMstNum2), new(row.itemMstId3, row.itemMstNum3),
        new(row.itemMstId4, row.itemMstNum4), new(row.itemMstId5, row.itemMstNum5),
    ];
}

/// <summary>
/// The static lambda captures nothing, so a model depends on its row alone.
/// </summary>
public sealed class CardEvolutionMstModelFactory()
    : ModelFactory<CardEvolutionMstModelFactory, CardEvolutionMstRecord, CardEvolutionMstModel>(static row => new(row));

public sealed partial class CardEvolutionMstModelRepository()
    : MstModelRepository<CardEvolutionMstModelRepository, CardEvolutionMstRecord, CardEvolutionMstModel>(
        static row => CardEvolutionMstModelFactory.Instance.Create(row), static row => row.cardMstId)
{
    /// <summary>
    /// A row with cardMstId 10 and evolvedCardMstId 11 is found by 10, not by 11. Callers must be
    /// ready for null.
    /// </summary>
    public CardEvolutionMstModel? GetByCardMstId(int cardMstId) => Find(cardMstId);
}
