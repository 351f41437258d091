using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Card;

/// <summary>What a card needs to evolve.</summary>
public sealed class CardEvolutionMstModel(CardEvolutionMstRecord row)
{
    /// <param name="ItemMstId">0 for a place that isn't needed.</param>
    public readonly record struct Need(int ItemMstId, int ItemMstNum);

    public int CardMstId => row.cardMstId;
    public int EvolvedCardMstId => row.evolvedCardMstId;
    public int Money => row.money;

    public int ItemMstId1 => row.itemMstId1;
    public int ItemMstNum1 => row.itemMstNum1;
    public int ItemMstId2 => row.itemMstId2;
    public int ItemMstNum2 => row.itemMstNum2;
    public int ItemMstId3 => row.itemMstId3;
    public int ItemMstNum3 => row.itemMstNum3;
    public int ItemMstId4 => row.itemMstId4;
    public int ItemMstNum4 => row.itemMstNum4;
    public int ItemMstId5 => row.itemMstId5;
    public int ItemMstNum5 => row.itemMstNum5;

    /// <summary>Always five.</summary>
    public IReadOnlyList<Need> Items { get; } =
    [
        new(row.itemMstId1, row.itemMstNum1), new(row.itemMstId2, row.itemMstNum2), new(row.itemMstId3, row.itemMstNum3),
        new(row.itemMstId4, row.itemMstNum4), new(row.itemMstId5, row.itemMstNum5),
    ];
}

public sealed class CardEvolutionMstModelFactory()
    : ModelFactory<CardEvolutionMstModelFactory, CardEvolutionMstRecord, CardEvolutionMstModel>(static row => new(row));

public sealed class CardEvolutionMstModelRepository()
    : MstModelRepository<CardEvolutionMstModelRepository, CardEvolutionMstRecord, CardEvolutionMstModel>(
        static row => CardEvolutionMstModelFactory.Instance.Create(row), static row => row.cardMstId)
{
    public CardEvolutionMstModel? GetByCardMstId(int cardMstId) => Find(cardMstId);
    public void DebugDeleteCardEvolutionMstRecord() => Rdb.Instance.DeleteAll<CardEvolutionMstRecord>();
}
