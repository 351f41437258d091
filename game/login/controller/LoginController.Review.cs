using System.Globalization;
using System.Text.Json;
using Duzoru.Config;
using Duzoru.Data.MyPage;
using Engine;
using Zephan;
using Zephan.Http;
using Zephan.Http.Util;

namespace Duzoru.Controller.Login;

// Players and the reviewers of a store use the same build, but reviewers play on servers of their own. A file on the web names the
// version under review; it counts only while the store hasn't published that version yet. Whatever fails, the build is the players'.
public sealed partial class LoginController
{
    /// <summary>The title waits for this: a line that hangs must not hold it up.</summary>
    const float LongestReviewWait = 3;

    static Version AppVersion => Version.Parse(EngineApplicationVariables.version);

    public static void CheckAppVersion(Action onFinish)
    {
        // without a network the call would outlast its own limit, waiting for one to come back
        if (World.Current.Preferences.Has(getCheckProdVersionKey(AppVersion)) || !Reachability.Reachable)
        {
            onFinish();
            return;
        }
        GetText(getVersionURL(AppVersion), text =>
        {
            if (text != null && isReviewVersion(text)) FetchStoreVersion(published => DecideReview(published, onFinish));
            else
            {
                if (text != null) RememberAsPublished();
                onFinish();
            }
        });
    }

    public static string getCheckProdVersionKey(Version version) =>
        string.Create(CultureInfo.InvariantCulture, $"prod_version_{version.Major}_{version.Minor}");

    public static string getVersionURL(Version version) =>
        AppUrl.GetWebContentsUrl($"/web-resource/version/android/version_{version.Major}_{version.Minor}.json");

    /// <summary>Whether the file names just this version, and the review is on.</summary>
    public static bool isReviewVersion(string json)
    {
        try
        {
            return JsonSerializer.Deserialize<AppVersionRecord>(json) is { } file && Version.TryParse(file.version, out var reviewed)
                && reviewed == AppVersion
                && DateTime.TryParse(file.reviewValidDateFrom, CultureInfo.InvariantCulture, out var from) && from <= ServerTime.Now
                && DateTime.TryParse(file.reviewValidDateTo, CultureInfo.InvariantCulture, out var to) && ServerTime.Now <= to;
        }
        catch (JsonException exception)
        {
            Log.Warning($"The version file can't be understood: {exception.Message}");
            return false;
        }
    }

    static void FetchStoreVersion(Action<string> onFinish) => GetText(EnvironmentDefine.Instance.GetStoreLookupUrl(), text =>
    {
        try
        {
            var published = text == null ? null : JsonSerializer.Deserialize<LookUpResponse>(text)?.results?.FirstOrDefault();
            onFinish(published?.version?.Trim() ?? "");
        }
        catch (JsonException) { onFinish(""); }
    });

    /// <summary>A store that doesn't say what it has published decides nothing: the next start asks again.</summary>
    static void DecideReview(string published, Action onFinish)
    {
        if (!Version.TryParse(published, out var inStore)) Log.Warning($"The store names no version: \"{published}\"");
        else if (AppVersion > inStore) UpdateEnvironmentDefine();
        else RememberAsPublished();
        onFinish();
    }

    static void UpdateEnvironmentDefine()
    {
        EnvironmentDefine.Bind(new EnvironmentDefineReview());
        AppConfig.UpdateGameServerDomain();
        AppUrl.UpdateGameServerDomain();
        Log.Info("########## 審査用バージョンのため、レビューサーバーへ接続します");
    }

    static void RememberAsPublished() => World.Current.Preferences.Set(getCheckProdVersionKey(AppVersion), 1);

    /// <param name="onFinish">Gets nothing when nothing came.</param>
    static void GetText(string url, Action<string?> onFinish)
    {
        var connection = GetConnection.Create(url).SetEventHandlers(transfer => onFinish(transfer.Text), error =>
        {
            Log.Warning($"{error.Message} {url}");
            onFinish(null);
        }, () => onFinish(null), null);
        connection.Timeout = LongestReviewWait;
        connection.Start();
    }
}
