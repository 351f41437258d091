/*
 * Keeps the player's search conditions for guilds in Kvs. The model wraps the stored record and
 * has no fields of its own: its properties turn the record's numbers into enums and back. The
 * repository reads a record, has the factory wrap it, and writes it back when a model is handed
 * in. Get makes sure there is one by storing blank conditions first if need be.
 */
using Duzoru.Data.Guild;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.Guild;

/// <summary>
/// None is -1 because 0 is a real choice. A number left at 0 thus reads as Free, and "no condition"
/// has to be written explicitly; the same goes for the two enums below.
/// </summary>
public enum GvgJoinSearchType { None = -1, Free, OnesADay, TwoTimesADay }

public enum PlayStyleSearchType { None = -1, LaidBack, QuestOriented, GvgOriented, EmphasisOnBoth }

public enum GuildFavoriteMemberSearchType { None = -1, FirstFavorite, SecondFavorite, ThirdFavorite }

/// <summary>What the player looks for in a guild. Changes last only once they are handed to the repository.</summary>
public sealed class GuildConditionSearchModel(GuildConditionSearchValue guildConditionSearchRecord)
{
    public GuildConditionSearchValue Record => guildConditionSearchRecord;

    /// <summary>Places in the timetable; none for any.</summary>
    public int[] GvgTimeSearchType
    {
        // A null in the record reads as an empty array, so callers needn't check for it.
        get => Record.gvgTimeSearchType ?? [];
        set => Record.gvgTimeSearchType = value;
    }

    public GvgJoinSearchType GvgJoinSearchType
    {
        // The cast checks nothing: a stored number that the enum doesn't name comes through
        // unchanged.
        get => (GvgJoinSearchType)Record.gvgJoinSearchType;
        set => Record.gvgJoinSearchType = (int)value;
    }

    public PlayStyleSearchType PlayStyleSearchType
    {
        get => (PlayStyleSearchType)Record.playStyleSearchType;
        set => Record.playStyleSearchType = (int)value;
    }

    public GuildFavoriteMemberSearchType GuildFavoriteMemberSearchType
    {
        get => (GuildFavoriteMemberSearchType)Record.guildFavoriteMemberSearchType;
        set => Record.guildFavoriteMemberSearchType = (int)value;
    }
}

public sealed class GuildConditionSearchModelFactory()
    : ModelFactory<GuildConditionSearchModelFactory, GuildConditionSearchValue, GuildConditionSearchModel>(static kept => new(kept));

public sealed class GuildConditionSearchModelRepository : ZephanSingleton<GuildConditionSearchModelRepository>
{
    /// <summary>
    /// Null here is what tells Get that the conditions have yet to be set.
    /// </summary>
    public GuildConditionSearchModel? GetForKvs() =>
        GuildConditionSearchModelFactory.Instance.Create(Kvs.Instance.GetDataSync<GuildConditionSearchValue>());

    public GuildConditionSearchModel Get()
    {
        if (GetForKvs() is { } kept) return kept;
        SetInit();
        // Read back from the store after SetInit, so this relies on SetData making the record
        // readable at once.
        return GetForKvs()!;
    }

    /// <summary>
    /// Replaces whatever conditions are stored, so it also works as a reset.
    /// </summary>
    public void SetInit() => SetGuildConditionSearchModel(new(new())
    {
        GvgTimeSearchType = [],
        GvgJoinSearchType = GvgJoinSearchType.None,
        PlayStyleSearchType = PlayStyleSearchType.None,
        GuildFavoriteMemberSearchType = GuildFavoriteMemberSearchType.None,
    });

    public void SetGuildConditionSearchModel(GuildConditionSearchModel model) => Kvs.Instance.SetData(model.Record);
}
