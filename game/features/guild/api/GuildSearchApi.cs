/*
 * Sends the searches for guilds through Post, so the answers go to the callback without a store
 * step. The two overloads of GuildSearch share one address and one request class and differ in
 * which properties they fill; the recommendations have an address of their own and take no
 * conditions.
 */
using Zephan.Http;
using static Duzoru.Net.Common.FeatureApi;

namespace Duzoru.Net.Http.Guild;

/// <summary>Finds guilds to join. Nothing of it is stored.</summary>
public static class GuildSearchApi
{
    public const string GuildSearchUrl = "/api/guild/guild_search";
    public const string GuildReccomendSearchUrl = "/api/guild/recommend_guild_search";

    /// <summary>
    /// Sends the name alone; the conditions keep their defaults of null and 0, not the -1 of the
    /// other overload.
    /// </summary>
    public static INubboAPI GuildSearch(string guildName, Action<GuildSearchRes>? callback, Errors? onError) =>
        Post(GuildSearchUrl, new GuildSearchReq { guildName = guildName }, callback, onError);

    /// <summary>Slots go by their place in the timetable; -1 for the others means any.</summary>
    public static INubboAPI GuildSearch(int[] gvgTimeType, int subscriptionStyleType, int subscriptionGvgJoinType, int favoriteQiraMember,
        Action<GuildSearchRes>? callback, Errors? onError) =>
        Post(GuildSearchUrl, new GuildSearchReq
        {
            gvgTimeType = gvgTimeType,
            subscriptionStyleType = subscriptionStyleType,
            subscriptionGvgJoinType = subscriptionGvgJoinType,
            favoriteQiraMember = favoriteQiraMember,
        }, callback, onError);

    /// <summary>
    /// Answers with the same class as GuildSearch, so one callback can serve both.
    /// </summary>
    public static INubboAPI GuildRecommendSearch(Action<GuildSearchRes>? callback, Errors? onError) =>
        Post(GuildReccomendSearchUrl, callback, onError);
}
