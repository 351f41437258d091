/*
 * Clicks the neighbouring Button repeatedly during a long press. The pointer events set two flags,
 * and OnFrame counts time while both are true: first the start delay, then the gap between clicks.
 */
using Engine;

namespace Duzoru.View.Shop;

/// <summary>Beside a <see cref="Button"/>: while a finger rests on it, it clicks again and again. Sliding off pauses it.</summary>
public abstract class RepeatingButton : Component, IPressHandler, IReleaseHandler, IEnterHandler, IExitHandler
{
    const float LongPressStartDelay = 0.3f, LongPressDelay = 0.1f;

    bool isPressing, isEntering;
    float longPressStartDelayCount, longPressDelayCount;

    public void OnPointerDown(Pointer pointer)
    {
        ResetBehavior();
        // A touch counts as being on the button at once, without waiting for OnPointerEnter.
        isPressing = isEntering = true;
    }

    public void OnPointerUp(Pointer pointer) => ResetBehavior();
    public void OnPointerEnter(Pointer pointer) => isEntering = true;
    /// <summary>
    /// The counters stay as they are, so sliding back on goes on without a new start delay.
    /// </summary>
    public void OnPointerExit(Pointer pointer) => isEntering = false;

    public void ResetBehavior()
    {
        isPressing = false;
        isEntering = false;
        longPressStartDelayCount = 0;
        longPressDelayCount = 0;
    }

    /// <summary>
    /// Without this, a button switched off under the finger could go on clicking when it comes
    /// back.
    /// </summary>
    protected override void OnDisabled() => ResetBehavior();

    protected override void OnFrame()
    {
        if (!isPressing || !isEntering) return;
        if (longPressStartDelayCount < LongPressStartDelay) longPressStartDelayCount += World.Delta;
        else if ((longPressDelayCount += World.Delta) >= LongPressDelay)
        {
            // Keeps the remainder so the rhythm holds: 0.12 leaves 0.02 for the next gap. A long
            // frame of 0.25 still gives one click and leaves 0.05.
            longPressDelayCount %= LongPressDelay;
            Get<Button>()!.OnPointerClick(World.Pointer);
        }
    }
}

public sealed class ShopBuyItemCountButton : RepeatingButton;
