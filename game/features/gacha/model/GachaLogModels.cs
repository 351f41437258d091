/*
 * Wraps the records of what a draw gave, the things drawn and the extras, so that plain numbers
 * read as enums and flags. The models keep the record and read it at each access, and reading
 * ObjectNum even writes the raised count back into it. Each factory adds a Create that turns a
 * whole array into a list in the same order.
 */
using Duzoru.Config;
using Duzoru.Data.Gacha;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Gacha;

/// <summary>One thing that was drawn, and how the animation tells of it.</summary>
public sealed class GachaDetailLogModel(GachaDetailLogRecord log)
{
    public int GachaDetailLogId => log.gachaDetailLogId;
    public int GachaLogId => log.gachaLogId;
    public int presentDataId => log.presentDataId;
    /// <summary>
    /// The cast isn't checked: a number the enum doesn't define passes through as it is.
    /// </summary>
    public ObjectType ObjectType => (ObjectType)log.objectType;
    public int ObjectId => log.objectId;
    public int ObjectRarity => log.objectRarity;
    public int ObjectDataId => log.objectDataId;
    [Spare] public int MedalNum => log.medalNum;
    /// <summary>
    /// Only exactly 1 is new; 2 reads as false just like 0.
    /// </summary>
    public bool IsNew => log.isNew == 1;
    public bool IsChanceUp => log.isChanceUp == 1;
    public int ObjectExpectedType => log.objectExpectedType;
    public int BeforeObjectRarity => log.beforeObjectRarity;
    public DateTime CreatedTime => log.createdTime;

    /// <summary>Whatever was drawn counts at least once.</summary>
    public int ObjectNum => log.objectNum = Math.Max(log.objectNum, 1);
}

/// <summary>One thing that came with a draw.</summary>
public sealed class GachaBonusLogModel(GachaBonusLogRecord log)
{
    [Spare] public int GachaBonusLogId => log.gachaBonusLogId;
    public int GachaLogId => log.gachaLogId;
    public int PresentDataId => log.presentDataId;
    public ObjectType ObjectType => (ObjectType)log.objectType;
    public int ObjectId => log.objectId;
    public int ObjectDataId => log.objectDataId;
    /// <summary>
    /// Passed on as it is, unlike ObjectNum: 0 stays 0.
    /// </summary>
    public int Num => log.num;
    public DateTime CreatedTime => log.createdTime;
}

public sealed class GachaDetailLogModelFactory()
    : ModelFactory<GachaDetailLogModelFactory, GachaDetailLogRecord, GachaDetailLogModel>(static row => new(row))
{
    /// <summary>
    /// Null counts as no records and gives an empty list. The inner call passes a single row, so it
    /// goes to the base's Create and not back into this one.
    /// </summary>
    public List<GachaDetailLogModel> Create(GachaDetailLogRecord[]? records) => [.. (records ?? []).Select(row => Create(row))];
}

public sealed class GachaBonusLogModelFactory()
    : ModelFactory<GachaBonusLogModelFactory, GachaBonusLogRecord, GachaBonusLogModel>(static row => new(row))
{
    public List<GachaBonusLogModel> Create(GachaBonusLogRecord[]? records) => [.. (records ?? []).Select(row => Create(row))];
}
