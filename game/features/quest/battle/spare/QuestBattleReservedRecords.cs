/*
 * Declares requests and answers in pairs, a Req and a Res with the same stem. Most have no body
 * and add nothing to AppReqBase or AppResBase, so only their type tells them apart. The event area
 * list, the friend list and the tutorial's AI switch carry data of their own.
 */
using Duzoru.Data.QuestBattle;
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.QuestBattle;

// Calls that the protocol reserves and the client doesn't make.

public sealed class QuestBattleGetAreaMapReq : AppReqBase;
public sealed class QuestBattleGetAreaMapRes : AppResBase;
public sealed class QuestBattleGetResultReq : AppReqBase;
public sealed class QuestBattleGetResultRes : AppResBase;
public sealed class QuestBattleGetStageDataReq : AppReqBase;
public sealed class QuestBattleGetStageDataRes : AppResBase;
public sealed class QuestBattleGetStageListReq : AppReqBase;
public sealed class QuestBattleGetStageListRes : AppResBase;
public sealed class QuestBattleGetStageRewardReq : AppReqBase;
public sealed class QuestBattleGetStageRewardRes : AppResBase;
public sealed class QuestBattleGetUnitQuestListReq : AppReqBase;
public sealed class QuestBattleGetUnitQuestListRes : AppResBase;
public sealed class QuestBattleSetBoostItemReq : AppReqBase;
public sealed class QuestBattleSetBoostItemRes : AppResBase;
public sealed class QuestBattleSetResultUnitUserMvpReq : AppReqBase;
public sealed class QuestBattleSetResultUnitUserMvpRes : AppResBase;
public sealed class QuestBattleSetUnitInfoReq : AppReqBase;
public sealed class QuestBattleSetUnitInfoRes : AppResBase;
/// <summary>
/// The answers to this request and the next stand further down, because they have bodies.
/// </summary>
public sealed class QuestBattleGetEventAreaListReq : AppReqBase;
public sealed class QuestBattleGetFriendListReq : AppReqBase;

public sealed class QuestBattleGetEventAreaListRes : AppResBase
{
    /// <summary>
    /// Null until something sets it, which is not the same as an empty list of areas.
    /// </summary>
    public QuestBattleEventAreaRecord[]? eventAreaList { get; set; }
}

public sealed class QuestBattleGetFriendListRes : AppResBase
{
    public QuestBattleFriendRecord[]? friendList { get; set; }
}

public sealed class QuestBattleTutorialChangeAiModeReq : AppReqBase
{
    /// <summary>
    /// A number here, while the answer reports its success as a bool.
    /// </summary>
    public int isAi { get; set; }
}

public sealed class QuestBattleTutorialChangeAiModeRes : AppResBase
{
    public bool success { get; set; }
}
