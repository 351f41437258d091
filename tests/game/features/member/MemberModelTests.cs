/*
 * Checks three small calculations of the member and award models: how a rank is worded, how full a
 * gauge is, and which teams a member belongs to. They need no world, as the results come straight
 * from the values passed in.
 */
using Duzoru.Model.OrvendAward;
using Duzoru.Model.QiraMember;
using Duzoru.View.OrvendAward;

namespace Tests.Members;

public sealed class MemberModelTests
{
    /// <summary>
    /// Rank 11 of 1000 is 1.1 percent and becomes 2, while an exact 30 stays 30.
    /// </summary>
    [Theory]
    [InlineData(10, 5000, "<color=#f32570>10</color><size=24>位</size>")]
    [InlineData(11, 1000, "<size=24>上位</size>2<size=24>%</size>")]
    [InlineData(300, 1000, "<size=24>上位</size>30<size=24>%</size>")]
    [InlineData(241, 241, "<size=24>上位</size>100<size=24>%</size>")]
    public void Below_the_first_ten_a_rank_is_a_share_rounded_up(int rank, int of, string words) =>
        Assert.Equal(words, OrvendAwardRankGraph.Words(rank, of));

    [Fact]
    public void A_gauge_without_length_is_empty() => Assert.Equal(0, new OrvendTopModel(new() { viewPoint = 5 }).ViewPointRate);

    /// <summary>
    /// Positions stand for Rowan, Cedar, Linden, Maple and Willow. 45 and 54 both mean Maple and
    /// Willow, whereas 11 and 61 match no team.
    /// </summary>
    [Theory]
    [InlineData(3, "..x..")]
    [InlineData(45, "...xx")]
    [InlineData(54, "...xx")]
    [InlineData(11, ".....")]
    [InlineData(61, ".....")]
    public void A_member_of_two_teams_belongs_to_both(int teamId, string teams)
    {
        var her = new QiraMemberMstModel(new() { teamId = teamId });
        bool[] answers = [her.IsTeamRowan(), her.IsTeamCedar(), her.IsTeamLinden(), her.IsTeamMaple(), her.IsTeamWillow()];
        Assert.Equal(teams, string.Concat(answers.Select(static isIn => isIn ? 'x' : '.')));
    }
}
