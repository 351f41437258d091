/*
 * Wraps the stored row of an owned costume for reading, with the factory through which the
 * repository makes its models.
 */
using Duzoru.Data.Costume;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Costume;

/// <summary>A costume that the player owns.</summary>
public sealed class CostumeDataModel(CostumeDataRecord costumeDataRecord)
{
    public CostumeDataRecord costumeDataRecord { get; } = costumeDataRecord;

    /// <summary>The higher, the newer.</summary>
    public int CostumeDataId => costumeDataRecord.costumeDataId;

    /// <summary>
    /// Matches CostumeMstId of the CostumeMstModel that has the costume's name and pictures.
    /// </summary>
    public int CostumeMstId => costumeDataRecord.costumeMstId;
}

public sealed class CostumeDataModelFactory()
    : ModelFactory<CostumeDataModelFactory, CostumeDataRecord, CostumeDataModel>(static row => new(row));
