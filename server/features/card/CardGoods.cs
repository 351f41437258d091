using Duzoru.Config;
using Duzoru.Data.Mst;

namespace Server.Cards;

class CardGoods : IGoods
{
    /// A present that needed half the box would wait for ever.
    const int LargestPresent = 20;

    public virtual IEnumerable<ObjectType> Types => [ObjectType.Card, ObjectType.RareCard];

    public virtual int Room(Call call, int id) => call.User.maxCard - new Cards(call).Box.Cards.Count;
    public int Most(Call call, int id) => LargestPresent;

    public virtual void Give(Call call, int id, int number, string reason)
    {
        var cards = new Cards(call);
        for (var i = 0; i < number; i++) cards.Give(id);
    }
}

/// The card of a series for whoever is the first favourite at the receipt. It waits while the series has none of her.
sealed class PickupGoods : CardGoods
{
    public override IEnumerable<ObjectType> Types => [ObjectType.Pickup];

    public static CardMstRecord? CardOf(Call call, int seriesMstId) => call.Master.Rows<CardMstRecord>()
        .FirstOrDefault(card => card.series == seriesMstId && card.qira == call.User.favoriteQiraMember1 && card.evoLv == 0);

    public override int Room(Call call, int id) => CardOf(call, id) == null ? 0 : base.Room(call, id);
    public override void Give(Call call, int id, int number, string reason) => base.Give(call, CardOf(call, id)!.id, number, reason);
}
