using Duzoru.Manager.GvgBattle;
using LumoCommon;
using LumoCommon.Manager.Sound;
using static Duzoru.Config.Battle.BattleConfig;

namespace Duzoru.View.Character;

/// <summary>The sounds of hits, by rank. Of 32 members only a few are heard at once, and one voice is kept for the player.</summary>
public sealed class GvgHitSounds : SceneSingleton<GvgHitSounds>
{
    const int AtOnce = 4;
    const float Length = 0.6f;

    SoundPlayData[][] actionAttackSound = [], actionBuffDebuffSound = [];
    SoundPlayData[] actionHealSound = [];
    int sounding;

    public void PlayAttack(AttributeType attribute, int rank, bool isPlayers) =>
        Play(actionAttackSound.ElementAtOrDefault((int)attribute) ?? actionAttackSound[0], rank, isPlayers);

    public void PlayBuff(bool isDebuff, int rank, bool isPlayers) => Play(actionBuffDebuffSound[isDebuff ? 1 : 0], rank, isPlayers);
    public void PlayHeal(int rank, bool isPlayers) => Play(actionHealSound, rank, isPlayers);

    protected override void OnStarted()
    {
        var cues = GvgSounds.Config;
        actionAttackSound =
        [
            [cues.SeAttackAttributeVoid, cues.SeAttackAttributeVoid, cues.SeAttackAttributeVoid],
            [cues.SeAttackAttributeFire01, cues.SeAttackAttributeFire02, cues.SeAttackAttributeFire03],
            [cues.SeAttackAttributeWater01, cues.SeAttackAttributeWater02, cues.SeAttackAttributeWater03],
            [cues.SeAttackAttributeWind01, cues.SeAttackAttributeWind02, cues.SeAttackAttributeWind03],
        ];
        actionBuffDebuffSound = [[cues.SeBuff01, cues.SeBuff02, cues.SeBuff03], [cues.SeDebuff01, cues.SeDebuff02, cues.SeDebuff03]];
        actionHealSound = [cues.SeHeal01, cues.SeHeal02, cues.SeHeal03];
    }

    void Play(SoundPlayData[] byRank, int rank, bool isPlayers)
    {
        if (sounding >= (isPlayers ? AtOnce : AtOnce - 1)) return;
        GvgSounds.Play(_ => byRank[Math.Clamp(rank, 0, byRank.Length - 1)]);
        sounding++;
        After(Length, () => sounding--);
    }
}
