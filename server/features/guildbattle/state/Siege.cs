namespace Server.GuildBattle;

/// <param name="Starts">When the statue can be struck.</param>
sealed record Siege(Side Attacker, int MaxHp, int Starts)
{
    public const int Seconds = 30;

    public int Hp { get; set; } = MaxHp;
    public int Ends { get; set; } = Starts + Seconds;
    public Side Defender => Attacker.Enemy;
}
