/*
 * Checks the mapping between a team burst symbol and its pair of attribute and team, in both
 * directions and for pairs that have no symbol.
 */
using Duzoru.Config.QuestBattle;
using Duzoru.Model.QiraMember;
using static Duzoru.Config.Battle.BattleConfig;
using static Duzoru.View.QuestBattle.QuestBattleTeamBurstViewUtil;

namespace Tests.Features.Quest.Battle;

public sealed class TeamBurstSymbolTests
{
    [Fact]
    public void Every_symbol_is_the_attribute_and_team_that_it_is_named_after() => Assert.All(Enum.GetValues<TeamBurstSymbolId>(), symbol =>
    {
        var (attribute, team) = (GetAttributeFromSymbolId((int)symbol), GetTeamIdFromSymbolId((int)symbol));
        // The enum names serve as the expected values, so a new symbol is covered as soon as it is
        // declared, provided its name is attribute followed by team.
        Assert.Equal($"{symbol}", $"{attribute}{team}");
        Assert.Equal(symbol, GetTeamBurstSymbolId(attribute, team));
    });

    [Theory]
    [InlineData(AttributeType.Void, 1), InlineData(AttributeType.Fire, 0), InlineData(AttributeType.Wind, 6)]
    public void There_is_none_without_an_attribute_or_a_single_team(AttributeType attribute, int team) =>
        Assert.Throws<ArgumentOutOfRangeException>(() => GetTeamBurstSymbolId(attribute, (QiraTeamId)team));
}
