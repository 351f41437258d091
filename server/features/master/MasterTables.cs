/*
 * Lists the tables that clients copy, each as a number and a row type, for the calls in
 * MasterCalls. Check and RequireCurrent walk all of ById to compare versions, while Table looks up
 * the request's address in ByPath to learn which rows to send and which number to put on them.
 * ByPath is derived from ById, so one new entry there gives a table its number, its address and
 * its share in the stamp.
 */
using System.Collections.Frozen;
using Duzoru.Data.Mst;
using LumoCommon.Data.Mst;

namespace Server.Masters;

/// The tables that clients keep a copy of, by the number they know them under.
static class MasterTables
{
    /// <summary>
    /// Needs a name because MasterCalls.Summary compares with it: this table's version comes from
    /// the server's resource files, the others' from the master by row type.
    /// </summary>
    public const int ResourceFiles = 34;

    /// <summary>
    /// The numbers go out as mstTableId and come back with the client's versions, so a changed
    /// number makes Check compare with the wrong table or find none. Gaps, such as 2 and 10, are
    /// fine. A number written twice raises no error: the later type silently replaces the earlier.
    /// This field must stay above ByPath, since static fields are initialised in the order of the
    /// text and ByPath reads it.
    /// </summary>
    public static readonly FrozenDictionary<int, Type> ById = new Dictionary<int, Type>
    {
        [1] = typeof(ItemMstRecord),
        [3] = typeof(QiraMemberMstRecord),
        [4] = typeof(JobMstRecord),
        [5] = typeof(ArtMstRecord),
        [6] = typeof(MedalTradeGroupMstRecord),
        [7] = typeof(MedalTradeSeriesMstRecord),
        [8] = typeof(MedalTradeMstRecord),
        [9] = typeof(CardMstRecord),
        [11] = typeof(CostumeMstRecord),
        [12] = typeof(SeriesMstRecord),
        [13] = typeof(QuizMstRecord),
        [14] = typeof(SkillMstRecord),
        [15] = typeof(HelpMstRecord),
        [16] = typeof(LoginBonusMstRecord),
        [17] = typeof(LoginBonusRewardMstRecord),
        [18] = typeof(ItemShopMstRecord),
        [19] = typeof(ItemShopDetailMstRecord),
        [20] = typeof(GachaMstRecord),
        [21] = typeof(GachaPickupMstRecord),
        [22] = typeof(GachaSeriesMstRecord),
        [23] = typeof(MissionMstRecord),
        [24] = typeof(CardEvolutionMstRecord),
        [25] = typeof(ChatStampMstRecord),
        [26] = typeof(QuestAreaMstRecord),
        [27] = typeof(QuestMapMstRecord),
        [28] = typeof(QuestStageMstRecord),
        [29] = typeof(QuestStoryMstRecord),
        [30] = typeof(GvgRewardMstRecord),
        [31] = typeof(GuildRoleMstRecord),
        [32] = typeof(MissionTitleMstRecord),
        [ResourceFiles] = typeof(ResourceFileMstRecord),
        [35] = typeof(MyPageCommentMstRecord),
        [36] = typeof(UserLevelupMstRecord),
        [37] = typeof(QiraTeamMstRecord),
        [38] = typeof(QuestEnemyEffectMstRecord),
        [39] = typeof(BannerMstRecord),
        [40] = typeof(QuestScheduleMstRecord),
        [41] = typeof(QuestEventMstRecord),
        [42] = typeof(QuestRankingMstRecord),
        [43] = typeof(QuestRankingRewardMstRecord),
        [44] = typeof(LovePointLevelUpMstRecord),
        [45] = typeof(LovePointRankTitleMstRecord),
        [46] = typeof(LovePointRewardMstRecord),
        [47] = typeof(GvgWarmootMstRecord),
        [48] = typeof(GlobalConfigMstRecord),
        [49] = typeof(OpenItemQuestAreaMstRecord),
        [50] = typeof(OrvendMstRecord),
        [52] = typeof(RankingQuestEventCardBonusMstRecord),
        [53] = typeof(QuestEnemySkillMstRecord),
        [54] = typeof(QuestEnemyMstRecord),
        [55] = typeof(AppealMstRecord),
        [56] = typeof(QuestAreaLimitMstRecord),
        [57] = typeof(GvgEventMstRecord),
        [58] = typeof(GvgEventCardBonusMstRecord),
    }.ToFrozenDictionary();

    /// The number and rows' type of "/api/mst/get_card_mst_list".
    public static readonly FrozenDictionary<string, (int Id, Type Type)> ByPath =
        ById.ToFrozenDictionary(t => $"/api/mst/get_{Master.NameOf(t.Value)}_mst_list", t => (t.Key, t.Value));
}
