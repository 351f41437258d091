using LumoCommon.Util;

namespace Duzoru.View.Chat;

/// <summary>The moments of a battle at which a coach says her automatic phrase.</summary>
public enum AutoWordMessage
{
    None = 0,
    [EnumString("クエスト開始時")] QuestStart = 1,
    [EnumString("クエスト参加時（共闘参加）")] JoinQuest = 2,
    [EnumString("エネミー撃破時")] KillEnemy = 3,
    [EnumString("HP 30%未満時")] Hp30 = 5,
    [EnumString("HP 0%時")] Hp0 = 6,
    [EnumString("味方から回復を受けた時")] RecoveryFromUser = 7,
    [EnumString("味方からバフを受けた時")] BuffFromUser = 8,
    [EnumString("クエストクリア時")] QuestClear = 9,
}
