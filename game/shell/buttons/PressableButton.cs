/*
 * Tells a tap from a long press with one timer and one flag. OnPointerDown clears isPress and
 * starts the timer; lifting or leaving stops it. If it runs out first, isPress is set and
 * ExecutePress goes to a T2, and the flag then makes OnPointerClick ignore the click.
 */
using Duzoru.Controller.Common;
using Engine;

namespace Duzoru.View.Common;

/// <summary>Tells a tap from a finger that rests: each goes to a handler of its own, and never both.</summary>
public abstract class BaseButton<T1, T2> : Component, ITapHandler, IPressHandler, IReleaseHandler, IExitHandler
    where T1 : class where T2 : class
{
    /// <summary>
    /// In seconds: a finger lifted after 0.3 gives a tap, one held for 0.6 gives a press at 0.5 and
    /// no tap.
    /// </summary>
    const float PressTime = 0.5f;

    Routine? pressCor;
    bool isPress;

    /// <summary>
    /// False also when the node has no Button, so neither handler is called then.
    /// </summary>
    bool IsInteractable => Get<Button>() is { IsInteractable: true };

    public virtual void OnPointerDown(Pointer pointer)
    {
        // After a long press the flag stays true until the next touch; without this reset the next
        // tap would be swallowed.
        isPress = false;
        pressCor = After(PressTime, () =>
        {
            // Checked when the time is up, as the button may have been locked since the touch. The
            // flag then stays false.
            if (!IsInteractable) return;
            isPress = true;
            BaseController.Tell<T2>(ExecutePress);
        });
    }

    public virtual void OnPointerUp(Pointer pointer) => pressCor?.Stop();

    public virtual void OnPointerExit(Pointer pointer) => pressCor?.Stop();

    public virtual void OnPointerClick(Pointer pointer)
    {
        if (!isPress && IsInteractable) BaseController.Tell<T1>(ExecuteClick);
    }

    public virtual void ExecuteClick(T1 controller) { }
    public virtual void ExecutePress(T2 controller) { }
}
