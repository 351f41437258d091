/*
 * Tops up three kinds of ticket by the account's kind at the play stage, then gives accounts that
 * aren't regular an earlier draw of the newcomers' offer.
 */
using Server.Shop;

namespace Server.Lottery;

/// The prepared accounts' tickets, and what they have drawn before.
static class LotteryShare
{
    const int Ticket = 11, RareTicket = 12;

    [Prepares(Stage.Play)]
    static void Prepare(Call call, Account account)
    {
        call.TopUp(Reward.Item(Ticket, account.Pick(regular: 3, veteran: 120, leader: 20)));
        call.TopUp(Reward.Item(RareTicket, account.Pick(regular: 1, veteran: 12, leader: 2)));
        call.TopUp(Reward.Item(GuildBox.Ticket, account.Pick(regular: 0, veteran: 30, leader: 10)));
        if (!account.IsRegular)
        {
            // Booked under the day the account began rather than today.
            call.Player.Get<DrawBook>().Count(account.Began.Date, FirstDrawCalls.NewcomersOffer);
            call.Announce(Deed.DrewLimited, FirstDrawCalls.NewcomersOffer);
        }
        if (account.IsVeteran) call.Player.Get<Reviews>().PausedUntil = Calendar.Never;
    }
}
