/*
 * Checks record classes in bulk through reflection, so that a new class is covered without a new
 * test. Objects are made empty or filled with generated values, then sent through RecordPacker or
 * SerializeUtil and compared with what comes back. A third test compares the columns of
 * RecordTable with those that SQLite maps for the same type. Fill and Value call each other to
 * build nested records and lists.
 */
using System.Collections;
using System.Reflection;
using Duzoru.Data.Coin;
using Duzoru.Data.GvgBattle;
using Duzoru.Data.MedalTrade;
using Duzoru.Data.QuestBattle;
using LumoCommon.Core.Local;
using LumoCommon.Util;
using SQLite;
using Zephan.Records;

namespace Tests.Net.Record;

public class RecordCatalogueTests
{
    // built by the screens for their own use, partly from objects of the scene
    static readonly Type[] NeverSent =
    [
        typeof(CoinData), typeof(MedalTradeSeriesData), typeof(GvgBattleStageCharacterData),
        typeof(GvgBattleUserActInfluenceOrganizedData), typeof(GvgBattleUserActInfluenceTargetData),
        typeof(GvgActionEffectData), typeof(GvgActionEffectCharaData), typeof(GvgActionSubEffectData),
        typeof(GvgActionSubEffectInfoData), typeof(GvgActionPositionChangeData), typeof(GvgArtEffectData),
    ];

    /// <summary>
    /// IsPublic is false for nested classes, so those are left out along with abstract ones.
    /// </summary>
    static IEnumerable<Type> Records => typeof(RecordBase).Assembly.GetTypes().Where(type =>
        type is { IsClass: true, IsAbstract: false, IsPublic: true } && !NeverSent.Contains(type)
        && type.Namespace?.StartsWith("Duzoru.Data", StringComparison.Ordinal) == true);

    [Fact]
    public void Every_record_comes_back_full_and_empty()
    {
        Assert.All(Records, type =>
        {
            AssertReturns(RecordTable.Of(type).CreateEmpty());
            AssertReturns(Fill(type, 1));
        });
    }

    [Fact]
    public void Every_settings_object_comes_back_from_its_text()
    {
        // The method is generic and the type is known only at run time, so it is bound by
        // reflection for each object.
        var read = typeof(SerializeUtil).GetMethod(nameof(SerializeUtil.DeserializeObject))!;
        var types = RecordCatalogue.Types.Where(type => type.IsSubclassOf(typeof(StoredValueBase)));
        Assert.All(types.SelectMany(type => new[] { RecordTable.Of(type).CreateEmpty(), Fill(type, 1) }), settings =>
            Assert.Equivalent(settings,
                read.MakeGenericMethod(settings.GetType()).Invoke(null, [SerializeUtil.SerializeObject(settings)]), strict: true));
    }

    [Fact]
    public void Every_stored_row_has_the_columns_that_the_database_sees()
    {
        // a battle's members live in memory only: their key is computed, and the database maps nothing that it can't set
        var rows = RecordCatalogue.Types.Where(type => type.IsSubclassOf(typeof(RecordBase)))
            .Except([typeof(QuestBattleMemberRecord)]).ToList();
        // Assert.All passes on an empty list, so an empty catalogue would otherwise go unnoticed.
        Assert.NotEmpty(rows);
        Assert.All(rows, type =>
        {
            var mapping = new TableMapping(type);
            var table = RecordTable.Of(type);
            // Both sides are sorted because the order of the columns doesn't matter here, just
            // their names.
            Assert.Equal(mapping.Columns.Select(column => column.Name).Order(), table.Columns.Select(column => column.Name).Order());
            Assert.Equal(mapping.PK?.Name, table.Key?.Name);
        });
    }

    static void AssertReturns(object record)
    {
        var packed = Call(nameof(RecordPacker.Pack), record.GetType(), record);
        // The conversion is written out because a reflected call doesn't apply the implicit one
        // from an array to ReadOnlyMemory.
        var back = Call(nameof(RecordPacker.Unpack), record.GetType(), new ReadOnlyMemory<byte>((byte[])packed));
        Assert.Equivalent(record, back, strict: true);
    }

    /// <summary>
    /// Without DoNotWrapExceptions a failure would arrive as a TargetInvocationException and hide
    /// the real error.
    /// </summary>
    static object Call(string method, Type type, object argument) => typeof(RecordPacker).GetMethod(method)!
        .MakeGenericMethod(type).Invoke(null, BindingFlags.DoNotWrapExceptions, null, [argument], null)!;

    /// <summary>
    /// The seed grows with each member, so two swapped members show up: neighbouring ints get 1000
    /// and 2000, for example.
    /// </summary>
    static object Fill(Type type, int seed)
    {
        var record = RecordTable.Of(type).CreateEmpty();
        foreach (var member in RecordTable.Of(type).Members)
            member.Set(record, Value(member.Type, seed++));
        return record;
    }

    /// <summary>
    /// Values differ from the type's default where they can, so a member that gets lost is noticed;
    /// a bool with an even seed stays false. Dates move by whole hours because packing drops
    /// fractions of a second.
    /// </summary>
    static object Value(Type type, int seed)
    {
        if (type == typeof(int)) return seed * 1000;
        if (type == typeof(bool)) return seed % 2 == 1;
        if (type == typeof(float)) return seed + 0.5f;
        if (type == typeof(double)) return seed + 0.25;
        if (type == typeof(string)) return $"こだま{seed}";
        if (type == typeof(DateTime)) return new DateTime(2020, 1, 1).AddHours(seed);
        if (type == typeof(Type)) return typeof(Duzoru.Data.Mst.CardMstRecord);
        // Takes the second value, so an enum with fewer than two values throws here.
        if (type.IsEnum) return Enum.GetValues(type).GetValue(1)!;
        // What is neither simple nor a list is filled as a record of its own. A type that contains
        // itself would never come to an end.
        if (!typeof(IList).IsAssignableFrom(type)) return Fill(type, seed);

        var element = type.IsArray ? type.GetElementType()! : type.GetGenericArguments()[0];
        var values = Array.CreateInstance(element, 2);
        for (var i = 0; i < 2; i++)
            values.SetValue(Value(element, seed + i), i);
        // The variable is typed as Array, so it is passed as one constructor argument and not
        // spread out as the argument list.
        return type.IsArray ? values : Activator.CreateInstance(type, values)!;
    }
}
