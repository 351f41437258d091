/*
 * Plays the result of a merge over the whole screen. Initialize hands out sounds and voice, opens
 * the cut-in, fills the texts and prepares a gauge for the card's level and one for each skill the
 * card has. RunGauges then waits, starts the gauges and has CheckEnd called as they finish. Once
 * none is filling, CheckEnd stops the gauge sound and shows the touch button, which was told
 * beforehand whether the card is at its maximum. Values from before come from the base card, so it
 * must not be updated yet.
 */
using System.Collections;
using System.Numerics;
using Duzoru.Controller.Common;
using Duzoru.Data.Card;
using Duzoru.Model.Card;
using Duzoru.Util;
using Engine;
using LumoCommon.Manager.Sound;

namespace Duzoru.View.Card;

/// <summary>The result of a merge: the card, and five gauges that run until they are through or skipped.</summary>
public sealed class MergeEffectCutinParts : GrowthCutin
{
    public enum VoiceType { NomalSuccess = 0, GreatSuccess = 1 }

    /// <summary>Names a gauge; <see cref="None"/> is that of the card's own level.</summary>
    public enum SkillType { Quest = 0, Front = 1, Back = 2, Auto = 3, None = 4 }

    const float TouchDelay = 2.95f, GaugeDelay = 1, ShortestRun = 5, CardEffectScale = 1.5f;

    static readonly int[] voiceNumbers = [115, 116];

    /// <summary>
    /// Ordered from the most levels down, since the first entry that fits is taken: 45 levels run
    /// 25 seconds, and 9 match none and get ShortestRun.
    /// </summary>
    static readonly (int Levels, float Seconds)[] longRuns =
        [(100, 50), (80, 40), (70, 35), (60, 30), (40, 25), (30, 20), (20, 15), (10, 10)];

    [Authored] Text beforeLevelValueText = null!;
    [Authored] Node lvUpAnimator = null!;

    /// <summary>One for each <see cref="SkillType"/>.</summary>
    [Authored] RunningGauge[] gauges = [];

    [Authored] SkillStatus skillStatusParts = null!;
    [Authored] MedalChange medals = null!;
    [Authored] TouchScreenButton touchScreenButton = null!;
    [Authored] AnimationEffectSoundParts mergeSound = null!;

    /// <summary>
    /// The sound PlaySe started last; an earlier one is forgotten.
    /// </summary>
    SoundPlayData? nowSeData;

    RunningGauge LevelGauge => gauges[(int)SkillType.None];
    /// <summary>
    /// Relies on None being the last type: the slice takes positions 0 to 3 and leaves out the
    /// card's own gauge.
    /// </summary>
    RunningGauge[] SkillGauges => gauges[..(int)SkillType.None];

    public void Initialize(CardDataRecord afterCardData, CardModel baseCardModel, MixImageHolder holder, int beforeLevel, int afterLevel,
        float beforeExpPercent, float afterExpPercent, int afterFrontSkillLevel, int afterBackSkillLevel, int afterAutoSkillLevel,
        int afterQuestSkillLevel, int beforeMedalCount, int afterMedalCount, int medalMaxCount, bool isMergeGreatSuccess,
        bool isMergeEffect, Node mergeSceneMask)
    {
        var card = baseCardModel;
        // Without a model for the new data the base card stands for both sides, so the skill
        // gauges end where they start.
        var grown = CardModelRepository.Instance.GetCardModel(afterCardData) ?? baseCardModel;
        // Voice and sound are set before Begin shows the cut-in, as they play when their parts are
        // enabled.
        voice.SetVoice(card.QiraMemberMstId, voiceNumbers[(int)(isMergeGreatSuccess ? VoiceType.GreatSuccess : VoiceType.NomalSuccess)]);
        mergeSound.SetSoundPlayData(Sounds.SeCardMergeAnimation);
        Begin(holder, mergeSceneMask);
        Animator.SetBool("isGreatSuccess", isMergeGreatSuccess);
        Animator.SetBool("isCardLevelMax", beforeLevel >= card.MaxLevel);
        Animator.SetBool("isStart", true);

        beforeLevelValueText.Content = $"{card.Level}<size=32>/{card.MaxLevel}</size>";
        medals.SetView(beforeMedalCount, afterMedalCount, medalMaxCount);
        skillStatusParts.SetMergedView(
            card, afterFrontSkillLevel, afterBackSkillLevel, afterAutoSkillLevel, afterQuestSkillLevel, isMergeEffect);
        LevelGauge.Prepare(new(beforeLevel, beforeExpPercent), new(afterLevel, afterExpPercent), card.MaxLevel);
        // Zip pairs by position, so SkillsOf must keep the order of SkillType.
        foreach (var (gauge, before, after) in SkillGauges.Zip(SkillsOf(card), SkillsOf(grown)))
        {
            // A skill the card lacked before the merge has its gauge hidden and not prepared.
            gauge.Node.Active = before.Exists;
            if (before.Exists) gauge.Prepare(new(before.Level, before.ExpPercent), new(after.Level, after.ExpPercent), before.MaxLevel);
        }
        touchScreenButton.SetIsLvMax(grown.IsMaxStatus());
        Run(RunGauges(afterLevel - beforeLevel));
    }

    /// <summary>Does nothing before the gauges have begun.</summary>
    public void SkipTween()
    {
        SkipSkillUp();
        SkipLevelUp();
    }

    public void StartLvUpAnimation(SkillType type, float scale) => gauges[(int)type].AddEffect(lvUpAnimator).Scale = new Vector3(scale);

    public void PlaySe(SoundPlayData soundData) => SoundManager.Instance?.Play(nowSeData = soundData);

    public void StopSe(SoundPlayData? soundData)
    {
        if (nowSeData != null) SoundManager.Instance?.Stop(nowSeData);
    }

    protected override void OnCreated()
    {
        // Needs a gauge for each SkillType. The one effect node is passed for all of them, and the
        // card's own gauge shows it at 1.5 times the size.
        foreach (var type in Enum.GetValues<SkillType>())
            gauges[(int)type].Rose += () => StartLvUpAnimation(type, type == SkillType.None ? CardEffectScale : 1);
    }

    static CardSkill[] SkillsOf(CardModel card) => [card.QuestSkill, card.FrontSkill, card.BackSkill, card.AutoSkill];

    void SkipSkillUp() => Array.ForEach(SkillGauges, static gauge => gauge.Skip());
    void SkipLevelUp() => LevelGauge.Skip();

    IEnumerator RunGauges(int levels)
    {
        // The gauges start 3.95 seconds after this begins: 2.95 to the touch trigger and 1 more.
        yield return Wait.Seconds(TouchDelay);
        Animator.SetTrigger("touch");
        yield return Wait.Seconds(GaugeDelay);
        LevelGauge.Fill(longRuns.FirstOrDefault(run => levels >= run.Levels, (Levels: 0, Seconds: ShortestRun)).Seconds, CheckEnd);
        foreach (var gauge in SkillGauges) gauge.Fill(ShortestRun, CheckEnd);
        // Covers the case where no gauge is filling after the calls above, so that the touch
        // button still appears.
        CheckEnd();
    }

    void CheckEnd()
    {
        // Called for each gauge, so all but the last to finish return here.
        if (gauges.Any(static gauge => gauge.IsFilling)) return;
        CardSounds.StopGauge();
        touchScreenButton.Node.Active = true;
    }
}
