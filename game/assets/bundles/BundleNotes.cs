using System.Globalization;
using Engine;
using LumoCommon.Core.Local;
using LumoCommon.Data.AssetBundle;
using Zephan.SQLite;

namespace LumoCommon.AssetBundles;

/// <summary>
/// What each bundle added up to when it was last used. Read once and written in bunches: a list of cards uses the same
/// bundles again and again, and new ones by the dozen.
/// </summary>
sealed class BundleNotes
{
    readonly List<DownloadAssetbundleCrcRecord> unwritten = [];
    Dictionary<string, uint> noted = [];
    bool isWriting;

    public void Read() => noted = Rdb.Instance.GetDataSync<DownloadAssetbundleCrcRecord>()
        .ToDictionary(static row => row.assetbundleName!, static row => uint.Parse(row.crc!, CultureInfo.InvariantCulture));

    public bool Has(string bundle, uint crc) => noted.TryGetValue(bundle, out var known) && known == crc;

    public void Add(string bundle, uint crc)
    {
        if (Has(bundle, crc)) return;
        noted[bundle] = crc;
        unwritten.Add(new() { assetbundleName = bundle, crc = crc.ToString(CultureInfo.InvariantCulture) });
        if (!isWriting) Write();
    }

    void Write()
    {
        isWriting = unwritten.Count > 0;
        if (!isWriting) return;
        var file = new RecordFile(typeof(DownloadAssetbundleCrcRecord));
        var records = unwritten.ToArray();
        unwritten.Clear();
        SQLiteAsync.AddTaskAndMainThreadCallback(() => file.Store(records, instead: false), Write, problem =>
        {
            Log.Error("bundles not noted", problem);
            Write();
        });
    }
}
