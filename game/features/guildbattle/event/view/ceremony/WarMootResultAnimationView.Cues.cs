/*
 * Drives the ceremony's sounds, and its steps from one entry to the next, by the names of clip
 * events. OnAnimationEvent stores each name as animeState, which Skip reads to decide what a tap
 * does, and both move on through CallNext. Announce starts an entrance's sound together with the
 * wait after which taps count. The flags isTap, isEntranceSkipped and isAnimationFinish hold back
 * taps that come too soon, twice or too late.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Manager.Sound;

namespace Duzoru.View.GvgBattleEvent;

// What the clips call for, and what a tap skips to.
public sealed partial class WarMootResultAnimationView
{
    /// <summary>
    /// Members without a case in OnAnimationEvent matter too, since they replace animeState: after
    /// Rank3Loop_End, a tap no longer calls the next entry.
    /// </summary>
    public enum AnimeState
    {
        Rank4belowTitle_Start, Rank4belowTitle_End, Rank4belowStart_Start, Rank4belowStart_End,
        Rank4belowLoop_Start, Rank4belowLoop_End, Rank4belowEnd_Start, Rank4belowEnd_End,
        Rank3Start_Start, Rank3Start_End, Rank3Loop_Start, Rank3Loop_End, Rank3End_Start, Rank3End_End,
        Rank2Start_Start, Rank2Start_End, Rank2Loop_Start, Rank2Loop_End, Rank2End_Start, Rank2End_End,
        Rank1Start_Start, Rank1Start_End, Rank1Loop_Start, Rank1Loop_End, Rank1End_Start, Rank1End_End,
        Rank3MainSe, Rank2MainSe, Rank1MainSe,
    }

    const float SecondsBetweenTaps = 1;

    /// <summary>How far into their entrances the light falls on the third and second, and on the winner.</summary>
    const float RunnerUpIsLit = 0.53f, WinnerIsLit = 0.56f;

    const int SecondDrumRollFromMs = 500;
    static readonly int[] Thanks = [5, 15, 17];

    AnimeState animeState;
    /// <summary>
    /// The last sound started through Sound, kept so that Skip can cut it off.
    /// </summary>
    SoundPlayData? seSoundData;
    bool isTap, isAnimationFinish, isEntranceSkipped;

    public void OnAnimationEvent(string eventName)
    {
        // Throws if the name isn't a member of AnimeState, so the clips' events and the enum must
        // be renamed together.
        animeState = Enum.Parse<AnimeState>(eventName);
        switch (animeState)
        {
            case AnimeState.Rank4belowTitle_Start:
                SoundManager.Instance?.StopAll();
                Sound(GvgBattleEventSoundConfig.LogoSeData);
                break;
            case AnimeState.Rank4belowStart_Start:
                // index is 1 while the first entry is on stage, so later places don't start the
                // music over.
                if (index == 1) BaseController.PlayBgm(GvgBattleEventSoundConfig.BgmData);
                Announce(GvgBattleEventSoundConfig.Rank_4_BelowSeData);
                break;
            case AnimeState.Rank3Start_Start:
                SoundManager.Instance?.Stop(GvgBattleEventSoundConfig.BgmData);
                Announce(GvgBattleEventSoundConfig.Rank_2_3_StartSeData);
                break;
            case AnimeState.Rank2Start_Start:
                // Second place shares the third's sound, but enters it 500 ms in.
                Announce(GvgBattleEventSoundConfig.Rank_2_3_StartSeData, SecondDrumRollFromMs);
                break;
            case AnimeState.Rank1Start_Start:
                Announce(GvgBattleEventSoundConfig.Rank_1_StartSeData);
                break;
            case AnimeState.Rank3MainSe or AnimeState.Rank2MainSe:
                Sound(GvgBattleEventSoundConfig.Rank_2_3_MainSeData);
                break;
            case AnimeState.Rank1MainSe:
                Sound(GvgBattleEventSoundConfig.Rank_1_MainSeData);
                break;
            case AnimeState.Rank4belowLoop_Start or AnimeState.Rank3Loop_Start or AnimeState.Rank2Loop_Start or AnimeState.Rank1Loop_Start:
                // index already counts the entry on stage, hence the - 1.
                Speak(entries[index - 1].Member);
                break;
            // The guard belongs to this label alone. Fourth place gives way as soon as its loop
            // ends, while fifth and below ignore that event and move on at Rank4belowEnd_End.
            case AnimeState.Rank4belowLoop_End when Place == Podium + 1:
            case AnimeState.Rank4belowTitle_End or AnimeState.Rank4belowEnd_End:
            case AnimeState.Rank3End_End or AnimeState.Rank2End_End or AnimeState.Rank1End_End:
                CallNext();
                break;
        }
    }

    public void Skip()
    {
        if (!isTap || isAnimationFinish) return;
        isTap = false;
        Run(AllowTap());
        // Fourth place and below can be skipped in any state. On the podium, a tap in the loop
        // moves on and one in the entrance jumps to the light. At other moments it changes
        // nothing, yet still uses up isTap.
        if (Place > Podium || animeState is AnimeState.Rank3Loop_Start or AnimeState.Rank2Loop_Start or AnimeState.Rank1Loop_Start)
        {
            if (seSoundData != null) SoundManager.Instance?.Stop(seSoundData);
            CallNext();
        }
        else if (!isEntranceSkipped
            && animeState is AnimeState.Rank3Start_Start or AnimeState.Rank2Start_Start or AnimeState.Rank1Start_Start)
        {
            // the sound of the light follows from the clip
            (isEntranceSkipped, isAnimationFinish) = (true, Place == 1);
            // animeState keeps the entrance's name until the clip's next event, so
            // isEntranceSkipped is what stops another tap from jumping back to this point. For the
            // winner, isAnimationFinish shuts out all later taps, and the clip itself must run on
            // to Rank1End_End.
            animator.Play(Entrance, 0, Place == 1 ? WinnerIsLit : RunnerUpIsLit);
        }
    }

    void Announce(SoundPlayData sound, int fromMs = 0)
    {
        Sound(sound, fromMs);
        Run(AllowTap());
    }

    void Sound(SoundPlayData sound, int fromMs = 0)
    {
        seSoundData = sound;
        SoundManager.Instance?.Play(sound.cueSheetName!, sound.cueName!, false, fromMs);
    }

    void Speak(int member)
    {
        MemberVoices.Load(member);
        // Cuts off the previous member, so that two voices don't overlap.
        MemberVoices.StopAll();
        MemberVoices.Play(member, Thanks[World.Dice.Next(Thanks.Length)]);
    }

    IEnumerator AllowTap()
    {
        yield return Wait.Seconds(SecondsBetweenTaps);
        isTap = true;
    }
}
