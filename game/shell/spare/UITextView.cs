using Engine;

namespace Duzoru.View.Common;

/// <summary>Shows a number with pictures of digits.</summary>
public abstract class AbstractUITextView : Component
{
    protected const int defaultMaxValue = int.MaxValue;

    /// <summary>The pictures of 0 to 9.</summary>
    protected Image[] dataNumberImageFont = [];

    public abstract void Notify(int value, int maxValue = defaultMaxValue);

    /// <param name="dataToNotify">The places, the units last. Places that are left over show 0.</param>
    public void setUITexTData(Image[] dataToNotify, Image[] sampleImage, int value, int maxValue)
    {
        value = Math.Clamp(value, 0, maxValue);
        for (var place = dataToNotify.Length - 1; place >= 0; place--, value /= 10)
            dataToNotify[place].Sprite = sampleImage[value % 10].Sprite;
    }
}

public sealed class UITextView : AbstractUITextView
{
    Image[] imageNumber = [];

    /// <summary>Holds the digits' pictures; never seen itself.</summary>
    [Authored] Node FontContainer = null!;

    public override void Notify(int value, int maxValue = defaultMaxValue) =>
        setUITexTData(imageNumber, dataNumberImageFont, value, maxValue);

    protected override void OnCreated()
    {
        dataNumberImageFont = [.. FontContainer.FindAllDown<Image>(inactiveToo: true)];
        FontContainer.Active = false;
        imageNumber = [.. Node.FindAllDown<Image>()];
    }
}
