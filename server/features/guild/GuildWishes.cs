using Duzoru.Data.Guild;
using Server.Config;

namespace Server.Halls;

/// A coach's personal settings: when she wants the rear guard, and which guilds may invite her.
sealed class GuildWishes
{
    public GuildUserConfigValue Value { get; set; } = new() { isInvitationSearch = true };

    public static GuildUserConfigValue Of(Call call, Coach coach) => coach.Fellow is not { } fellow
        ? call.As(coach.Id).Player.Get<GuildWishes>().Value
        : new()
        {
            rearguardGvgTimeType = fellow.Row.RearGuard,
            invitationGvgJoinType = fellow.ByTemper(eager: GameRules.Guild.invitationGvgJoinType!.Length - 1, steady: 1, silent: 0),
            invitationActionType = 1 << fellow.Row.JobRoleType - 1,
            isInvitationSearch = true,
        };
}
