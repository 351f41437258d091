/*
 * Gives the shapes of what GvgBattleApi posts and receives, a request and an answer for each call.
 * Requests without a body add nothing to AppReqBase and serve only to tell the calls apart.
 * Objects and arrays in the answers are nullable, so a reader has to allow for their absence;
 * GvgBattleApi stores the arrays it keeps just as they come.
 */
using Duzoru.Data.GvgBattle;
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.GvgBattle;

public sealed class GvgBattleGetInfoReq : AppReqBase;
public sealed class GvgBattleGetArtListReq : AppReqBase;
public sealed class GvgBattleGetBattleHistoryReq : AppReqBase;
public sealed class GvgBattleGetCurrentDeckDataReq : AppReqBase;
public sealed class GvgBattleGetPartySequenceChangeMemberListReq : AppReqBase;
public sealed class GvgBattleReloadDeckReq : AppReqBase;
public sealed class GvgBattleSendNotificationReq : AppReqBase;

public sealed class GvgBattleChangeAiModeReq : AppReqBase
{
    /// <summary>
    /// ChangeAiMode turns its bool into this number: true becomes 1, false 0.
    /// </summary>
    public int isAi { get; set; }
}

public sealed class GvgBattleChangeDeckPlayerReq : AppReqBase
{
    public int deckDataId { get; set; }
}

public sealed class GvgBattleGetInfoRes : AppResBase
{
    /// <summary>
    /// Not passed to the holder, which is refilled from battleContextRes alone.
    /// </summary>
    public GvgBattleTransitionData? gvgTransitionValue { get; set; }

    /// <summary>One entry while the player may enter a battle, else none.</summary>
    public GvgBattleGetInfoData[]? battleContextRes { get; set; }
}

public sealed class GvgBattleChangeAiModeRes : AppResBase
{
    /// <summary>
    /// GvgBattleApi does not look at this flag, so a caller to whom it matters has to test it in
    /// the callback.
    /// </summary>
    public bool success { get; set; }
    public string? message { get; set; }
}

public sealed class GvgBattleChangeDeckPlayerRes : AppResBase
{
    /// <summary>
    /// When present, its currentDeckDataId is stored as the current deck in place of the requested
    /// id.
    /// </summary>
    public GvgBattleChangeDeckInfoData? deckChangeInfo { get; set; }
    public GvgBattleCardRecord[]? card { get; set; }
}

public sealed class GvgBattleGetArtListRes : AppResBase
{
    public GvgBattleUserArtInfoData? useArtInfo { get; set; }
    public GvgBattleUserArtRecord[]? userArt { get; set; }
}

public sealed class GvgBattleGetBattleHistoryRes : AppResBase
{
    public GvgBattleHistoryRecord[]? history { get; set; }
}

public sealed class GvgBattleGetCurrentDeckDataRes : AppResBase
{
    public GvgBattleCardRecord[]? card { get; set; }
}

public sealed class GvgBattleGetPartySequenceChangeMemberListRes : AppResBase
{
    public GvgBattleChangeMemberData[]? changeMember { get; set; }
}

public sealed class GvgBattleReloadDeckRes : AppResBase
{
    public GvgBattleReloadDeckInfoData? reloadDeckInfo { get; set; }
    public GvgBattleCardRecord[]? card { get; set; }
}

public sealed class GvgBattleSendNotificationRes : AppResBase
{
    public bool success { get; set; }
}
