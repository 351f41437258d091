/*
 * Sends the quest menu's requests and returns the handle of each call. A method wraps its
 * arguments in a request body where there is one, then gives Post the path, the body and the two
 * callbacks. Some answers also leave a local copy: Kvs takes the join status and the battle
 * result, Rdb takes lists of records. That copy is made either in a store step given to Post or,
 * for the join status, in a delegate appended to the caller's callback, and the two ways differ in
 * order.
 */
using Duzoru.Data.QuestOutBattle;
using LumoCommon.Core.Local;
using Zephan.Http;
using static Duzoru.Net.Common.FeatureApi;

namespace Duzoru.Net.Http.QuestOutBattle;

/// <summary>All that is asked about quests before and after a battle.</summary>
public static partial class QuestOutBattleApi
{
    /// <summary>
    /// The paths are grouped by what they ask; the two ranking calls live under quest_ranking, not
    /// under quest.
    /// </summary>
    public const string GetQuestTopUrl = "/api/quest/get_quest_top";
    public const string GetAreaMapUrl = "/api/quest/get_area_map";
    public const string GetStageListUrl = "/api/quest/get_stage_list";
    public const string GetStageDataUrl = "/api/quest/get_stage_data";
    public const string GetFriendListUrl = "/api/quest/get_friend_list";
    public const string GetStageRewardUrl = "/api/quest/get_stage_reward";
    public const string GetUnitInfoUrl = "/api/quest/get_unit_info";
    public const string SetUnitInfoUrl = "/api/quest/set_unit_info";
    public const string GetUnitQuestListUrl = "/api/quest/get_unit_quest_list";
    public const string GetEventAreaListUrl = "/api/quest/get_event_area_list";
    public const string GetResultUrl = "/api/quest/get_result";
    public const string QuestUserRetireUrl = "/api/quest/user_retire";
    public const string IsQuestOpenUrl = "/api/quest/is_quest_open";
    public const string GetRankingDataUrl = "/api/quest_ranking/get_ranking_data";
    public const string GetTotalPointUrl = "/api/quest_ranking/get_total_point";
    public const string GetOpenItemQuestListUrl = "/api/quest/get_open_item_quest_list";
    public const string SetOpenItemQuestAreaUrl = "/api/quest/set_open_item_quest_area";
    public const string GetEventQuestUrl = "/api/quest/get_event_quest";

    /// <summary>
    /// Calls without arguments use the Post that takes no request body.
    /// </summary>
    public static INubboAPI GetQuestTop(Action<GetQuestTopRes>? onSuccess, Errors? onError) => Post(GetQuestTopUrl, onSuccess, onError);
    public static INubboAPI GetAreaMap(Action<GetAreaMapRes>? onSuccess, Errors? onError) => Post(GetAreaMapUrl, onSuccess, onError);

    public static INubboAPI GetStageList(int questAreaMstId, Action<GetStageListRes>? onSuccess, Errors? onError) =>
        Post(GetStageListUrl, new GetStageListReq { questAreaMstId = questAreaMstId }, onSuccess, onError);

    public static INubboAPI GetStageData(int questStageMstId, Action<GetStageDataRes>? onSuccess, Errors? onError) =>
        Post(GetStageDataUrl, new GetStageDataReq { questStageMstId = questStageMstId }, onSuccess, onError);

    public static INubboAPI GetStageReward(int questStageMstId, Action<GetStageRewardRes>? onSuccess, Errors? onError) =>
        Post(GetStageRewardUrl, new GetStageRewardReq { questStageMstId = questStageMstId }, onSuccess, onError);

    public static INubboAPI GetFriendList(Action<GetFriendListRes>? onSuccess, Errors? onError) =>
        Post(GetFriendListUrl, onSuccess, onError);

    /// <summary>The setting is stored after the caller has heard of it, who can thus still read the one before.</summary>
    public static INubboAPI GetUnitInfo(Action<GetUnitInfoRes>? onSuccess, Errors? onError) =>
        Post(GetUnitInfoUrl, onSuccess + (answer => KeepJoinStatus(answer.joinStatus)), onError);

