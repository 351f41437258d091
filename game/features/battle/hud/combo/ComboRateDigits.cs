using Engine;

namespace Duzoru.View.Battle;

/// <summary>How many percent more the combo gives.</summary>
public abstract class ComboRateDigits : Component
{
    // hundreds, tens, units
    [Authored] Image rateNumber01 = null!, rateNumber02 = null!, rateNumber03 = null!;

    // what follows the digits: the unit, or the mark that it rises no further
    [Authored] Node comboRatePartsImage02 = null!, comboRatePartsMaxImage = null!;

    [Authored] Sprite[] comboBonusNumberImageList = [];

    public virtual void UpdateComboRate(int rate, bool isMax)
    {
        comboRatePartsMaxImage.Active = isMax;
        comboRatePartsImage02.Active = !isMax;
        Digit(rateNumber01, 100);
        Digit(rateNumber02, 10);
        Digit(rateNumber03, 1);

        void Digit(Image image, int place)
        {
            image.Node.Active = rate is >= 0 and < 1000 && (rate >= place || place == 1);
            if (image.Node.Active) image.Sprite = comboBonusNumberImageList[rate / place % 10];
        }
    }
}
