using Duzoru.Data.Mst;
using Duzoru.Data.MstVersionSummary;
using Duzoru.Net.Common;
using LumoCommon.Data.Mst;

namespace Duzoru.Net.Http.Mst;

// What the server answers.
public sealed partial class MstApi
{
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

    public sealed class ItemMstListRes : MstListRes<ItemMstRecord>;
    public sealed class QiraMemberMstListRes : MstListRes<QiraMemberMstRecord>;
    public sealed class JobMstListRes : MstListRes<JobMstRecord>;
    public sealed class ArtMstListRes : MstListRes<ArtMstRecord>;
    public sealed class MedalTradeGroupMstListRes : MstListRes<MedalTradeGroupMstRecord>;
    public sealed class MedalTradeSeriesMstListRes : MstListRes<MedalTradeSeriesMstRecord>;
    public sealed class MedalTradeMstListRes : MstListRes<MedalTradeMstRecord>;
    public sealed class CardMstListRes : MstListRes<CardMstRecord>;
    public sealed class CostumeMstListRes : MstListRes<CostumeMstRecord>;
    public sealed class SeriesMstListRes : MstListRes<SeriesMstRecord>;
    public sealed class QuizMstListRes : MstListRes<QuizMstRecord>;
    public sealed class SkillMstListRes : MstListRes<SkillMstRecord>;
    public sealed class HelpMstListRes : MstListRes<HelpMstRecord>;
    public sealed class LoginBonusMstListRes : MstListRes<LoginBonusMstRecord>;
    public sealed class LoginBonusRewardMstListRes : MstListRes<LoginBonusRewardMstRecord>;
    public sealed class ItemShopMstListRes : MstListRes<ItemShopMstRecord>;
    public sealed class ItemShopDetailMstListRes : MstListRes<ItemShopDetailMstRecord>;
    public sealed class GachaMstListRes : MstListRes<GachaMstRecord>;
    public sealed class GachaPickupMstListRes : MstListRes<GachaPickupMstRecord>;
    public sealed class GachaSeriesMstListRes : MstListRes<GachaSeriesMstRecord>;
    public sealed class MissionMstListRes : MstListRes<MissionMstRecord>;
    public sealed class CardEvolutionMstListRes : MstListRes<CardEvolutionMstRecord>;
    public sealed class ChatStampMstListRes : MstListRes<ChatStampMstRecord>;
    public sealed class QuestAreaMstListRes : MstListRes<QuestAreaMstRecord>;
    public sealed class QuestMapMstListRes : MstListRes<QuestMapMstRecord>;
    public sealed class QuestStageMstListRes : MstListRes<QuestStageMstRecord>;
    public sealed class QuestStoryMstListRes : MstListRes<QuestStoryMstRecord>;
    public sealed class GvgRewardMstListRes : MstListRes<GvgRewardMstRecord>;
    public sealed class GuildRoleMstListRes : MstListRes<GuildRoleMstRecord>;
    public sealed class MissionTitleMstListRes : MstListRes<MissionTitleMstRecord>;
    public sealed class ResourceFileMstListRes : MstListRes<ResourceFileMstRecord>;
    public sealed class MyPageCommentMstListRes : MstListRes<MyPageCommentMstRecord>;
    public sealed class UserLevelupMstListRes : MstListRes<UserLevelupMstRecord>;
    public sealed class QiraTeamMstListRes : MstListRes<QiraTeamMstRecord>;
    public sealed class QuestEnemyEffectMstListRes : MstListRes<QuestEnemyEffectMstRecord>;
    public sealed class BannerMstListRes : MstListRes<BannerMstRecord>;
    public sealed class QuestScheduleMstRes : MstListRes<QuestScheduleMstRecord>;
    public sealed class QuestEventMstRes : MstListRes<QuestEventMstRecord>;
    public sealed class QuestRankingMstRes : MstListRes<QuestRankingMstRecord>;
    public sealed class QuestRankingRewardMstRes : MstListRes<QuestRankingRewardMstRecord>;
    public sealed class LovePointLevelUpMstRes : MstListRes<LovePointLevelUpMstRecord>;
    public sealed class LovePointRankTitleMstRes : MstListRes<LovePointRankTitleMstRecord>;
    public sealed class LovePointRewardMstRes : MstListRes<LovePointRewardMstRecord>;
    public sealed class GvgWarmootMstListRes : MstListRes<GvgWarmootMstRecord>;
    public sealed class GlobalConfigMstRes : MstListRes<GlobalConfigMstRecord>;
    public sealed class OpenItemQuestAreaMstRes : MstListRes<OpenItemQuestAreaMstRecord>;
    public sealed class OrvendMstRes : MstListRes<OrvendMstRecord>;
    public sealed class RankingQuestEventCardBonusMstRes : MstListRes<RankingQuestEventCardBonusMstRecord>;
    public sealed class QuestEnemySkillMstRes : MstListRes<QuestEnemySkillMstRecord>;
    public sealed class QuestEnemyMstRes : MstListRes<QuestEnemyMstRecord>;
    public sealed class AppealMstRes : MstListRes<AppealMstRecord>;
    public sealed class QuestAreaLimitMstRes : MstListRes<QuestAreaLimitMstRecord>;
    public sealed class GvgEventMstRes : MstListRes<GvgEventMstRecord>;
    public sealed class GvgEventCardBonusMstRes : MstListRes<GvgEventCardBonusMstRecord>;

    /// <summary>Has no number, so nobody asks for it.</summary>
    public sealed class QuestEventCardSeriesBonusMstRes : MstListRes<QuestEventCardSeriesBonusMstRecord>;
}
