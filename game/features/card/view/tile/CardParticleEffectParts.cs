/*
 * Fades a group of nodes while particles and a sound start shortly after. ParticleStart is a
 * coroutine, so nothing happens until it is run, and it waits between the start of the fade and
 * the burst.
 */
using System.Collections;
using Engine;
using LumoCommon.Config;
using LumoCommon.Manager.Sound;
using Zephan;

namespace Duzoru.View.Card;

/// <summary>Lets a card that is used up vanish in a shower of light.</summary>
public sealed class CardParticleEffectParts : Component
{
    const float ParticleDelay = 0.2f;

    /// <summary>All that vanishes.</summary>
    [Authored] Group group = null!;

    [Authored] Node particle = null!;

    protected override void OnCreated() => particle.Active = false;

    /// <summary>
    /// It ends once the sound is started, not when the fade is over: with an animationTime of 1 the
    /// fade has about 0.8 seconds left. A caller that removes the card must wait for the rest
    /// itself.
    /// </summary>
    public IEnumerator ParticleStart(float startAlpha, float endAlpha, float animationTime)
    {
        Tween.Value(startAlpha, endAlpha, animationTime, alpha => group.Alpha = alpha).On(group);
        yield return Wait.Seconds(ParticleDelay);
        particle.Active = true;
        // Without a SoundManager the whole call is skipped, the lookup of the sound included.
        SoundManager.Instance?.Play(DefaultContainer.Resolve<ICommonSeConfig>().CardMergeStartAnimaition);
    }
}
