/*
 * Yields three pieces, a header and two banners, for each event row whose resultType is above 0.
 */
using Duzoru.Data.Mst;
using Server.Download;

namespace Server.GuildBattle;

/// What each event's bundle holds.
static class EventPieces
{
    /// <summary>
    /// Asset names pad the id to three digits and picture paths don't: id 7 gives
    /// GvgEventResultVisual007 from guildbattle/event/header/7.
    /// </summary>
    public static IEnumerable<Piece> All(Master master) =>
        from row in master.Rows<GvgWarmootMstRecord>()
        where row.resultType > 0
        let id = row.gvgWarmootMstId
        from piece in (Piece[])
        [
            new($"Common/{row.assetBundleName}", $"GvgEventResultVisual{id:D3}", $"guildbattle/event/header/{id}"),
            new($"Common/{row.assetBundleName}", $"GvgEventReultBanner{id:D3}_1", $"guildbattle/event/banner/{id}/1"),
            new($"Common/{row.assetBundleName}", $"GvgEventReultBanner{id:D3}_2", $"guildbattle/event/banner/{id}/2"),
        ]
        select piece;
}
