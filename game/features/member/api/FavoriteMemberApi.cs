/*
 * Reads the favourite members and sets or empties one of their places. Reading stores nothing,
 * while a successful change deletes the local user and card records that it made stale. That
 * happens before the callback, which therefore finds neither in Rdb until they are fetched again.
 */
using Duzoru.Data.Card;
using Duzoru.Data.User;
using Duzoru.Net.Common;
using LumoCommon.Core.Local;
using Zephan.Http;

namespace Duzoru.Net.Http.FavoriteMember;

public sealed class FavoriteMemberRecord
{
    /// <summary>1 to 3.</summary>
    public int favoriteOrder { get; set; }

    public int qiraMemberMstId { get; set; }
    public bool isDailyChanged { get; set; }
}

public sealed class GetFavoriteMemberRes : AppResBase
{
    public FavoriteMemberRecord[]? favoriteMemberList { get; set; }
}

public static class FavoriteMemberApi
{
    const string GetFavoriteMemberUrl = "/api/favorite_member/get_favorite_member";
    const string SetFavoriteMemberUrl = "/api/favorite_member/set_favorite_member";

    public sealed class SetFavoriteMemberReq : AppReqBase
    {
        public int qiraMemberMstId { get; set; }
        public int favoriteOrder { get; set; }

        /// <summary>1 empties the place.</summary>
        public int isReset { get; set; }
    }

    public sealed class SetFavoriteMemberRes : AppResBase
    {
        public bool result { get; set; }
        public string? message { get; set; }
    }

    /// <summary>
    /// The list goes to the callback only; Rdb is left as it is.
    /// </summary>
    public static INubboAPI GetFavoriteMemberList(Action<GetFavoriteMemberRes?>? callback, Errors? onError) =>
        AppMsgPackDataApi.Post(GetFavoriteMemberUrl, callback, onError);

    /// <summary>The favourites are part of the user data, which are dropped for that: the caller fetches them anew.</summary>
    public static INubboAPI SetFavoriteMember(
        int qiraMemberMstId, int favoriteOrder, int isReset, Action<SetFavoriteMemberRes?>? callback,
            Errors? onError)
    {
        // The place is named by favoriteOrder also when isReset is 1, so a reset has to pass the
        // order of the place to be emptied.
        var wish = new SetFavoriteMemberReq { qiraMemberMstId = qiraMemberMstId, favoriteOrder = favoriteOrder, isReset = isReset };
        return AppMsgPackDataApi.Post<SetFavoriteMemberReq, SetFavoriteMemberRes>(SetFavoriteMemberUrl, wish, answer =>
        {
            // A null answer or a false result leaves both tables alone, but the callback is still
            // called and must check the result.
            if (answer is { result: true })
            {
                // All user records go, not just the favourites, so code that runs before the new
                // fetch must cope with no own user.
                Rdb.Instance.DeleteAll<UserDataRecord>();
                // the server protects a favourite's only card
                Rdb.Instance.DeleteAll<CardDataRecord>();
            }
            callback?.Invoke(answer);
        }, onError);
    }
}
