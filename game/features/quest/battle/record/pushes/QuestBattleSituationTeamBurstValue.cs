/*
 * Holds the state of a team burst as one flat stored value, which LoadSituation fills from a
 * pushed situation. Players and effects are not lists but numbered properties, so whoever reads
 * them has to match the numbers by hand.
 */
using LumoCommon.Core.Local;
using Zephan.Records;

namespace Duzoru.Data.QuestBattle;

[Dump]
public class QuestBattleSituationTeamBurstValue : StoredValueBase
{
    public int guildDataId { get; set; }
    public int player1UserId { get; set; }
    public int player2UserId { get; set; }
    public int player3UserId { get; set; }
    public int player4UserId { get; set; }
    public int player5UserId { get; set; }
    /// <summary>
    /// The number ties a symbol to its player: player3SelectSymbolId is the pick of player3UserId.
    /// </summary>
    public int player1SelectSymbolId { get; set; }
    public int player2SelectSymbolId { get; set; }
    public int player3SelectSymbolId { get; set; }
    public int player4SelectSymbolId { get; set; }
    public int player5SelectSymbolId { get; set; }
    /// <summary>
    /// An effect is spread over four groups by its prefix: sub1EffectMstId goes with
    /// sub1EffectLevel, sub1EffectType and sub1EffectDuration.
    /// </summary>
    public int mainEffectMstId { get; set; }
    public int sub1EffectMstId { get; set; }
    public int sub2EffectMstId { get; set; }
    public int mainEffectLevel { get; set; }
    public int sub1EffectLevel { get; set; }
    public int sub2EffectLevel { get; set; }
    public int mainEffectType { get; set; }
    public int sub1EffectType { get; set; }
    public int sub2EffectType { get; set; }
    public int mainEffectDuration { get; set; }
    public int sub1EffectDuration { get; set; }
    public int sub2EffectDuration { get; set; }
    public int prepareStatus { get; set; } // first everybody picks a symbol, then the burst runs
    public DateTime prepareStartTime { get; set; }
    public DateTime prepareEndTime { get; set; }
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
    public TeamBurstDataEffectType[]? effect { get; set; }

    /// <summary>
    /// A null situation is passed on as it is, so TakeAll decides what becomes of the old values.
    /// </summary>
    public void LoadSituation(QuestBattleSituationTeamBurstData? situation) => this.TakeAll(situation);
}

public class TeamBurstDataEffectType
{
    public int type { get; set; }
}
