using Duzoru.Data.Mst;
using Server.Halls;

namespace Server.GuildBattle;

/// What a row of gvg_event_reward.csv is paid for.
enum Merit { Place, PlaceAmongFans, BattlesEntered, Entering, Win, Loss }

/// <param name="Least">With `Most`, the places or the number of battles that earn it; 0 where nothing is counted.</param>
sealed record GvgEventRewardMstRecord(int GvgEventRewardMstId, int GvgWarmootMstId, Merit Merit, int Least, int Most,
    int ObjectType, int ObjectId, int Num);

/// What the week's event pays the caller.
sealed class EventRewards(Call call)
{
    readonly GuildEvent week = GuildEvent.At(call.Now.DateTime);

    public int BattlesEntered => Entered.Count();

    IEnumerable<Diary.Entry> Entered =>
        Diary.Of(call).Entries.Where(entry => entry.HasEntered && entry.Start >= week.Opens && entry.Start < week.Closes);

    string Name => call.Master.Row<GvgWarmootMstRecord>(week.Id).eventName!;

    public IEnumerable<GvgEventRewardMstRecord> Rows(Merit merit) =>
        call.Master.Rows<GvgEventRewardMstRecord>().Where(row => row.GvgWarmootMstId == week.Id && row.Merit == merit);

    /// For a battle that is in the player's diary already. A draw pays as a loss.
    public void PayBattle(Outcome outcome, Action<Reward, string> send)
    {
        foreach (var reward in Earned(outcome == Outcome.Win ? Merit.Win : Merit.Loss)) send(reward, $"{Name}の勝敗報酬");
        foreach (var reward in Earned(Merit.Entering).Concat(Earned(Merit.BattlesEntered, BattlesEntered)))
            send(reward, $"{Name}の参加報酬");
    }

    public void AwaitLastTally()
    {
        if (!call.Appointed<LastTally>().Any(due => due.At == week.Closes)) call.Appoint(week.Closes, new LastTally());
    }

    /// What the player is owed is fixed now, whatever becomes of her guild before it is paid. A battle that is booked after the tally
    /// asks for another, which replaces this one: the last battles end in the very second of the tally, and where a clock that was ahead
    /// has been put right, some are fought again.
    void Close()
    {
        if (new Standings(call, week.Closes).Of(new Guilds(call).Own) is not { } standing) return;
        Honour(standing);
        if (!Entered.Any(entry => entry.GuildId == standing.Guild.Id)) return;
        Owe($"{Name}のランキング報酬", Earned(Merit.Place, standing.Place));
        Owe($"{Name}の推しメン別ランキング報酬", Earned(Merit.PlaceAmongFans, standing.PlaceAmongFans));
    }

    void Owe(string comment, IEnumerable<Reward> rewards)
    {
        call.Cancel<Delivery>(owed => owed.Comment == comment);
        foreach (var reward in call.Player.Get<Winnings>().Due(comment, week.Monday, rewards))
            call.Appoint(week.Pays, new Delivery(reward, comment));
    }

    /// Once, also if several players are in the guild.
    void Honour(GuildStanding standing)
    {
        var places = call.World.Shared<GuildHonours>().Places;
        var period = EventViews.Period(week);
        var detail = FormattableString.Invariant($"{week.Opens.Year}年{period}");
        places.RemoveAll(place => place.guildDataId == standing.Guild.Id && place.eventDetail == detail);
        places.Add(new() { guildDataId = standing.Guild.Id, eventName = Name, eventRank = standing.Place, eventDetail = detail });
    }

    IEnumerable<Reward> Earned(Merit merit, int number = 0) =>
        Rows(merit).Where(row => row.Least <= number && number <= row.Most)
            .Select(row => new Reward(row.ObjectType, row.ObjectId, row.Num));

    sealed record LastTally : Appointment
    {
        internal override bool IsOfItsHour => true;

        public override void Keep(Call call) => new EventRewards(call).Close();
    }
}
