/*
 * Stores the costumes that a user has, each under its own costumeDataId and tied to its master
 * data by costumeMstId.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.Costume;

public class CostumeDataRecord : RecordBase
{
    [PrimaryKey] public int costumeDataId { get; set; }
    public int userId { get; set; }
    public int costumeMstId { get; set; }
    public bool isDeleted { get; set; }
    public DateTime createdTime { get; set; }
    public DateTime updatedTime { get; set; }
}
