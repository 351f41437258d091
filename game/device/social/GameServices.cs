/*
 * Holds the sign-in state, the best scores and the reporting of achievements behind ZephanSocial.
 * The profile is read once from its file and written again when the sign-out flag or a best score
 * changes. Achievements go to the server instead, and its answer names those that get a banner.
 * Sign-ins and score reports are answered on the next frame, not within the caller's own call.
 */
using Duzoru.Controller.Common;
using Duzoru.Net.Common;
using Zephan.Http;
using Zephan.Services;

namespace Zephan.Social;

/// <summary>
/// A profile on this machine. Whether it is signed in, and its scores, lie in a file; what it has won lies with the
/// player's progress, so that it moves with her account.
/// </summary>
public sealed class GameServices : ZephanSingleton<GameServices>
{
    const string FileName = "game-services.json", ListUrl = "/api/achievement/get_list", ReportUrl = "/api/achievement/report";
    const double Complete = 100;

    sealed class Profile
    {
        public bool HasSignedOut { get; set; }
        public SortedDictionary<string, long> BestScores { get; set; } = [];
    }

    public sealed class ReportReq : AppReqBase
    {
        public string? achievementId { get; set; }
    }

    public sealed class ListRes : AppResBase
    {
        public AchievementEntry[] achievementList { get; set; } = [];
    }

    readonly Profile profile = DeviceFiles.Read<Profile>(FileName);
    /// <summary>
    /// Lives in memory only, so after a restart each finished achievement is sent once more. The
    /// player is part of the key because another account has to report its own.
    /// </summary>
    readonly HashSet<(uint Player, string Achievement)> reported = [];

    public bool IsSignedIn { get; private set; }
    public IReadOnlyDictionary<string, long> BestScores => profile.BestScores;

    /// <summary>Asks nothing. But who has signed out isn't signed in again silently.</summary>
    public void SignIn(bool silently, Action<bool> callback) => ZephanCoroutine.OnNextFrame(() =>
    {
        if (!silently) Remember(hasSignedOut: false);
        // After a SignOut a silent sign-in gives false. One that isn't silent clears the flag
        // first and so gives true. A new profile has no flag set, and signs in either way.
        callback(IsSignedIn = !profile.HasSignedOut);
    });

    public void SignOut()
    {
        IsSignedIn = false;
        Remember(hasSignedOut: true);
    }

    /// <summary>The game reports all that is complete at every visit; only what is new gets its banner.</summary>
    public void Report(string achievementId, double progress, Action<bool>? callback)
    {
        var key = (NubboUserInfo.UserId, achievementId);
        // The order matters: at progress 60 the key isn't added, so the later report at 100 still
        // goes out. Unfinished and repeated reports are answered with true without asking the
        // server.
        if (progress < Complete || !reported.Add(key))
        {
            ZephanCoroutine.OnNextFrame(() => callback?.Invoke(true));
            return;
        }
        FeatureApi.Post<ReportReq, ListRes>(ReportUrl, new() { achievementId = achievementId }, answer =>
        {
            foreach (var won in answer.achievementList) DeviceBanner.Instance?.Show($"実績「{won.name}」を達成！", won.line, won.Badge);
            callback?.Invoke(true);
        }, _ =>
        {
            // Forgetting the key lets the next report of this achievement try again.
            reported.Remove(key);
            callback?.Invoke(false);
        }, isWithoutMask: true);
    }

    public void ReportScore(string leaderboardId, long score, Action<bool>? callback)
    {
        // The first score is kept whatever it is, even 0 or less. After a best of 500, neither 400
        // nor 500 writes the file.
        if (!profile.BestScores.TryGetValue(leaderboardId, out var best) || score > best)
        {
            profile.BestScores[leaderboardId] = score;
            DeviceFiles.Write(FileName, profile);
        }
        ZephanCoroutine.OnNextFrame(() => callback?.Invoke(true));
    }

    public static void Load(Action<ListRes>? callback, Errors? onError)
    {
        // Without a session nothing is sent, and neither callback is called.
        if (NubboUserInfo.HasSessionId) FeatureApi.Post(ListUrl, callback, onError);
    }

    public void ShowAchievements() => Load(
        answer => BaseController.Instance?.Open(AchievementsPopupView.Popup, new(answer.achievementList, SignOut)),
        static errors => BaseController.Instance?.OnShowErrorPopup(errors));

    public static void ShowLeaderboard() => BaseController.Instance?.Open(LeaderboardPopupView.Popup);

    void Remember(bool hasSignedOut)
    {
        if (profile.HasSignedOut == hasSignedOut) return;
        profile.HasSignedOut = hasSignedOut;
        DeviceFiles.Write(FileName, profile);
    }
}
