using Duzoru.Data.Deck;
using Duzoru.Data.Mst;
using Duzoru.Model.Card;

namespace Server.Decks;

/// What anybody's deck adds up to, without the bonuses of rings.
static class DeckTotals
{
    /// The guilds' event that runs now.
    public static GvgEventMstRecord? GuildEvent(Call call) =>
        call.Master.Rows<GvgEventMstRecord>().FirstOrDefault(row => call.Calendar.Runs(row.startTime, row.endTime));

    /// Each card gives its role a point for each star, both kinds of support together. Among equals the lower number wins.
    static int RoleOf(CardMstRecord[] kinds) => kinds.Where(kind => kind.role != (int)CardRoleType.None)
        .GroupBy(kind => Math.Min(kind.role, (int)CardRoleType.SupportBuff), kind => kind.rare)
        .OrderByDescending(stars => stars.Sum()).ThenBy(stars => stars.Key).FirstOrDefault()?.Key ?? 0;

    extension(Lineup lineup)
    {
        /// Without id, name and marks.
        public DeckDataRecord Describe()
        {
            var (main, sub) = (lineup with { Sub = [] }, lineup with { Main = [] });
            var kinds = lineup.MainKinds.ToArray();
            return new()
            {
                roleType = RoleOf(kinds),
                deckCardNum = kinds.Length,
                fireCardNum = kinds.Count(kind => kind.atr == (int)CardAttribute.Fire),
                waterCardNum = kinds.Count(kind => kind.atr == (int)CardAttribute.Water),
                windCardNum = kinds.Count(kind => kind.atr == (int)CardAttribute.Wind),
                totalDeckCost = kinds.Sum(kind => kind.cost),
                mainTotalAttack = main.Attack,
                mainTotalDefence = main.Defence,
                subTotalAttack = sub.Attack,
                subTotalDefence = sub.Defence,
                totalAttack = lineup.Attack,
                totalDefence = lineup.Defence,
                totalPower = lineup.Power,
            };
        }

        /// How much more the main deck earns in that event, as a fraction.
        public float GuildEventBonus(GvgEventMstRecord contest)
        {
            var ratios =
                from card in lineup.Main
                from row in lineup.Master.Rows<GvgEventCardBonusMstRecord>()
                where row.gvgEventMstId == contest.gvgEventMstId && row.seriesMstId == lineup.Kind(card).series
                select new[] { row.ratio0, row.ratio1, row.ratio2, row.ratio3, row.ratio4 }[card.LimitBreaks];
            return Math.Min(ratios.Sum(), contest.maxRatio);
        }
    }
}
