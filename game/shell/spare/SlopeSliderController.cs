using Engine;

/// <summary>A level that dances like that of a loudspeaker, in whole cells from one random height to the next.</summary>
public sealed class SlopeSliderController : Component
{
    [Authored(Optional = true)] Gradient gradient = Gradient.White;

    /// <summary>Seconds from one height to the next.</summary>
    [Authored(Optional = true)] float changeTime = 0.2f;

    [Authored(Optional = true)] float slope = 0.2f;
    [Authored(Optional = true)] int cellNum = 10, min, max = 10;

    SpriteRenderer spriteRenderer = null!;

    // later than any change, so that the first frame picks a height
    float nowTIme = 100;
    int startValue, targetValue;

    protected override void OnStarted()
    {
        spriteRenderer = Get<SpriteRenderer>() ?? throw new InvalidOperationException($"{Path} needs a SpriteRenderer beside it");
        spriteRenderer.Material?.SetNumber("_Slope", slope);
    }

    protected override void OnFrame()
    {
        nowTIme += World.Delta;
        if (nowTIme > changeTime)
        {
            startValue = targetValue;
            targetValue = World.Dice.Next(min, max + 1);
            nowTIme = 0;
        }
        var height = MathF.Ceiling(startValue + (targetValue - startValue) * nowTIme / changeTime) / cellNum;
        spriteRenderer.Material?.SetNumber("_Disp", height);
        spriteRenderer.Color = gradient.At(height);
    }
}
