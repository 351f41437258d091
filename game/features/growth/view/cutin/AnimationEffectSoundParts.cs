using Duzoru.View.Common;
using Engine;
using LumoCommon.Manager.Sound;

namespace Duzoru.View.Card;

/// <summary>Sounds when an animation shows its object, so that the sound falls on what is seen.</summary>
public sealed class AnimationEffectSoundParts : Component
{
    [Authored(Optional = true)] SoundPlayData? sound;

    public void SetSoundPlayData(SoundPlayData? data) => sound = data;

    /// <summary>A line of that member's.</summary>
    public void SetVoice(int memberId, int voice)
    {
        MemberVoices.Load(memberId);
        sound = new(MemberVoices.SheetOf(memberId), MemberVoices.CueOf(memberId, voice));
    }

    protected override void OnEnabled()
    {
        if (sound != null) SoundManager.Instance?.Play(sound);
    }
}
