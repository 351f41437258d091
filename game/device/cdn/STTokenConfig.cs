namespace Zephan.CdnToken;

public interface ISTTokenConfig
{
    /// <summary>Where the game server hands out short-lived tokens for its files.</summary>
    string CreateTokenUrl();
}

/// <summary>Stands in until a game names its own server.</summary>
public class STTokenConfig : ISTTokenConfig
{
    public string CreateTokenUrl() => "http://localhost/api/create_token";
}
