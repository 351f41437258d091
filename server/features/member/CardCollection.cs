using Server.Cards;

namespace Server.Members;

/// Every kind of card that has ever been in the player's box, and since when. Selling takes nothing out.
sealed class CardCollection
{
    public List<Entry> Entries { get; set; } = [];

    public sealed record Entry(int CardMstId, DateTime Since);

    /// A save from before there was a collection begins with what it holds.
    public static CardCollection Of(Drawer player)
    {
        var collection = player.Get<CardCollection>();
        if (collection.Entries.Count == 0)
            foreach (var card in player.Get<CardBox>().Cards) collection.Note(card.CardMstId, card.Since);
        return collection;
    }

    /// Ask before the card is given: what isn't in yet is new to the player.
    public bool Has(int cardMstId) => Entries.Exists(entry => entry.CardMstId == cardMstId);

    public void Note(int cardMstId, DateTime now)
    {
        if (!Has(cardMstId)) Entries.Add(new(cardMstId, now));
    }
}
