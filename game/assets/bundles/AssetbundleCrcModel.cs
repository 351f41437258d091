/*
 * Gives typed access to two tables of bundle checksums: those the server's list promises, and
 * those noted for bundles already used. The repository finds a row by the bundle's full name,
 * folder included, and has the matching factory wrap it in a model.
 */
using System.Globalization;
using LumoCommon.Core.Local;
using LumoCommon.Data.AssetBundle;
using Zephan;

namespace LumoCommon.AssetBundles;

public sealed class AssetbundleCrcModel(AssetbundleCrcRecord record)
{
    public string AssetbundleName => record.assetbundleName!;
    /// <summary>
    /// Parsed at each read, so a row whose text is no uint throws here and not when the model is
    /// made. Rows from AssetbundleApi have passed uint.TryParse with the same culture.
    /// </summary>
    public uint Crc => uint.Parse(record.crc!, CultureInfo.InvariantCulture);
}

public sealed class DownloadAssetbundleCrcModel(DownloadAssetbundleCrcRecord record)
{
    public string AssetbundleName => record.assetbundleName!;
    public uint Crc => uint.Parse(record.crc!, CultureInfo.InvariantCulture);
}

public sealed class AssetbundleCrcModelFactory()
    : ModelFactory<AssetbundleCrcModelFactory, AssetbundleCrcRecord, AssetbundleCrcModel>(static row => new(row));

public sealed class AssetbundleCrcModelRepository : ZephanSingleton<AssetbundleCrcModelRepository>
{
    /// <summary>
    /// Indexed by full name, such as "Common/items"; a name without its folder finds nothing, and
    /// the lookup then returns null.
    /// </summary>
    readonly RowIndex<string, AssetbundleCrcRecord> bundles = new(static row => row.assetbundleName!);

    [Spare]
    public IEnumerable<AssetbundleCrcModel> GetAssetbundleCrcModelList() =>
        Rdb.Instance.GetDataSync<AssetbundleCrcRecord>().Select(static row => AssetbundleCrcModelFactory.Instance.Create(row));

    public AssetbundleCrcModel? GetAssetbundleCrcModelByAssetbundleName(string assetbundleName) =>
        bundles.Find(assetbundleName) is { } row ? AssetbundleCrcModelFactory.Instance.Create(row) : null;

    /// <summary>
    /// Asks the table itself, where a checksum that BundleNotes still holds unwritten doesn't show
    /// yet.
    /// </summary>
    [Spare]
    public DownloadAssetbundleCrcModel? GetDownloadAssetbundleCrcModelByAssetbundleName(string assetbundleName) =>
        Rdb.Instance.GetDataSync<DownloadAssetbundleCrcRecord>(row => row.assetbundleName == assetbundleName)
            .Select(static row => DownloadAssetbundleCrcModelFactory.Instance.Create(row)).FirstOrDefault();
}

public sealed class DownloadAssetbundleCrcModelFactory()
    : ModelFactory<DownloadAssetbundleCrcModelFactory, DownloadAssetbundleCrcRecord, DownloadAssetbundleCrcModel>(static row => new(row));