    /// <inheritdoc cref="GetUnitInfo"/>
    public static INubboAPI SetUnitInfo(int joinStatus, int joinFriend1, int joinFriend2, int joinFriend3, int joinFriend4,
        Action<SetUnitInfoRes>? onSuccess, Errors? onError)
    {
        // The names on both sides match the fields that are sent, so the four friends keep their
        // slots: joinFriend2 stays the second even where the first is 0.
        var request = new SetUnitInfoReq
        {
            joinStatus = joinStatus,
            joinFriend1 = joinFriend1, joinFriend2 = joinFriend2, joinFriend3 = joinFriend3, joinFriend4 = joinFriend4,
        };
        // Joined delegates run in order: first the caller's, then the one that stores the answered
        // status. With a null onSuccess only the storing is left. If the caller's callback throws,
        // the storing doesn't happen.
        return Post(SetUnitInfoUrl, request, onSuccess + (answer => KeepJoinStatus(answer.joinStatus)), onError);
    }

    public static INubboAPI GetUnitQuestList(int joinStatus, Action<GetUnitQuestListRes>? onSuccess, Errors? onError) =>
        Post(GetUnitQuestListUrl, new GetUnitQuestListReq { joinStatus = joinStatus }, onSuccess, onError);

    public static INubboAPI GetEventAreaList(Action<GetEventAreaListRes>? onSuccess, Errors? onError) =>
        Post(GetEventAreaListUrl, onSuccess, onError);

    /// <summary>
    /// Static lambdas capture nothing, so the store step can work only with the answer and the two
    /// shared stores, not with questDataId.
    /// </summary>
    public static INubboAPI GetResult(int questDataId, Action<GetResultRes>? onSuccess, Errors? onError) =>
        Post(GetResultUrl, new GetResultReq { questDataId = questDataId }, onSuccess, onError, store: static answer =>
        {
            // The whole answer goes to Kvs, while its list of love points goes to Rdb as records,
            // so the result can be read from both places after this call.
            Kvs.Instance.SetDataRecursive(answer);
            // A missing list is passed on as an empty one, so Replace gets a list in either case.
            Rdb.Instance.Replace(answer.lovePoinstDataList ?? []);
        });

    public static INubboAPI UserQuestRetire(Action<UserQuestRetireRes>? onSuccess, Errors? onError) =>
        Post(QuestUserRetireUrl, onSuccess, onError);

    [Spare]
    public static INubboAPI GetIsQuestOpen(Action<GetIsQuestOpenRes>? onSuccess, Errors? onError) =>
        Post(IsQuestOpenUrl, onSuccess, onError);

    public static INubboAPI GetRankingData(int questRankingMstId, int questEventMstId, int page,
        Action<GetRankingDataRes>? onSuccess, Errors? onError)
    {
        // The page goes out as the caller gave it. The answer holds what was asked for by this
        // call, and joining pages is left to the caller.
        var request = new GetRankingDataReq { questRankingMstId = questRankingMstId, questEventMstId = questEventMstId, page = page };
        return Post(GetRankingDataUrl, request, onSuccess, onError);
    }

    public static INubboAPI GetTotalPoint(int questEventMstId, Action<GetTotalPointRes>? onSuccess, Errors? onError) =>
        Post(GetTotalPointUrl, new GetTotalPointReq { questEventMstId = questEventMstId }, onSuccess, onError);

    /// <summary>
    /// Hands the key quests to Rdb as GetEventQuest does, so a change to how they are stored has to
    /// be made in both methods.
    /// </summary>
    public static INubboAPI GetOpenItemQuestList(Action<GetOpenItemQuestListRes>? onSuccess, Errors? onError) =>
        Post(GetOpenItemQuestListUrl, onSuccess, onError, store: static answer => Rdb.Instance.Replace(answer.openItemQuestList ?? []));

    /// <summary>
    /// Passes no store step, unlike GetOpenItemQuestList and GetEventQuest. A caller that needs the
    /// stored key quests to show the newly opened area has to ask one of those again.
    /// </summary>
    public static INubboAPI SetOpenItemQuestArea(int questAreaMstId, Action<SetOpenItemQuestAreaRes>? onSuccess, Errors? onError) =>
        Post(SetOpenItemQuestAreaUrl, new SetOpenItemQuestAreaReq { questAreaMstId = questAreaMstId }, onSuccess, onError);

    public static INubboAPI GetEventQuest(Action<GetEventQuestRes>? onSuccess, Errors? onError) =>
        Post(GetEventQuestUrl, onSuccess, onError, store: static answer => Rdb.Instance.Replace(answer.openItemQuestList ?? []));

    /// <summary>
    /// Shared by GetUnitInfo and SetUnitInfo, so reading and changing the setting leave the same
    /// kind of value in Kvs. It is built with the join status alone; the friends in the answer
    /// aren't part of it.
    /// </summary>
    static void KeepJoinStatus(int joinStatus) => Kvs.Instance.SetData(new QuestOutBattleValue { joinStatus = joinStatus });
}
