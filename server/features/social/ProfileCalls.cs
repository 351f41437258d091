/*
 * Builds the profile of one coach or of several, for players and fellows alike. Both calls turn
 * ids into coaches and pass them to Describe, which joins the coach's own data with her ties to
 * the caller, seen from either side.
 */
using Duzoru.Data.Guild;
using Duzoru.Data.User;
using Server.Decks;
using Server.Halls;
using Server.Rings;
using Server.User;

namespace Server.Social;

/// What anybody may know of a coach, player or fellow.
static class ProfileCalls
{
    const int MostAtOnce = 50;

    sealed record One(int TargetUserId);
    sealed record Several(int[] TargetUserId);

    [Answers("/api/profile/get_target_profile_data")]
    static object Profile(Call call, One wanted) => Describe(call, call.Coach(wanted.TargetUserId));

    [Answers("/api/profile/get_all_target_profile_data")]
    static object Profiles(Call call, Several wanted) =>
        new { profileData = Require.Different(wanted.TargetUserId, 0, MostAtOnce).Select(id => Describe(call, call.Coach(id))).ToArray() };

    static object Describe(Call call, Coach coach)
    {
        var (relations, deck) = (new Relations(call), coach.Deck.Describe());
        (deck.userId, deck.isGvg) = (coach.Id, true);
        // A player's name changes come from her stored log, while EarlierNames makes up a fellow's
        // from her id: 13 ends in 3 and gets one change, 14 gets an empty list. isGuildInvitation
        // speaks of the caller, not of the coach shown, and is false when the caller has no guild,
        // since null matches neither role.
        return new
        {
            userData = coach.User,
            guildData = coach.Guild?.Describe(call),
            jobData = coach.WornRing(call),
            jobBonus = coach.RingBonus(call),
            deckData = deck,
            relationshipData = relations.Describe(coach),
            targetRelationshipData = relations.DescribeTo(coach),
            userNameChangeLogList = coach.Fellow == null ? call.As(coach.Id).Player.Get<NameChanges>().Log : EarlierNames(coach),
            isGuildInvitation = new Guilds(call).Own?.Member(call.UserId)?.Role is GuildRoleMstEnum.Master or GuildRoleMstEnum.SubMaster,
        };
    }

    /// One fellow in ten began under the name that every newcomer has.
    static List<UserNameChangeLogRecord> EarlierNames(Coach fellow) => fellow.Id % 10 != 3 ? [] :
    [
        new() { userNameChangeLogId = 1, fromName = "コーチ", toName = fellow.Name,
            createdTime = new DateTime(2024, 4, 1).AddDays(fellow.Id) },
    ];
}
