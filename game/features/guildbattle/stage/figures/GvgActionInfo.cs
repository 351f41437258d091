using Duzoru.View.Battle;

namespace Duzoru.View.Character;

/// <summary>What a member's queue can play, each with the seconds after which it is cut off.</summary>
public enum GvgActionInfo
{
    None = 0,
    [BattleActionInfo(nameof(ActionPlayerAttack), 4)] ActionPlayerAttack,
    [BattleActionInfo(nameof(ActionPlayerSiegeAttack), 5)] ActionPlayerSiegeAttack,
    [BattleActionInfo(nameof(ActionPlayerDamage), 4)] ActionPlayerDamage,
    [BattleActionInfo(nameof(ActionPlayerDead), 4)] ActionPlayerDead,
    [BattleActionInfo(nameof(ActionPlayerRecovery), 5)] ActionPlayerRecovery,
    [BattleActionInfo(nameof(ActionPlayerBuffDebuff), 4)] ActionPlayerBuffDebuff,
    [BattleActionInfo(nameof(ActionPlayerPositionChange), 4)] ActionPlayerPositionChange,
    [BattleActionInfo(nameof(ActionPlayerArtEffect), 4)] ActionPlayerArtEffect,
}
