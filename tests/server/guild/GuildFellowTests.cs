/*
 * Follows the simulated coaches of the town as time passes: who takes the player in, who accepts
 * her invitations and who applies to her guild. Each test enters as one kind of account and acts
 * through Ok or Code. Then time goes on, either in small steps with Pass, which also runs the work
 * that has fallen due, or in one leap with Restart. What came of it is read from the server's own
 * state through Own, Applications and Invitations.
 */
using Server;

namespace Tests;

public sealed class GuildFellowTests : InGuilds
{
    static TimeSpan Minutes(double minutes) => TimeSpan.FromMinutes(minutes);

    [Fact]
    public async Task A_fellow_approves_the_latest_application_once_the_battle_is_over()
    {
        await Enter(AccountKind.Regular);
        await Restart(Wednesday.Date.AddHours(19).AddMinutes(45));
        await Ok("guild_join_request", new { guildDataId = 16 });
        await Ok("guild_join_request", new { guildDataId = 17 });
        // The second application replaces the first: of 16 and 17 only the later one is still
        // listed.
        Assert.Equal(17, Assert.Single(await Found("user_join_request_list")));

        // From 19:45 these 24 minutes lead to 20:09, when she must still be without a guild. One
        // minute more makes 20:10, and she must be in. An answer that comes early fails the first
        // check, a late one the second.
        Pass(Minutes(24));
        Assert.Null(Do(call => call.Me.Guild));
        Pass(Minutes(1));
        Assert.Equal(17, Own.Id);
        Assert.Empty(Invitations);
    }

    [Fact]
    public async Task Only_a_fellow_who_is_free_and_not_silent_accepts_an_invitation()
    {
        await Enter(AccountKind.Leader);
        var taken = Do(call => new Guilds(call).Find(19)!.Members[^1].UserId);
        int[] invited = [Stranger(Temper.Steady), Stranger(Temper.Silent), taken];
        foreach (var invitationUserId in invited) await Ok("guild_invitation_request", new { invitationUserId });
        // The first invitation to a coach who belongs to guild 19 went through, but asking the
        // same coach again is refused.
        Assert.NotEqual(0, await Code("guild_invitation_request", new { invitationUserId = taken }));

        Pass(Minutes(10));
        Assert.Equal([true, false, false], invited.Select(id => Own.Member(id) != null));
        // The two who didn't join leave no open invitation behind either.
        Assert.DoesNotContain(Invitations, knock => invited.Contains(knock.UserId));
    }

    [Fact]
    public async Task Applicants_come_at_their_pace_and_one_who_was_rejected_stays_away()
    {
        await Enter(AccountKind.Regular);
        await Ok("create_guild", new { guildName = "こもれび", guildDescription = "どうぞ" });
        Pass(Minutes(2));
        var first = Assert.Single(Applications).UserId;
        await Ok("guild_join_request_deny", new { denyUserId = first });
        // 31 minutes after the founding nobody new has come, so a denial doesn't bring the next
        // applicant at once.
        Pass(Minutes(29));
        Assert.Empty(Applications);

        await Restart(Wednesday.AddDays(3));
        Assert.Equal(5, Applications.Count);
        Assert.DoesNotContain(Applications, knock => knock.UserId == first);
        await Ok("set_recruit_settings", new { isRecruit = true, isAutoAccept = true, subscriptionComment = "どなたでも" });
        await Ok("guild_join_request_deny", new { denyUserId = Applications[0].UserId });
        // After the denial four of the five are still waiting, yet two minutes later the guild has
        // just two members, the founder and one coach. Automatic acceptance doesn't let in the
        // whole queue.
        Pass(Minutes(2));
        Assert.Equal(2, Own.Members.Count);

        var expelled = Mate();
        await Ok("guild_member_remove", new { guildDataId = Own.Id, removeUserId = expelled });
        // The guild still accepts automatically during these two days, so an expelled coach who
        // applied again could be found among the members.
        await Restart(Wednesday.AddDays(5));
        Assert.Null(Own.Member(expelled));
    }

    [Fact]
    public async Task Only_whom_the_guild_seeks_applies_to_it()
    {
        const int healing = 2, twiceADay = 2;
        await Enter(AccountKind.Regular);
        await Ok("create_guild", new { guildName = "こもれび", guildDescription = "どうぞ" });
        await Ok("set_recruit_settings", new
        {
            isRecruit = true, subscriptionComment = "回復役を探しています", subscriptionActionType = new[] { healing },
            subscriptionGvgJoinType = twiceADay,
        });
        await Restart(Wednesday.AddDays(1));
        Assert.NotEmpty(Applications);
        // The wish for twiceADay is checked through the temper: whoever applies must be Eager,
        // besides having the role asked for.
        Assert.All(Applications, knock => Assert.Equal((healing, Temper.Eager),
            Do(call => (call.Coach(knock.UserId).Fellow!.Row.JobRoleType, call.Coach(knock.UserId).Fellow!.Temper))));
    }

    [Fact]
    public async Task Up_to_three_guilds_that_fit_her_wishes_invite_a_player_without_one()
    {
        await Enter();
        await Ok("set_guild_user_config", new { isInvitationSearch = true, invitationGvgJoinType = 1, invitationGuildRankType = 3 });
        Pass(TimeSpan.FromHours(6));
        Assert.Single(Invitations);

        await Restart(Wednesday.AddDays(5));
        var hosts = Do(call => Invitations.ConvertAll(knock => new Guilds(call).Find(knock.GuildId)!));
        Assert.Equal(3, hosts.Count);
        Assert.All(hosts, host => Assert.True(host is { JoinType: 1, Rank: >= 2 }));
    }
}
