/*
 * Splits a number into hundreds, tens and ones, and gives each place the sprite at its digit's
 * index, without leading zeros.
 */
using Engine;

namespace Duzoru.View.QuestOutBattleResult;

/// <summary>A number up to 999, in drawn digits.</summary>
public sealed class QuestOutBattleLovePointBonusView : Component
{
    [Authored] Image hundredImage = null!;
    [Authored] Image tenImage = null!;
    [Authored] Image oneImage = null!;
    [Authored] Sprite[] numberSprites = [];

    public void SetData(int num)
    {
        num = Math.Clamp(num, 0, 999);
        foreach (var (image, worth) in (ReadOnlySpan<(Image, int)>)[(hundredImage, 100), (tenImage, 10), (oneImage, 1)])
        {
            // 305 keeps its middle zero since 305 >= 10, and 0 still shows a single digit.
            image.Node.Active = num >= worth || worth == 1;
            image.Sprite = numberSprites[num / worth % 10];
        }
    }
}
