/*
 * Converts between a symbol's number and its attribute and team, by (attribute - 1) * 5 + team,
 * which gives 1 to 15.
 */
using Duzoru.Config.QuestBattle;
using Duzoru.Model.QiraMember;
using static Duzoru.Config.Battle.BattleConfig;

namespace Duzoru.View.QuestBattle;

/// <summary>A symbol is an attribute and a team in one number: five of fire, five of water, five of wind.</summary>
public static class QuestBattleTeamBurstViewUtil
{
    public const int teamBurstJoinPlayerMaxCount = 5;
    const int Teams = 5;

    public static TeamBurstSymbolId GetTeamBurstSymbolId(AttributeType attribute, QiraTeamId teamId)
    {
        if (attribute is < AttributeType.Fire or > AttributeType.Wind) throw new ArgumentOutOfRangeException(nameof(attribute));
        if ((int)teamId is < 1 or > Teams) throw new ArgumentOutOfRangeException(nameof(teamId));
        // Water is 2, so water with team 3 gives 1 * 5 + 3 = 8.
        return (TeamBurstSymbolId)(((int)attribute - 1) * Teams + (int)teamId);
    }

    /// <summary>
    /// Takes any number: below 1 counts as fire, above 15 as wind.
    /// </summary>
    public static AttributeType GetAttributeFromSymbolId(int symbolId) =>
        symbolId <= Teams ? AttributeType.Fire : symbolId <= 2 * Teams ? AttributeType.Water : AttributeType.Wind;

    /// <summary>
    /// 8 leaves 3, which is the team. 10 leaves 0, which stands for the fifth team.
    /// </summary>
    public static QiraTeamId GetTeamIdFromSymbolId(int symbolId) => (QiraTeamId)(symbolId % Teams is var team and not 0 ? team : Teams);
}
