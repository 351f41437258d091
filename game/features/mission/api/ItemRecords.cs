/*
 * Shapes of the requests and answers for the stock of items, for using one, and for the item
 * masters; an array that an answer lacks stays null.
 */
using Duzoru.Data.Item;
using Duzoru.Data.Mst;
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.Item;

public sealed class ItemDataListReq : AppReqBase;

public sealed class ItemDataListRes : AppResBase
{
    public ItemDataRecord[]? itemDataList { get; set; }
}

public sealed class UseItemDataReq : AppReqBase
{
    public int itemMstId { get; set; }
    public int num { get; set; }
}

public sealed class UseItemDataRes : AppResBase
{
    /// <summary>
    /// When false, the item list shows the message and doesn't treat the item as used.
    /// </summary>
    public bool success { get; set; }
    public string? message { get; set; }

    /// <summary>What is left of the item.</summary>
    public ItemDataRecord? itemData { get; set; }
}

public sealed class ItemMstListReq : AppReqBase;

public sealed class ItemMstListRes : AppResBase
{
    public ItemMstRecord[]? itemMstList { get; set; }
}
