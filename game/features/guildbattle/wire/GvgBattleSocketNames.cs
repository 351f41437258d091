/*
 * Names the pushes, calls and events of the guild battle, and turns each enum member into the text
 * used on the wire. The extension methods build that text from the member's own name, so renaming
 * a member changes what is sent or listened for. GvgBattleSocketClient uses ToServerResponse to
 * attach its handlers.
 */
using Duzoru.Config;
using LumoCommon.Util;

namespace Duzoru.Net.Socket.GvgBattle;

// On the relay, each of these goes by its name in snake case.

public enum GvgBattleSocketServerResponse
{
    GvgSequenceChange = 0, GvgSystemScheduleInfo, GvgSystemBattleOuttime, GvgUserAct, GvgArtPrepare, GvgExitRoom,
}

public enum GvgBattleSocketEmitServerUrl
{
    AttackPlayer = 0, RecoveryPlayer, ChangePartySequence, SkillExecPlayer, ArtPreparePlayer, AttackSiege, RecoverySiegePlayer,
    GetSystemScheduleInfo,
}

public enum GvgBattleSocketSharedStorageEvent { SharedFromUser = 0 }

public enum GvgBattleSocketCastEvent { Dummy = 0 }

/// <summary>As the relay writes them into "error_message".</summary>
public enum GvgBattleSocketReflectorErrorMessage { E_NOT_JOINED_ROOM = 0, E_INVALID_MESSAGE_FORMAT = 1 }

/// <summary>
/// The client compares the number in the push with these, so the values have to match what the
/// server sends.
/// </summary>
public enum GvgBattleSystemBattleOuttimeStatus { Close = 0, Open = 1 }

public static class GvgBattleSocketServerResponseExtension
{
    /// <summary>
    /// GvgSequenceChange, for example, becomes "response:gvg_sequence_change".
    /// </summary>
    public static string ToServerResponse(this GvgBattleSocketServerResponse push) => "response:" + StringUtil.ToSnake(push.ToString());
}

public static class GvgBattleSocketEmitServerUrlExtension
{
    /// <summary>
    /// AttackPlayer, for example, gives the path "/json/gvg/attack_player", which AppUrl then turns
    /// into the relay's address.
    /// </summary>
    public static string ToUrl(this GvgBattleSocketEmitServerUrl call) =>
        AppUrl.GetRelayReflectorApiUrl("/json/gvg/" + StringUtil.ToSnake(call.ToString()));
}

public static class GvgBattleSocketSharedStorageEventExtension
{
    public static string ToEventName(this GvgBattleSocketSharedStorageEvent change) => StringUtil.ToSnake(change.ToString());
}

public static class GvgBattleSocketCastEventExtension
{
    [Spare] public static string ToEventString(this GvgBattleSocketCastEvent cast) => StringUtil.ToSnake(cast.ToString());
}
