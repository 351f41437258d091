/*
 * Plays the thanks after a birthday draw. Init loads the pictures, fills the texts and the meter
 * and then calls back. From there the animator leads: its events reach OnAnimationEvent, which
 * plays the voice and, at the end, brings up the tap prompt and puts the birthday skip button
 * away. SkipAnimation jumps to the end state instead of waiting.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.Config.Gacha;
using Duzoru.Controller.Common;
using Duzoru.Data.Gacha;
using Duzoru.EventHandler.Gacha;
using Duzoru.Model.User;
using Duzoru.Util;
using Engine;
using LumoCommon.Manager.Sound;
using Zephan;

namespace Duzoru.View.Gacha;

/// <summary>After a birthday's draw the member thanks the player, beside the flower stand that the player's draws have grown.</summary>
public sealed class GachaAnimationBirthdayView : Component
{
    const float meterGuageImageMaxWidth = 390, minimalLimitPercent = 0.07f;
    const string EndState = "GachaBirthdayEnd";

    /// <summary>They keep the pictures of their template where the right ones don't come.</summary>
    [Authored] SpriteRenderer qiraMemberSprite = null!, gachaStandFlower001Image = null!;

    [Authored] Text meterLvText1 = null!, meterLvText2 = null!, memberSerifText = null!;
    [Authored] Node meterGuageImage = null!, meterMaxBatchImage = null!, gachaBirthdayRose1 = null!, gachaBirthdayRose10 = null!;
    [Authored(Optional = true)] GachaAnimationUIView gachaAnimationUIView = null!;
    [Authored, Asks($"state {EndState}")] Animator animator = null!;

    /// <summary>
    /// Set by Init, which must therefore run before the voice can be played.
    /// </summary>
    int qiraMemberMstId;

    /// <summary>
    /// Turned on by the AnimationEnd event alone, so a skip doesn't set it directly. Nothing here
    /// turns it off again.
    /// </summary>
    public bool IsAnimationEnd { get; private set; }

    /// <summary>
    /// From 0 to 1. A little is shown as a little more, so that it can be seen; without a range there is nothing to show.
    /// </summary>
    public static float MeterOf(GachaExecBirthdayDataRecord record)
    {
        // Comes first, so that the last level shows a full bar even when its counts give no range.
        if (record.level == record.maxLevel) return 1;
        var done = record.count - record.minCount;
        var range = record.maxCount - record.minCount;
        // From 10 to 30, a count of 15 gives 0.25, and 11 gives 0.05, which is raised to 0.07, or
        // 27.3 of the bar's 390. A count of 10 or less gives 0. The cast comes before the
        // division, which would otherwise drop the fraction.
        return done <= 0 || range <= 0 ? 0 : Math.Clamp((float)done / range, minimalLimitPercent, 1);
    }

    public IEnumerator Init(GachaExecBirthdayDataRecord record, bool isSingleGacha, Action callback)
    {
        qiraMemberMstId = record.qiraMemberMstId;
        Routine[] loads =
        [
            Load(gachaStandFlower001Image, record.assetBundleName, record.resourceName),
            Load(qiraMemberSprite, record.qiraMemberAssetBundleName, record.qiraMemberResourceName),
        ];
        // Goes on when both loads have ended or the patience is used up, so a missing picture
        // can't hold back the callback.
        yield return Together.AwaitAtMost(Pictures.Patience, () => loads.All(static load => load.Ended));

        memberSerifText.Content = (UserModelRepository.Instance.GetOwn()?.Name ?? "").Literal() + "さんありがとうございます！";
        meterLvText1.Content = "Lv.{0}".Filled(record.level);
        meterLvText2.Content = "/{0}".Filled(record.maxLevel);
        meterGuageImage.Area!.Size = meterGuageImage.Area.Size with { X = MeterOf(record) * meterGuageImageMaxWidth };
        meterMaxBatchImage.Active = record.level == record.maxLevel;
        gachaBirthdayRose1.Active = isSingleGacha;
        gachaBirthdayRose10.Active = !isSingleGacha;
        // Called last, when the texts, the meter and the roses are set.
        callback();
    }

    public void StopAnimation() => animator.Enabled = false;
    public void StartAnimation() => animator.Enabled = true;

    [Spare] public bool IsPlayingAnimation() => animator.Enabled && animator.State().NormalizedTime is > 0 and not 1;

    public void SkipAnimation()
    {
        // A stopped animator has nothing to skip, so neither voice nor sound is touched.
        if (!animator.Enabled) return;
        animator.Play(EndState);
        // The jump can pass over the PlayVoice event, so the voice is asked for here.
        PlayMemberVoice();
        SoundManager.Instance?.Stop(DefaultContainer.Resolve<IGachaSoundConfig>().SeBirthdayGachaAnimation);
    }

    public void PlayMemberVoice() => BaseController.Tell<IGachaAnimationEventHandler>(scene =>
        scene.PlayQiraMemberVoice(qiraMemberMstId, GachaConfig.BirthdayGachaVoiceComment));

    /// <summary>
    /// Names other than the two below, and null, do nothing.
    /// </summary>
    public void OnAnimationEvent(string? eventName)
    {
        if (eventName == "PlayVoice") PlayMemberVoice();
        if (eventName != "AnimationEnd") return;
        IsAnimationEnd = true;
        gachaAnimationUIView.EnableTapScreenButton(true);
        gachaAnimationUIView.EnableBirthdayGachaSkipButton(false);
    }

    /// <summary>
    /// A load that brings no sprite puts the template's own back.
    /// </summary>
    Routine Load(SpriteRenderer place, string? bundle, string? name) =>
        Run(Pictures.LoadSprite(bundle, name, sprite => place.Sprite = sprite ?? place.Sprite));
}
