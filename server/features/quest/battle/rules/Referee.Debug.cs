using Duzoru.Config.QuestBattle;
using Server.Battles;

namespace Server.QuestBattle;

// A developer's hand in a running battle. What it bends is judged like any blow.
sealed partial class Referee
{
    /// The fallen shadows stay fallen.
    public void SetHp(SideType side, int hp)
    {
        foreach (var fighter in Side(side).Where(fighter => fighter is Singer || fighter.Stands))
        {
            (fighter.Hp, fighter.MaxHp) = (hp, Math.Max(fighter.MaxHp, hp));
        }
        Judge();
    }

    public void HoldBack(SideType side)
    {
        const int longerThanAnyBattle = 100_000;
        foreach (var fighter in Side(side).Where(fighter => fighter != Player)) fighter.Wait = longerThanAnyBattle;
    }

    /// Everybody but the player acts in the next second.
    public void Urge()
    {
        foreach (var fighter in Side(SideType.Lhs).Concat(Side(SideType.Rhs)).Where(fighter => fighter != Player)) fighter.Wait = 1;
    }

    /// This wave and all that would follow. A client leaves a wave only for a later one, so the battle moves on to its last.
    public void Win()
    {
        foreach (var shadow in battle.Waves.SelectMany(wave => wave)) shadow.Hp = 0;
        (battle.Wave, battle.Burst) = (Battle.WaveCount, null);
        End(QuestBattleResultType.Win);
    }

    public void GiveEffect(int effectId)
    {
        Require.That(effectId % 100 == 0);
        BeginEffects([TeamEffects[Require.Within(effectId / 100, 1, TeamEffects.Length) - 1]]);
    }

    IEnumerable<Fighter> Side(SideType side) => Require.Known(side) == SideType.Lhs ? battle.Party : battle.Shadows;
}
