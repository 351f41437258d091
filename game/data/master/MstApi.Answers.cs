using Duzoru.Data.Mst;
using Duzoru.Data.MstVersionSummary;
using Duzoru.Net.Common;
using LumoCommon.Data.Mst;

namespace Duzoru.Net.Http.Mst;

// Where each table is asked for, and what the server answers. A table is downloaded only if it has a line here.
public sealed partial class MstApi
{
    [AttributeUsage(AttributeTargets.Class)]
    sealed class AtAttribute(string path) : Attribute
    {
        public string Path => path;
    }

    public abstract class MstResBase : AppResBase
    {
        /// <summary>The rows replace the whole table.</summary>
        public bool isForceUpdate { get; set; }
    }

    public class MstListRes<T> : MstResBase
    {
        public MstVersionSummaryRecord? mstVersionSummary { get; set; }
        public T[]? mstList { get; set; }
    }

    [At("/api/mst/get_item_mst_list")]
    public sealed class ItemMstListRes : MstListRes<ItemMstRecord>;
    [At("/api/mst/get_qira_member_mst_list")]
    public sealed class QiraMemberMstListRes : MstListRes<QiraMemberMstRecord>;
    [At("/api/mst/get_job_mst_list")]
    public sealed class JobMstListRes : MstListRes<JobMstRecord>;
    [At("/api/mst/get_art_mst_list")]
    public sealed class ArtMstListRes : MstListRes<ArtMstRecord>;
    [At("/api/mst/get_medal_trade_group_mst_list")]
    public sealed class MedalTradeGroupMstListRes : MstListRes<MedalTradeGroupMstRecord>;
    [At("/api/mst/get_medal_trade_series_mst_list")]
    public sealed class MedalTradeSeriesMstListRes : MstListRes<MedalTradeSeriesMstRecord>;
    [At("/api/mst/get_medal_trade_mst_list")]
    public sealed class MedalTradeMstListRes : MstListRes<MedalTradeMstRecord>;
    [At("/api/mst/get_card_mst_list")]
    public sealed class CardMstListRes : MstListRes<CardMstRecord>;
    [At("/api/mst/get_costume_mst_list")]
    public sealed class CostumeMstListRes : MstListRes<CostumeMstRecord>;
    [At("/api/mst/get_series_mst_list")]
    public sealed class SeriesMstListRes : MstListRes<SeriesMstRecord>;
    [At("/api/mst/get_quiz_mst_list")]
    public sealed class QuizMstListRes : MstListRes<QuizMstRecord>;
    [At("/api/mst/get_skill_mst_list")]
    public sealed class SkillMstListRes : MstListRes<SkillMstRecord>;
    [At("/api/mst/get_help_mst_list")]
    public sealed class HelpMstListRes : MstListRes<HelpMstRecord>;
    [At("/api/mst/get_login_bonus_mst_list")]
    public sealed class LoginBonusMstListRes : MstListRes<LoginBonusMstRecord>;
    [At("/api/mst/get_login_bonus_reward_mst_list")]
    public sealed class LoginBonusRewardMstListRes : MstListRes<LoginBonusRewardMstRecord>;
    [At("/api/mst/get_item_shop_mst_list")]
    public sealed class ItemShopMstListRes : MstListRes<ItemShopMstRecord>;
    [At("/api/mst/get_item_shop_detail_mst_list")]
    public sealed class ItemShopDetailMstListRes : MstListRes<ItemShopDetailMstRecord>;
    [At("/api/mst/get_gacha_mst_list")]
    public sealed class GachaMstListRes : MstListRes<GachaMstRecord>;
    [At("/api/mst/get_gacha_pickup_mst_list")]
    public sealed class GachaPickupMstListRes : MstListRes<GachaPickupMstRecord>;
    [At("/api/mst/get_gacha_series_mst_list")]
    public sealed class GachaSeriesMstListRes : MstListRes<GachaSeriesMstRecord>;
    [At("/api/mst/get_mission_mst_list")]
    public sealed class MissionMstListRes : MstListRes<MissionMstRecord>;
    [At("/api/mst/get_card_evolution_mst_list")]
    public sealed class CardEvolutionMstListRes : MstListRes<CardEvolutionMstRecord>;
    [At("/api/mst/get_chat_stamp_mst_list")]
    public sealed class ChatStampMstListRes : MstListRes<ChatStampMstRecord>;
    [At("/api/mst/get_quest_area_mst_list")]
    public sealed class QuestAreaMstListRes : MstListRes<QuestAreaMstRecord>;
    [At("/api/mst/get_quest_map_mst_list")]
    public sealed class QuestMapMstListRes : MstListRes<QuestMapMstRecord>;
    [At("/api/mst/get_quest_stage_mst_list")]
    public sealed class QuestStageMstListRes : MstListRes<QuestStageMstRecord>;
    [At("/api/mst/get_quest_story_mst_list")]
    public sealed class QuestStoryMstListRes : MstListRes<QuestStoryMstRecord>;
    [At("/api/mst/get_gvg_reward_mst_list")]
    public sealed class GvgRewardMstListRes : MstListRes<GvgRewardMstRecord>;
    [At("/api/mst/get_guild_role_mst_list")]
    public sealed class GuildRoleMstListRes : MstListRes<GuildRoleMstRecord>;
    [At("/api/mst/get_mission_title_mst_list")]
    public sealed class MissionTitleMstListRes : MstListRes<MissionTitleMstRecord>;
    [At("/api/mst/get_resource_file_mst_list")]
    public sealed class ResourceFileMstListRes : MstListRes<ResourceFileMstRecord>;
    [At("/api/mst/get_my_page_comment_mst_list")]
    public sealed class MyPageCommentMstListRes : MstListRes<MyPageCommentMstRecord>;
    [At("/api/mst/get_user_levelup_mst_list")]
    public sealed class UserLevelupMstListRes : MstListRes<UserLevelupMstRecord>;
    [At("/api/mst/get_qira_team_mst_list")]
    public sealed class QiraTeamMstListRes : MstListRes<QiraTeamMstRecord>;
    [At("/api/mst/get_quest_enemy_effect_mst_list")]
    public sealed class QuestEnemyEffectMstListRes : MstListRes<QuestEnemyEffectMstRecord>;
    [At("/api/mst/get_banner_mst_list")]
    public sealed class BannerMstListRes : MstListRes<BannerMstRecord>;
    [At("/api/mst/get_quest_schedule_mst_list")]
    public sealed class QuestScheduleMstRes : MstListRes<QuestScheduleMstRecord>;
    [At("/api/mst/get_quest_event_mst_list")]
    public sealed class QuestEventMstRes : MstListRes<QuestEventMstRecord>;
    [At("/api/mst/get_quest_ranking_mst_list")]
    public sealed class QuestRankingMstRes : MstListRes<QuestRankingMstRecord>;
    [At("/api/mst/get_quest_ranking_reward_mst_list")]
    public sealed class QuestRankingRewardMstRes : MstListRes<QuestRankingRewardMstRecord>;
    [At("/api/mst/get_love_point_level_up_mst_list")]
    public sealed class LovePointLevelUpMstRes : MstListRes<LovePointLevelUpMstRecord>;
    [At("/api/mst/get_love_point_rank_title_mst_list")]
    public sealed class LovePointRankTitleMstRes : MstListRes<LovePointRankTitleMstRecord>;
    [At("/api/mst/get_love_point_reward_mst_list")]
    public sealed class LovePointRewardMstRes : MstListRes<LovePointRewardMstRecord>;
    [At("/api/mst/get_gvg_warmoot_mst_list")]
    public sealed class GvgWarmootMstListRes : MstListRes<GvgWarmootMstRecord>;
    [At("/api/mst/get_global_config_mst_list")]
    public sealed class GlobalConfigMstRes : MstListRes<GlobalConfigMstRecord>;
    [At("/api/mst/get_open_item_quest_area_mst_list")]
    public sealed class OpenItemQuestAreaMstRes : MstListRes<OpenItemQuestAreaMstRecord>;
    [At("/api/mst/get_orvend_mst_list")]
    public sealed class OrvendMstRes : MstListRes<OrvendMstRecord>;
    [At("/api/mst/get_ranking_quest_event_card_bonus_mst_list")]
    public sealed class RankingQuestEventCardBonusMstRes : MstListRes<RankingQuestEventCardBonusMstRecord>;
    [At("/api/mst/get_quest_enemy_skill_mst_list")]
    public sealed class QuestEnemySkillMstRes : MstListRes<QuestEnemySkillMstRecord>;
    [At("/api/mst/get_quest_enemy_mst_list")]
    public sealed class QuestEnemyMstRes : MstListRes<QuestEnemyMstRecord>;
    [At("/api/mst/get_appeal_mst_list")]
    public sealed class AppealMstRes : MstListRes<AppealMstRecord>;
    [At("/api/mst/get_quest_area_limit_mst_list")]
    public sealed class QuestAreaLimitMstRes : MstListRes<QuestAreaLimitMstRecord>;
    [At("/api/mst/get_gvg_event_mst_list")]
    public sealed class GvgEventMstRes : MstListRes<GvgEventMstRecord>;
    [At("/api/mst/get_gvg_event_card_bonus_mst_list")]
    public sealed class GvgEventCardBonusMstRes : MstListRes<GvgEventCardBonusMstRecord>;

    /// <summary>Has no number, so nobody asks for it.</summary>
    [At("/api/mst/get_quest_event_card_series_bonus_mst_list")]
    public sealed class QuestEventCardSeriesBonusMstRes : MstListRes<QuestEventCardSeriesBonusMstRecord>;
}
