namespace Duzoru.View.Battle;

/// <summary>
/// There is room for one icon, so attack and defence take turns. A kind whose level has gone gets one more, in which it is taken away.
/// </summary>
public sealed class BuffIconTurns
{
    int lastAttackBuffLevel, lastDefenceBuffLevel, turn;

    public void Begin(CharacterStateContainerView icons)
    {
        turn = 0;
        icons.HideAllWithoutAnimation();
    }

    public void Next(CharacterStateContainerView icons, int attackLevel, int defenceLevel)
    {
        var hasAttack = attackLevel != 0 || lastAttackBuffLevel != 0;
        var hasDefence = defenceLevel != 0 || lastDefenceBuffLevel != 0;
        if (hasAttack && (!hasDefence || turn % 2 == 0)) Show(BuffType.Attack, attackLevel, ref lastAttackBuffLevel);
        else if (hasDefence) Show(BuffType.Defence, defenceLevel, ref lastDefenceBuffLevel);
        else icons.HideAll();

        void Show(BuffType type, int level, ref int lastLevel)
        {
            icons.SetActiveBuffType(type, level, lastLevel);
            lastLevel = level;
            turn++;
        }
    }
}
