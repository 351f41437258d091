/*
 * Keeps the costumes a player owns, lists them and lets her put one on. Wardrobe stores only
 * master ids, and Dress looks there before it changes the current costume in the user's record.
 */
using Duzoru.Data.Costume;
using Duzoru.Data.User;

namespace Server.Costume;

/// The player's wardrobe. Everybody begins with the dress for lessons and one for the stage.
sealed class Wardrobe
{
    /// <summary>
    /// Of numbers the entries by position, so 1 and 6 get the costumeDataIds 1 and 2. Append new
    /// ones at the end, or the numbers of the others shift.
    /// </summary>
    public List<int> CostumeMstIds { get; set; } = [1, 6];

    /// The caller's, as clients see them.
    public static IEnumerable<CostumeDataRecord> Of(Call call) => call.Player.Get<Wardrobe>().CostumeMstIds
        .Select((id, i) => new CostumeDataRecord { costumeDataId = i + 1, userId = call.UserId, costumeMstId = id });
}

static class CostumeCall
{
    sealed record Wish(int CostumeMstId);

    [Answers("/api/costume/get_costume_data_list")]
    static object List(Call call) => new { costumeDataList = Wardrobe.Of(call) };

    [Answers("/api/costume/set_costume_data", Changes = true)]
    static object Dress(Call call, Wish wish)
    {
        var user = call.Player.Get<UserDataRecord>();
        // This is an ordinary reply with success false, not a Refusal, and the user goes back
        // unchanged.
        if (!call.Player.Get<Wardrobe>().CostumeMstIds.Contains(wish.CostumeMstId))
            return new { success = false, message = "その衣装は持っていません", userData = user };
        user.currentCostumeMstId = wish.CostumeMstId;
        return new { success = true, message = "", userData = user };
    }
}
