namespace Zephan.CdnToken;

public interface ISTTokenConfig
{
    /// <summary>Where the game server hands out short-lived tokens for its files.</summary>
    string CreateTokenUrl();
}
