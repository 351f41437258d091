namespace Engine;

/// <summary>Tweens of colour and opacity.</summary>
public static class Fades
{
    extension(IColored shown)
    {
        public Tween<Color> ColorTo(Color to, float seconds) =>
            new OwnedTween<IColored, Color>(shown, static shown => shown.Color, static (shown, value) => shown.Color = value, Mix.Color,
                to, seconds).On(shown);

        /// <summary>Changes the opacity alone, so that another tween may change the colour meanwhile.</summary>
        public Tween<float> FadeTo(float alpha, float seconds) =>
            new OwnedTween<IColored, float>(shown, static shown => shown.Color.A,
                static (shown, value) => shown.Color = shown.Color.WithAlpha(value), Mix.Float, alpha, seconds).On(shown);
    }

    public static Tween<float> FadeTo(this Group group, float alpha, float seconds) =>
        new OwnedTween<Group, float>(group, static group => group.Alpha, static (group, value) => group.Alpha = value, Mix.Float,
            alpha, seconds).On(group);

    /// <summary>Changes how much of a picture is seen, as gauges do.</summary>
    public static Tween<float> FillTo(this Image image, float amount, float seconds) =>
        new OwnedTween<Image, float>(image, static image => image.FillAmount, static (image, value) => image.FillAmount = value, Mix.Float,
            amount, seconds).On(image);
}
