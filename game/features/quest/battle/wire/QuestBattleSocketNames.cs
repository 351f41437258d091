/*
 * Names the messages exchanged with the relay and turns enum members into the strings that travel:
 * a prefixed event name for pushes, a URL for calls, a bare name for shared storage. The text is
 * made from the member's name, so renaming a member changes the protocol, while its number plays
 * no part in these conversions.
 */
using Duzoru.Config;
using LumoCommon.Util;

namespace Duzoru.Net.Socket.QuestBattle;

// On the relay, each of these goes by its name in snake case.

public enum QuestBattleSocketServerResponse
{
    QuestSequenceChange = 0, QuestSystemScheduleInfo, QuestSystemBattleOuttime, QuestUserAct, QuestUserRetire, QuestContinue,
    SharedFromUser, QuestPrepareTeamBurst,
}

public enum QuestBattleSocketEmitServerUrl
{
    AttackPlayer = 0, RecoveryPlayer, ChangePartySequence, SkillExecPlayer, ArtPreparePlayer, AttackSiegePlayer, RecoverySiegePlayer,
    UserRetire, QuestContinue, SelectTeamBurstCard, GetSystemScheduleInfo,
}

public enum QuestBattleSocketSharedStorageEvent { SharedFromUser = 0 }

public enum QuestBattleSocketCastEvent { Dummy = 0 }

/// <summary>As the relay writes them into "error_message".</summary>
public enum QuestBattleSocketReflectorErrorMessage { E_NOT_JOINED_ROOM = 0, E_INVALID_MESSAGE_FORMAT = 1 }

public static class QuestBattleSocketServerResponseExtension
{
    /// <summary>
    /// QuestUserAct becomes "response:quest_user_act", the name under which QuestBattleSocketClient
    /// attaches its handler.
    /// </summary>
    public static string ToServerResponse(this QuestBattleSocketServerResponse push) => "response:" + StringUtil.ToSnake(push.ToString());
}

public static class QuestBattleSocketEmitServerUrlExtension
{
    /// <summary>
    /// For AttackPlayer the path ends in attack_player; AppUrl makes the full address from it.
    /// </summary>
    public static string ToEmitServerUrl(this QuestBattleSocketEmitServerUrl call) =>
        AppUrl.GetRelayReflectorApiUrl("/json/quest_battle/" + StringUtil.ToSnake(call.ToString()));
}

public static class QuestBattleSocketSharedStorageEventExtension
{
    public static string ToEventName(this QuestBattleSocketSharedStorageEvent change) => StringUtil.ToSnake(change.ToString());
}

public static class QuestBattleSocketCastEventExtension
{
    [Spare] public static string ToCastEvent(this QuestBattleSocketCastEvent cast) => StringUtil.ToSnake(cast.ToString());
}
