/*
 * Counts one member's love points up on a LevelGauge, with a burst when a step reaches a new
 * level. Initialize fills the panel and StartAnimation begins the count. It ends through
 * EndAnimation, whether it runs out, is skipped or reaches the top level. IsAnimation covers the
 * count alone, not the burst, and the parent view polls it to know when to go on.
 */
using Duzoru.AssetBundle.QiraMember;
using Duzoru.Manager.QuestBattle;
using Duzoru.Model.LovePoint;
using Duzoru.Model.QuestOutBattle;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Config;
using Zephan;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Duzoru.View.QuestOutBattleResult;

/// <summary>One favourite's love, or how many favourites can be chosen.</summary>
public sealed class QuestOutBatleLovePointPartsView : Component
{
    const float PointsASecond = 1300, LeastTime = 1, Delay = 1, FadeTime = 0.3f;

    /// <summary>
    /// Null until Initialize, which marks a panel that has no favourite.
    /// </summary>
    LovePointRewardRecord? lovePointRewardRecord;
    Tween? pointUpAnimationTweener;

    [Authored] Node lovePointFrameInnerParts = null!;
    [Authored] Node NoSettingText = null!;
    [Authored] Image qiraMemberNameImage = null!;
    [Authored] Image qiraMemberSImage = null!;
    [Authored] LevelGauge gauge = null!;
    [Authored] Text lovePointAdditionValueText = null!;
    [Authored] Group lovePointAdditionCanvasGroup = null!;
    /// <summary>Hearts that rise while it counts.</summary>
    [Authored] Node lovePointHeartEffect = null!;
    [Authored] HeartRankUpEffectParts rankUpEffectParts = null!;

    public bool IsAnimation { get; private set; }

    public void Initialize(bool isMostFavorite, LovePointRewardRecord record, List<LovePointLevelUpMstModel> table)
    {
        lovePointRewardRecord = record;
        lovePointFrameInnerParts.Active = true;
        NoSettingText.Active = false;
        // The burst's own end calls back here to hide it.
        rankUpEffectParts.SetData(isMostFavorite, EndRankUpAnimation);
        Run(QiraMemberAssetLoader.Instance.LoadQiraMemberNameSprite(record.qiraMemberMstId, qiraMemberNameImage.Fit));
        Run(QiraMemberAssetLoader.Instance.LoadQiraMemberSSprite(record.qiraMemberMstId, qiraMemberSImage.Fit));
        var levels = LevelTable.Of(table.Select(static row => (row.Level, row.LevelUpExp)));
        gauge.Begin(levels, new(record.lovePointLevelBefore, record.lovePointExpBefore));
        lovePointAdditionValueText.Content = $"+{record.lovePointExpTotal.Grouped()}";
    }

    public void StartAnimation()
    {
        // An empty panel, or one already at the top, never sets IsAnimation, so nobody waits for
        // it.
        if (lovePointRewardRecord is not { lovePointExpTotal: var total } || gauge.IsAtTop) return;
        IsAnimation = lovePointHeartEffect.Active = true;
        lovePointAdditionCanvasGroup.FadeTo(1, FadeTime);
        // 2600 points take 2 seconds and 500 take the least time of 1, after a delay of 1 second.
        pointUpAnimationTweener = Tween.Count(0, total, MathF.Max(total / PointsASecond, LeastTime), points =>
        {
            ShowGained(points);
            // From the top on, more points would change nothing on the gauge, so the count is cut
            // short.
            if (gauge.IsAtTop) SkipAnimation();
        }).Delay(Delay).On(this).OnComplete(EndAnimation);
    }

    /// <summary>
    /// Jumps to the full gain. The gauge walks from its starting place each time, so the result is
    /// the same as after a full count. Outside a run it does nothing.
    /// </summary>
    public void SkipAnimation()
    {
        if (!IsAnimation) return;
        pointUpAnimationTweener!.Stop();
        EndAnimation();
        ShowGained(lovePointRewardRecord!.lovePointExpTotal);
    }

    public void EndAnimation()
    {
        IsAnimation = lovePointHeartEffect.Active = false;
        // Stops a fade-in that may still be running, so that it doesn't work against the fade-out.
        Tween.Stop(lovePointAdditionCanvasGroup);
        lovePointAdditionCanvasGroup.FadeTo(0, FadeTime);
    }

    public void StartRankUpAnimation()
    {
        BattleSounds.Play(DefaultContainer.Resolve<ICommonSeConfig>().SeIntimacyUp);
        // hidden, its animator begins anew
        rankUpEffectParts.Node.Active = false;
        rankUpEffectParts.Node.Active = true;
    }

    public void EndRankUpAnimation() => rankUpEffectParts.Node.Active = false;

    /// <summary>
    /// Reads the level before the gauge moves, to compare it with the one after. A step or skip
    /// that passes several levels makes a single burst.
    /// </summary>
    void ShowGained(int points)
    {
        var level = gauge.Level;
        gauge.ShowGained(points);
        if (gauge.Level > level) StartRankUpAnimation();
    }
}
