/*
 * Gives a player the cards and extras of one draw and records each for the answer. Creating a Haul
 * takes the next draw number; Give then grants a card, and Send puts an extra into the present
 * box. Describe is static and works from a list of card records, so cards stored earlier can be
 * told of again without a new Haul.
 */
using Duzoru.Config;
using Duzoru.Config.Gacha;
using Duzoru.Data.Gacha;
using Duzoru.Data.Mst;
using Duzoru.Net.Http.Gacha;
using Server.Members;

namespace Server.Lottery;

/// Hands over what one draw has brought, and writes down how the animation shall tell of it.
sealed class Haul(Call call, Offer offer)
{
    /// One rare card in so many seems to be a plain one at first.
    const int ChanceUpOneIn = 4, SeemingRarity = 3;

    /// No draw has more objects, so that their numbers follow from the draw's.
    const int MostObjects = 10;

    /// <summary>
    /// Raised and saved in the player's DrawBook on creation, so make a Haul only for a draw that
    /// really takes place.
    /// </summary>
    readonly int number = ++call.Player.Get<DrawBook>().LastId;

    public List<GachaDetailLogRecord> Cards { get; } = [];
    public List<GachaBonusLogRecord> Bonuses { get; } = [];

    string Reason => offer.Row.gachaName!;

    /// <summary>
    /// Rarity 5 and above promise High, 4 Normal, and the rest Low.
    /// </summary>
    public static GachaAnimType HopeOf(int rarity) => rarity switch
    {
        <= 3 => GachaAnimType.Low,
        4 => GachaAnimType.Normal,
        _ => GachaAnimType.High,
    };

    /// What every answer to a draw tells.
    public static GachaExecRes Describe(Call call, Offer offer, IReadOnlyList<GachaDetailLogRecord> cards)
    {
        // The cards mustn't be empty, as the highest expected type is taken from them and Max
        // throws on nothing.
        var counts = offer.Describe(call);
        return new()
        {
            ownCardNum = new Cards.Cards(call).Box.Cards.Count,
            maxCardNum = call.User.maxCard,
            isSendPresentBox = cards.Any(card => card.presentDataId > 0),
            gachaMstId = offer.Id,
            drawTotalCount = counts.drawTotalCount,
            drawDailyCount = counts.drawDailyCount,
            itemNum = counts.itemNum,
            expectedType = cards.Max(card => card.objectExpectedType),
            gachaDetailLog = [.. cards],
            gachaBonusLog = [],
            gachaSeriesData = offer.SeriesRecord,
            gachaData = counts,
            presentBoxValue = new Presents(call).Value,
        };
    }

    /// <summary>
    /// Whether the card is new has to be settled before the grant, which may itself add it to the
    /// collection. The earlier cards of this draw are checked too, so a second copy isn't called
    /// new.
    /// </summary>
    public void Give(CardMstRecord card, int medals)
    {
        var box = new Cards.Cards(call);
        // a copy that waits in the present box isn't in the collection yet
        var isNew = !CardCollection.Of(call.Player).Has(card.id) && Cards.All(earlier => earlier.objectId != card.id);
        // The dice are rolled only for rarity 4 and up, so plain cards don't use up a number.
        var isChanceUp = card.rare > SeemingRarity && call.Dice.Next(ChanceUpOneIn) == 0;
        // A card of rarity 5 that hides is first shown as 3, and HopeOf then promises only Low for
        // it.
        var firstShown = isChanceUp ? SeemingRarity : card.rare;
        // Above 0 means that the card went to the present box. The record then names the present
        // and leaves objectDataId at 0; otherwise it names the card just put into the box.
        var waits = call.Grant(Reward.Card(card.id), $"{Reason}で所持数を超えたカード") > 0;
        // Draw 7's third card gets the id 72. An eleventh card would run into the ids of draw 8.
        Cards.Add(new()
        {
            gachaDetailLogId = number * MostObjects + Cards.Count,
            userId = call.UserId,
            gachaLogId = number,
            presentDataId = waits ? LatestPresent : 0,
            objectType = (int)ObjectType.Card,
            objectId = card.id,
            objectRarity = card.rare,
            objectDataId = waits ? 0 : box.Box.LastId,
            objectNum = 1,
            medalNum = medals,
            isNew = isNew ? 1 : 0,
            isChanceUp = isChanceUp ? 1 : 0,
            objectExpectedType = (int)HopeOf(firstShown),
            beforeObjectRarity = firstShown,
            createdTime = call.Calendar.Now,
        });
    }

    /// <summary>
    /// Extras always go to the present box. Their ids follow the same rule as the cards' but are
    /// counted in a list of their own.
    /// </summary>
    public void Send(Reward bonus)
    {
        new Presents(call).Send(bonus, $"{Reason}のおまけ");
        Bonuses.Add(new()
        {
            gachaBonusLogId = number * MostObjects + Bonuses.Count,
            userId = call.UserId,
            gachaLogId = number,
            presentDataId = LatestPresent,
            objectType = (int)bonus.Type,
            objectId = bonus.Id,
            num = bonus.Number,
            createdTime = call.Calendar.Now,
        });
    }

    /// <summary>
    /// Relies on the newest present being first, so read it right after sending and before another
    /// one follows. With none waiting it throws.
    /// </summary>
    int LatestPresent => new Presents(call).Waiting.First().presentDataId;
}
