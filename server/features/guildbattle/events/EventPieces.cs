/*
 * Lists the pictures to be put into the asset bundles of the events, pairing the asset name in the
 * bundle with the path of the picture it is made from. `All` goes through the event table and `Of`
 * yields the pieces of one row: seven for any event, one more for a Box and nine more for a
 * Festival.
 */
using Duzoru.Data.Mst;
using Server.Download;

namespace Server.GuildBattle;

/// What each event's bundle holds: for the battle's top, for its own, and for its ceremony.
static class EventPieces
{
    const string Folder = "guildbattle/event";
    const int PostersOfAPhase = 3;

    /// <summary>
    /// A row with `resultType` 0 gets no pieces. The other values are compared with
    /// `GuildEventKind` in `Of`.
    /// </summary>
    public static IEnumerable<Piece> All(Master master) =>
        master.Rows<GvgWarmootMstRecord>().Where(row => row.resultType > 0).SelectMany(Of);

    static IEnumerable<Piece> Of(GvgWarmootMstRecord row)
    {
        // Names in the bundle pad the id to three digits while paths don't: id 2 gives
        // `GvgEventLogo002` from `logo/2`.
        var (bundle, id) = ($"Common/{row.assetBundleName}", row.gvgWarmootMstId);
        yield return new(bundle, $"GvgEventResultVisual{id:D3}", $"{Folder}/header/{id}");
        yield return new(bundle, $"GvgEventReultBanner{id:D3}_1", $"{Folder}/banner/{id}/1");
        yield return new(bundle, $"GvgEventReultBanner{id:D3}_2", $"{Folder}/banner/{id}/2");
        yield return new(bundle, $"GvgEventLogo{id:D3}", $"{Folder}/logo/{id}");
        yield return new(bundle, $"GvgEventAnnounceText{id:D3}_3", $"{Folder}/logo/{id}");
        yield return new(bundle, $"GvgEventAnnounceText{id:D3}_1", $"{Folder}/announcement/{id}");
        yield return new(bundle, $"GvgEventResultTitle{id:D3}", $"{Folder}/announcement/{id}");
        if (row.resultType == (int)GuildEventKind.Box) yield return new(bundle, $"GvgEventRewardImage{id:D3}", $"{Folder}/poster/box");
        if (row.resultType != (int)GuildEventKind.Festival) yield break;
        // Three phases with three posters each. Their paths carry no event id, so Festival rows
        // share the same nine pictures under names of their own.
        foreach (var (phase, poster) in new[] { ("Notice", "notice"), ("Reward", "reward"), ("End", "end") })
            for (var number = 1; number <= PostersOfAPhase; number++)
                yield return new(bundle, $"GvgEvent{phase}Image{id:D3}_{number:D2}", $"{Folder}/poster/{poster}{number}");
    }
}
