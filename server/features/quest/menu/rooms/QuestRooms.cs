using Duzoru.Config.QuestMenu;
using Server.Config;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.Quest;

/// A fellow's quest that others may join.
/// <param name="Id">The minute in which it opened, counted from the year 1: far above the ids of quests that players begin.</param>
/// <param name="Coaches">Who is in it now, the host first.</param>
sealed record QuestRoom(int Id, QuestStage Stage, DateTime Opened, DateTime Closes, IReadOnlyList<Coach> Coaches)
{
    public Coach Host => Coaches[0];
    public bool IsFull => Coaches.Count >= QuestMenuConfig.QuestJoinPlayerMax;
}

sealed class JoinedRooms
{
    public List<int> Ids { get; set; } = [];
}

/// The rooms that the caller sees. Nothing is kept of them: one opens every minute and stays for ten, and all else about it follows
/// from that minute, the seed, and what she had cleared by then.
sealed class QuestRooms(Call call)
{
    const int MinutesOpen = 10, FewestHosts = 12, FirstHourOfCompany = 7;

    /// A fitting deck has so many times the boss's defence as attack; fellows dare somewhat more.
    const int AttackForADefence = 8;

    /// The kinds take turns by the minute, so that any ten minutes have two of each.
    enum Kind { Daring, Followed, Popular, GuildMate, Crowded }

    readonly Company company = new(call);
    readonly Quests quests = new(call);
    readonly List<int> joined = call.Player.Get<JoinedRooms>().Ids;
    readonly int minute = (int)(call.Now.Ticks / TimeSpan.TicksPerMinute);

    /// The newest first, without the full ones and those that the caller has been in.
    public IEnumerable<QuestRoom> Listed =>
        Enumerable.Range(0, MinutesOpen).Select(age => OpenedAt(minute - age)).Where(room => !room.IsFull && !joined.Contains(room.Id));

    public QuestRoom Joinable(int id)
    {
        Require.Within(id, minute - MinutesOpen + 1, minute, "このクエストはすでに終了しています", QUEST_UNIT_JOIN_FINISH_STAGE);
        Require.That(!joined.Contains(id), "このクエストにはすでに参加しました", QUEST_UNIT_ALREADY_JOIN);
        var room = OpenedAt(id);
        var hasAMinuteLeft = call.Now.DateTime.AddMinutes(1) <= room.Closes;
        Require.That(hasAMinuteLeft, QuestMenuConfig.JoinQuestOverTimeMessage, QUEST_UNIT_JOIN_FINISH_STAGE);
        Require.That(!room.IsFull, "このクエストは満員になりました", QUEST_UNIT_JOIN_MAX);
        return room;
    }

    public void Remember(QuestRoom room)
    {
        joined.Add(room.Id);
        if (joined.Count > MinutesOpen) joined.RemoveAt(0);
    }

    QuestRoom OpenedAt(int when)
    {
        var (kind, opened) = ((Kind)(when % 5), new DateTime(when * TimeSpan.TicksPerMinute));
        var closes = opened.AddMinutes(MinutesOpen);
        var strangers = Present(company.Strangers, opened, FewestHosts);
        var known = kind == Kind.Followed ? company.Followed : kind == Kind.GuildMate ? company.GuildMates : [];
        // by day somebody whom the caller knows is always about
        var friends = Present(known, opened, atLeast: closes.Hour >= FirstHourOfCompany || opened.Hour >= FirstHourOfCompany ? 2 : 0);
        var host = friends.Count > 0 ? friends[when / 5 % friends.Count] : strangers[when % strangers.Count];

        var minutesForAGuest = (kind is Kind.Popular or Kind.Crowded ? 1.4 : 2.6) + call.Luck("room pace", when: when);
        var places = QuestMenuConfig.QuestJoinPlayerMax - (kind is Kind.Popular or Kind.Crowded ? 1 : 2);
        var guests = Math.Min((int)((call.Now.DateTime - opened).TotalMinutes / minutesForAGuest), places);
        var comers = strangers.Where(coach => coach != host).OrderBy(coach => call.Luck("room guest", coach.Id, when));
        return new(when, StageFor(host, kind, when, opened, closes), opened, closes, [host, .. comers.Take(guests)]);
    }

    /// Those who are online, and if they are too few some others who look in for once.
    List<Coach> Present(IReadOnlyList<Coach> coaches, DateTime time, int atLeast)
    {
        var isOnline = coaches.ToLookup(coach => coach.Fellow!.IsOnlineAt(call, time));
        var online = isOnline[true].ToList();
        return [.. online, .. isOnline[false].OrderBy(coach => coach.Fellow!.Row.AwayDays).Take(atLeast - online.Count)];
    }

    QuestStage StageFor(Coach host, Kind kind, int when, DateTime opened, DateTime closes)
    {
        var running = call.Atlas.Stages.GroupBy(stage => stage.AreaId)
            .Where(area => IsForAll(area.Key) && Admission.Runs(call, area.First(), opened) && Admission.Runs(call, area.First(), closes));
        QuestStage[] offered = [.. running.SelectMany(area => area)
            .Where(stage =>
                !GameRules.Tutorial.questStageMstIdList!.Contains(stage.Id) && (kind == Kind.Daring || quests.WasOpen(stage, opened)))
            .DefaultIfEmpty(call.Atlas.Stages[0]).OrderBy(stage => stage.Boss.defence)];
        var attack = host.QuestDeck.Attack;
        var fitting = Math.Max(offered.Count(stage => stage.Boss.defence * AttackForADefence <= attack), 1);
        // the root leans towards the hardest that the caller can manage
        return offered[(int)(Math.Sqrt(call.Luck("room stage", when: when)) * fitting)];
    }

    bool IsForAll(int areaId) =>
        KeyQuests.LockOf(call.Master, areaId) == null && !Admission.Limits(call, areaId).Any() && !Bands.IsBand(quests.EventOf(areaId));
}
