/*
 * Fills a user record with its starting values, overwriting what those members held; members that
 * aren't named here stay as they are.
 */
using Duzoru.Data.User;

namespace Server.User;

/// What a player starts with.
static class Newcomer
{
    public static void Settle(UserDataRecord user, int userId, DateTimeOffset now)
    {
        user.userId = user.playerId = userId;
        user.name = "コーチ";
        user.comment = "よろしくお願いします！";
        user.level = 1;
        user.isFrontRowChange = true;
        user.currentCharacterMstId = user.currentCostumeMstId = user.currentJobMstId = user.currentJobRoleType = 1;
        user.stamina = user.staminaMax = 50;
        user.staminaUpdatedTime = user.lastAccessTime = now.DateTime;
        user.money = 10000;
        user.deckCost = 100;
        user.maxCard = 200;
        user.maxItem = 999;
        user.maxFriend = 50;
        user.maxDeckNum = 5;
        // Reads the level set above, so it has to come after that assignment.
        user.maxDeckCardNum = Levels.DeckPlaces(user.level);
        user.maxSubDeckCardNum = 0;
    }
}
