/*
 * Holds one banner row of the master; BannerDataModelRepository reads its columns to decide who
 * sees it, where and when.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class BannerMstRecord : CachedRecordBase
{
    public int bannerMstId { get; set; }
    // 1 Quest, 2 GvG, 3 Campaign, 4 Mission, 5 Gacha, 6 MedalTrade, 7 Info, 8 ExternalLink, 9 Ranking
    public int type { get; set; }
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
    public int priority { get; set; }
    public string? transitionSceneName { get; set; }
    public int objectId { get; set; }
    public int objectId2 { get; set; }
    public int announceMstId { get; set; }
    public int osType { get; set; }
    /// <summary>
    /// 0 for everyone, otherwise only for players whose tutorial ended fewer days ago than this.
    /// </summary>
    public int beginnerDays { get; set; }
    /// <summary>
    /// Read only for the home screen; the others go by type.
    /// </summary>
    public bool isDisplayHome { get; set; }
    public string? assetBundleName { get; set; }
    public string? resourceName { get; set; }
    public bool isDeleted { get; set; }
    public DateTime createdTime { get; set; }
}
