/*
 * Finds guilds for a coach and coaches for a guild. Search and Recommend start from Others, which
 * leaves out the caller's own guild, then filter, cut the list short and describe it with Show.
 * SearchCoaches goes the other way and first requires a master or sub-master. The limits come
 * before the describing, so no record is built for a result that isn't shown.
 */
using Duzoru.Net.Http.Guild;
using Server.Members;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.Halls;

/// Coaches look for guilds, and guilds for coaches.
static class GuildSearchCalls
{
    const int Any = -1, MostGuilds = 20, MostRecommended = 5, MostCoaches = 100;

    /// <summary>
    /// A name replaces the other criteria. Named doesn't look at IsRecruiting, so a guild that
    /// isn't recruiting can still be found by its name.
    /// </summary>
    [Answers(GuildSearchApi.GuildSearchUrl)]
    static GuildSearchRes Search(Call call, GuildSearchReq asked) =>
        Show(call, Others(call).Where(asked.guildName is { } name ? Named(name) : Fitting(call, asked)).Take(MostGuilds));

    [Answers(GuildSearchApi.GuildReccomendSearchUrl)]
    static GuildSearchRes Recommend(Call call)
    {
        var power = call.Me.User.currentTotalPower;
        return Show(call, Others(call).Where(guild => Entrance.Takes(guild, power))
            .OrderByDescending(guild => guild.IsAutoAccept)
            .ThenByDescending(guild => guild.FavoriteMember == call.User.favoriteQiraMember1)
            .ThenByDescending(guild => guild.Rank)
            .Take(MostRecommended));
    }

    /// Those without a guild come first: the others would decline.
    [Answers(GuildInvitationApi.GuildInvitationSearchUrl)]
    static GuildInvitationSearchRes SearchCoaches(Call call, GuildInvitationSearchReq asked)
    {
        var guild = call.ManagedGuild(GUILD_INVITATION_SEARCH_FAILED);
        var entrance = new Entrance(call);
        // The action list is read just for a search without a keyword, so a keyword search can't
        // be refused over it.
        var actions = asked.keyword == 0 ? Masks.OfActions(asked.invitationActionType) : 0;
        var found = call.Everybody.Where(coach => asked.keyword != 0 ? coach.PlayerId == asked.keyword : Suits(coach));
        // The sort has to come before Take, or the limit could cut off coaches without a guild in
        // favour of others.
        var shown = found.Where(coach => entrance.CanInvite(guild, coach)).OrderBy(coach => coach.Guild != null).Take(MostCoaches);
        return new() { invitationSearchList = [.. shown.Select(coach => coach.DescribeCandidate(call))] };

        bool Suits(Coach coach)
        {
            var wishes = GuildWishes.Of(call, coach);
            // One shared action is enough. Asking for actions 1 and 3 gives the mask 5: a wish of
            // 4 fits, as 5 & 4 is 4, and a wish of 2 doesn't. A mask of 0 filters nothing.
            return asked.invitationGvgJoinType == wishes.invitationGvgJoinType
                && (actions == 0 || (actions & wishes.invitationActionType) != 0);
        }
    }

    static IEnumerable<Guild> Others(Call call) => new Guilds(call).All.Where(guild => guild.Member(call.UserId) == null);

    static GuildSearchRes Show(Call call, IEnumerable<Guild> found) => new() { guildDataList = [.. found.Select(g => g.Describe(call))] };

    static Func<Guild, bool> Named(string name)
    {
        var part = TypedText.Fold(name).Trim();
        // An empty part is ruled out because Contains would find it in every name.
        return guild => part != "" && TypedText.Fold(guild.Name).Contains(part, StringComparison.Ordinal);
    }

    static Func<Guild, bool> Fitting(Call call, GuildSearchReq asked)
    {
        // A guild must have all the slots asked for. Slots 1 and 4 give 2 | 16 = 18: a guild with
        // 18 fits, one with 6 doesn't, as 6 & 18 is 2. No slots give 0, which fits any guild.
        var slots = Masks.OfSlots(asked.gvgTimeType);
        // The request holds a position in the caller's favourites and not a member's id. A
        // position outside the list gives the default value instead of throwing.
        var favorite = call.User.Favorites().ElementAtOrDefault(asked.favoriteQiraMember);
        return guild => guild.IsRecruiting && (guild.Slots & slots) == slots
            && (asked.subscriptionStyleType == Any || asked.subscriptionStyleType == guild.StyleType)
            && (asked.subscriptionGvgJoinType == Any || asked.subscriptionGvgJoinType == guild.JoinType)
            && (asked.favoriteQiraMember == Any || favorite == guild.FavoriteMember);
    }
}
