/*
 * Records a finished battle for the guild and for the player, then pays her if she took part. Book
 * does both, while Write alone records without paying, which PastShare uses for its replays. The
 * guild's part is written once per battle, the player's once for each player. Rewards go out as
 * presents and are also added to the report.
 */
using Duzoru.Data.Mst;
using RewardType = Duzoru.Model.GvgOutBattle.GvgRewardMstModelRepository.RewardType;

namespace Server.GuildBattle;

/// Writes a finished battle into the books and pays the player. The call is hers, at the battle's end.
sealed class Booking(Call call, Meeting meeting, Report report)
{
    public const int RingExp = 200;
    const int SlotsADay = 2;

    /// <summary>
    /// Read before anything is written, so it keeps the rank from before the battle, by which the
    /// ledger moves and the rewards are chosen.
    /// </summary>
    readonly Guild guild = new Guilds(call).Find(report.Home.GuildId)!;

    public void Book()
    {
        Write();
        // Write may have saved a new rank, so the guild is looked up afresh; the field still holds
        // the old one. A fall isn't reported.
        if (new Guilds(call).Find(guild.Id)!.Rank is var rank && rank > guild.Rank) report.ReachedRank = rank;
        // what is announced is that the player has fought: who was away or only watched earns nothing
        if (meeting.IsAnnounced) Pay();
    }

    public void Write()
    {
        var diary = Diary.Of(call);
        KeepLast(diary.Reports, report, Diary.BattlesKept);
        KeepLast(call.Player.Get<PastMeetings>().All, meeting, Diary.BattlesKept);
        BookForGuild();
        // Comes before the roster check, so the tally is awaited also for a member who wasn't on
        // the roster.
        if (report.Fixture.Event != null) new EventRewards(call).AwaitLastTally();
        if (report.Home.ShareOf(call.UserId) is not { } share) return;
        var entry = new Diary.Entry(report.Fixture.Start, guild.Id, share.Points, meeting.IsAnnounced);
        // Before must be taken ahead of BookForPlayer, or Diary.TakeBack would restore a score
        // that already counts this battle. The list holds 62 * 2 = 124 entries.
        KeepLast(diary.Entries, entry with { Before = Diary.Score.Of(call.User) }, Books.DaysKept * SlotsADay);
        diary.Ring = call.User.currentJobMstId;
        BookForPlayer();
    }

    /// <summary>
    /// Drops one at most, which is enough as long as the list grows through here alone.
    /// </summary>
    static void KeepLast<T>(List<T> kept, T latest, int most)
    {
        kept.Add(latest);
        if (kept.Count > most) kept.RemoveAt(0);
    }

    /// Once, also if several players are in the guild.
    void BookForGuild()
    {
        // Fixtures compare by value. The first booking replaces the bare fixture with one that has
        // its showings, so a second player's report, still holding the bare one, gets -1 here and
        // moves neither ledger nor rank.
        var books = Books.Of(call);
        var place = books.Fixtures.IndexOf(report.Fixture);
        if (place < 0) return;
        var before = Books.LedgerOf(call, guild.Id);
        books.Fixtures[place] = report.Fixture with
        {
            Home = report.Home.Showing,
            Away = report.Away.Showing,
            LedgerBefore = before,
            RankBefore = guild.Rank,
        };
        (books.Ledgers[guild.Id], var rank) = before.After(report.Outcome, guild.Rank);
        if (rank != guild.Rank) new Guilds(call).Save(guild with { Rank = rank });
    }

    void BookForPlayer()
    {
        var user = call.User;
        if (report.Outcome == Outcome.Win) user.gvgWin++;
        else if (report.Outcome == Outcome.Loss) user.gvgLose++;
        else user.gvgDraw++;
        user.gvgWinning = report.Outcome == Outcome.Win ? user.gvgWinning + 1 : 0;
        user.gvgMaxWinning = Math.Max(user.gvgMaxWinning, user.gvgWinning);
    }

    /// By the rank before the battle; a draw pays as a loss.
    void Pay()
    {
        // Set by Diary.TakeBack when the player had already come to this battle on a clock that
        // was ahead.
        if (report.Fixture.WasPaid == true) return;
        var paid = report.Outcome == Outcome.Win ? Outcome.Win : Outcome.Loss;
        Send(RewardType.Battle, report.Outcome.Pick("ギルドバトルの勝利報酬", "ギルドバトルの引き分け報酬", "ギルドバトルの敗北報酬"),
            row => row.rank == guild.Rank && row.result == (int)paid);
        if (report.Fixture.Event != null) new EventRewards(call).PayBattle(report.Outcome, Send);
        Send(RewardType.Participation, "ギルドバトルの参加報酬", _ => true);
        if (report.Home.StatuesBroken > 0) Send(RewardType.Destruction, "ギルドバトルの石像破壊報酬", _ => true);
        new Rings.Rings(call).GainExperience(RingExp);
    }

    void Send(RewardType type, string comment, Func<GvgRewardMstRecord, bool> fits)
    {
        foreach (var row in call.Master.Rows<GvgRewardMstRecord>().Where(row => row.rewardType == (int)type && fits(row)))
            Send(new(row.objectType, row.objectId, row.num), comment);
    }

    void Send(Reward reward, string comment)
    {
        new Presents(call).Send(reward, comment);
        report.Earned.Add(reward);
    }
}
