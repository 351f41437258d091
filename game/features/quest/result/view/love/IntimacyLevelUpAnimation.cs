/*
 * Plays a full-screen animation for each member whose love level has crossed into another rank.
 * SetData picks those members, IsNecessaryAnimation tells whether there are any, and
 * StartAnimation plays the first. From there the animator's events lead: one speaks the voice
 * line, one jumps to the closing state, and one moves index to the next member. When none is left,
 * EndAnimation hides the screen and calls back.
 */
using System.Collections;
using Duzoru.Config.Member;
using Duzoru.Manager.QuestBattle;
using Duzoru.Model.LovePoint;
using Duzoru.Model.QiraMember;
using Duzoru.Util;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Config;
using LumoCommon.Core.Common;
using Zephan;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Duzoru.View.QuestOutBattleResult;

/// <summary>Fills the screen for each favourite who has come a rank closer, one after the other.</summary>
public sealed class IntimacyLevelUpAnimation : Component, IAnimationEventReceiver
{
    /// <summary>
    /// The holder may be null, and the pictures are then left as they were.
    /// </summary>
    public sealed record AnimationData(int qiraMemberMstId, MixImageHolder? holder, string beforeRankText, string afterRankText);

    public const string HeartText = "♥", HeartTextColorFormat = "<color=#f5266eff>{0}</color>";
    public const string ShaderName = "ZadizivaRozod/Sprite/FillColorForMixTexture";
    const int RankUpVoice = 62;
    const float VoiceDelay = 0.5f;

    List<AnimationData> animationDataList = [];
    int index;
    bool isAnimation;
    Action? callback;

    [Authored, Asks("state IntimacyLevelUp", "state IntimacyLevelUpEnd")] Animator animator = null!;
    /// <summary>Takes the colour of the member's team.</summary>
    [Authored] Image backdrop = null!;
    [Authored] Text intimacyRankTitleText1 = null!;
    [Authored] Text intimacyRankTitleText2 = null!;
    [Authored] Image MemberBackImage = null!;
    [Authored] Image MemberImage = null!;
    [Authored] Image MemberFrontImage = null!;

    /// <summary>
    /// Several levels share a rank, so a higher level alone isn't enough.
    /// </summary>
    public static bool HasNewRank(LovePointRewardRecord gain) => RankOf(gain.lovePointLevelBefore) != RankOf(gain.lovePointLevelAfter);

    public void SetData(LovePointRewardRecord[] list, Dictionary<int, MixImageHolder> holders) => animationDataList =
    [
        .. list.Where(HasNewRank).Select(gain => new AnimationData(gain.qiraMemberMstId, holders.GetValueOrDefault(gain.qiraMemberMstId),
            TitleOf(gain.lovePointLevelBefore), TitleOf(gain.lovePointLevelAfter))),
    ];

    public bool IsNecessaryAnimation() => animationDataList.Count > 0;

    /// <summary>
    /// A call during a run is dropped along with its callback. With nobody to show, Play(0) ends at
    /// once and the callback still comes.
    /// </summary>
    public void StartAnimation(Action? callback)
    {
        if (isAnimation) return;
        isAnimation = true;
        this.callback = callback;
        Node.Active = true;
        Play(0);
    }

    public void OnAnimationEvent(string eventName)
    {
        switch (eventName)
        {
            // Relies on index pointing at the member now on screen, which Play has set.
            case "LovePointRankUpVoice": Run(Speak(animationDataList[index].qiraMemberMstId)); break;
            // taps that come while the member is leaving don't bring her back
            case "LovePointRankUpSkip" when animator.State().Name == "IntimacyLevelUp": animator.Play("IntimacyLevelUpEnd", 0); break;
            case "LovePointRankUpEnd": Play(index + 1); break;
        }
    }

    /// <summary>
    /// Clears the flag before calling back, so the callback may start a new run.
    /// </summary>
    public void EndAnimation()
    {
        isAnimation = Node.Active = false;
        callback?.Invoke();
    }

    /// <summary>
    /// A level without a row has rank 0, so two such levels don't count as a new rank.
    /// </summary>
    static int RankOf(int level) => LovePointLevelUpMstModelRepository.Instance.GetByLevel(level)?.Rank ?? 0;
    static string TitleOf(int level) => LovePointRankTitleMstModelRepository.Instance.GetByRank(RankOf(level))?.RankTitle ?? "";

    /// <summary>
    /// Wraps just the heart in a colour tag; the rest of the title keeps the text's own colour.
    /// </summary>
    static string Tinted(string title) => title.Replace(HeartText, HeartTextColorFormat.Filled(HeartText), StringComparison.Ordinal);

    /// <summary>
    /// Silences other voices, sounds the effect, and lets the member speak half a second later, so
    /// that the effect doesn't cover her first words.
    /// </summary>
    static IEnumerator Speak(int member)
    {
        MemberVoices.StopAll();
        BattleSounds.Play(DefaultContainer.Resolve<ICommonSeConfig>().SeRelationshipUp);
        yield return Wait.Seconds(VoiceDelay);
        MemberVoices.Play(member, RankUpVoice);
    }

    void Play(int next)
    {
        // Past the last entry this yields null, the pattern fails and the run ends. The index is
        // stored here too, before any event of the new animation can read it.
        if (animationDataList.ElementAtOrDefault(index = next) is not var (member, picture, before, after))
        {
            EndAnimation();
            return;
        }
        intimacyRankTitleText1.Content = Tinted(before);
        intimacyRankTitleText2.Content = Tinted(after);
        picture?.SetImage(MemberBackImage, ShaderName);
        picture?.SetImage(MemberImage);
        picture?.SetImage(MemberFrontImage, ShaderName);
        if (QiraMemberMstModelRepository.Instance.GetByQiraMemberId(member) is { } row) backdrop.Color = TeamColors.Of(row);
        // Loaded as the animation starts, ahead of the event that makes Speak play it.
        MemberVoices.Load(member);
        animator.Play("IntimacyLevelUp", 0);
    }
}
