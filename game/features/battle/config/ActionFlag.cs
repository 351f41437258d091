namespace Duzoru.Config.QuestBattle;

// What an action does to its target, as the server counts it.
public enum ActionFlag
{
    None = 0,
    Damage = 1,
    Recovery = 2,
    AttackBuff = 3,
    DefenceBuff = 4,
}
