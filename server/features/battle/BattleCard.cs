using Server.Cards;

namespace Server.Battles;

/// As both battles number it.
enum CardPlace { Hand = 1, Waiting = 2, Played = 3 }

/// A card as it was when the battle began.
sealed class BattleCard
{
    public int Id { get; set; }
    public int CardMstId { get; set; }
    public int Level { get; set; }
    public int LimitBreaks { get; set; }

    /// In the front, the back, the automatic and the quest place.
    public int[] SkillLevels { get; set; } = [];

    public CardPlace Status { get; set; }

    public BattleCard Copy() => (BattleCard)MemberwiseClone();

    public static BattleCard Of(OwnedCard card) => new()
    {
        Id = card.Id,
        CardMstId = card.CardMstId,
        Level = card.Level,
        LimitBreaks = card.LimitBreaks,
        SkillLevels = [.. card.SkillLevels],
    };
}

/// A deck in the order in which it is drawn. Clients predict the draw: a played card is replaced by the first that waits.
static class Hands
{
    public const int Size = 4;

    extension(List<BattleCard> deck)
    {
        public IEnumerable<BattleCard> Hand => deck.Where(card => card.Status == CardPlace.Hand);

        public void Deal(BattleDice dice)
        {
            var shuffled = dice.Shuffled(deck);
            for (var i = 0; i < shuffled.Count; i++) (deck[i] = shuffled[i]).Status = i < Size ? CardPlace.Hand : CardPlace.Waiting;
        }

        public void Play(BattleCard card)
        {
            card.Status = CardPlace.Played;
            deck.Find(next => next.Status == CardPlace.Waiting)?.Status = CardPlace.Hand;
        }
    }
}
