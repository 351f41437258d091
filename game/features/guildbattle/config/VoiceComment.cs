namespace Duzoru.Config.GvgBattle;

/// <summary>The numbers of the members' battle voices.</summary>
public enum VoiceComment
{
    ArtExtcute = 3,
    DestroyStatue = 15,
    QuizTrue = DestroyStatue,
    QuizFalse = 16,
    StartQiraCombo = 19,
    BattleJoinSelf = 20,
    BattleEnd = 23,
    BattleEndSoon = 33,
    EnterSiege = 91,
    EnterRecovery = 92,
}
