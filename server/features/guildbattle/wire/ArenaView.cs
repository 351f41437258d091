/*
 * Turns the referee's state and acts into the records that are pushed to the client. Arena calls
 * Tick once for the present second, and Acts, ArtCall and Swap for what travels alone. Tick
 * carries the full standing of both sides, while the acts become one record for each effect.
 * Seconds of the battle become times through the meeting. Nothing here changes the battle, so the
 * referee must have been played up to the wanted second before.
 */
using Duzoru.Config.QuestBattle;
using Duzoru.Data.GvgBattle;
using Duzoru.Net.Socket.GvgBattle.Response;

namespace Server.GuildBattle;

/// A battle as its pushes tell it.
sealed partial class ArenaView(Meeting meeting, Referee referee, Master master)
{
    /// <summary>
    /// The battle's own time in whole seconds from the fixture's start: second 90 is a minute and a
    /// half after it, -30 half a minute before it.
    /// </summary>
    DateTime Now => meeting.TimeOf(referee.Second);
    IEnumerable<Member> Members => referee.Sides.SelectMany(side => side.Members);

    /// <summary>
    /// Gets the acts that TellActs has not pushed by themselves. Arts go into the art history and
    /// the rest into the server's acts, so none is shown twice. The standings are whole values, not
    /// differences, so a client that missed a tick is right again with the next.
    /// </summary>
    public GvgBattleSystemScheduleInfoRes Tick(List<Act> played) => new()
    {
        gvgSituationHistory = new()
        {
            gvgHistoryId = referee.History.Count,
            gvgData = new() { siegeMode = (int)referee.Mode },
            general = new() { time = Now },
            guild = [.. referee.Sides.Select(Standing)],
            member = [.. Members.Select(Standing)],
            art = [.. referee.Sides.Select(Art)],
            siege = Siege(),
        },
        artHistory = new()
        {
            artInfluence = [.. played.Where(act => act.Kind == ActKind.Art).SelectMany(act => act.Effects, ArtInfluence)],
        },
        systemAiAct = Acts(played.Where(act => act.Kind != ActKind.Art)),
    };

    /// <summary>
    /// A song that reaches three receivers gives three records with the same history id and the
    /// same cost; an act without effects gives none. The combo is the home guild's as it stands
    /// now, not as it was at the act.
    /// </summary>
    public GvgBattleUserActRes Acts(IEnumerable<Act> acts) =>
        new() { influence = [.. acts.SelectMany(act => act.Effects, Influence)], comboCount = referee.Home.Combo };

    /// <summary>
    /// Without an effect the record is marked as a preparation, and the caller stands in as its
    /// receiver.
    /// </summary>
    public GvgBattleArtPrepareRes ArtCall(Act act) => new() { artInfluence = [ArtInfluence(act, effect: null)] };

    public static GvgBattleSequenceChangeRes Swap(Act act) => new()
    {
        changePartyInfluence =
            [new() { gvgHistoryId = act.Id, usedSp = act.Cost, actionUserId = act.Actor.Id, receivedUserId = act.Partner!.Id }],
    };

    /// <summary>
    /// Getting up, striking the statue and raising a fellow all go out as the default type; the
    /// flag and the receiver tell them apart, with receiver 0 for the statue.
    /// </summary>
    static GvgBattleUserActInfluenceData Influence(Act act, Effect effect) => new()
    {
        gvgHistoryId = act.Id,
        actionUserId = act.Actor.Id,
        receivedUserId = effect.Receiver?.Id ?? 0,
        actionType = (int)(act.Kind switch
        {
            ActKind.Attack => ActionType.NormalAttack,
            ActKind.Skill => ActionType.Skill,
            _ => ActionType.Default,
        }),
        usedSp = act.Cost,
        cardMstId = act.CardMstId,
        skillMstId = act.Skill?.skillMstId ?? 0,
        killed = Flag(effect.Fells),
        actionFlag = (int)effect.Flag,
        actionValue = effect.Value,
        beforeHp = effect.BeforeHp,
    };

