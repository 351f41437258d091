using Duzoru.Config;
using Duzoru.Data.Mst;
using Server.Members;

namespace Server.Items;

/// What waits in the boxes of the prepared coaches, and what the veteran has taken out of hers.
static class PresentShare
{
    const int VeteransPresents = 130, VeteransHistory = 65;

    /// The leader has as many of these as anybody may, and one more in her box.
    const int Headband = 21;

    /// The newest first. The veteran has these over and over.
    static readonly (Reward Gift, string Comment, TimeSpan? Left)[] Gifts =
    [
        (Reward.Gold(12345), "まいにちログインボーナス", TimeSpan.FromDays(29.5)),
        (Reward.Crystals(50), "メンテナンスのお詫びです。\nいつも応援ありがとうございます！", TimeSpan.FromHours(5.5)),
        (Reward.Item(1, 2), "こだま祭ログインボーナス", TimeSpan.FromDays(12.5)),
        (Reward.Card(3080), "メダル交換所で交換しました", null),
        (Reward.Item(11), "ピコさんからの差し入れ", TimeSpan.FromDays(1.5)),
        (Reward.Ring(8), "ランキングの報酬", TimeSpan.FromDays(20.5)),
        (Reward.Costume(5), "メダル交換所で交換しました", null),
        (new(ObjectType.Pickup, 2, 1), "神推しからの贈り物", TimeSpan.FromDays(6.5)),
        (new(ObjectType.RareItem, 5, 10), "ギルドバトルの報酬", TimeSpan.FromMinutes(45)),
        (new(ObjectType.RareCard, 9403, 1), "カードの所持上限を超えました", null),
        (new(ObjectType.CurrentCoin, 0, 120), "クリスタルパックのおまけ", null),
    ];

    static readonly Reward[] Trifles = [Reward.Gold(3000), Reward.Item(4, 25), Reward.Item(34, 2), Reward.Gold(1000), Reward.Item(2)];

    [Prepares(Stage.Last)]
    static void Fill(Call call, Account account)
    {
        // but for this morning's medal, what the coach's past has sent her is long spent: the other shares have said what she owns today
        var gold = new Awards(call).Running is { } award && account.IsLeader ? Medal.Gold.Comment(award) : null;
        call.Player.Get<PresentBox>().Presents.RemoveAll(present => present.comment != gold);
        if (account.IsVeteran) TakeTrifles(call, account);
        var gifts = account.Pick(regular: 5, veteran: VeteransPresents - 1, leader: 2);
        for (var age = gifts - 1; age >= 0; age--)
        {
            var (gift, comment, left) = Gifts[age % Gifts.Length];
            var presents = new Presents(call.At(account.Now.AddSeconds(-age)));
            if (left == null) presents.Keep(gift, comment);
            else presents.Send(gift, comment, account.Now + left);
        }
        if (account.IsVeteran) new Presents(call).Send(Reward.Item(3), "できたてのうちに、どうぞ", account.Now.AddSeconds(90));
        if (!account.IsLeader) return;
        call.TopUp(Reward.Item(Headband, call.Master.Row<ItemMstRecord>(Headband).maxNum));
        call.Grant(Reward.Item(Headband), "アイテムの所持上限を超えました");
    }

    /// And has spent them since.
    static void TakeTrifles(Call call, Account account)
    {
        for (var days = VeteransHistory - new Presents(call).History.Count(); days > 0; days--)
        {
            var then = call.At(account.Now.AddDays(-days).AddMinutes(days * 37 % 300));
            var trifle = Trifles[days % Trifles.Length];
            var (presents, held) = (new Presents(then), call.Held(trifle));
            presents.Send(trifle, "まいにちログインボーナス");
            presents.Take(call.Player.Get<PresentBox>().LastId);
            call.TopUp(trifle with { Number = held });
        }
    }
}
