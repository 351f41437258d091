/*
 * Splits a number into two digit pictures and remembers it in nowSp; a start value other than zero
 * is shown on start.
 */
using Engine;

namespace Duzoru.View.Battle;

/// <summary>A number from 0 to 99, in pictures.</summary>
public sealed class SpCountView : Component
{
    // the units, and the tens
    [Authored] Image numImage1 = null!, numImage2 = null!;

    [Authored] Sprite[] nums = new Sprite[10];
    [Authored(Optional = true)] int initSp;

    public int nowSp { get; private set; }

    public void SetSpCount(int sp)
    {
        nowSp = sp;
        // 42 shows pictures 4 and 2; 7 hides the tens.
        numImage2.Node.Active = sp > 9;
        numImage2.ShowOneOf(nums, sp / 10);
        numImage1.ShowOneOf(nums, sp % 10);
    }

    protected override void OnStarted()
    {
        if (initSp != 0) SetSpCount(initSp);
    }
}
