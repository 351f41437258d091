namespace Engine;

/// <summary>A swing to the full strength and back, then to both sides with less and less, that ends where it began.</summary>
/// <param name="Swings">Ways between two turning points, at least there and back.</param>
/// <param name="Elasticity">How far it swings to the other side, from 0 for not at all to 1.</param>
sealed record Punch(int Swings, float Elasticity)
{
    /// <param name="vibrato">Swings a second.</param>
    public static Punch Of(float seconds, int vibrato, float elasticity) =>
        new(Math.Max(2, (int)(vibrato * seconds)), Math.Clamp(elasticity, 0, 1));

    public float At(float time, Ease ease)
    {
        var swing = Math.Min((int)(time * Swings), Swings - 1);
        var part = Eases.At(ease, time * Swings - swing);
        return Turn(swing) * (1 - part) + Turn(swing + 1) * part;
    }

    float Turn(int index)
    {
        if (index == 0 || index == Swings) return 0;
        var strength = 1 - (index - 1f) / (Swings - 1);
        return index % 2 == 1 ? strength : -strength * Elasticity;
    }
}
