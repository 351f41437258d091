/*
 * Drives the newsreel's animator and ties its sounds to it. StartAnimation sets one of two
 * animator flags, after which the animator calls back through OnStateEnter and OnAnimationEvent,
 * and these start the jingle, effects, voices and music. Taps come in by NextAnimation and
 * SkipAnimation, which both end in Hurry. InitForComplete or InitForWeekly must have been called
 * and its enumerator started first, since they settle the play type, the member id and the loaded
 * sounds used here.
 */
using System.Collections;
using System.Collections.Frozen;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.OrvendAward;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Core.Common;
using LumoCommon.Manager.Sound;

namespace Duzoru.View.OrvendAward;

public sealed partial class OrvendAwardReportView : IAnimationEventReceiver, IAnimatorStateEnterHandler, IAnimatorStateExitHandler
{
    const string bgmCueSheetName = "login/bgm_common_20171127", seCueSheetName = "login/se_common_20171127", bgmCueName = "bgm_common_011";

    static readonly SoundPlayData meData = new(seCueSheetName, "se_common_054"), bgmData = new(bgmCueSheetName, bgmCueName);

    /// <summary>A tap in one of these ends the scene.</summary>
    static readonly string[] closingStates =
        ["OrvendAwardLoop", "OrvendAwardWhiteOut", "OrvendAwardCompleteLastLoop", "OrvendAwardCompleteLastFadeOut"];

    /// <summary>
    /// Keys are the event names that the animation clips send, values are cues in seCueSheetName. A
    /// key that no longer matches its clip makes that effect silent without an error.
    /// </summary>
    static readonly FrozenDictionary<string, string> effects = new Dictionary<string, string>
    {
        ["SeSeparateNewsText"] = "se_common_055",
        ["SeCutin"] = "se_common_056",
        ["SeShowMember"] = "se_common_057",
        ["SeShowDetail"] = "se_common_058",
        ["SeShowBadge1"] = "se_common_059",
        ["SeShowDescription"] = "se_common_060",
        ["SeShowPresentText"] = "se_common_061",
        ["SeShowWing"] = "se_common_062",
        ["SeShowBadge2"] = "se_common_063",
        ["SeCutout"] = "se_common_064",
        ["SeTextLine"] = "se_common_065",
    }.ToFrozenDictionary();

    [Authored, Asks("bool IsComplete", "bool IsWeekly", "trigger OnClickNext", "trigger OnClickSkipComplete", "trigger OnClickSkipWeekly")]
    Animator animator = null!;

    static SoundManager? Sounds => SoundManager.Instance;

    public void StartAnimation() => animator.SetBool(isPlayTypeComplete ? "IsComplete" : "IsWeekly", true);

    public void NextAnimation()
    {
        // In a closing state the scene is told first, and the trigger is set all the same.
        if (closingStates.Contains(animator.State().Name)) BaseController.Tell<IOrvendAwardReportEventHandler>(static scene =>
            scene.OnClickEndScene());
        Hurry("OnClickNext");
    }

    public void SkipAnimation() => Hurry(isPlayTypeComplete ? "OnClickSkipComplete" : "OnClickSkipWeekly");

    public void OnStateEnter(StateInfo state, int layer)
    {
        if (state.Name is "OrvendAward1" or "OrvendAwardComplete1") Sounds?.Play(meData);
        // Only this state starts the watch that lets music follow the jingle; in
        // OrvendAwardComplete1 the music waits for the "Bgm" event or for a tap through Hurry.
        if (state.Name == "OrvendAward1") Run(ObserveFinishMeAndPlayBgm());
    }

    public void OnStateExit(StateInfo state, int layer) { }

    public void OnAnimationEvent(string eventName)
    {
        switch (eventName)
        {
            case "Voice093": PlayVoice(93); break;
            case "Voice015": PlayVoice(15); break;
            case "Voice061": PlayVoice(61); break;
            case "Bgm": Sounds?.Play(bgmData); break;
            // The null test guards TryGetValue, which throws on a null key. A name found nowhere
            // plays nothing.
            case not null when effects.TryGetValue(eventName, out var cue): Sounds?.Play(seCueSheetName, cue); break;
        }
    }

    public void PlayVoice(int cueNumber) => MemberVoices.Play(qiraMemberMstId, cueNumber);

    public IEnumerator ObserveFinishMeAndPlayBgm()
    {
        // Without a sound manager the comparison is null != true, so the wait ends at once instead
        // of hanging. Hurry ends it too, by stopping the jingle.
        yield return Wait.Until(static () => Sounds?.IsPlaying(meData) != true);
        Sounds?.Play(bgmData);
    }

    /// <summary>
    /// Prepare calls this after it has stored qiraMemberMstId, which the voice loading reads.
    /// </summary>
    void LoadSounds()
    {
        Sounds?.LoadCueSheet(bgmCueSheetName, isStreamingFiles: true);
        Sounds?.LoadCueSheet(seCueSheetName, isStreamingFiles: false);
        MemberVoices.Load(qiraMemberMstId);
    }

    /// <summary>Music that plays already goes on.</summary>
    void Hurry(string trigger)
    {
        animator.SetTrigger(trigger);
        Sounds?.Stop(meData);
        Sounds?.Play(bgmData);
    }
}
