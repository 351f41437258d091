using Duzoru.Config.Guild;
using Duzoru.Data.Guild;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.Halls;

/// The guild that a call is about, if the caller may do that to it.
static class GuildRights
{
    extension(Call call)
    {
        public Guild NamedGuild(int id, int code = GUILD_USER_DATA_GET_FAILED)
        {
            var guild = new Guilds(call).Find(id).OrRefuse("ギルドが見つかりません", code);
            Require.That(!guild.IsDissolved, GuildConfig.DissolutionTargetGuild, code);
            return guild;
        }

        public Guild OwnGuild(int code) => new Guilds(call).Own.OrRefuse("ギルドに所属していません", code);

        /// The caller's, as its master or one of its sub-masters.
        public Guild ManagedGuild(int code)
        {
            var guild = call.OwnGuild(code);
            Require.That(guild.Member(call.UserId)!.Role != GuildRoleMstEnum.None, "ギルドマスターかサブマスターだけができます", NOT_GUILD_MASTER_ROLE);
            return guild;
        }

        public Guild MasteredGuild(int code)
        {
            var guild = call.OwnGuild(code);
            Require.That(guild.MasterId == call.UserId, "ギルドマスターだけができます", NOT_GUILD_MASTER_ROLE);
            return guild;
        }

        /// Another member of the caller's guild.
        public Coach Mate(Guild guild, int userId, int code)
        {
            Require.That(userId != call.UserId, "自分自身は選べません", code);
            return call.Coach(guild.Member(userId).OrRefuse("このコーチはギルドのメンバーではありません", code).UserId);
        }
    }
}
