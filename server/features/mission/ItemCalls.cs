/*
 * Sends the caller's whole stock, with rows that have run down to zero.
 */
namespace Server.Items;

static class ItemCalls
{
    [Answers("/api/item/get_item_data_list")]
    static object List(Call call) => new { itemDataList = new Stock(call).All };
}
