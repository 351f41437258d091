using Engine;
using Zephan.Http;

namespace LumoCommon.AssetBundles;

/// <summary>Brings one bundle here for everybody who has asked for it. A broken line and a silent one each get a second chance.</summary>
sealed class WWWDownload(string name, string url, UInt128 hash, uint crc)
{
    const float Timeout = 5;
    const int RetryCount = 1;

    readonly List<(Action<LoadedAssetBundle>? OnSuccess, Action<string>? OnError)> waiting = [];
    int retryCount = RetryCount, errorRetryCount = 1;

    public IReadOnlyList<(Action<LoadedAssetBundle>? OnSuccess, Action<string>? OnError)> Waiting => waiting;

    /// <summary>A manifest has no version: it is fetched anew each time.</summary>
    public bool IsLoadingAssetBundleManifest => hash == 0;

    public void Join(Action<LoadedAssetBundle>? onSuccess, Action<string>? onError) => waiting.Add((onSuccess, onError));

    /// <param name="onEnd">Gets where it lies, or an error.</param>
    public void Start(Action<string?, string> onEnd)
    {
        var path = BundleFolder.PathOf(name, hash);
        if (BundleFolder.IsVersionCached(name, hash)) onEnd(path, "");
        else Download(path, onEnd);
    }

    void Download(string path, Action<string?, string> onEnd)
    {
        var query = IsLoadingAssetBundleManifest ? "" : $"?crc={crc}";
        var connection = new DownloadConnection(url + query, path, part => BundleFolder.IsRight(part, crc, hash)) { Timeout = Timeout };
        connection.SetEventHandlers(Succeed, Fail, () => onEnd(null, "Cancelled"), null);
        connection.Start();

        void Succeed(HttpTransfer _)
        {
            if (!IsLoadingAssetBundleManifest) World.Current.Outside.Run($"tidying {name}", () => BundleFolder.KeepOnly(path));
            onEnd(path, "");
        }

        void Fail(ZephanHttpException error)
        {
            var isTimeout = error.ErrorReason == ZephanHttpException.Reason.Timeout;
            var message = isTimeout ? "Timeout" : error.Message;
            Log.Warning($"Failed downloading bundle {name} from {url}: {message}");
            if (Retry(isTimeout)) Download(path, onEnd);
            else onEnd(null, message);
        }
    }

    /// <summary>Uses up a chance of this kind, if one is left.</summary>
    bool Retry(bool isTimeout) => (isTimeout ? retryCount-- : errorRetryCount--) > 0;
}
