/*
 * Turns the running state of one battle into the records sent to the client. Situation is the
 * root: it joins the quest's own state with a record for each side, each fighter and the team
 * burst, and calls Side, Standing and TeamBurst for them. These builders only read the battle, so
 * two calls with the same battle state and the same `now` tell the same. ComboRate and Levels are
 * static and take the battle as an argument, so they can be asked without a view.
 */
using Duzoru.Config.QuestBattle;
using Duzoru.Data.Mst;
using Duzoru.Data.QuestBattle;
using Server.Battles;

namespace Server.QuestBattle;

/// A battle as the schedule push tells it every second. `get_info` tells the same and what never changes.
sealed partial class BattleView(Battle battle, Master master, DateTime now)
{
    static readonly SideType[] Sides = [SideType.Lhs, SideType.Rhs];

    /// A lesson's clock stands until the player may act.
    DateTime Clock => battle.Outset.Lesson > 0 ? battle.Outset.Began.AddSeconds(battle.Fought) : now;

    /// <summary>
    /// The party comes first, then the shadows, and the member list of Situation keeps that order.
    /// </summary>
    IEnumerable<Fighter> Fighters => battle.Party.Concat<Fighter>(battle.Shadows);
    /// <summary>
    /// One rare shadow is enough to mark the whole battle; with no shadows it is 0.
    /// </summary>
    int IsRare => battle.Shadows.Exists(shadow => Row(shadow).isRare > 0) ? 1 : 0;
    /// <summary>
    /// ComboBreaks and Fought count on the same scale of fought seconds, so their difference is the
    /// time left. With Fought 40 and ComboBreaks 45 the combo resets 5 seconds after Clock; without
    /// a combo the time is Clock itself.
    /// </summary>
    DateTime ComboResetTime => Clock.AddSeconds(battle.Combo > 0 ? battle.ComboBreaks - battle.Fought : 0);

    /// In percent more damage.
    public static int ComboRate(Battle battle) => battle.Combo / 2;

    /// With what a burst's effects add.
    public static (int Attack, int Defence) Levels(Battle battle, Fighter fighter)
    {
        var lift = fighter is Singer && battle.Effects.Contains(TeamBurstEffectType.AttackDefenceBuff) ? 2 : 0;
        var crack = fighter is Shadow && battle.Effects.Contains(TeamBurstEffectType.DefenceDebuff) ? 3 : 0;
        // The effects are added before Limited, so the limit holds for the sum. A standing shadow
        // with defence level 1 under DefenceDebuff gets Limited(1 + 0 - 3), that is Limited(-2). A
        // fighter who no longer stands shows 0 for both, whatever levels are still stored.
        return fighter.Stands
            ? (Fighter.Limited(fighter.AttackLevel + lift), Fighter.Limited(fighter.DefenceLevel + lift - crack))
            : (0, 0);
    }

    public QuestBattleSituationHistoryInfluenceData Situation() => new()
    {
        questHistoryId = battle.LastHistoryId,
        questData = new()
        {
            currentWaveNum = battle.Wave,
            currentQuestWaveMstId = battle.WaveId,
            isRare = IsRare,
            battleStatus = (int)battle.Status,
            teamBurstGauge = battle.Gauge,
            result = (int)battle.Result,
        },
        general = new() { time = Clock },
        guild = [.. Sides.Select(Side)],
        member = [.. Fighters.Select(Standing)],
        teamBurst = TeamBurst(),
    };

    /// <summary>
    /// The combo belongs to the left side alone, so the right side gets zeros for count, rate and
    /// hitter, while both sides carry the same two times.
    /// </summary>
    QuestBattleSituationGuildData Side(SideType side) => new()
    {
        guildDataId = (int)side,
        side = (int)side,
        comboCount = side == SideType.Lhs ? battle.Combo : 0,
        comboRate = side == SideType.Lhs ? ComboRate(battle) : 0,
        comboCurrentUserId = side == SideType.Lhs ? battle.LastHitter : 0,
        comboResetTime = ComboResetTime,
        comboQiraEndTime = battle.Outset.Began,
    };

