/*
 * Brings together an art's master row, the player's own record of it and the records of its use by
 * either guild. The repository finds the row, the factory picks the uses that match the art, and
 * the model answers from these. Whether the art is running is worked out at each read, so the
 * answer can change on a model that is kept. GvgBattleCardModel relies on that when it lowers a
 * card's cost.
 */
using Duzoru.Data.GvgBattle;
using Duzoru.Data.Mst;
using Duzoru.Manager.GvgBattle;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.GvgBattle;

/// <summary>An art as the player sees it: what it does, and who has used it or uses it now.</summary>
public sealed class GvgBattleUserArtModel(GvgBattleUserArtRecord? art, ArtMstRecord artMst, GvgBattleArtRecord? own,
    GvgBattleArtRecord? enemy)
{
    public int artMstId => artMst.artMstId;
    public int jobMstId => artMst.jobMstId;
    public string name => artMst.name ?? "";
    public string description => artMst.description ?? "";
    public string? resourceName => artMst.resourceName;
    public int rangeType => artMst.rangeType;

    /// <summary>Seconds until it takes effect.</summary>
    public int leadTime => artMst.leadTime;

    /// <summary>Seconds; 0 for one that is over at once.</summary>
    public int duration => artMst.duration;

    public DurationEffectType durationEffectType => (DurationEffectType)artMst.durationEffectType;

    /// <summary>Of the cards that it works on; 0 for all.</summary>
    public int durationEffectAttribute => artMst.durationEffectAttribute;

    /// <summary>Per mille.</summary>
    public int durationEffectValue => artMst.durationEffectValue;

    /// <summary>
    /// False as well when the player has no record of the art, as may be when another member called
    /// it.
    /// </summary>
    public bool isGuildAlreadyUsed => art?.isGuildAlreadyUsed ?? false;
    public bool isOwnPlaying => Runs(own);
    public bool isEnemyPlaying => Runs(enemy);

    /// <summary>
    /// A record with the id 0 stands for no art, so having a record isn't enough.
    /// </summary>
    static bool Runs(GvgBattleArtRecord? used) => used is { artMstId: not 0 } && used.IsPlayArt();
}

public sealed class GvgBattleUserArtModelFactory : ZephanSingleton<GvgBattleUserArtModelFactory>
{
    public GvgBattleUserArtModel Create(GvgBattleUserArtRecord? art, ArtMstRecord artMst)
    {
        var held = GvgBattleDataManager.Instance;
        return new(art, artMst, Used(byOwnGuild: true), Used(byOwnGuild: false));

        // The inner comparison tells whether the record is the own guild's, the outer one whether
        // that is the side asked for. With own guild 7, a record of guild 9 gives false, which
        // matches byOwnGuild: false. While gvgBattle is null, a record counts as the enemy's.
        GvgBattleArtRecord? Used(bool byOwnGuild) => held.gvgBattleArt.Find(used =>
            used.artMstId == artMst.artMstId && (used.guildDataId == held.gvgBattle?.ownGuildDataId) == byOwnGuild);
    }
}

public sealed class GvgBattleUserArtModelRepository : ZephanSingleton<GvgBattleUserArtModelRepository>
{
    readonly RowIndex<ArtMstRecord> arts = new(row => row.artMstId);

    static GvgBattleDataManager Held => GvgBattleDataManager.Instance;

    /// <summary>
    /// Only a missing master row gives null; a missing user record still gives a model.
    /// </summary>
    public GvgBattleUserArtModel? FindByArtMstId(int artMstId) => arts.Find(artMstId) is { } row
        ? GvgBattleUserArtModelFactory.Instance.Create(Held.gvgBattleUserArt?.FirstOrDefault(art => art.artMstId == artMstId), row)
        : null;

    /// <summary>
    /// Finds an art that is still being prepared too, so check isOwnPlaying or isEnemyPlaying
    /// before applying its effect.
    /// </summary>
    public GvgBattleUserArtModel? FindCurrentUsingByGuildDataId(int guildDataId) =>
        Held.gvgBattleArt.Find(art => art.guildDataId == guildDataId) is { artMstId: not 0 } used ? FindByArtMstId(used.artMstId) : null;
}
