using Duzoru.Data.Mst;
using LumoCommon.Core.Extension;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Card;

public sealed class CardMstModelFactory() : ModelFactory<CardMstModelFactory, CardMstRecord, CardMstModel>(static row => new(row));

public sealed partial class CardMstModelRepository() : MstModelRepository<CardMstModelRepository, CardMstRecord, CardMstModel>(
    static row => CardMstModelFactory.Instance.Create(row), static row => row.id)
{
    public CardMstModel? GetByCardMstId(int cardMstId) => Find(cardMstId);
    public List<CardMstModel?> GetByCardMstIdList(IEnumerable<int> cardMstIdList) => Find(cardMstIdList);

    /// <summary>The member's first card of a series.</summary>
    public CardMstModel? GetOnceMstBySeriesMstId(int seriesMstId, int qiraMemberMstId) =>
        FirstCards(seriesMstId).Where(row => row.qira == qiraMemberMstId).Select(static row => new CardMstModel(row)).FirstOrDefault();

    /// <summary>The same, or anybody else's when the member isn't in the series.</summary>
    public CardMstModel? GetTargetOrRandomOnceMstBySeriesMstId(int seriesMstId, int qiraMemberMstId)
    {
        if (GetOnceMstBySeriesMstId(seriesMstId, qiraMemberMstId) is { } own) return own;
        var others = FirstCards(seriesMstId);
        return others.Count == 0 ? null : new CardMstModel(others[IEnumerableExtension.Generator.Next(others.Count)]);
    }

    /// <summary>The one that breaks the limits of cards that were so rare at first.</summary>
    public CardMstModel? GetLimitBreakMaterial(int rarity) =>
        GetAll().Find(card => card.CardType == CardType.LimitBreakMaterial && card.Rarity == rarity);

    static List<CardMstRecord> FirstCards(int seriesMstId) =>
        [.. Rdb.Instance.GetDataSync<CardMstRecord>().Where(row => row.series == seriesMstId && row.evoLv == 0)];
}
