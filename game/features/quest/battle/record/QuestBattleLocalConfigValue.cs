/*
 * Stores two switches for the battle: AI mode and finish notification.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.QuestBattle;

public class QuestBattleLocalConfigValue : ExcludeDeleteStoredValueBase
{
    public bool isAiMode { get; set; }
    public bool isFinishNotificationEnable { get; set; }
}
