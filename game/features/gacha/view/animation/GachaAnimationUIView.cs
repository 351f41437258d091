/*
 * Switches the buttons and the tap prompt of a draw on and off, and passes presses on to the
 * scene. Init hides everything, EnableStart brings up the start button with the prompt, and
 * EnableSkip offers the skip and fades the prompt out. The button classes keep no state: each
 * calls one method of IGachaAnimationEventHandler, which decides what happens.
 */
using Duzoru.EventHandler.Gacha;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Gacha;

/// <summary>What can be pressed during a draw.</summary>
public sealed class GachaAnimationUIView : Component
{
    const float PromptFadeTime = 1;

    [Authored] Node allScreenBeforeStartButton = null!, allScreenAfterStartButton = null!;
    [Authored] Node allSkipButton = null!, skipButton = null!, birthdayGachaSkipButton = null!;

    /// <summary>Asks for a tap; it takes none itself.</summary>
    [Authored] Group tapScreenButton = null!;

    /// <summary>
    /// Kept so that EnableTapScreenButton can stop a fade that is still running.
    /// </summary>
    Tween? promptFade;

    public void Init() => allScreenBeforeStartButton.Active = allScreenAfterStartButton.Active = allSkipButton.Active =
        skipButton.Active = birthdayGachaSkipButton.Active = tapScreenButton.Node.Active = false;

    public void EnableStart()
    {
        allScreenBeforeStartButton.Active = true;
        EnableTapScreenButton(true);
    }

    public void EnableSkip()
    {
        EnableAllSkipButton(true);
        // Once faded, the prompt is switched off through the same method, which also sets its
        // alpha back to 1 for the next time.
        promptFade = tapScreenButton.FadeTo(0, PromptFadeTime).Ease(Ease.OutExpo).OnComplete(() => EnableTapScreenButton(false));
    }

    public void EnableAllScreenAfterStartButton(bool enable) => allScreenAfterStartButton.Active = enable;
    public void EnableAllSkipButton(bool enable) => allSkipButton.Active = enable;

    /// <summary>It is only ever put away: taps and the other skip button do all that is needed.</summary>
    public void EnableSkipButton(bool enable) => skipButton.Active = enable;

    /// <summary>
    /// GachaAnimationBirthdayView puts it away when its animation ends.
    /// </summary>
    public void EnableBirthdayGachaSkipButton(bool enable) => birthdayGachaSkipButton.Active = enable;

    public void EnableTapScreenButton(bool enable)
    {
        // A fade left running would go on dimming a prompt that has just been shown again, and
        // would then hide it.
        promptFade?.Stop();
        (tapScreenButton.Node.Active, tapScreenButton.Alpha) = (enable, 1);
    }
}

public sealed class GachaAnimationAllScreenButton : BaseButton<IGachaAnimationEventHandler>
{
    public override void Execute(IGachaAnimationEventHandler controller) => controller.OnAllScreenButtonClick();
}

/// <summary>
/// Cuts short only the start of a multiple draw, not the draw itself.
/// </summary>
public sealed class GachaAnimationAllScreenAfterStartButton : BaseButton<IGachaAnimationEventHandler>
{
    public override void Execute(IGachaAnimationEventHandler controller) => controller.SkipMultipleGachaStartAnimation();
}

public sealed class GachaAnimationAllSkipButton : BaseButton<IGachaAnimationEventHandler>
{
    public override void Execute(IGachaAnimationEventHandler controller) => controller.OnAllSkipButtonClick();
}

/// <summary>
/// Moves past the next animation, where GachaAnimationAllSkipButton reports a skip of all.
/// </summary>
public sealed class GachaAnimationSkipButton : BaseButton<IGachaAnimationEventHandler>
{
    public override void Execute(IGachaAnimationEventHandler controller) => controller.OnSkipNextAnimation();
}

public sealed class GachaAnimationBirthdayGachaSkipButtonView : BaseButton<IGachaAnimationEventHandler>
{
    public override void Execute(IGachaAnimationEventHandler controller) => controller.OnBirthdayGachaSkipButton();
}
