using System.Collections;
using Duzoru.Manager.GvgBattle;
using Engine;
using static Duzoru.Config.Battle.BattleConfig;

namespace Duzoru.View.Character;

/// <summary>With 32 on the stage, only the first few hits of a moment are heard, and always the player's.</summary>
public sealed class GvgHitSounds : Component
{
    const int AtOnce = 4;
    const float Length = 0.6f;

    int sounding;

    /// <param name="grade">1 to 3.</param>
    public void Play(AttackPattern pattern, AttributeType attribute, int grade, bool isHarmful, bool isPlayers)
    {
        if (sounding >= AtOnce - (isPlayers ? 0 : 1)) return;
        GvgSounds.Play(s => (pattern, attribute) switch
        {
            (AttackPattern.Attack, AttributeType.Fire) =>
                Of(s.SeAttackAttributeFire01, s.SeAttackAttributeFire02, s.SeAttackAttributeFire03),
            (AttackPattern.Attack, AttributeType.Water) =>
                Of(s.SeAttackAttributeWater01, s.SeAttackAttributeWater02, s.SeAttackAttributeWater03),
            (AttackPattern.Attack, AttributeType.Wind) =>
                Of(s.SeAttackAttributeWind01, s.SeAttackAttributeWind02, s.SeAttackAttributeWind03),
            (AttackPattern.Attack, _) => s.SeAttackAttributeVoid,
            (AttackPattern.Heal, _) => Of(s.SeHeal01, s.SeHeal02, s.SeHeal03),
            _ => isHarmful ? Of(s.SeDebuff01, s.SeDebuff02, s.SeDebuff03) : Of(s.SeBuff01, s.SeBuff02, s.SeBuff03),
        });
        Run(Count());

        T Of<T>(params ReadOnlySpan<T> cues) => cues[grade - 1];
    }

    IEnumerator Count()
    {
        sounding++;
        yield return Wait.Seconds(Length);
        sounding--;
    }
}
