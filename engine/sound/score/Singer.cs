namespace Engine.Music;

/// <summary>What tells one voice from another: pitch in semitones, size of the throat, pace.</summary>
internal readonly record struct Singer(int Up, float Throat, float Pace)
{
    public static readonly Singer Plain = new(0, 1, 1);

    /// <summary>Spreads voices over the numbers, so that neighbours differ clearly.</summary>
    public static Singer Number(int number)
    {
        var up = number * 5 % 13 - 5;
        var size = 1.08f + 0.012f * up + 0.03f * (number * 7 % 5 - 2);
        return new(up, size, 0.9f + 0.05f * (number * 3 % 7));
    }
}
