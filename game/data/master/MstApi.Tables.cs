using System.Collections.Frozen;
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;
using LumoCommon.Data.Mst;

namespace Duzoru.Net.Http.Mst;

public sealed partial class MstApi
{
    /// <summary>The numbers by which the server knows its tables.</summary>
    public enum MstTable
    {
        ItemMst = 1, RoomItemMst = 2, QiraMemberMst = 3, JobMst = 4, ArtMst = 5, MedalTradeGroupMst = 6, MedalTradeSeriesMst = 7,
        MedalTradeMst = 8, CardMst = 9, CostumeMst = 11, SeriesMst = 12, QuizMst = 13, SkillMst = 14, HelpMst = 15, LoginBonusMst = 16,
        LoginBonusRewardMst = 17, ItemShopMst = 18, ItemShopDetailMst = 19, GachaMst = 20, GachaPickupMst = 21, GachaSeriesMst = 22,
        MissionMst = 23, CardEvolutionMst = 24, ChatStampMst = 25, QuestAreaMst = 26, QuestMapMst = 27, QuestStageMst = 28,
        QuestStoryMst = 29, GvgRewardMst = 30, GuildRoleMst = 31, MissionTitleMst = 32, ResourceFileMst = 34, MyPageCommentMst = 35,
        UserLevelupMst = 36, QiraTeamMst = 37, EnemySkillEffectMst = 38, BannerMst = 39, QuestScheduleMst = 40, QuestEventMst = 41,
        QuestRankingMst = 42, QuestRankingRewardMst = 43, LovePointLevelUpMst = 44, LovePointRankTitleMst = 45, LovePointRewardMst = 46,
        GvgWarmootMst = 47, GlobalConfigMst = 48, OpenItemQuestAreaMst = 49, OrvendMst = 50, RankingQuestEventCardBonusMst = 52,
        QuestEnemySkillMst = 53, QuestEnemyMst = 54, AppealMst = 55, QuestAreaLimitMst = 56, GvgEventMst = 57, GvgEventCardBonusMst = 58,
    }

    sealed record Table(string Path, Type Record, Action<MstApi, int> Download);