    QuestBattleSituationGuildMemberData Standing(Fighter fighter)
    {
        var (singer, levels) = (fighter as Singer, Levels(battle, fighter));
        // A shadow is no Singer, so `singer` is null and its SP and target ranks fall to 0. isAi
        // is wider than isAuto: a helper who isn't on auto has isAi 1 and isAuto 0.
        return new()
        {
            userId = fighter.Id,
            guildDataId = Act.SideOf(fighter),
            hp = fighter.Hp,
            maxHp = fighter.MaxHp,
            questSp = singer?.Sp ?? 0,
            questSpMax = singer == null ? 0 : Singer.MostSp,
            isAi = singer is null or { IsAuto: true } or { Presence: Presence.Helper } ? 1 : 0,
            isAuto = singer is { IsAuto: true } ? 1 : 0,
            attackEffectLevel = levels.Attack,
            defenceEffectLevel = levels.Defence,
            enemyTargetMemberRank = singer?.EnemyTarget ?? 0,
            ownTargetMemberRank = singer?.OwnTarget ?? 0,
        };
    }

    QuestBattleSituationTeamBurstData TeamBurst()
    {
        var burst = battle.Burst;
        // `sung` is null both without a burst and while one still gathers; only `burst` tells
        // these apart. Without a burst the times start from the battle's beginning, so the time
        // fields are never left unset.
        var (began, sung) = (burst?.Began ?? battle.Outset.Began, burst?.Sung);
        var (first, second) = (Effect(0), Effect(1));
        // prepareStatus goes from 0 (no burst) to 1 (gathering) to 2 (sung). Until the song,
        // startTime equals prepareStartTime; after it, startTime and endTime are counted from
        // Sung. The main effect's level is the number of voices, so three singers give level 3.
        return new()
        {
            guildDataId = (int)SideType.Lhs,
            player1UserId = Voice(0).SingerId,
            player2UserId = Voice(1).SingerId,
            player3UserId = Voice(2).SingerId,
            player4UserId = Voice(3).SingerId,
            player5UserId = Voice(4).SingerId,
            player1SelectSymbolId = Voice(0).Symbol.Id,
            player2SelectSymbolId = Voice(1).Symbol.Id,
            player3SelectSymbolId = Voice(2).Symbol.Id,
            player4SelectSymbolId = Voice(3).Symbol.Id,
            player5SelectSymbolId = Voice(4).Symbol.Id,
            mainEffectType = sung == null ? 0 : (int)TeamBurstEffectType.MainAttack,
            mainEffectLevel = sung == null ? 0 : burst!.Voices.Count,
            sub1EffectType = (int)first,
            sub2EffectType = (int)second,
            sub1EffectMstId = Referee.EffectId(first),
            sub2EffectMstId = Referee.EffectId(second),
            sub1EffectDuration = first == default ? 0 : Referee.EffectSeconds,
            sub2EffectDuration = second == default ? 0 : Referee.EffectSeconds,
            prepareStatus = burst == null ? 0 : sung == null ? 1 : 2,
            prepareStartTime = began,
            prepareEndTime = began + Referee.Gathering,
            startTime = sung ?? began,
            endTime = (sung ?? began) + Referee.Finale,
            effect = [.. battle.Effects.Select(effect => new TeamBurstDataEffectType { type = (int)effect })],
        };

        // An empty place yields singer 0 and the default symbol, so with three voices places 3 and
        // 4 are sent as zeros.
        Voice Voice(int place) => burst?.Voices.ElementAtOrDefault(place) ?? new(0, default);
        // A present burst shows its own effects, otherwise those in force in the battle. A missing
        // one becomes the enum's default, which gives type 0 and duration 0 above.
        TeamBurstEffectType Effect(int place) => (burst?.Effects ?? battle.Effects).ElementAtOrDefault(place);
    }

    QuestEnemyMstRecord Row(Shadow shadow) => master.Row<QuestEnemyMstRecord>(shadow.RowId);
}
