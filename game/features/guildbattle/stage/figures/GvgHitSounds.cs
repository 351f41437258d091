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

    int sounding;

    public void PlayAttack(AttributeType attribute, int rank, bool isPlayers) =>
        Play(GvgSounds.Config.AttackSound(attribute, rank), isPlayers);

    public void PlayBuff(bool isDebuff, int rank, bool isPlayers) => Play(GvgSounds.Config.BuffSound(isDebuff, rank), isPlayers);
    public void PlayHeal(int rank, bool isPlayers) => Play(GvgSounds.Config.HealSound(rank), isPlayers);

    void Play(SoundPlayData sound, bool isPlayers)
    {
        if (sounding >= (isPlayers ? AtOnce : AtOnce - 1)) return;
        GvgSounds.Play(_ => sound);
        sounding++;
        After(Length, () => sounding--);
    }
}
