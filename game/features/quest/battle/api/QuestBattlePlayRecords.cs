/*
 * Defines what QuestBattleApi sends and gets back in the calls made while a battle runs, in pairs
 * of Req and Res. Requests without properties of their own add nothing to what AppReqBase sends.
 */
using Duzoru.Data.QuestBattle;
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.QuestBattle;

public sealed class QuestBattleChangeAiModeReq : AppReqBase
{
    public int isAi { get; set; }
}

/// <summary>
/// Built on BasicResponce, whereas the other answers here extend AppResBase.
/// </summary>
public sealed class QuestBattleChangeAiModeRes : BasicResponce
{
    public bool success { get; set; }
}

public sealed class QuestBattleGetCurrentDeckDataReq : AppReqBase;

public sealed class QuestBattleGetCurrentDeckDataRes : AppResBase
{
    /// <summary>
    /// May be null, and is then stored in the snapshot as null.
    /// </summary>
    public QuestBattleCardRecord[]? card { get; set; }
}

public sealed class QuestBattleGetPlayerMemberInfoReq : AppReqBase;

public sealed class QuestBattleGetPlayerMemberInfoRes : AppResBase
{
    public QuestBattleMemberRecord[]? member { get; set; }
}

public sealed class QuestBattleReloadDeckReq : AppReqBase;

public sealed class QuestBattleReloadDeckRes : AppResBase
{
    /// <summary>
    /// Reaches only the onSuccess callback; ReloadDeck stores just the cards.
    /// </summary>
    public QuestBattleReloadDeckInfoData? reloadDeckInfo { get; set; }
    public QuestBattleCardRecord[]? card { get; set; }
}

public sealed class QuestBattleWaveStartReq : AppReqBase
{
    public int currentQuestWaveMstId { get; set; }
}

public sealed class QuestBattleWaveStartRes : AppResBase
{
    public bool success { get; set; }
    /// <summary>
    /// WaveStart copies this into the snapshot; success and message are left to the caller.
    /// </summary>
    public DateTime endTime { get; set; }
    public string? message { get; set; }
}

public sealed class QuestBattleWaveClearReq : AppReqBase
{
    public int currentQuestWaveMstId { get; set; }
}

public sealed class QuestBattleWaveClearRes : AppResBase
{
    public bool success { get; set; }
}

public sealed class QuestBattleFinalizeStageForUserReq : AppReqBase;

public sealed class QuestBattleFinalizeStageForUserRes : AppResBase
{
    /// <summary>
    /// Not checked by QuestBattleApi, so the caller has to look at it.
    /// </summary>
    public bool success { get; set; }
}

public sealed class QuestBattleTeamBurstGaugeMaxReq : AppReqBase;

public sealed class QuestBattleTeamBurstGaugeMaxRes : AppResBase;
