/*
 * Stores one card of a player per row; objectId is the id that CollectionDataModel gives as
 * CardMstId.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Collection;

public class CollectionDataRecord : RecordBase
{
    public int collectionDataId { get; set; }
    public int userId { get; set; }
    public int objectId { get; set; }
    public DateTime createdTime { get; set; }
    public DateTime updatedTime { get; set; }
}
