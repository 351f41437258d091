/*
 * Shows one crystal-paid series and rotates its pickup views, by timer or by arrow. InitializeView
 * fills texts and buttons, views are then added to CardIntroductionPartsViewList, and
 * InitPickupList must come last because it shows the first view and creates the timer. Each change
 * runs through PickupTransition, which stops the timer, raises the mask, fades one view out and
 * the next in, and moves the dots. When the fade-in completes, the timer is reset for the next
 * turn.
 */
using Duzoru.Model.Gacha;
using Engine;
using Timer = LumoCommon.Core.Timer.Timer;

namespace Duzoru.View.Gacha;

/// <summary>A series that is paid with crystals. Its pickups take turns.</summary>
public sealed class GachaBase : GachaSeriesView
{
    const float automaticPickpupTransitionTime = 5;

    [Authored] GachaSlideIconGroupView gachaSlideIconGroupView = null!;
    [Authored] Node gachaSlideArrowGroup = null!;

    /// <summary>Keeps taps off the pickups while they change.</summary>
    [Authored] Node maskImage = null!;

    /// <summary>The pair of buttons.</summary>
    [Authored] Node gachaButtonsParts = null!;

    [Authored] LimitedGachaButtonView limitedGachaButtonView = null!;

    Tween? fadeInTween, fadeOutTween;
    /// <summary>
    /// The view now fading out, or null. It is kept so that a new change can hide it at once if its
    /// fade is cut short.
    /// </summary>
    CardIntroductionPartsView? leaving;
    int currentSelectedIndice;

    /// <summary>Only where there is something to change to.</summary>
    Timer? timer;

    public List<CardIntroductionPartsView> CardIntroductionPartsViewList { get; } = [];

    public Node GetMaskImage() => maskImage;

    /// <summary>
    /// The list must hold at least one gacha, as its first entry helps to name the series.
    /// </summary>
    public void InitializeView(GachaSeriesModel gachaSeriesModel, IReadOnlyList<GachaModel> gachaModelList)
    {
        SeriesMstId = gachaSeriesModel.GachaSeriesMstId;
        QiraMemberMstId = gachaSeriesModel.QiraMemberMstId;
        SetGachaEventHeadingParts(GachaWords.NameOf(gachaSeriesModel, gachaModelList[0]));
        SetGachaButtons(gachaModelList);
        SetGachaDetail(gachaSeriesModel.Description);
        SetAnnounceUrl(gachaSeriesModel.AnnounceUrl);
    }

    public void SetGachaEventHeadingParts(string? text) => SetHeadingText(text);

    public void SetGachaButtons(IReadOnlyList<GachaModel> gachaModelList)
    {
        // Exactly two gachas use the pair of buttons; one, or three and more, fall to the limited
        // button, which takes the first.
        var isPair = gachaModelList.Count == 2;
        gachaButtonsParts.Active = isPair;
        limitedGachaButtonView.Node.Active = !isPair;
        if (isPair && gachaModelList.OrderBy(static gacha => gacha.GachaMstId).ToArray() is [var one, var many])
        {
            // After ordering by id, the lower one is the single draw and the higher the successive
            // draw.
            oneTimeGachaButtonView.InitializeView(one);
            successiveGachaButtonView.InitializeView(many);
            SetGachaEventCountDownDateValueText(EvaluateMostNearEndDate(one.EndTime, many.EndTime));
            return;
        }
        limitedGachaButtonView.InitializeView(gachaModelList[0]);
        SetGachaEventCountDownDateValueText(gachaModelList[0].EndTime);
    }

    public void InitPickupList(int pickupCount)
    {
        currentSelectedIndice = 0;
        content.Active = pickupCount > 0;
        // Leaves before CardViewStart, which reads the first view and would throw on an empty
        // list.
        if (pickupCount < 1) return;
        gachaSlideIconGroupView.InitGachaSlideIconGroupView(pickupCount, 0);
        CardViewStart();
    }

    public void CardViewStart()
    {
        CardIntroductionPartsViewList[0].Node.Active = true;
        gachaSlideArrowGroup.Active = CardIntroductionPartsViewList.Count > 1;
        // With a single view no timer is made, and the timer methods below then do nothing.
        if (gachaSlideArrowGroup.Active)
            timer = new() { LimitTime = automaticPickpupTransitionTime, FireDelegate = AutomaticPickupTransition };
    }

    public void AutomaticPickupTransition() => PickupTransition(isLeft: false);

    public void PickupTransition(bool isLeft)
    {
        var count = CardIntroductionPartsViewList.Count;
        StopTimer();
        maskImage.Active = true;
        PickupDisappear(currentSelectedIndice);
        // Wraps at both ends. With three views, left from 0 gives (0 + 2) % 3 = 2, and right from
        // 2 gives 3 % 3 = 0. Adding count - 1 instead of subtracting 1 keeps the value from going
        // negative. An empty list would divide by zero.
        currentSelectedIndice = (currentSelectedIndice + (isLeft ? count - 1 : 1)) % count;
        // Must follow PickupDisappear. With two views and a fade still running, the view coming
        // back is the one being hidden there, and this switches it on again.
        PickupAppear(currentSelectedIndice);
        gachaSlideIconGroupView.SetGachaSlideIconGroupView(currentSelectedIndice);
    }

    public void PickupDisappear(int index)
    {
        fadeOutTween?.Stop();
        // Finishes the earlier change by hand, so the old view goes even if its stopped fade never
        // completes.
        HideLeaving();
        leaving = CardIntroductionPartsViewList[index];
        leaving.EffectBox.Active = false;
        fadeOutTween = leaving.DisappearAnimation().OnComplete(HideLeaving);
    }

    public void PickupAppear(int index)
    {
        // An unfinished fade-in must not complete later and restart the timer in the middle of
        // this change.
        fadeInTween?.Stop();
        var view = CardIntroductionPartsViewList[index];
        view.Node.MoveToFront();
        view.Node.Active = view.EffectBox.Active = true;
        fadeInTween = view.AppearAnimation().OnComplete(() =>
        {
            view.RemoveMaskImage();
            ResetTimer();
        });
    }

    public void ResetTimer() => timer?.reset();

    public void StopTimer() => timer?.IsEnable = false;

    /// <summary>
    /// The timer has no clock of its own here; it advances by this call each frame.
    /// </summary>
    protected override void OnFrame() => timer?.Update();

    void HideLeaving()
    {
        leaving?.Node.Active = false;
        leaving = null;
    }
}
