/*
 * Asks the server for the player's card collection, whole or for one member, and for the list of
 * graduated members. The answers go straight to the callback, which may get null.
 */
using Duzoru.Data.Collection;
using Duzoru.Data.Mst;
using Duzoru.Net.Common;
using Zephan.Http;

namespace Duzoru.Net.Http.Collection;

public sealed class GetCollectionDataReq : AppReqBase
{
    public int qiraMemberMstId { get; set; }
}

public sealed class GetCollectionDataRes : AppResBase
{
    /// <summary>
    /// May be null even in an answer that arrived, as may qiraMemberMstList below.
    /// </summary>
    public CollectionDataRecord[]? collectionDataList { get; set; }
}

/// <summary>The kinds of card that the player has ever had. Nothing of it is stored.</summary>
public static class CollectionApi
{
    const string GetCollectionDataUrl = "/api/collection/get_collection_data";
    const string GetGraduatedMemberListURL = "/api/collection/get_graduated_member_list";

    public sealed class GetGraduatedMemberListRes : AppResBase
    {
        public QiraMemberMstRecord[]? qiraMemberMstList { get; set; }
    }

    /// <summary>
    /// Posts without a request object, so no member is named; the overload below uses the same
    /// address with one.
    /// </summary>
    public static INubboAPI GetCollectionData(Action<GetCollectionDataRes?>? callback, Errors? onError) =>
        AppMsgPackDataApi.Post(GetCollectionDataUrl, callback, onError);

    public static INubboAPI GetCollectionData(
        int qiraMemberMstId, Action<GetCollectionDataRes?>? callback, Errors? onError) =>
        AppMsgPackDataApi.Post(GetCollectionDataUrl, new GetCollectionDataReq { qiraMemberMstId = qiraMemberMstId }, callback, onError);

    /// <summary>
    /// Unlike the two collection calls, this one is posted with isWithoutMask set.
    /// </summary>
    public static INubboAPI GetGraduatedMemberList(
        Action<GetGraduatedMemberListRes?>? callback, Errors? onError) =>
        AppMsgPackDataApi.Post(GetGraduatedMemberListURL, callback, onError, isWithoutMask: true);
}
