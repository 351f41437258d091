/*
 * Tells ZephanSocial which features it may use; by default reporting is allowed, and nothing is
 * loaded ahead after a sign-in.
 */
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
