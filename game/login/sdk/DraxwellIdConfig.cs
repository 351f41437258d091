using Zephan.Crypto;

namespace Zephan.GameLib.Login;

public interface IDraxwellIdConfig
{
    /// <summary>Where the maker's identifier bridge keeps the account.</summary>
    string GetAndroidPreferenceKey();
}

public class DraxwellIdDefaultConfig : IDraxwellIdConfig
{
    // a key may hold no character that stands for something in a path or a pattern
    public string GetAndroidPreferenceKey() =>
        Hash.HashString("kodama-stage-id1", 0).Replace('/', '!').Replace('*', '@').Replace('?', '#');
}