    /// <param name="effect">Null for its call.</param>
    GvgBattleArtInfluenceData ArtInfluence(Act act, Effect? effect) => new()
    {
        artMstId = act.Art!.Row.artMstId,
        guildDataId = act.Actor.Side.Id,
        artActionFlag = (int)(effect == null ? ArtActionFlag.Prepare : ArtActionFlag.Execute),
        name = act.Art.Row.name,
        startTime = meeting.TimeOf(act.Art.Starts),
        endTime = meeting.TimeOf(act.Art.Ends),
        gvgHistoryId = act.Id,
        actionUserId = act.Actor.Id,
        receivedUserId = (effect?.Receiver ?? act.Actor).Id,
        receivedGuildDataId = (effect?.Receiver ?? act.Actor).Side.Id,
        actionFlag = (int)(effect?.Flag ?? ActionFlag.None),
        actionValue = effect?.Value ?? 0,
    };

    /// <summary>
    /// A combo of 10 gives a rate of 3 and so a point rate of 1.03. Without a combo the reset time
    /// is the present.
    /// </summary>
    GvgBattleSituationGuildData Standing(Side side) => new()
    {
        guildDataId = side.Id,
        point = side.Points,
        pointRate = 1 + side.ComboRate / 100f,
        cardBonusRatio = side.Roster.BonusPercent,
        comboCount = side.Combo,
        comboCurrentUserId = side.LastActor,
        comboRate = side.ComboRate,
        comboResetTime = side.Combo > 0 ? meeting.TimeOf(side.ComboBreaks) : Now,
        enableComboQira = Flag(referee.IsInGroupCombo(side)),
        comboQiraEndTime = meeting.TimeOf(side.GroupComboEnds),
        participatingNum = side.Members.Count(member => member.IsPresent),
    };

    /// <summary>
    /// An absent member counts as played by the server but not as on auto. One who isn't resting
    /// gets the present as her next time to act.
    /// </summary>
    GvgBattleSituationGuildMemberData Standing(Member member)
    {
        // The event bonus as filled cells, rounded down and capped: 0.29 fills none, 0.75 two, and
        // from 1.5 on all five.
        const int percentForACell = 30, cells = 5;
        return new()
        {
            userId = member.Id,
            guildDataId = member.Side.Id,
            memberRank = member.Rank,
            hp = member.Hp,
            maxHp = member.MaxHp,
            gvgSp = member.Sp,
            gvgSpMax = Member.MostSp,
            isAi = Flag(member.IsAuto || !member.IsPresent),
            isAuto = Flag(member.IsAuto),
            aiModeStatus = Flag(member.RestsUntil != null),
            nextAiActivateTime = meeting.TimeOf(member.RestsUntil ?? referee.Second),
            isParticipating = Flag(member.HasEntered),
            attackEffectLevel = member.AttackLevel,
            defenceEffectLevel = member.DefenceLevel,
            cardBonusEffectLevel = Math.Min((int)Math.Round(member.Kit.Bonus * 100) / percentForACell, cells),
        };
    }

    /// <summary>
    /// A side without an art still gets a record, with zeros, empty texts and both times 1000
    /// seconds before the start, long before the doors open.
    /// </summary>
    GvgBattleArtRecord Art(Side side) => new()
    {
        guildDataId = side.Id,
        artMstId = side.Art?.Row.artMstId ?? 0,
        name = side.Art?.Row.name ?? "",
        startTime = meeting.TimeOf(side.Art?.Starts ?? Member.LongAgo),
        endTime = meeting.TimeOf(side.Art?.Ends ?? Member.LongAgo),
        effect = side.Art?.Row.description ?? "",
        rangeType = side.Art?.Row.rangeType ?? 0,
        duration = side.Art?.Row.duration ?? 0,
        initiator = side.Art?.Caller.Id ?? 0,
        resourceName = side.Art?.Row.resourceName ?? "",
    };

    /// <summary>
    /// Names the attacking guild, not the one whose statue it is. The start may still lie ahead.
    /// Null when there is no siege.
    /// </summary>
    GvgBattleSiegeValue? Siege() => referee.Siege is not { } siege ? null : new()
    {
        guildDataId = siege.Attacker.Id,
        hp = siege.Hp,
        maxHp = siege.MaxHp,
        startTime = meeting.TimeOf(siege.Starts),
        endTime = meeting.TimeOf(siege.Ends),
    };

    static int Flag(bool isSet) => isSet ? 1 : 0;
}
