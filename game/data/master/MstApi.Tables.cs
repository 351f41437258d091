using System.Collections.Frozen;
using System.Reflection;
using Duzoru.Data.Mst;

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

    /// <summary>The answer's type for each type of row.</summary>
    static readonly FrozenDictionary<Type, Type> answers = typeof(MstApi).GetNestedTypes()
        .Where(static type => type.IsSealed && type.IsSubclassOf(typeof(MstResBase)))
        .ToFrozenDictionary(static type => type.BaseType!.GenericTypeArguments[0]);

    /// <summary>A table's rows are called as the table is, with one exception. Furniture has none, nor have gaps in the numbers.</summary>
    public static Type? RecordOf(int mstTableId) => (MstTable)mstTableId switch
    {
        MstTable.EnemySkillEffectMst => typeof(QuestEnemyEffectMstRecord),
        var table => answers.Keys.FirstOrDefault(record => record.Name == $"{table}Record"),
    };

    public static string PathOf(Type record) => answers[record].GetCustomAttribute<AtAttribute>()!.Path;
}
