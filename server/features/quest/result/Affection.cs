using Duzoru.Data.Mst;
using Server.Quest;
using Server.QuestBattle;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Server.QuestResults;

/// What a win means to her favourites: love, and points for the award. Stamina here is the stage's own, also if she paid less.
static class Affection
{
    const int PercentForACard = 5;

    public static void Pay(Call call, Battle battle, QuestStage stage, GetResultRes result)
    {
        var user = call.User;
        int[] favorites = [.. new[] { user.favoriteQiraMember1, user.favoriteQiraMember2, user.favoriteQiraMember3 }.Where(id => id > 0)];
        int[] inDeck = [.. battle.Player.Cards.Select(card => call.Master.Row<CardMstRecord>(card.CardMstId).qira)];
        result.lovePointFavoriteMemberBonus = PercentForACard * inDeck.Count(favorites.Contains);
    }
}
