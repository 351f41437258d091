/*
 * Presents the team burst of the battle: who joined, which phase it is in and which effects are in
 * force. FindCurrent takes the value from QuestBattleDataManager and the factory wraps it in a new
 * model, whose properties read through to that value. The phase comes from PrepareStatus and the
 * running effects from the Effect list, two separate sources, so an effect can be in force
 * whatever the phase. The start and end times take no part in these tests.
 */
using Duzoru.Config.QuestBattle;
using Duzoru.Data.QuestBattle;
using Zephan;

namespace Duzoru.Model.QuestBattle;

/// <summary>The coaches' burst, from the first symbol until its effects have lapsed.</summary>
public sealed class QuestBattleTeamBurstModel(QuestBattleSituationTeamBurstValue value)
{
    public int GuildDataId => value.guildDataId;

    // 0 in a place that nobody has taken
    public int Player1UserId => value.player1UserId;
    public int Player2UserId => value.player2UserId;
    public int Player3UserId => value.player3UserId;
    public int Player4UserId => value.player4UserId;
    public int Player5UserId => value.player5UserId;
    [Spare] public int Player1SelectSymbolId => value.player1SelectSymbolId;
    [Spare] public int Player2SelectSymbolId => value.player2SelectSymbolId;
    [Spare] public int Player3SelectSymbolId => value.player3SelectSymbolId;
    [Spare] public int Player4SelectSymbolId => value.player4SelectSymbolId;
    [Spare] public int Player5SelectSymbolId => value.player5SelectSymbolId;

    [Spare] public int MainEffectMstId => value.mainEffectMstId;
    [Spare] public int Sub1EffectMstId => value.sub1EffectMstId;
    [Spare] public int Sub2EffectMstId => value.sub2EffectMstId;
    [Spare] public int MainEffectLevel => value.mainEffectLevel;
    [Spare] public int Sub1EffectLevel => value.sub1EffectLevel;
    [Spare] public int Sub2EffectLevel => value.sub2EffectLevel;
    /// <summary>
    /// The three effect types are plain casts of the pushed numbers, with no check that the enum
    /// names them.
    /// </summary>
    [Spare] public TeamBurstEffectType MainEffectType => (TeamBurstEffectType)value.mainEffectType;
    [Spare] public TeamBurstEffectType Sub1EffectType => (TeamBurstEffectType)value.sub1EffectType;
    [Spare] public TeamBurstEffectType Sub2EffectType => (TeamBurstEffectType)value.sub2EffectType;
    [Spare] public int MainEffectDuration => value.mainEffectDuration;
    [Spare] public int Sub1EffectDuration => value.sub1EffectDuration;
    [Spare] public int Sub2EffectDuration => value.sub2EffectDuration;

    /// <summary>
    /// 0 while no burst is on, 1 while players may join, 2 while it is carried out.
    /// </summary>
    public int PrepareStatus => value.prepareStatus;
    [Spare] public DateTime PrepareStartTime => value.prepareStartTime;
    [Spare] public DateTime PrepareEndTime => value.prepareEndTime;
    public DateTime StartTime => value.startTime;
    public DateTime EndTime => value.endTime;

    /// <summary>The effects in force.</summary>
    public TeamBurstDataEffectType[] Effect => value.effect ?? [];

    /// <summary>
    /// Any status but 0 counts, so this is also true for a number that neither of the next two
    /// tests knows.
    /// </summary>
    public bool IsPlayTeamBurstSequence => PrepareStatus != 0;
    public bool IsTeamBurstWaitingJoin => PrepareStatus == 1;
    public bool IsTeamBurstExecute => PrepareStatus == 2;
    public bool IsPlayEnemyStop => IsInForce(TeamBurstEffectType.EnemyStop);
    public bool IsPlayAttackSpeedUp => IsInForce(TeamBurstEffectType.AttackSpeedUp);
    public bool IsPlaySpRecoverySpeedUp => IsInForce(TeamBurstEffectType.SpRecoverySpeedUp);

    /// <summary>
    /// A new list of five on each call, with the zeros of free places left in; its Count is not the
    /// number of players who joined.
    /// </summary>
    public List<int> JoinPlayerUserIdList => [Player1UserId, Player2UserId, Player3UserId, Player4UserId, Player5UserId];

    /// <summary>
    /// An own id of 0 must be ruled out first, because it would match a free place: with places 7,
    /// 0, 0, 0, 0 the list contains 0 although that user has not joined.
    /// </summary>
    public bool isOwnTeamBurstJoined =>
        QuestBattleDataManager.Instance.OwnUserId is not 0 and var own && JoinPlayerUserIdList.Contains(own);

    /// <summary>
    /// A null entry compares as unequal and is passed over, and an empty list gives false.
    /// </summary>
    public bool IsInForce(TeamBurstEffectType type) => Array.Exists(Effect, effect => effect?.type == (int)type);
}

public sealed class QuestBattleTeamBurstModelFactory : ZephanSingleton<QuestBattleTeamBurstModelFactory>
{
    public QuestBattleTeamBurstModel Create(QuestBattleSituationTeamBurstValue value) => new(value);
}

public sealed class QuestBattleTeamBurstModelRepository : ZephanSingleton<QuestBattleTeamBurstModelRepository>
{
    public QuestBattleTeamBurstModel FindCurrent() =>
        QuestBattleTeamBurstModelFactory.Instance.Create(QuestBattleDataManager.Instance.QuestBattleTeamBurst);
}
