using Duzoru.Config.QuestBattle;
using Duzoru.View.Battle;

namespace Duzoru.View.QuestBattle;

/// <summary>The list of numbers serves both battles, and tells the player's side from the other. A quest tells left from right.</summary>
public static class NumbersBySide
{
    extension(BattleActionValuePartsList numbers)
    {
        public void ShowDamage(SideType side, int userId, int damage, DamageType damageType, float scale) =>
            numbers.ShowDamage(side == SideType.Lhs, userId, damage, damageType, scale);

        public void DestroyActionNumberParts(SideType side, int userId) => numbers.DestroyActionNumberParts(side == SideType.Lhs, userId);
    }
}
