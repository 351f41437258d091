using Duzoru.Data.Collection;
using Zephan;

namespace Duzoru.Model.Collection;

/// <summary>A kind of card that the player has, or once had.</summary>
public sealed class CollectionDataModel(CollectionDataRecord? record)
{
    public CollectionDataRecord? collectionDataRecord => record;

    /// <summary>0 without a record.</summary>
    public int CardMstId => record?.objectId ?? 0;
}

public sealed class CollectionDataModelFactory : ZephanSingleton<CollectionDataModelFactory>
{
    public CollectionDataModel Create(CollectionDataRecord? record) => new(record);
}
