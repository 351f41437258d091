/*
 * Stands between the game and GameServices and lets calls through only where the configuration and
 * the sign-in allow it. Create puts the game's own configuration in place of the default and
 * belongs before Authenticate. Reports made before a sign-in has succeeded are refused with false,
 * at once and without reaching the service.
 */
using Engine;

namespace Zephan.Social;

/// <summary>The game's way to sign-in, achievements and leaderboards.</summary>
public static class ZephanSocial
{
    /// <summary>While this preference is missing, a sign-in is the player's own wish, and not a silent one.</summary>
    public const string FirstRunKey = "GameServiceFirstRun";

    /// <summary>
    /// A reference, so that the assignment in Create replaces the kept object itself.
    /// </summary>
    static ref IZephanSocialConfig config => ref RunningGame.Keeps<IZephanSocialConfig>(static () => new ZephanSocialDefaultConfig());

    static GameServices Services => GameServices.Instance;

    public static bool IsSignedIn => Services.IsSignedIn;

    static bool MayReport => IsSignedIn && config.CanUseSocialAchivement();

    public static void Create() => config = DefaultContainer.Resolve<IZephanSocialConfig>();

    public static void Authenticate(Action<bool> callback)
    {
        if (!config.CanUseSocialAchivement())
        {
            callback(false);
            return;
        }
        var preferences = World.Current.Preferences;
        // A missing preference reads as 1, so the first sign-in isn't silent and undoes an earlier
        // sign-out. The 0 written next makes later ones silent, whatever this one's outcome. Where
        // the configuration forbids achievements, the method has returned before this, and the
        // first run isn't used up.
        var isFirstRun = preferences.GetInt(FirstRunKey, 1) == 1;
        preferences.Set(FirstRunKey, 0);
        SignIn(config, silently: !isFirstRun, callback);
    }

    [Spare]
    public static void MustAuthenticate(IZephanSocialConfig config, Action<bool> callback)
    {
        // Goes by the configuration passed in, not by the kept one, and leaves the first-run
        // preference alone.
        if (config.CanUseSocialAchivement()) SignIn(config, silently: false, callback);
        else callback(false);
    }

    public static void ReportProgress(string achievementId, double progress, Action<bool>? callback)
    {
        if (MayReport) Services.Report(achievementId, progress, callback);
        else callback?.Invoke(false);
    }

    public static void ReportScore(string leaderboardId, long score, Action<bool>? callback)
    {
        if (MayReport) Services.ReportScore(leaderboardId, score, callback);
        else callback?.Invoke(false);
    }

    public static void ShowAchievements()
    {
        if (IsSignedIn) Services.ShowAchievements();
    }

    public static void ShowLeaderboard()
    {
        if (MayReport) GameServices.ShowLeaderboard();
    }

    /// <summary>What is won stays won.</summary>
    [Spare] public static void ResetAllAchievements(Action<bool>? callback) => callback?.Invoke(false);

    static void SignIn(IZephanSocialConfig allowed, bool silently, Action<bool> callback) => Services.SignIn(silently, isIn =>
    {
        // The caller hears the result before the list is asked for. That request has no callbacks,
        // so its outcome doesn't change what was reported.
        callback(isIn);
        // achievements come with their descriptions, and a profile on this machine has no friends
        if (isIn && (allowed.CanLoadAchievements() || allowed.CanLoadAchievementDescriptions())) GameServices.Load(null, null);
    });
}
