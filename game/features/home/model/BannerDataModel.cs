/*
 * Gives read access to one banner master row, and each property reads the row itself instead of
 * keeping a copy. The repository casts Type to BannerType to decide which screens and which
 * further tests apply.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Banner;

/// <summary>Something to advertise, and where it leads.</summary>
public sealed class BannerDataModel(BannerMstRecord bannerMst)
{
    /// <summary>
    /// The numbers are those of the type column, so they must stay as they are when a value is
    /// added.
    /// </summary>
    public enum BannerType
    {
        Quest = 1, GvG = 2, Campaign = 3, Mission = 4, Gacha = 5, MedalTrade = 6, Info = 7, ExternalLink = 8,
        Ranking = 9
    }

    public BannerMstRecord BannerMst => bannerMst;
    public int BannerMstId => bannerMst.bannerMstId;
    public int Type => bannerMst.type;
    public DateTime StartTime => bannerMst.startTime;
    /// <summary>
    /// The default date means that the banner has no end.
    /// </summary>
    public DateTime EndTime => bannerMst.endTime;
    public int Priority => bannerMst.priority;
    public string? TransitionSceneName => bannerMst.transitionSceneName;
    /// <summary>
    /// The quest area for a Quest banner, the mission for a Mission banner.
    /// </summary>
    public int ObjectId => bannerMst.objectId;
    public int ObjectId2 => bannerMst.objectId2;
    public int AnnounceMstId => bannerMst.announceMstId;
    public int OsType => bannerMst.osType;
    public string? AssetBundleName => bannerMst.assetBundleName;
    public string? ResourceName => bannerMst.resourceName;
    public bool IsDeleted => bannerMst.isDeleted;
}

public sealed class BannerDataModelFactory()
    : ModelFactory<BannerDataModelFactory, BannerMstRecord, BannerDataModel>(static row => new(row));
