/*
 * Makes the eyes blink while the member stands idle, and lets callers hold them closed or leave
 * them to the clips. InitializeEye starts it; once the avatar is set up, OnFrame counts
 * eyeOpenStateTime down, and at zero the eyes take one step, from waiting into a blink or between
 * closed and open. When the blinks that were drawn are used up, KeepOpen starts the next wait.
 * ChangeEyeAnimateState switches the mode, and the frame update runs the timer only in Open.
 */
using Duzoru.Util.Extensions;
using Engine;

namespace Duzoru.View.Avatar;

public partial class SkeletonAvatar
{
    public enum EyeState
    {
        /// <summary>They blink by themselves.</summary>
        Open = 0,
        Close = 1,

        /// <summary>The face is left to the clips.</summary>
        Other = 2,
    }

    public enum EyeOpenState { Open = 0, Blink = 1 }

    const float EyeOpenStateTimeMin = 4, EyeOpenStateTimeMax = 7, EyeBlinkStateTimeMin = 0.05f, EyeBlinkStateTimeMax = 0.1f;
    const int EyeBlinkCalcRateMax = 200;

    // a draw from 150 on blinks twice
    static readonly int[] EyeBlinkStateRepeat = [2, 1], EyeBlinkCalcRate = [150, 0];

    static readonly string[] eyeOpenAnimationName = ["Idle", "Idle2", "QuizIdle"];

    bool hasEyeSlot;
    EyeOpenState eyeOpenState;
    int eyeAnimationlayer, eyeOpenBlinkCount;
    float eyeOpenStateTime;

    /// <summary>The next step of the blink closes them.</summary>
    bool eyeOpenBlinkState;

    public EyeState eyeState { get; private set; }

    public void EyeOpen() => ChangeEyeAnimateState(EyeState.Open);
    public void EyeClose() => ChangeEyeAnimateState(EyeState.Close);
    public void EyeOther() => ChangeEyeAnimateState(EyeState.Other);

    public void ChangeEyeAnimateState(EyeState nextState)
    {
        // Asking for Open again while the state is Open leaves the running wait or blink alone.
        if (nextState == eyeState) return;
        Enter(nextState);
        if (nextState == EyeState.Open) InitializeAnimateEyeOpen();
        else if (nextState == EyeState.Close) InitializeAnimateEyeClose();
        else InitializeAnimateEyeOther();
    }

    public void InitializeEye()
    {
        hasEyeSlot = skeletonAnimator.Shown(AvatarFace.Eye) != null;
        if (!hasEyeSlot)
        {
            Log.Warning($"{Path}: the slot {AvatarFace.Eye} was not found");
            return;
        }
        // eyeState starts out as Open, so ChangeEyeAnimateState would return early here and set
        // neither the layer nor the timer.
        Enter(EyeState.Open);
        SetupAnimateEyeOpen();
    }

    public void SetupAnimateEyeOpen() => InitializeAnimateEyeOpen();
    public void InitializeAnimateEyeOpen() => KeepOpen(EyeOpenStateTimeMax);
    public void InitializeAnimateEyeClose() => SetEyeClose();

    /// <summary>The face stays as it is until a clip changes it.</summary>
    public void InitializeAnimateEyeOther() { }

    public void SetEyeOpen() => AvatarFace.Show(skeletonAnimator, AvatarFace.Opened, "Eyebrow_N", "Mouth_N");
    public void SetEyeClose() => AvatarFace.Show(skeletonAnimator, AvatarFace.Closed, "Eyebrow_N", "Mouth_N");

    public void UpdateEyeAnimation()
    {
        if (hasEyeSlot && eyeState == EyeState.Open) AnimateEyeOpen();
    }

    /// <summary>Time passes for the eyes only while the member stands about.</summary>
    public void AnimateEyeOpen()
    {
        // Without an animator the name is null, which the list doesn't hold, so the eyes don't
        // blink. During other clips the timer keeps its value and later goes on from there.
        if (Array.IndexOf(eyeOpenAnimationName, animator?.State(eyeAnimationlayer).Name) < 0) return;
        eyeOpenStateTime -= World.Delta;
        if (eyeOpenStateTime > 0) return;
        if (eyeOpenState == EyeOpenState.Open) BeginBlinking();
        else Blink();
    }

    protected override void OnFrame()
    {
        if (isSetuped) UpdateEyeAnimation();
    }

    void Enter(EyeState state)
    {
        eyeState = state;
        eyeAnimationlayer = animator?.GetTargetLayerWeight() ?? 0;
    }

    void BeginBlinking()
    {
        eyeOpenState = EyeOpenState.Blink;
        // The eyes stay open for this 0.1 s more; the first Blink then closes them.
        eyeOpenStateTime = EyeBlinkStateTimeMax;
        eyeOpenBlinkState = true;
        // The last threshold is 0, which no draw is below, so the loop ends inside the table. A
        // draw of 160 stops at row 0 and gives two blinks; 40 moves on to row 1 and gives one.
        var (drawn, row) = (World.Dice.Next(EyeBlinkCalcRateMax), 0);
        while (drawn < EyeBlinkCalcRate[row]) row++;
        eyeOpenBlinkCount = EyeBlinkStateRepeat[row];
    }

    void Blink()
    {
        if (eyeOpenBlinkState) SetEyeClose();
        else
        {
            SetEyeOpen();
            // Only opening counts as a finished blink. With a count of 2 the steps are close,
            // open, close, open, and then a wait of 4 to 7 s.
            eyeOpenBlinkCount--;
        }
        if (eyeOpenBlinkCount < 1) KeepOpen(Between(EyeOpenStateTimeMin, EyeOpenStateTimeMax));
        else
        {
            eyeOpenStateTime = Between(EyeBlinkStateTimeMin, EyeBlinkStateTimeMax);
            eyeOpenBlinkState = !eyeOpenBlinkState;
        }
    }

    void KeepOpen(float seconds)
    {
        (eyeOpenState, eyeOpenStateTime) = (EyeOpenState.Open, seconds);
        SetEyeOpen();
    }

    float Between(float least, float most) => float.Lerp(least, most, World.Dice.NextSingle());
}
