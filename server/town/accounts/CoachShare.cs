/*
 * Gives a prepared account its identity and its purse in two steps, which `Preparation.Run` finds
 * by their marks and calls in order of stage: `Introduce`, then `FillPockets`. The numbers come
 * from `Account.Pick`, whose regular case also covers the penalised coach. Gold, crystals and
 * items go through `TopUp`, which counts what is already held, such as from presents taken in the
 * first step.
 */
using Duzoru.Data.Mst;
using Duzoru.Data.Penalty;
using Server.Tutorial;

namespace Server;

/// Who the prepared coaches are, and what they have in their pockets.
static class CoachShare
{
    const string Reason = "これまでの活動のごほうび";

    [Prepares(Stage.Coach)]
    static void Introduce(Call call, Account account)
    {
        var user = call.User;
        (user.name, user.comment) = account.Pick(
            regular: ("こまち", "毎日少しずつ。よろしくお願いします！"),
            veteran: ("ときわ", "開幕からずっと、この森にいます"),
            leader: ("あかね", "ギルメン募集中！気軽にどうぞ"));
        user.maxCard = account.IsVeteran ? 400 : user.maxCard;
        new Way(call.At(account.Began)).Skip();
        MiniTutorialCalls.SetSeen(call.Player, _ => !account.FirstVisits);

        var level = account.Pick(regular: 30, veteran: 110, leader: 80);
        var rows = call.Master.Rows<UserLevelupMstRecord>();
        // For level 30 this adds the rows below 30 and a third of `rows[29]`. The index only fits
        // while the rows are sorted by level, from 1 and without gaps.
        call.GainExperience(rows.Where(row => row.level < level).Sum(row => row.levelupExp) + rows[level - 1].levelupExp / 3);

        // the coach has collected what her levels brought
        var presents = new Presents(call);
        // The array is a snapshot, so that taking a present can't disturb the walk through those
        // waiting.
        foreach (var present in presents.Waiting.Reverse().ToArray()) presents.Take(present.presentDataId);
        if (account.IsPenalised)
            call.Player.Put(new PenaltyUserDataRecord { isPenaltyTime = true, endPenaltyTime = account.Now.AddDays(7) });
    }

    [Prepares(Stage.Belongings)]
    static void FillPockets(Call call, Account account)
    {
        call.TopUp(Reward.Gold(account.Pick(regular: 200_000, veteran: 8_000_000, leader: 1_200_000)));
        call.TopUp(Reward.Crystals(account.Pick(regular: 3000, veteran: 30_000, leader: 8000)));
        foreach (var item in call.Master.Rows<ItemMstRecord>())
        {
            // A `maxNum` of 500 gives a veteran 250, one of 10,000 stops at 3000.
            call.TopUp(Reward.Item(item.itemMstId, account.Pick(regular: 3, veteran: Math.Min(item.maxNum / 2, 3000), leader: 20)));
        }
        foreach (var costume in call.Master.Rows<CostumeMstRecord>().Take(account.Pick(regular: 2, veteran: 5, leader: 3)))
        {
            call.Grant(Reward.Costume(costume.costumeMstId), Reason);
        }
    }

    /// Grants or takes until the coach holds exactly so many. Features name their own numbers with it, from `Stage.Decks` on.
    public static void TopUp(this Call call, Reward wanted)
    {
        // Wanting 3000 with 500 held grants 2500; with 3500 held, 500 are paid.
        var missing = wanted.Number - call.Held(wanted);
        if (missing >= 0) call.Grant(wanted with { Number = missing }, Reason);
        else call.Pay(wanted with { Number = -missing }, "これまでの購入", codeOfShortage: 0);
    }
}
