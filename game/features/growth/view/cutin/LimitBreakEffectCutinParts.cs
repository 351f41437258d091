/*
 * Plays the result of a limit break over the whole screen. Initialize is a coroutine: it hands out
 * the sounds and voice, opens the cut-in through Begin, and fills in levels, skills and medals. It
 * then waits until the marks are shown, lights them, and later sends the animator its touch
 * trigger. The base card must still be in its state from before the limit break, since the old
 * values are read from it.
 */
using System.Collections;
using Duzoru.Model.Card;
using Duzoru.Util;
using Engine;

namespace Duzoru.View.Card;

/// <summary>The result of a limit break: the marks light up, and the new highest levels show.</summary>
public sealed class LimitBreakEffectCutinParts : GrowthCutin
{
    public enum VoiceType { NomalSuccess = 0 }

    const float ChangeDelay = 0.15f, TouchDelay = 4;

    static readonly int[] voiceNumbers = [118];

    [Authored] Node limitBreakIconParent = null!;
    [Authored, Asks("trigger on", "trigger change")] Animator[] limitBreakIconList = [];
    [Authored] Text effectBeforeMaxLevelValueText = null!, effectAfterMaxLevelValueText = null!;
    [Authored] SkillStatus skillStatus = null!;
    [Authored] MedalChange medals = null!;
    [Authored] AnimationEffectSoundParts limitBreakSound = null!, switchSound = null!, zoomInSound = null!;

    /// <param name="afterFrontSkillLevel">As for the other three: the skill's new highest level.</param>
    public IEnumerator Initialize(CardModel baseCardModel, MixImageHolder mixImageHolder, int afterLimitBreakCount, int afterMaxLevel,
        int afterFrontSkillLevel, int afterBackSkillLevel, int afterAutoSkillLevel, int afterQuestSkillLevel, int possesionMaxNum,
        int beforeMedalCount, int afterMedalCount, Node sceneMask)
    {
        // As an iterator, the method does none of this until it is run as a coroutine. The sounds
        // and voice come before Begin, because AnimationEffectSoundParts plays what it holds when
        // it is enabled.
        limitBreakSound.SetSoundPlayData(Sounds.SeLimitBreakAnimation);
        switchSound.SetSoundPlayData(Sounds.SeCardLevelUp);
        zoomInSound.SetSoundPlayData(Sounds.CardMergeStartAnimaition);
        voice.SetVoice(baseCardModel.QiraMemberMstId, voiceNumbers[(int)VoiceType.NomalSuccess]);
        Begin(mixImageHolder, sceneMask);
        effectBeforeMaxLevelValueText.Content = $"{baseCardModel.MaxLevel}";
        effectAfterMaxLevelValueText.Content = $"{afterMaxLevel}";
        skillStatus.SetLimitBreakResultView(
            baseCardModel, afterFrontSkillLevel, afterBackSkillLevel, afterAutoSkillLevel, afterQuestSkillLevel);
        medals.SetView(beforeMedalCount, afterMedalCount, possesionMaxNum);

        // Until the parent is active no mark is triggered and the touch delay doesn't start.
        yield return Wait.Until(() => limitBreakIconParent.Active);
        // Marks the card already had light up at once, and new ones change after 0.15 seconds.
        // Going from 2 to 3, marks 0 and 1 get "on", mark 2 gets "change", and the rest are left
        // alone.
        foreach (var (i, icon) in limitBreakIconList.Take(afterLimitBreakCount).Index())
            if (i < baseCardModel.LimitBreakCount) icon.SetTrigger("on");
            else After(ChangeDelay, () => icon.SetTrigger("change"));
        After(TouchDelay, () => Animator.SetTrigger("touch"));
    }
}
