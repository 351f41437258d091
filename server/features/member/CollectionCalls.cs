/*
 * Answers which cards the caller has collected, from CardCollection, and which members have
 * graduated, which are the master's rows marked as deleted.
 */
using Duzoru.Data.Collection;
using Duzoru.Data.Mst;

namespace Server.Members;

static class CollectionCalls
{
    sealed record Wanted(int? QiraMemberMstId);

    /// Without a member, all of it.
    [Answers("/api/collection/get_collection_data")]
    static object Collected(Call call, Wanted? wanted)
    {
        var cards = new Cards.Cards(call);
        // Numbered before the filter below, so an entry has the same number whichever member is
        // asked for.
        var rows = CardCollection.Of(call.Player).Entries.Select((entry, i) => new CollectionDataRecord
        {
            collectionDataId = i + 1,
            userId = call.UserId,
            objectId = entry.CardMstId,
            createdTime = entry.Since,
            updatedTime = entry.Since,
        });
        // No request, no id and 0 all mean no filter.
        var member = wanted?.QiraMemberMstId ?? 0;
        return new { collectionDataList = rows.Where(row => member == 0 || cards.Kind(row.objectId).qira == member) };
    }

    [Answers("/api/collection/get_graduated_member_list")]
    static object Graduates(Call call) =>
        new { qiraMemberMstList = call.Master.Rows<QiraMemberMstRecord>().Where(static member => member.isDeleted) };
}
