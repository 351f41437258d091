/*
 * Works out which types of records and stored values DeleteLocalData clears. Find picks them from
 * RecordCatalogue by their base class, and an ordinary login spares those that derive from the
 * exclude classes. The list for an ordinary login is kept in Kvs with the build's Version and used
 * again while that matches.
 */
using Duzoru.Data.Login;
using LumoCommon.Core.Local;
using Zephan;
using Zephan.Records;

namespace Duzoru.Model.Login;

public sealed partial class LoginModel
{
    /// <summary>What a login deletes of the player's records. Worked out once for each build of the game.</summary>
    public IEnumerable<Type> GetLocalUserRecordTypes(bool isAccountReset)
    {
        // A reset's list can hold types that an ordinary login must spare, so it's neither taken
        // from the kept one nor stored as such.
        if (isAccountReset) return GetLocalUserRecordTypesFromAssembly(isAccountReset);
        // A kept entry without a list counts as none, and the types are worked out again.
        if (Kvs.Instance.GetDataSync<LocalUserRecordTypesValue>() is { localUserRecordTypes: { } known } kept && kept.version == Version)
            return known;
        var types = GetLocalUserRecordTypesFromAssembly(isAccountReset);
        Kvs.Instance.SetData(new LocalUserRecordTypesValue { version = Version, localUserRecordTypes = types });
        return types;
    }

    /// <summary>The same for settings.</summary>
    public IEnumerable<Type> GetLocalStoredValueTypes(bool isAccountReset)
    {
        if (isAccountReset) return GetLocalStoredValueTypesFromAssembly(isAccountReset);
        if (Kvs.Instance.GetDataSync<LocalStoredValueTypesValue>() is { localStoredValueTypes: { } known } kept && kept.version == Version)
            return known;
        var types = GetLocalStoredValueTypesFromAssembly(isAccountReset);
        Kvs.Instance.SetData(new LocalStoredValueTypesValue { version = Version, localStoredValueTypes = types });
        return types;
    }

    /// <summary>
    /// Types with Mst in their name stay out even at an account reset, as this filter doesn't look
    /// at the flag.
    /// </summary>
    public List<Type> GetLocalUserRecordTypesFromAssembly(bool isAccountReset) =>
        Find<RecordBase, ExcludeDeleteLocalUserRecord>(isAccountReset)
            .FindAll(static type => !type.Name.Contains("Mst", StringComparison.Ordinal));

    public List<Type> GetLocalStoredValueTypesFromAssembly(bool isAccountReset) =>
        Find<StoredValueBase, ExcludeDeleteStoredValueBase>(isAccountReset);

    /// <summary>Every build has another, whatever it calls itself: it may know records that the one before didn't.</summary>
    static string Version => $"{typeof(LoginModel).Module.ModuleVersionId}";

    /// <summary>
    /// IsSubclassOf is strict: the base class itself doesn't match.
    /// </summary>
    static List<Type> Find<TKind, TKept>(bool isAccountReset) =>
        [.. RecordCatalogue.Types.Where(type => type.IsSubclassOf(typeof(TKind)) && (isAccountReset || !type.IsSubclassOf(typeof(TKept))))];
}
