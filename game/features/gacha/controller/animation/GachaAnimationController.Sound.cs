/*
 * Plays the music, effects and voices of the draw animation. InitSound has to run before the rest,
 * because it resolves the config from which the others take their sounds. The start sound is
 * chosen once the show begins and is kept in a field, so that a skip can stop it later.
 */
using Duzoru.Config.Gacha;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Manager.Sound;
using Zephan;

namespace Duzoru.Controller.Gacha;

public sealed partial class GachaAnimationController
{
    const string EffectsSheet = "login/se_gacha";

    IGachaSoundConfig soundGachaConfig = null!;

    /// <summary>The sound that tells how much may be hoped for.</summary>
    SoundPlayData? animationStartSE;

    public void PlayQiraMemberVoice(int qiraMemberId, int voiceCommentNumber)
    {
        // Zero means that no member is known, as Initialize sets it without a user; voices already
        // running are then left alone.
        if (qiraMemberId == 0) return;
        MemberVoices.StopAll();
        Greet(qiraMemberId, voiceCommentNumber);
    }

    public void PlayHighRareVoice() => PlayQiraMemberVoice(HighRareViewQiraMemberMstId, GachaConfig.HighRareVoiceComment);

    void InitSound()
    {
        soundGachaConfig = DefaultContainer.Resolve<IGachaSoundConfig>();
        SoundManager.Instance?.LoadCueSheet(EffectsSheet, isStreamingFiles: true);
        PlayBgm(soundGachaConfig.BgmBeforeGachaAnimation);
    }

    void PlayAnimationStartSE()
    {
        var sounds = soundGachaConfig;
        PlayBgm(sounds.BgmAfterGachaAnimation);
        // A Low draw with one log takes the single sound for low expectations, the same draw with
        // ten logs the multiple one.
        animationStartSE = (GachaAnimType)gachaExecRes.expectedType switch
        {
            GachaAnimType.Low => isSingleGacha ? sounds.SeSingleGachaLowExpectations : sounds.SeMultipleGachaLowExpectations,
            GachaAnimType.Normal => isSingleGacha ? sounds.SeSingleGachaNormalExpectations : sounds.SeMultipleGachaNormalExpectations,
            GachaAnimType.High => isSingleGacha ? sounds.SeSingleGachaHighExpectations : sounds.SeMultipleGachaHighExpectations,
            _ => null,
        };
        if (animationStartSE == null) Log.Error($"不明な期待値 : {gachaExecRes.expectedType}");
        Play(animationStartSE);
    }

    /// <summary>
    /// It also ends the view's routines, so callers start their next sound or view step after this
    /// call, as Celebrate does.
    /// </summary>
    void StopAllSE()
    {
        Stop(animationStartSE);
        Stop(soundGachaConfig.SeGachaChanceUpCard);
        Stop(soundGachaConfig.SeGachaNormalCard);
        Stop(soundGachaConfig.SeGachaMultiBallRoleFirst);
        Stop(soundGachaConfig.SeGachaMultiBallRoleSecond);
        MemberVoices.StopAll();
        // with all that the view meant to do later
        gachaAnimationView.StopRoutines();
    }

    static void Play(SoundPlayData? sound) => SoundManager.Instance?.Play(sound);

    static void Stop(SoundPlayData? sound)
    {
        // The start sound is still null if the show is skipped before it was chosen.
        if (sound != null) SoundManager.Instance?.Stop(sound);
    }
}
