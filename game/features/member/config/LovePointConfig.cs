namespace Duzoru.Config.LovePoint;

/// <summary>Where the player stands with a member whom the server says nothing about.</summary>
public static class LovePointConfig
{
    public const int initialLevel = 1, initialExp = 0, initialHp = 0;
}
