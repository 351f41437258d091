/*
 * Tests who may do what in a guild, and what founding, joining, handing over, leaving and
 * dissolving require. Most tests send requests through Code or Ok and look at the code or the
 * payload. Where the starting position can't be reached by a request, they change the server's
 * state directly with Do. Ask, beneath both helpers, checks all guilds after each request, so a
 * prepared state must keep exactly one master in each guild.
 */
using Duzoru.Data.Guild;
using Server;
using Server.Halls;
using static Duzoru.Net.Common.NetErrorCode;

namespace Tests;

public sealed class GuildRuleTests : InGuilds
{
    [Theory]
    [InlineData(GuildRoleMstEnum.Master)]
    [InlineData(GuildRoleMstEnum.SubMaster)]
    [InlineData(GuildRoleMstEnum.None)]
    [InlineData(null)]
    public async Task Each_call_is_for_its_roles(GuildRoleMstEnum? role)
    {
        await Enter(AccountKind.Leader);
        var (guild, me) = (Own, Visitor.UserId);
        // Taken once, before anything changes, so that each index stays the same person: 0 becomes
        // master in the player's place, 1 is removed, 2 becomes a deputy and 3 the heir.
        int[] plain = [.. guild.Members.Where(member => member.Role == GuildRoleMstEnum.None).Select(member => member.UserId)];
        var handed = guild.WithRole(plain[0], GuildRoleMstEnum.Master);
        // For any role but Master, plain[0] gets the mastership before the player gets her role
        // or, with null, drops out. Without the handover the guild would have no master, and the
        // check after the first request would fail.
        Do(call => new Guilds(call).Save(role == GuildRoleMstEnum.Master ? guild : role is { } her ? handed.WithRole(me, her)
            : handed.Without(me)));
        // The guild has to hold title 7 before it can be set; without this entry the call is
        // refused even for a master.
        Do(call => call.World.Shared<GuildHonours>().Places.Add(new() { guildDataId = guild.Id, guildTitleMstId = 7 }));

        (string Path, object? Request, bool ForMaster)[] calls =
        [
            ("guild_join_request_list", null, false),
            ("guild_invitation_list", null, false),
            ("guild_invitation_search", new { keyword = 0 }, false),
            ("guild_join_request_approval", new { joinUserId = Applications[0].UserId }, false),
            ("guild_join_request_deny", new { denyUserId = Applications[1].UserId }, false),
            ("guild_invitation_request", new { invitationUserId = Stranger(Temper.Steady) }, false),
            ("guild_invitation_cancel", new { cancelUserId = Invitations[0].UserId }, false),
            ("guild_member_remove", new { guildDataId = guild.Id, removeUserId = plain[1] }, false),
            ("set_basic_guild_data", new { guildName = "新しい名前", guildDescription = "どうぞ", gvgTimeType = MorningAndEvening }, false),
            ("set_recruit_settings", new { subscriptionComment = "募集中", subscriptionActionType = new[] { 1, 3 } }, false),
            ("set_gvg_push_call", new { gvgPushCallComment = "集合！" }, false),
            ("set_guild_tactics", new { tacticsDescription = "がんばる" }, false),
            ("set_favorite_member", new { favoriteQiraMember = 5 }, false),
            ("set_guild_title", new { guildTitleMstId = 7 }, false),
            ("set_guild_sub_master", new { guildSubMasterUserId = plain[2], isSetting = true }, true),
            ("guild_master_migration", new { migratedUserId = plain[3] }, true),
        ];
        // All requests were built before the first call, so Applications[0] and [1] are two
        // different coaches, although the approval takes the first away. The migration has to stay
        // last: it ends the mastership that the call before it needs.
        foreach (var (path, request, forMaster) in calls)
        {
            // && binds before ||, so a deputy may make every call but the last two, a plain member
            // or an outsider none.
            var may = role == GuildRoleMstEnum.Master || role == GuildRoleMstEnum.SubMaster && !forMaster;
            Assert.Equal((path, may), (path, await Code(path, request) == 0));
        }
    }

