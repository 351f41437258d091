/*
 * Lists the pictures that go into the two stage bundles, as pairs of the asset's name in the
 * bundle and the picture's file name. All turns both tables into pieces, each with its own bundle
 * and picture folder.
 */
using Server.Download;

namespace Server.GuildBattle;

/// The two bundles that dress a battle's stage: the arena, and the room that a besieged guild waits in.
static class ArenaPieces
{
    public const string Arena = "gvgbackground001", Room = "gvgbackgroundrevival001";

    /// <summary>
    /// Several assets may share a picture: "beam" serves two lights, and so does "lantern".
    /// </summary>
    static readonly (string Asset, string Picture)[] ofArena =
    [
        ("BackgroundLight01", "beam"), ("GvgBackMonitorFrameImage", "monitor"), ("GvgBackgroundSky01", "sky"),
        ("GvgBackgroundFloorParts01", "circle"), ("GvgBackgroundFloorParts02", "floor"), ("GvgBackgroundFloorParts04", "terrace"),
        ("GvgBackgroundLight01", "beam"), ("GvgBackgroundLight02", "lantern"), ("GvgBackgroundLight03", "lantern"),
        ("GvgBackgroundLightParts01", "lamps"), ("GvgBackgroundLightParts02", "panel"),
        ("GvgBackgroundPsyllium01", "penlights"), ("GvgBackgroundSpeaker01", "speaker"),
        ("GvgBackgroundWallParts01", "stand"), ("GvgBackgroundWallParts02", "fans"), ("GvgBackgroundWallParts03", "tree"),
    ];

    static readonly (string Asset, string Picture)[] ofRoom =
    [
        ("GvgBackgroundRevivalImage", "room"), ("GvgBackgroundRevivalGlowImage", "glow"), ("GvgBackgroundRevivalFloorImage", "rug"),
        ("GvgBackgroundRevivalDoor001Image", "door-left"), ("GvgBackgroundRevivalDoor002Image", "door-right"),
    ];

    /// <summary>
    /// The first pair becomes asset BackgroundLight01 in Common/gvgbackground001, drawn from
    /// guildbattle/arena/beam. A new picture needs just a new pair in the right table.
    /// </summary>
    public static IEnumerable<Piece> All =>
    [
        .. ofArena.Select(piece => new Piece($"Common/{Arena}", piece.Asset, $"guildbattle/arena/{piece.Picture}")),
        .. ofRoom.Select(piece => new Piece($"Common/{Room}", piece.Asset, $"guildbattle/room/{piece.Picture}")),
    ];
}
