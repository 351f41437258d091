/*
 * Gives the guild tests their calls, their view of the server's state and their way to let time
 * pass. Code, Ok and Found all go through Ask, which sends the request as the visitor and then
 * checks every guild, so a broken rule shows in the very test whose request broke it. Own,
 * Applications and Invitations are read anew at each use; a value kept in a variable doesn't
 * follow later changes.
 */
using System.Text.Json.Nodes;
using Duzoru.Data.Guild;
using Server;
using Server.Halls;

namespace Tests;

/// The town, seen from a guild's door. After every call nobody is in two guilds, and no guild is overfull or without its master.
public abstract class InGuilds : InTown
{
    protected static readonly int[] NoonAndNine = [1, 4], MorningAndEvening = [0, 2];

    /// <summary>
    /// Null while the player has no guild, in spite of the !, so a test that expects none has to
    /// ask in another way.
    /// </summary>
    private protected Guild Own => Do(call => new Guilds(call).Own)!;
    private protected List<Knock> Applications => Do(call => Doorstep.Of(call).Applications.ToList());
    private protected List<Knock> Invitations => Do(call => Doorstep.Of(call).Invitations.ToList());

    /// 0 for a success.
    protected async Task<int> Code(string path, object? request = null) => (await Ask(path, request)).Code;

    protected async Task<JsonNode> Ok(string path, object? request = null)
    {
        var reply = await Ask(path, request);
        Assert.True(reply.Code == 0, $"{path}: {reply.Error}");
        return reply.Payload!;
    }

    protected async Task<int[]> Found(string path, object? request = null) =>
        [.. (await Ok(path, request))["guildDataList"]!.AsArray().Select(guild => (int)guild!["guildDataId"]!)];

    protected void Pass(TimeSpan time)
    {
        // The clock has to move first, since KeepDue does what is due by the new time. Advancing
        // the clock alone would leave the coaches' answers undone.
        Clock.Advance(time);
        Server.Secretary.KeepDue();
    }

    /// <summary>
    /// Returns the same person until her role or membership changes, and throws if nobody else has
    /// that role.
    /// </summary>
    protected int Mate(GuildRoleMstEnum role = GuildRoleMstEnum.None) =>
        Own.Members.First(member => member.Role == role && member.UserId != Visitor.UserId).UserId;

    /// A fellow without a guild, who has nothing to do with any yet.
    private protected int Stranger(Temper temper) => Do(call => call.Fellows.First(coach => coach.Guild == null
        && coach.Fellow!.Temper == temper && !Doorstep.Of(call).Applications.Concat(Doorstep.Of(call).Invitations)
            .Any(knock => knock.UserId == coach.Id)).Id);

    /// <summary>
    /// Keeps the present name and description unless told otherwise, so that a test changes just
    /// what it is about.
    /// </summary>
    protected object Basics(int[] slots, string? name = null) =>
        new { guildName = name ?? Own.Name, guildDescription = Own.Description, gvgTimeType = slots };

    async Task<Visitor.Reply> Ask(string path, object? request)
    {
        var reply = await Visitor.Call("/api/guild/" + path, request);
        // Also runs after a refused request, which mustn't leave a half-made change behind.
        var all = Do(call => new Guilds(call).All.ToArray());
        Assert.Distinct(all.SelectMany(guild => guild.Members).Select(member => member.UserId));
        Assert.All(all, guild => Assert.Single(guild.Members, member => member.Role == GuildRoleMstEnum.Master));
        Assert.All(all, guild => Assert.InRange(guild.Members.Count, 1, Guild.MostMembers));
        return reply;
    }
}
