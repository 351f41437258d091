using Duzoru.Data.Costume;

namespace Duzoru.Model.Costume;

/// <summary>A costume that the player owns.</summary>
public sealed class CostumeDataModel(CostumeDataRecord costumeDataRecord)
{
    /// <summary>The higher, the newer.</summary>
    public int CostumeDataId => costumeDataRecord.costumeDataId;

    public int CostumeMstId => costumeDataRecord.costumeMstId;
}