    [Fact]
    public async Task A_master_stays_until_she_hands_over_and_has_two_deputies_at_most()
    {
        await Enter(AccountKind.Leader);
        Assert.Equal(GUILD_LEAVE_FOR_GUILD_MASTER_FAILED, await Code("guild_leave"));
        Assert.Equal(GUILD_REMOVE_FAILED, await Code("guild_remove"));
        Assert.Equal(GUILD_JOIN_REQUEST_FOR_GUILD_MASTER_FAILED, await Code("guild_join_request", new { guildDataId = 19 }));
        Assert.Equal(GUILD_MEMBER_REMOVE_USER_TO_GUILD_MASTER,
            await Code("guild_member_remove", new { guildDataId = Own.Id, removeUserId = Visitor.UserId }));
        Assert.Equal(GUILD_TITLE_SET_FAILED, await Code("set_guild_title", new { guildTitleMstId = 7 }));
        await Ok("set_guild_sub_master", new { guildSubMasterUserId = Mate(), isSetting = true });
        // Mate() picks a member without a role, so this is somebody other than the deputy just
        // named. The refusal comes from the number of deputies, not from a repeated appointment.
        Assert.NotEqual(0, await Code("set_guild_sub_master", new { guildSubMasterUserId = Mate(), isSetting = true }));

        await Ok("guild_master_migration", new { migratedUserId = Mate() });
        // The new master is a coach, who needs time to work through the open applications. Pass
        // runs that work, and after eleven minutes the guild must be full.
        Pass(TimeSpan.FromMinutes(11));
        Assert.True(Own.IsFull, "the heir answers those who were waiting");
        // The same request now fails with the general code instead of the master's: she is a plain
        // member, but still in a guild. Once she has left, it succeeds and guild 19 has her at
        // once.
        Assert.Equal(GUILD_JOIN_REQUEST_FAILED, await Code("guild_join_request", new { guildDataId = 19 }));
        Assert.NotEqual(19, Own.Id);
        await Ok("guild_leave");
        await Ok("guild_join_request", new { guildDataId = 19 });
        Assert.Equal(19, Own.Id);
        // She was in another guild earlier that day, so this doesn't count as a first joining,
        // unlike the founding in the test below.
        Assert.False((bool)(await Ok("guild_data"))["guildOwnData"]!["isTodayFirstJoined"]!);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task An_approval_and_an_accepted_invitation_cannot_both_take_the_last_place(bool isApprovalFirst)
    {
        await Enter(AccountKind.Leader);
        // This leaves one place. The guild starts with 14 members, has 15 after this approval, and
        // whoever comes next is the sixteenth.
        await Ok("guild_join_request_approval", new { joinUserId = Applications[0].UserId });
        var invited = Stranger(Temper.Eager);
        await Ok("guild_invitation_request", new { invitationUserId = invited });
        // An eager coach accepts within twenty seconds, but not before the clock moves. Passing
        // the time here lets the invitation win, and skipping it lets the approval below win.
        if (!isApprovalFirst) Pass(TimeSpan.FromSeconds(20));

        var code = await Code("guild_join_request_approval", new { joinUserId = Applications[0].UserId });
        Pass(TimeSpan.FromSeconds(20));
        Assert.Equal(isApprovalFirst ? 0 : GUILD_JOIN_REQUEST_APPROVAL_FAILED_FOR_MAX_MEMBER, code);
        // Either way the guild ends with 16 members; just the person in the last place differs.
        Assert.Equal((16, !isApprovalFirst), (Own.Members.Count, Own.Member(invited) != null));
    }

    [Fact]
    public async Task A_guild_is_founded_with_sound_texts_and_keeps_its_name_when_dissolved()
    {
        await Enter(AccountKind.Regular);
        (string Name, string Comment, int Code)[] refused =
        [
            ("あ", "どうぞ", NOT_SET_GUILD_NAME_LENGTH), (new('あ', 11), "どうぞ", NOT_SET_GUILD_NAME_LENGTH),
            (" 　", "どうぞ", CREATE_GUILD_FAILED_IN_SPACE), ("馬<b>鹿", "どうぞ", COMMON_NGWORD),
            ("こもれび", "", NOT_SET_GUILD_DESCRIPTION_LENGTH), ("こもれび", new('あ', 51), NOT_SET_GUILD_DESCRIPTION_LENGTH),
        ];
        // The lengths lie just outside the limits: names of 1 and 11 characters, descriptions of 0
        // and 51. A name made of spaces, one half-width and one full-width, is long enough but has
        // a code of its own.
        foreach (var (guildName, guildDescription, code) in refused)
            Assert.Equal(code, await Code("create_guild", new { guildName, guildDescription }));

        // Leaves out full guilds, so that a refused application can't be put down to a lack of
        // room.
        int WithRoom(Func<Guild, Coach, bool> fits) =>
            Do(call => new Guilds(call).All.First(guild => !guild.IsFull && fits(guild, call.Me)).Id);
        // This guild is recruiting but asks for more power than she has; the other one below isn't
        // recruiting at all. Both end in the same code.
        var tooStrong = WithRoom(static (guild, me) => guild.IsRecruiting && Entrance.PowerAskedBy(guild) > me.User.currentTotalPower);
        foreach (var guildDataId in new[] { tooStrong, WithRoom(static (guild, _) => !guild.IsRecruiting) })
            Assert.Equal(GUILD_JOIN_REQUEST_FAILED, await Code("guild_join_request", new { guildDataId }));

        var id = (int)(await Ok("create_guild", new { guildName = "ひよこ組", guildDescription = "どうぞ" }))["guildDataId"]!;
        // Founding a guild leaves no invitation open at her door.
        Assert.Empty(Invitations);
        Assert.True((bool)(await Ok("guild_data"))["guildOwnData"]!["isTodayFirstJoined"]!);
        await Ok("guild_remove");
        Assert.Null((await Ok("guild_data"))["guildData"]);
        // A dissolved guild can't be asked for any more, but Find still returns it under its old
        // name.
        Assert.NotEqual(0, await Code("guild_data", new { guildDataId = id }));
        Assert.Equal("ひよこ組", Do(call => new Guilds(call).Find(id)!.Name));
    }

    [Fact]
    public async Task The_veterans_guild_has_members_of_every_kind_and_their_bonuses_add_up()
    {
        await EnterAt(Wednesday.AddDays(1), AccountKind.Veteran);
        // The clock moves without a request from her, so her time of login and the present differ
        // by an hour when the members are described.
        Clock.Advance(TimeSpan.FromHours(1));
        var members = Do(call => new Guilds(call).Own!.DescribeMembers(call));
        // DistinctBy on a yes-or-no key gives 2 just when both answers occur: some members have a
        // card bonus and some have none. The next line does the same for the rearguard's times.
        Assert.Equal(2, members.DistinctBy(member => member.gvgEventCardBonus > 0).Count());
        Assert.Equal(2, members.DistinctBy(member => member.guildUserConfigData!.rearguardGvgTimeType > 0).Count());
        Assert.Contains(members, member => member.userData!.lastAccessTime < Wednesday.AddMonths(-2));
        // the player is still here, however long ago she logged in
        var she = members.Single(member => member.userData!.userId == Visitor.UserId);
        Assert.Equal(Wednesday.AddDays(1).AddHours(1), she.userData!.lastAccessTime);
        var told = (float)(await Ok("guild_data"))["guildGvgEventCardBonusData"]!["bonus"]!;
        // Compared with a tolerance, because a sum of floats can differ slightly with the order
        // and precision of adding.
        Assert.Equal(members.Sum(member => member.gvgEventCardBonus), told, 0.001f);
    }

    [Fact]
    public async Task A_penalty_bars_writing_but_not_joining()
    {
        await Enter(AccountKind.Penalised);
        Assert.Equal(IS_PENALTY_TIME, await Code("create_guild", new { guildName = "こもれび", guildDescription = "どうぞ" }));
        // Under the same penalty that refused the founding, accepting an invitation and leaving
        // again both succeed.
        await Ok("guild_invitation_approval", new { guildDataId = Invitations[0].GuildId });
        await Ok("guild_leave");
    }

    [Fact]
    public async Task Searches_find_by_any_spelling_and_by_every_condition()
    {
        await Enter(AccountKind.Leader);
        // Half-width katakana, with the sound mark as a character of its own, must lead to guild
        // 19, and plain hiragana to guild 4. Assert.Single makes sure that the looser comparison
        // doesn't bring in others.
        Assert.Equal(19, Assert.Single(await Found("guild_search", new { guildName = "ﾋﾟｺ" })));
        Assert.Equal(4, Assert.Single(await Found("guild_search", new { guildName = "おーけすとら" })));
        // Her own guild isn't offered to her, even under its exact name.
        Assert.Empty(await Found("guild_search", new { guildName = Own.Name }));

        // Empty slots and -1 leave a condition out, so each search below tests one condition
        // alone.
        Task<int[]> By(int[]? slots = null, int style = -1, int join = -1) => Found("guild_search",
            new { gvgTimeType = slots ?? [], subscriptionStyleType = style, subscriptionGvgJoinType = join, favoriteQiraMember = -1 });
        // Gives each pair of the six slots once, with b below a: [0, 1], [0, 2], [1, 2] and so on
        // to [4, 5], 15 in all. There must be a guild for every one.
        foreach (var pair in from a in Enumerable.Range(0, 6) from b in Enumerable.Range(0, a) select new[] { b, a })
            Assert.NotEmpty(await By(pair));
        for (var style = 0; style < 4; style++) Assert.NotEmpty(await By(style: style));
        for (var join = 0; join < 3; join++) Assert.NotEmpty(await By(join: join));
        // Guild 4 was found by its name above, but a search without conditions leaves it out.
        Assert.DoesNotContain(4, await By());

        async Task<int> Coaches(object request) => (await Ok("guild_invitation_search", request))["invitationSearchList"]!.AsArray().Count;
        Assert.InRange(await Coaches(new { keyword = 0 }), 41, 100);
        var found = await Ok("guild_invitation_search", new { keyword = 0, invitationGvgJoinType = 2 });
        Assert.All(found["invitationSearchList"]!.AsArray(),
            coach => Assert.Equal(2, (int)coach!["guildUserConfigData"]!["invitationGvgJoinType"]!));
        // A keyword other than 0 is a user's id. It finds a coach who is free, but neither a
        // member of her own guild nor somebody whose invitation is still open.
        Assert.Equal(1, await Coaches(new { keyword = Stranger(Temper.Eager) }));
        Assert.Equal(0, await Coaches(new { keyword = Mate() }));
        Assert.Equal(0, await Coaches(new { keyword = Invitations[0].UserId }));
    }
}
