/*
 * Stores what a master or sub-master decides for the guild: basics, recruiting, battle call, plan,
 * favourite member and title. The handlers share one path: ManagedGuild finds the caller's guild
 * and checks her role, the wish is checked, and Guilds.Save gets a changed copy. The checks throw
 * before Save is reached, so a refused request leaves the guild as it was. Changes of slots and of
 * the favourite also obey the locked hours.
 */
using Duzoru.Data.Mst;
using Duzoru.Net.Http.Guild;
using Server.Config;
using Server.GuildBattle;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.Halls;

/// What master and sub-masters decide for their guild.
static class GuildSettingCalls
{
    [Answers(GuildSettingsApi.SetBasicGuildDataUrl, Changes = true)]
    static SetBasicGuildDataRes SetBasics(Call call, SetBasicGuildDataReq wish)
    {
        var guild = call.ManagedGuild(SET_BASIC_GUILD_DATA_FAILED);
        // Exactly two different slots are needed. Slots 1 and 4, for example, become 2 | 16 = 18,
        // which can be compared with guild.Slots whatever order they were sent in.
        var slots = Masks.OfSlots(wish.gvgTimeType, 2, 2, "ギルドバトルの時間を2つ選んでください", GUILD_GVG_ACTIVE_TIME_SET_FAILED);
        var isMoved = slots != guild.Slots;
        // Just a change of slots is bound to the locked hours, so the name and description can be
        // edited even then.
        if (isMoved) call.RefuseInLockedHours(new(SET_BASIC_GUILD_DATA_FAILED_MATCHING, SET_BASIC_GUILD_DATA_FAILED_GVG_ACTIVE), guild);
        // WithSlots, which takes the time of the change, is left out when the slots stay the same.
        // The current texts go along as standing ones, so a penalised leader can still move the
        // slots if she sends both texts back unaltered.
        guild = new Guilds(call).Save((isMoved ? guild.WithSlots(slots, call.Now.DateTime) : guild) with
        {
            Name = GuildText.Name.Checked(call, wish.guildName, guild.Name),
            Description = GuildText.Description.Checked(call, wish.guildDescription, guild.Description),
        });
        return new()
        {
            success = true,
            message = isMoved ? "基本設定を変更しました\n新しいバトル時間は\n次の組み合わせから使われます" : "基本設定を変更しました",
            guildData = guild.Describe(call),
            guildOwnData = GuildRecords.Standing(call, guild),
        };
    }

    [Answers(GuildSettingsApi.SetRecruitSettingsUrl, Changes = true)]
    static SetRecruitSettingsRes SetRecruiting(Call call, SetRecruitSettingsReq wish)
    {
        var guild = call.ManagedGuild(GUILD_SUBSUBSCRIPTION_FAILED);
        // Power, join and style types are stored as positions in the GameRules lists and refused
        // when outside them. ActionTypes is a mask instead: actions 1 and 3 are stored as 1 | 4 =
        // 5.
        guild = new Guilds(call).Save(guild with
        {
            IsRecruiting = wish.isRecruit,
            IsAutoAccept = wish.isAutoAccept,
            PowerType = Masks.IndexInto(GameRules.Guild.subscriptionPowerType, wish.subscriptionPowerType),
            JoinType = Masks.IndexInto(GameRules.Guild.subscriptionGvgJoinType, wish.subscriptionGvgJoinType),
            StyleType = Masks.IndexInto(GameRules.Guild.subscriptionStyleType, wish.subscriptionStyleType),
            ActionTypes = Masks.OfActions(wish.subscriptionActionType),
            RecruitComment = GuildText.RecruitComment.Checked(call, wish.subscriptionComment, guild.RecruitComment),
        });
        // Notice gets the call and not the guild, so it comes after Save, when the new settings
        // are in place.
        Neighbours.Notice(call);
        return new() { success = true, message = "募集設定を変更しました", guildData = guild.Describe(call) };
    }

    [Answers(GuildSettingsApi.SetGvgPushCallUrl, Changes = true)]
    static SetGvgPushCallRes SetBattleCall(Call call, SetGvgPushCallReq wish)
    {
        var guild = call.ManagedGuild(GUILD_IS_GVG_PUSH_CALL_SET_FAILED);
        // Checked gets no standing text here, so the message goes through the full check even when
        // it is unchanged.
        guild = new Guilds(call).Save(guild with { BattleCall = GuildText.BattleCall.Checked(call, wish.gvgPushCallComment) });
        return new() { success = true, message = "通知メッセージを変更しました", guildData = guild.Describe(call) };
    }

    [Answers(GuildSettingsApi.SetGuildTacticsUrl, Changes = true)]
    static SetGuildTacticsRes SetPlan(Call call, SetGuildTacticsReq wish)
    {
        var guild = call.ManagedGuild(GUILD_TACTICS_DESCRIPTION_SET_FAILED);
        new Guilds(call).Save(guild with { Plan = GuildText.Plan.Checked(call, wish.tacticsDescription) });
        return new() { success = true, message = "バトルプランを変更しました" };
    }

    [Answers(GuildSettingsApi.SetFavoriteMemberUrl, Changes = true)]
    static SetFavoriteMemberRes SetFavorite(Call call, SetFavoriteMemberReq wish)
    {
        var guild = call.ManagedGuild(SET_GUILD_FAVORITE_MEMBER_FAILED);
        var week = GuildEvent.At(call.Now.DateTime);
        var member = call.Master.Find<QiraMemberMstRecord>(wish.favoriteQiraMember);
        // The pattern refuses an unknown id as well as a deleted row, so member can be used below
        // without a null check.
        Require.That(member is { isDeleted: false }, "そのメンバーは選べません", SET_GUILD_FAVORITE_MEMBER_FAILED_ALREADY_NO_MEMBER);
        // in these two events a guild's points are its favourite's
        const string Fixed = "イベントの開催中は\nギルド推しを変更できません";
        // The two events are checked apart because each has its own refusal code. Both come before
        // the locked hours, so a request that breaks both rules gets the event's code.
        Require.That(!week.Runs(GuildEventKind.Festival), Fixed, GVG_WARMOOT_DO_NOT_CHANGE_GUILD_FAVORITE_MEMBER);
        Require.That(!week.Runs(GuildEventKind.Kestra), Fixed, KESTRA_BATTLE_DO_NOT_CHANGE_GUILD_FAVORITE_MEMBER);
        call.RefuseInLockedHours(new(SET_GUILD_FAVORITE_MEMBER_FAILED_GVG_MATCHING, SET_GUILD_FAVORITE_MEMBER_FAILED_GVG_ACTIVE), guild);
        guild = new Guilds(call).Save(guild with { FavoriteMember = member.qiraMemberMstId });
        return new() { success = true, message = "ギルド推しを変更しました", guildData = guild.Describe(call) };
    }

    [Answers(GuildSettingsApi.SetGuildTitleUrl, Changes = true)]
    static SetGuildTitleRes SetTitle(Call call, SetGuildTitleReq wish)
    {
        var guild = call.ManagedGuild(GUILD_TITLE_SET_FAILED);
        var title = wish.guildTitleMstId;
        // A title of 0 is refused, so a title can be swapped here but not taken off. One place
        // with that title is enough, however long ago it was won.
        var isEarned = title != 0 && GuildHonours.Of(call, guild).Any(place => place.guildTitleMstId == title);
        Require.That(isEarned, "その称号はまだ獲得していません", GUILD_TITLE_SET_FAILED);
        new Guilds(call).Save(guild with { TitleMstId = title });
        return new() { success = true, message = "ギルドの称号を変更しました" };
    }
}
