/*
 * Stores the guild wishes that a player sets for herself, turning the request's choices into the
 * masks and indices in which they are kept. The object stored is the same one that goes back in
 * the answer.
 */
using Duzoru.Net.Http.Guild;
using Server.Config;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.Halls;

/// What a coach decides for herself, with a guild or without.
static class PersonalCall
{
    [Answers(GuildSettingsApi.SetGuildUserConfigUrl, Changes = true)]
    static SetGuildUserConfigRes Set(Call call, SetGuildUserConfigReq wish)
    {
        var locks = new Locks(SET_GUILD_USER_CONFIG_FAILED_GVG_MAIN_MATCHING, SET_GUILD_USER_CONFIG_FAILED_GVG_ACTIVE);
        // Stands before the first write, so that a refusal leaves the old wishes in place.
        call.RefuseInLockedHours(locks, new Guilds(call).Own);
        var wishes = call.Player.Get<GuildWishes>().Value = new()
        {
            rearguardGvgTimeType = Masks.OfSlots(wish.rearguardGvgTimeType),
            invitationGvgJoinType = Masks.IndexInto(GameRules.Guild.invitationGvgJoinType, wish.invitationGvgJoinType),
            invitationGuildRankType = Masks.IndexInto(GameRules.Guild.invitationGuildRankType, wish.invitationGuildRankType),
            invitationActionType = Masks.OfActions(wish.invitationActionType),
            isInvitationSearch = wish.isInvitationSearch,
        };
        call.User.isFrontRowChange = wish.isFrontRowChange;
        // Must follow the writes: ScoutsVisit.Expect reads the new wishes, so switching the
        // invitation search on can appoint a scout at once.
        Neighbours.Notice(call);
        return new() { success = true, message = "設定を変更しました", myGuildUserConfigData = wishes, userData = call.User };
    }
}