    /// <summary>Furniture has none, nor have the gaps in the numbers.</summary>
    static readonly FrozenDictionary<MstTable, Table> tables = new Dictionary<MstTable, Table>
    {
        [MstTable.ItemMst] = From<ItemMstListRes, ItemMstRecord>("get_item_mst_list"),
        [MstTable.QiraMemberMst] = From<QiraMemberMstListRes, QiraMemberMstRecord>("get_qira_member_mst_list"),
        [MstTable.JobMst] = From<JobMstListRes, JobMstRecord>("get_job_mst_list"),
        [MstTable.ArtMst] = From<ArtMstListRes, ArtMstRecord>("get_art_mst_list"),
        [MstTable.MedalTradeGroupMst] = From<MedalTradeGroupMstListRes, MedalTradeGroupMstRecord>("get_medal_trade_group_mst_list"),
        [MstTable.MedalTradeSeriesMst] = From<MedalTradeSeriesMstListRes, MedalTradeSeriesMstRecord>("get_medal_trade_series_mst_list"),
        [MstTable.MedalTradeMst] = From<MedalTradeMstListRes, MedalTradeMstRecord>("get_medal_trade_mst_list"),
        [MstTable.CardMst] = From<CardMstListRes, CardMstRecord>("get_card_mst_list"),
        [MstTable.CostumeMst] = From<CostumeMstListRes, CostumeMstRecord>("get_costume_mst_list"),
        [MstTable.SeriesMst] = From<SeriesMstListRes, SeriesMstRecord>("get_series_mst_list"),
        [MstTable.QuizMst] = From<QuizMstListRes, QuizMstRecord>("get_quiz_mst_list"),
        [MstTable.SkillMst] = From<SkillMstListRes, SkillMstRecord>("get_skill_mst_list"),
        [MstTable.HelpMst] = From<HelpMstListRes, HelpMstRecord>("get_help_mst_list"),
        [MstTable.LoginBonusMst] = From<LoginBonusMstListRes, LoginBonusMstRecord>("get_login_bonus_mst_list"),
        [MstTable.LoginBonusRewardMst] = From<LoginBonusRewardMstListRes, LoginBonusRewardMstRecord>("get_login_bonus_reward_mst_list"),
        [MstTable.ItemShopMst] = From<ItemShopMstListRes, ItemShopMstRecord>("get_item_shop_mst_list"),
        [MstTable.ItemShopDetailMst] = From<ItemShopDetailMstListRes, ItemShopDetailMstRecord>("get_item_shop_detail_mst_list"),
        [MstTable.GachaMst] = From<GachaMstListRes, GachaMstRecord>("get_gacha_mst_list"),
        [MstTable.GachaPickupMst] = From<GachaPickupMstListRes, GachaPickupMstRecord>("get_gacha_pickup_mst_list"),
        [MstTable.GachaSeriesMst] = From<GachaSeriesMstListRes, GachaSeriesMstRecord>("get_gacha_series_mst_list"),
        [MstTable.MissionMst] = From<MissionMstListRes, MissionMstRecord>("get_mission_mst_list"),
        [MstTable.CardEvolutionMst] = From<CardEvolutionMstListRes, CardEvolutionMstRecord>("get_card_evolution_mst_list"),
        [MstTable.ChatStampMst] = From<ChatStampMstListRes, ChatStampMstRecord>("get_chat_stamp_mst_list"),
        [MstTable.QuestAreaMst] = From<QuestAreaMstListRes, QuestAreaMstRecord>("get_quest_area_mst_list"),
        [MstTable.QuestMapMst] = From<QuestMapMstListRes, QuestMapMstRecord>("get_quest_map_mst_list"),
        [MstTable.QuestStageMst] = From<QuestStageMstListRes, QuestStageMstRecord>("get_quest_stage_mst_list"),
        [MstTable.QuestStoryMst] = From<QuestStoryMstListRes, QuestStoryMstRecord>("get_quest_story_mst_list"),
        [MstTable.GvgRewardMst] = From<GvgRewardMstListRes, GvgRewardMstRecord>("get_gvg_reward_mst_list"),
        [MstTable.GuildRoleMst] = From<GuildRoleMstListRes, GuildRoleMstRecord>("get_guild_role_mst_list"),
        [MstTable.MissionTitleMst] = From<MissionTitleMstListRes, MissionTitleMstRecord>("get_mission_title_mst_list"),
        [MstTable.ResourceFileMst] = From<ResourceFileMstListRes, ResourceFileMstRecord>("get_resource_file_mst_list"),
        [MstTable.MyPageCommentMst] = From<MyPageCommentMstListRes, MyPageCommentMstRecord>("get_my_page_comment_mst_list"),
        [MstTable.UserLevelupMst] = From<UserLevelupMstListRes, UserLevelupMstRecord>("get_user_levelup_mst_list"),
        [MstTable.QiraTeamMst] = From<QiraTeamMstListRes, QiraTeamMstRecord>("get_qira_team_mst_list"),
        [MstTable.EnemySkillEffectMst] = From<QuestEnemyEffectMstListRes, QuestEnemyEffectMstRecord>("get_quest_enemy_effect_mst_list"),
        [MstTable.BannerMst] = From<BannerMstListRes, BannerMstRecord>("get_banner_mst_list"),
        [MstTable.QuestScheduleMst] = From<QuestScheduleMstRes, QuestScheduleMstRecord>("get_quest_schedule_mst_list"),
        [MstTable.QuestEventMst] = From<QuestEventMstRes, QuestEventMstRecord>("get_quest_event_mst_list"),
        [MstTable.QuestRankingMst] = From<QuestRankingMstRes, QuestRankingMstRecord>("get_quest_ranking_mst_list"),
        [MstTable.QuestRankingRewardMst] = From<QuestRankingRewardMstRes, QuestRankingRewardMstRecord>("get_quest_ranking_reward_mst_list"),
        [MstTable.LovePointLevelUpMst] = From<LovePointLevelUpMstRes, LovePointLevelUpMstRecord>("get_love_point_level_up_mst_list"),
        [MstTable.LovePointRankTitleMst] =
            From<LovePointRankTitleMstRes, LovePointRankTitleMstRecord>("get_love_point_rank_title_mst_list"),
        [MstTable.LovePointRewardMst] = From<LovePointRewardMstRes, LovePointRewardMstRecord>("get_love_point_reward_mst_list"),
        [MstTable.GvgWarmootMst] = From<GvgWarmootMstListRes, GvgWarmootMstRecord>("get_gvg_warmoot_mst_list"),
        [MstTable.GlobalConfigMst] = From<GlobalConfigMstRes, GlobalConfigMstRecord>("get_global_config_mst_list"),
        [MstTable.OpenItemQuestAreaMst] = From<OpenItemQuestAreaMstRes, OpenItemQuestAreaMstRecord>("get_open_item_quest_area_mst_list"),
        [MstTable.OrvendMst] = From<OrvendMstRes, OrvendMstRecord>("get_orvend_mst_list"),
        [MstTable.RankingQuestEventCardBonusMst] =
            From<RankingQuestEventCardBonusMstRes, RankingQuestEventCardBonusMstRecord>("get_ranking_quest_event_card_bonus_mst_list"),
        [MstTable.QuestEnemySkillMst] = From<QuestEnemySkillMstRes, QuestEnemySkillMstRecord>("get_quest_enemy_skill_mst_list"),
        [MstTable.QuestEnemyMst] = From<QuestEnemyMstRes, QuestEnemyMstRecord>("get_quest_enemy_mst_list"),
        [MstTable.AppealMst] = From<AppealMstRes, AppealMstRecord>("get_appeal_mst_list"),
        [MstTable.QuestAreaLimitMst] = From<QuestAreaLimitMstRes, QuestAreaLimitMstRecord>("get_quest_area_limit_mst_list"),
        [MstTable.GvgEventMst] = From<GvgEventMstRes, GvgEventMstRecord>("get_gvg_event_mst_list"),
        [MstTable.GvgEventCardBonusMst] = From<GvgEventCardBonusMstRes, GvgEventCardBonusMstRecord>("get_gvg_event_card_bonus_mst_list"),
    }.ToFrozenDictionary();

    public static Type? RecordOf(int mstTableId) => tables.GetValueOrDefault((MstTable)mstTableId)?.Record;
    public static string? PathOf(int mstTableId) => tables.GetValueOrDefault((MstTable)mstTableId)?.Path;

    static Table From<TRes, T>(string name) where TRes : MstListRes<T> where T : RecordBase =>
        new("/api/mst/" + name, typeof(T), static (api, mstTableId) => api.GetMstListInternal<T, TRes>(mstTableId));
}
