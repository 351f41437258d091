/*
 * Reads and changes the favourites, which the user's record holds in three separate fields. Set
 * copies them into an array, has Empty or Fill check and change that copy, and writes it back once
 * the battle check has passed too, so a refusal leaves the record as it was. A 0 marks an empty
 * place.
 */
using Duzoru.Data.Mst;
using Duzoru.Data.User;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.Members;

/// The three places of a coach's favourites. They are filled from the first on, and nobody has two of them.
static class FavoriteCalls
{
    const int Failed = FAVORITE_MEMBER_UPDATE_FAILED;

    sealed record Wish(int QiraMemberMstId, int FavoriteOrder, int IsReset);

    /// In their order, without the empty places.
    public static int[] Favorites(this UserDataRecord user) => [.. Places(user).Where(member => member != 0)];

    [Answers("/api/favorite_member/get_favorite_member")]
    static object List(Call call) => new
    {
        favoriteMemberList = call.User.Favorites()
            .Select((member, i) => new { favoriteOrder = i + 1, qiraMemberMstId = member, isDailyChanged = false }),
    };

    /// A member who has another place exchanges it with whoever has this one.
    [Answers("/api/favorite_member/set_favorite_member", Changes = true)]
    static object Set(Call call, Wish wish)
    {
        var user = call.User;
        // Requests count places from 1, the array from 0.
        var place = Require.Within(wish.FavoriteOrder, 1, 3, "その推しは選べません", Failed) - 1;
        var places = Places(user);
        var first = places[0];
        if (wish.IsReset != 0) Empty(places, place);
        else Fill(places, place, call.Master.Find<QiraMemberMstRecord>(wish.QiraMemberMstId));
        // Compared after the change, since a wish for place 2 or 3 also alters the first if it
        // names the member who stands there.
        if (places[0] != first) RefuseDuringBattle(call);

        user.favoriteQiraMember1 = places[0];
        user.favoriteQiraMember2 = places[1];
        user.favoriteQiraMember3 = places[2];
        if (wish.IsReset == 0) new Cards.Cards(call).Treasure(wish.QiraMemberMstId);
        return new { result = true, message = "" };
    }

    static int[] Places(UserDataRecord user) => [user.favoriteQiraMember1, user.favoriteQiraMember2, user.favoriteQiraMember3];

    static void Empty(int[] places, int place)
    {
        // The first place can be exchanged but not emptied.
        Require.That(place > 0, "神推しは未設定にできません", FAVORITE_MEMBER_UPDATE_FAILED_FOR_BEST);
        Require.That(places[place] != 0, "すでに未設定です", FAVORITE_MEMBER_SAME_UPDATE_FAILED);
        // Past the last place this reads 0, so the third is free to go. With 5, 7, 9 the second
        // must wait for the third.
        Require.That(places.ElementAtOrDefault(place + 1) == 0, "先に3推しを解除してください", Failed);
        places[place] = 0;
    }

    static void Fill(int[] places, int place, QiraMemberMstRecord? member)
    {
        // An unknown id finds null, which fails here just as a graduate does.
        Require.That(member is { isDeleted: false }, "そのメンバーは選べません", Failed);
        var held = Array.IndexOf(places, member.qiraMemberMstId);
        Require.That(held != place, "すでに設定されています", FAVORITE_MEMBER_SAME_UPDATE_FAILED);
        Require.That(place == 0 || places[place - 1] != 0, "推しメンは順番に設定してください", Failed);
        // An exchange with an empty place would leave a gap where the member stood.
        Require.That(held < 0 || places[place] != 0, "ほかの推しメンを\n未設定の場所へは移せません", Failed);
        // Must precede the next line, which overwrites the value. With 5, 7, 9, putting 9 first
        // gives 9, 7, 5.
        if (held >= 0) places[held] = places[place];
        places[place] = member.qiraMemberMstId;
    }

    /// The first favourite is who stands for the player in the guild's battle.
    static void RefuseDuringBattle(Call call)
    {
        if (new Guilds(call).Own is not { } guild) return;
        Require.That(!call.Calendar.IsMainMatching, "マッチング中は\n神推しを変更できません", SET_FAVORITE_MEMBER_FAILED_MAIN_GVG_MATCHING);
        Require.That(!guild.IsMatchedOn(call.Now.DateTime) || call.Calendar.Fighting(guild.SlotsOn(call.Now.DateTime)) == null,
            "ギルドバトルの開戦中は\n神推しを変更できません", SET_FAVORITE_MEMBER_FAILED_GVG_ACTIVE);
    }
}
