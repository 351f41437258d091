using Engine;

namespace Zephan.Social;

public interface IZephanSocialConfig
{
    bool CanUseSocialAchivement();
    bool CanLoadAchievementDescriptions();
    bool CanLoadAchievements();
    bool CanLoadFriends();
}

public class ZephanSocialDefaultConfig : IZephanSocialConfig
{
    public bool CanUseSocialAchivement() => true;
    public bool CanLoadAchievementDescriptions() => false;
    public bool CanLoadAchievements() => false;
    public bool CanLoadFriends() => false;
}

/// <summary>A desktop has no game services to sign in to, so every attempt ends with a no.</summary>
public static class ZephanSocial
{
    public static void Create() => Log.Debug("Game services");

    public static void Authenticate(Action<bool> callback)
    {
        Log.Debug("Signing in to the game services");
        callback(false);
    }
}
