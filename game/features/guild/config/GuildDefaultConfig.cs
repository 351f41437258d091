namespace Duzoru.Config.Guild;

public interface IGuildConfig
{
    /// <summary>One bit for each time of day that battles take place at.</summary>
    int[] GetGvgTimeTypeHexadecimalList();

    /// <summary>Attack, recovery, support.</summary>
    int[] GetActionTypeHexadecimalList();
}

public class GuildDefaultConfig : IGuildConfig
{
    public int[] GetGvgTimeTypeHexadecimalList() => [1, 2, 4, 8, 16, 32];
    public int[] GetActionTypeHexadecimalList() => [1, 2, 4];
}
