using Duzoru.Config.QuestBattle;
using Duzoru.View.QuestBattle;

namespace Duzoru.Manager.QuestBattle;

/// <summary>All that the stage tells the HUD. The stage also plays without one, as in its gallery.</summary>
static class StageHud
{
    public enum Phrase { KillEnemy, RecoveryFromUser, BuffFromUser }

    public static bool IsPlayAttackSpeedUpEffect => false;

    public static void SetCurrentComboCount(int count) { }
    public static void UpdateComboCount() { }
    public static void UpdateStatusPartsPosition() { }
    public static void ShowNumber(SideType side, int userId, int value, bool isRecovery, float scale) { }
    public static void Say(int userId, Phrase phrase) { }
    public static void CreateBar(QuestBattleCharacterBase character) { }
    public static void RemoveBar(QuestBattleCharacterBase character) { }
}
