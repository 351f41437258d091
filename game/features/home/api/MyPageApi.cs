/*
 * Fetches what the home screen needs in one request, and sends the setting for the help pack
 * appeal in another. The answer to the first goes through Store, which puts it into the local
 * key-value store and the local table, as well as to the caller's callback. The second answer goes
 * to its callback only.
 */
using Duzoru.Data.Guild;
using Duzoru.Data.GvgWarmoot;
using Duzoru.Data.MyPage;
using Duzoru.Data.OrvendAward;
using Duzoru.Data.PresentBox;
using Duzoru.Net.Common;
using Duzoru.Net.Http.QuestOutBattle;
using LumoCommon.Core.Local;
using Zephan.Http;
using static Duzoru.Net.Common.FeatureApi;

namespace Duzoru.Net.Http.MyPage;

public static class MyPageApi
{
    public const string GetMyPageInfoUrl = "/api/my_page/get_my_page_info";
    public const string SetAppealHelpPackUrl = "/api/my_page/set_appeal_help_pack";

    /// <summary>All that greets the player when she comes home. Bonuses are paid by then, and told only this once.</summary>
    public sealed class GetMyPageInfoRes : AppResBase
    {
        /// <summary>What the favourite shall talk about: see <see cref="CommentConditionType"/>.</summary>
        public int[] commentType { get; set; } = [];
        public bool isMissionClear { get; set; }
        public int[] directAnnounceMstIdList { get; set; } = [];

        /// <summary>Names the background.</summary>
        public string? eventName { get; set; }
        public bool isGuildJoinRemind { get; set; }
        public MyPageBgmSettingValue? myPageBgmSetting { get; set; }
        public GuildDataValue? guildData { get; set; }
        /// <summary>
        /// The home turns these into a queue of popups, sorted by display type and then by id, so
        /// their order here doesn't decide the order on the screen.
        /// </summary>
        public LoginBonusDataRecord[] loginBonusDataList { get; set; } = [];
        public QuestOutBattleApi.GetIsQuestOpenRes? isQuestOpenRes { get; set; }
        public PresentBoxValue? presentBoxValue { get; set; }
        /// <summary>
        /// Together with gvgWarmootEventType this is also kept as a GvgWarmootValue of its own; see
        /// Store.
        /// </summary>
        public int gvgWarmootScheduleType { get; set; }
        public int gvgWarmootEventType { get; set; }
        /// <summary>
        /// Shown one popup at a time in just this order.
        /// </summary>
        public HelpPackDataRecord[] helpPackDataList { get; set; } = [];
        public AppealHelpPackDataRecord? appealHelpPack { get; set; }
        public OrvendMyPageDataRecord? orvendData { get; set; }
        public int guildMemberRanking { get; set; }
    }

    public sealed class SetAppealHelpPackReq : AppReqBase
    {
        public int viewDayNum { get; set; }
    }

    public sealed class SetAppealHelpPackRes : AppResBase
    {
        public bool success { get; set; }
        public string? message { get; set; }
    }

    public static INubboAPI GetMyPageInfo(Action<GetMyPageInfoRes>? callback, Errors? onError) =>
        Post(GetMyPageInfoUrl, callback, onError, Store);

    /// <summary>
    /// Nothing is stored from the answer, so a caller has to read success and message itself; a
    /// refusal told that way arrives in the callback.
    /// </summary>
    public static INubboAPI SetAppealHelpPack(int viewDayNum, Action<SetAppealHelpPackRes>? callback, Errors? onError) =>
        Post(SetAppealHelpPackUrl, new SetAppealHelpPackReq { viewDayNum = viewDayNum }, callback, onError);

    /// <summary>
    /// Handed to Post by GetMyPageInfo, so callers needn't save anything themselves.
    /// </summary>
    static void Store(GetMyPageInfoRes answer)
    {
        Kvs.Instance.SetDataRecursive(answer);
        // With no report in the answer an empty list is passed rather than the step being skipped,
        // so that a report from an earlier visit doesn't linger.
        Rdb.Instance.Replace<OrvendMyPageDataRecord>(answer.orvendData is { } report ? [report] : []);
        // The two numbers lie loose in the answer, so they are gathered into one value that can be
        // stored and read back by its type.
        Kvs.Instance.SetData(new GvgWarmootValue
        {
            gvgWarmootScheduleType = answer.gvgWarmootScheduleType,
            gvgWarmootEventType = answer.gvgWarmootEventType,
        });
    }
}
