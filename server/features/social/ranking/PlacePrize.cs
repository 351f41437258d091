/*
 * Pays a player for her rank in a quest event. Expect appoints the payment for the next noon after
 * the event's end. Keep works out the rank as of that end, finds the band it falls in and hands
 * over the prizes still due.
 */
using Duzoru.Data.Mst;
using Server.Quest;
using static Duzoru.Model.QuestOutBattle.QuestRankingMstModel;

namespace Server.Social;

/// What the player's place in a quest event brings. It is paid when a quest that began in the event's last minutes is over as well.
sealed record PlacePrize(int EventId, DateTime Began) : Appointment
{
    static readonly TimeSpan Noon = TimeSpan.FromHours(12);

    internal override bool IsOfItsHour => true;

    public static void Expect(Call call, QuestEventMstRecord contest)
    {
        var (pays, prize) = (new Calendar(contest.endTime).Next(Noon), new PlacePrize(contest.questEventMstId, contest.startTime));
        // Records compare by value, so the same event and start are appointed once, however often
        // Expect is called.
        if (!call.Appointed<PlacePrize>().Any(due => due.Appointment == prize)) call.Appoint(pays, prize);
    }

    public override void Keep(Call call)
    {
        var then = call.At(Began);
        var contest = then.Master.Row<QuestEventMstRecord>(EventId);
        var rank = new EventRanking(then.At(contest.endTime), contest).Places.First(place => place.Coach.Id == call.UserId).Rank;
        // The smallest value not below the rank wins: with bands up to 10, 100 and 1000, rank 37
        // falls in 100. A rank past the last band gets null and no prize.
        var band = then.Master.Rows<QuestRankingMstRecord>()
            .Where(row => row.questEventMstId == EventId && row.type == (int)QuestRankingType.Ranking && row.value >= rank)
            .MinBy(row => row.value);
        if (band == null) return;
        var winnings = call.Player.Get<Winnings>();
        foreach (var prize in winnings.Due(contest.name!, Began, new Quests(then).Prizes(band)))
        {
            new Presents(call).Keep(prize, $"{contest.name} {rank}位の報酬");
            winnings.Note(contest.name!, Began, prize);
        }
    }
}
