/*
 * Founds and dissolves guilds. Found checks the caller and the hours, builds a guild with its
 * starting settings and hands it to Entrance.Admit with the caller as master. Dissolve takes the
 * last member out and ends the guild's knocks at the Doorstep.
 */
using Duzoru.Data.Guild;
using Duzoru.Net.Http.Guild;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.Halls;

/// A guild's beginning and its end.
static class FoundingCalls
{
    const string FirstRecruitComment = "一緒に歌ってくれるコーチを募集しています！", FirstBattleCall = "ギルドバトルが始まります！";

    /// 12:30 and 21:00.
    static readonly int FirstSlots = BattleSlot.All[1].Bit | BattleSlot.All[4].Bit;

    [Answers(GuildApi.CreateGuildUrl, Changes = true)]
    static CreateGuildRes Found(Call call, CreateGuildReq wish)
    {
        var guilds = new Guilds(call);
        Require.That(guilds.Own == null, "すでにギルドに所属しています", GUILD_ALREADY_IN_JOIN_CREATE_FAILED);
        // Her first favourite becomes the guild's, so 0 is refused before a guild can be built
        // with it.
        Require.That(call.User.favoriteQiraMember1 != 0, "先に推しメンを決めてください", CREATE_GUILD_FAILED);
        // There is no guild yet, so the battle half of this check passes and main matching alone
        // can refuse.
        call.RefuseInLockedHours(new(CREATE_GUILD_FAILED_GVG_MAIN_MATCHING, CREATE_GUILD_FAILED_GVG_ACTIVE), guild: null);
        // Initialisers run in the order written: both texts are checked before NewId is called, so
        // a refused name asks for no id.
        var guild = new Guild
        {
            Name = GuildText.Name.Checked(call, wish.guildName),
            Description = GuildText.Description.Checked(call, wish.guildDescription),
            Id = guilds.NewId(),
            Founded = call.Now.DateTime,
            FavoriteMember = call.User.favoriteQiraMember1,
            Slots = FirstSlots,
            IsRecruiting = true,
            RecruitComment = FirstRecruitComment,
            BattleCall = FirstBattleCall,
        };
        new Entrance(call).Admit(guild, call.Me, GuildRoleMstEnum.Master);
        return new() { isSuccess = true, guildDataId = guild.Id };
    }

    [Answers(GuildApi.GuildRemoveUrl, Changes = true)]
    static GuildRemoveRequestRes Dissolve(Call call)
    {
        var guild = call.MasteredGuild(GUILD_REMOVE_FAILED);
        Require.That(guild.Members.Count == 1, "ほかのメンバーがいるあいだは\nギルドを解散できません", GUILD_REMOVE_FAILED);
        call.RefuseInLockedHours(new(GUILD_REMOVE_FAILED_GVG_MAIN_MATCHING, GUILD_REMOVE_FAILED_GVG_ACTIVE), guild);
        // Saving the guild without its last member is how it ends; nothing is deleted here. The
        // variable keeps the earlier value, whose id and name are used below.
        new Guilds(call).Save(guild.Without(call.UserId));
        Doorstep.Of(call).End(knock => knock.GuildId == guild.Id);
        Neighbours.Notice(call);
        return new() { success = true, message = $"「{guild.Name}」を解散しました" };
    }
}
