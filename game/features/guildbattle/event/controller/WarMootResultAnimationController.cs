/*
 * Plays the ceremony and decides which scene follows it. Initialize has to store the data before
 * OnStarted hands it to the view; the view then reports its end to OnCompleteAnimation, which
 * changes the scene. Data that is missing or of another type leaves initialData null, and an empty
 * record takes its place. The common belt is shown for as long as the controller lives.
 */
using Duzoru.Config;
using Duzoru.Config.GvgBattleEvent;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.GvgBattleEvent;
using Duzoru.Net.Http.GvgBattleEvent;
using Duzoru.View.Common;
using Duzoru.View.GvgBattleEvent;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.GvgBattleEvent;

/// <summary>The festival's list or that of the other events. Either begins with the lowest place and ends with the winner.</summary>
public sealed record WarMootResultAnimationControllerInitialData(GvgWarmootRealRankingList[]? gvgWarmootRealRankingList,
    GvgWarmootRankingData[]? gvgWarmootRankingDataList, bool isNextSceneBattleEventTop, GvgWarmootInfo gvgWarmootInfo)
    : BaseController.BaseInitialData;

/// <summary>The ceremony at an event's end. It can be hurried, but not left.</summary>
public sealed class WarMootResultAnimationController : BaseController, IGvgBattleEventTapSkipButtonEventHandler,
    WarMootResultAnimationViewDelegate
{
    WarMootResultAnimationControllerInitialData? initialData;

    [Authored] WarMootResultAnimationView warMootResultAnimationView = null!;

    public override bool IsViewHeader => false;
    public override bool IsViewFooter => false;

    public override void Initialize(BaseInitialData data) => initialData = data as WarMootResultAnimationControllerInitialData;

    // the ceremony brings its own music
    public override void PlayBgm() { }
    public override void OnTransitionSceneBackStart() { }

    public void OnSkipAnimation() => warMootResultAnimationView.Skip();

    public void OnCompleteAnimation()
    {
        // False for null data too, so that case goes to the top without starting music. With the
        // flag false, WarMoot leads to GvgBattleEventRealIncentive and other types to
        // GvgBattleEventTop; with it true, each type leads to the top.
        var isFirstTime = initialData is { isNextSceneBattleEventTop: false };
        if (isFirstTime) PlayBgm(GvgBattleEventSoundConfig.TopBgmData);
        var isFestival = initialData?.gvgWarmootInfo.eventType == (int)GvgBattleEventType.WarMoot;
        OnTransitionSceneStart(isFirstTime && isFestival ? SceneType.GvgBattleEventRealIncentive : SceneType.GvgBattleEventTop);
    }

    protected override void OnStarted()
    {
        CommonBelt.Instance?.Show();
        // Set before SetData, so the view has someone to report to from the moment it gets its
        // data.
        warMootResultAnimationView.Delegate = this;
        warMootResultAnimationView.SetData(initialData ?? new(null, null, true, new()));
    }

    protected override void OnDestroyed()
    {
        CommonBelt.Instance?.Hide();
        base.OnDestroyed();
    }
}
