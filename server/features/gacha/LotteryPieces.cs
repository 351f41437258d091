/*
 * Lists the pieces for the lottery's fixed pictures, then one per birthday level from 1 to
 * MaxLevel and one per member row.
 */
using Duzoru.AssetBundle.Gacha;
using Duzoru.AssetBundle.StoreReview;
using Duzoru.Data.Mst;
using Server.Download;
using Server.Shop;

namespace Server.Lottery;

/// The lottery's pictures that no row names.
static class LotteryPieces
{
    public static IEnumerable<Piece> All(Master master) =>
    [
        new($"Common/{GachaAssetLoader.FavoriteAssetBundleName}", GachaAssetLoader.FavoriteResourceName, "gacha/favorite"),
        Named((StoreReviewAssetLoader.StoreReviewImageAssetBundleName, Reviews.Picture)),
        Named(GuildBox.Poster),
        .. Enumerable.Range(1, Birthday.MaxLevel).Select(level => Named(Birthday.StandOf(level))),
        .. master.Rows<QiraMemberMstRecord>().Select(member => Named(Birthday.PortraitOf(member.qiraMemberMstId))),
    ];

    /// <summary>
    /// The third argument is the picture's name with slashes for underscores: gacha_poster_box is
    /// asked for as gacha/poster/box.
    /// </summary>
    static Piece Named((string Bundle, string Name) picture) =>
        new($"Common/{picture.Bundle}", picture.Name, picture.Name.Replace('_', '/'));
}
