/*
 * Turns a won quest into love for the player's favourites and a count towards the award, and
 * writes both into the result. Pay sets the base points and each favourite's share; Warm adds the
 * bonus, books the sum and reports the levels before and after.
 */
using Server.Cards;
using Server.Members;
using Server.Quest;
using Server.QuestBattle;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Server.QuestResults;

/// What a win means to the player's favourites: love, and points for the award. Stamina here is the stage's own, also if less was paid.
static class Affection
{
    const int ForAnyWin = 25, ForAStamina = 5;

    public static void Pay(Call call, Battle battle, QuestStage stage, GetResultRes result)
    {
        var (love, favorites) = (new Love(call), call.User.Favorites().ToArray());
        var deck = new Lineup(call.Master, [.. battle.Player.Cards.Select(card => new OwnedCard { CardMstId = card.CardMstId })], []);
        var bonus = battle.Outset.LoveBonus;
        var points = ForAnyWin + ForAStamina * stage.Row.useStamina;
        result.lovePointFavoriteMemberBonus = bonus;
        // The first favourite gets all points, the others half, rounded down: 10 stamina makes 75
        // and 37. Warm books as it maps, so this must run just once.
        result.lovePointRewardList = [.. favorites.Select((member, place) => Warm(love, member, place == 0 ? points : points / 2, bonus))];
        result.orvendData = new Awards(call).CountClear(stage.Row.useStamina, deck);
    }

    static LovePointRewardRecord Warm(Love love, int member, int points, int bonus)
    {
        // Dividing by a decimal keeps the fraction for rounding up: 37 points with a bonus of 10
        // give 3.7, so 4, and 41 in all.
        var total = points + (int)Math.Ceiling(points * bonus / 100m);
        var (before, after) = love.Add(member, total);
        return new()
        {
            qiraMemberMstId = member,
            lovePointExp = points,
            lovePointExpTotal = total,
            lovePointLevelBefore = before.Level,
            lovePointExpBefore = before.Exp,
            lovePointLevelAfter = after.Level,
            lovePointExpAfter = after.Exp,
        };
    }
}
