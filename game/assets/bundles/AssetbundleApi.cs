/*
 * Fetches, for each folder of bundles, the list of checksums and stores it as rows of
 * AssetbundleCrcRecord. GetCrcList starts a request for each folder; an answer is parsed by
 * CreateAssetbundleGetCrcList and put in by Replace, and the caller hears once, after the last
 * request has ended.
 */
using System.Globalization;
using LumoCommon.Config;
using LumoCommon.Core.Local;
using LumoCommon.Data.AssetBundle;
using Zephan;
using Zephan.Http;
using Zephan.Http.Util;

namespace LumoCommon.AssetBundles;

public static class AssetbundleApi
{
    static readonly string[] folders = ["Common", "Card"];

    /// <summary>Learns anew what each bundle must add up to. A folder whose list doesn't come keeps the old one.</summary>
    public static void GetCrcList(Action? callback, Action? onError)
    {
        // Built once, so both folders are asked with the same minute in their address.
        var url = GetAssetbundleListUrl();
        var (left, failed) = (folders.Length, false);
        foreach (var folder in folders)
            GetConnection.Create(url.Replace("{0}", folder, StringComparison.Ordinal)).SetEventHandlers(list =>
            {
                Replace(folder, CreateAssetbundleGetCrcList(folder, list.Text));
                End(true);
            }, _ => End(false), () => End(false), null).Start();

        void End(bool succeeded)
        {
            // With two folders, left goes from 2 to 1 to 0, and only the last end reports. One
            // failure is enough for onError, though the other folder's new list is already stored
            // by then.
            failed |= !succeeded;
            if (--left > 0) return;
            if (failed) onError?.Invoke();
            else callback?.Invoke();
        }
    }

    /// <summary>With a hole for the folder.</summary>
    public static string GetAssetbundleListUrl()
    {
        var server = DefaultContainer.Resolve<IAssetBundleConfig>().RemoteUrl;
        var minute = ServerTime.Now.ToString("yyyyMMddHHmm", CultureInfo.InvariantCulture);
        // The doubled braces leave a literal {0} in the text, which GetCrcList replaces with the
        // folder.
        return $"{server}{Utility.GetPlatformName()}/{{0}}/crcList.txt?time={minute}";
    }

    /// <summary>A line is a bundle's name, a colon and a number. Others are skipped.</summary>
    public static AssetbundleCrcRecord[] CreateAssetbundleGetCrcList(string folder, string text) =>
        [.. from line in text.Split('\n')
            let parts = line.Split(':')
            where parts.Length > 1 && uint.TryParse(parts[1], CultureInfo.InvariantCulture, out _)
            select new AssetbundleCrcRecord { assetbundleName = $"{folder}/{parts[0]}", crc = parts[1] }];

    static void Replace(string folder, AssetbundleCrcRecord[] list)
    {
        // The slash keeps a folder from taking the rows of one whose name merely begins alike.
        // Rows of other folders are handed back with the new list, and an empty list leaves this
        // folder without rows.
        var others = Rdb.Instance.GetDataSync<AssetbundleCrcRecord>()
            .Where(row => !row.assetbundleName!.StartsWith(folder + "/", StringComparison.Ordinal));
        Rdb.Instance.Replace([.. others, .. list]);
    }
}
