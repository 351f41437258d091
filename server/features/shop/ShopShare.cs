/*
 * Gives prepared accounts a history of medals, trades and crystal purchases. Prepare runs in the
 * Play stage and chooses by the kind of account, while Splurge writes one purchase at a given
 * time. The crystal moves are put in order at the very end, after both branches have added theirs.
 */
using Server.Items;
using Server.Login;

namespace Server.Shop;

/// What the prepared accounts have bought and traded. They have spent all that they bought: what they own today is said elsewhere.
static class ShopShare
{
    const int WeeksOfTheVeteran = 14, PacksOfTheLeader = 6, GoldMedal = 5;

    [Prepares(Stage.Play)]
    static void Prepare(Call call, Account account)
    {
        var sdk = SdkAccount.OfPlayer(call);
        if (account.IsRegular)
            foreach (var (medal, count) in new[] { (Stock.SilverMedal, 600), (GoldMedal, 350) }) call.TopUp(Reward.Item(medal, count));
        if (account.IsVeteran)
        {
            sdk.Birthday = account.Now.Date.AddYears(-28);
            // Runs from 98 days ago to 7 days ago, the oldest purchase first.
            for (var week = WeeksOfTheVeteran; week > 0; week--)
                Splurge(call.At(account.Now.AddDays(-7 * week)), "crystal_500", $"veteran-{week}");
            foreach (var (offer, count) in new[] { (22, 4), (23, 3), (26, 7) }) MedalTradeCalls.UseOf(call, offer).count = count;
        }
        if (account.IsLeader)
        {
            sdk.Birthday = account.Now.Date.AddYears(-17);
            for (var nth = 0; nth < PacksOfTheLeader; nth++) Splurge(call.At(call.Calendar.FirstOfMonth), "crystal_3000", $"leader-{nth}");
        }
        sdk.Moves = [.. sdk.Moves.OrderByDescending(move => move.At)];
    }

    static void Splurge(Call call, string productId, string purchaseId)
    {
        const int Bonus = 50;
        var sdk = SdkAccount.OfPlayer(call);
        var pack = call.Master.Rows<CoinProductMstRecord>().First(row => row.ProductId == productId);
        sdk.Move(0, Bonus, "ログインボーナス", call.Now);
        sdk.Credit(purchaseId, pack, call.Now);
        // Takes out the 50 free gems of the first move together with both gem counts of the pack,
        // so it must change along with them.
        sdk.Move(-pack.ChargeGem, -pack.FreeGem - Bonus, "トリベル", call.Now);
    }
}
