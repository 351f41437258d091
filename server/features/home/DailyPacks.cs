/*
 * Pays the crystals of each running pack once a day within the home greeting, and offers a poster
 * to players who have no such pack. Greet takes the running packs from Packs, checks each one's
 * Turn in Visits, and lets Pay hand over what is still due today. Watched then notes the poster as
 * seen, which keeps Greet from offering it again. CatchUp puts a prepared account into the state
 * that these steps would have left.
 */
using Duzoru.Data.MyPage;
using Server.Login;
using static Duzoru.Net.Http.MyPage.MyPageApi;

namespace Server.Home;

/// The packs that pay crystals on each day of their time, from the day of the purchase on, and the poster that tells of them.
static class DailyPacks
{
    public const string FrameBundle = "loginbonus", Frame = "home_bonus_pack", PosterBundle = "appeal", Poster = "home_poster_pack";

    const int Issued = 1;

    /// Counted from the end of the tutorial.
    static readonly int[] PosterDays = [3, 7, 14];

    sealed record Running(Purchase Purchase, CoinProductMstRecord Product)
    {
        public DateTime LastDay => Product.LastDayOf(Purchase);
    }

    [Greets]
    static void Greet(Call call, GetMyPageInfoRes answer)
    {
        var (visits, packs) = (call.Player.Get<Visits>(), Packs(call));
        answer.helpPackDataList = [.. packs.Where(pack => PaymentOf(visits, pack).To(call.Calendar.Today)).Select(pack => Pay(call, pack))];
        // With the tutorial finished five days ago PosterDay gives 3, so the poster comes while
        // PackPoster is 0 and stays away once it is 3. Before the third day both are 0 and nothing
        // is offered.
        if (packs.Count > 0 || PosterDay(call) <= visits.PackPoster) return;
        answer.appealHelpPack =
            new() { viewDayNum = PosterDay(call), title = "まいにちクリスタル", assetBundleName = PosterBundle, resourceName = Poster };
    }

    [Answers(SetAppealHelpPackUrl, Changes = true)]
    static SetAppealHelpPackRes Watched(Call call, SetAppealHelpPackReq told)
    {
        // A second report of the same day still succeeds, as only days below the noted one are
        // turned down. A day not yet reached is refused: noting 14 early would silence the posters
        // of 3 and 7.
        var visits = call.Player.Get<Visits>();
        // one that was offered before midnight may be reported after it
        if (!PosterDays.Contains(told.viewDayNum) || told.viewDayNum < visits.PackPoster || told.viewDayNum > PosterDay(call))
            return new() { success = false, message = "お知らせが見つかりません" };
        visits.PackPoster = told.viewDayNum;
        return new() { success = true, message = "" };
    }

    /// The veteran's pays for the last time tomorrow.
    [Prepares(Stage.Play)]
    static void CatchUp(Call call, Account account)
    {
        var visits = call.Player.Get<Visits>();
        visits.PackPoster = account.FirstVisits ? 0 : PosterDays[^1];
        if (!account.IsVeteran) return;
        var product = call.Master.Rows<CoinProductMstRecord>().First(row => row.TicketValidDays > 0);
        // The day of purchase counts as the first. With 30 valid days it lies 28 days back, so
        // today is the 29th day and tomorrow the 30th.
        var purchase = new Purchase("veteran-pack", product.ProductId, product.Price, account.Now.AddDays(2 - product.TicketValidDays));
        SdkAccount.OfPlayer(call).Purchases.Add(purchase);
        // Counts the days up to today as paid, or the first greeting would pay for today again.
        PaymentOf(visits, new(purchase, product)).ToEach(purchase.At, call.Calendar.Today);
    }

    /// <summary>
    /// Both ends of the time are included. A purchase whose product has no row drops out in the
    /// join.
    /// </summary>
    static List<Running> Packs(Call call) =>
    [
        .. from purchase in SdkAccount.OfPlayer(call).Purchases
           join product in call.Master.Rows<CoinProductMstRecord>() on purchase.ProductId equals product.ProductId
           let pack = new Running(purchase, product)
           where purchase.At.Date <= call.Calendar.Today && call.Calendar.Today <= pack.LastDay
           select pack,
    ];

    /// <summary>
    /// Kept by purchase and not by product, so two purchases of the same product are each paid. A
    /// new Turn is stored at once, so that what is marked on it lasts.
    /// </summary>
    static Turn PaymentOf(Visits visits, Running pack) =>
        visits.Packs.TryGetValue(pack.Purchase.Id, out var known) ? known : visits.Packs[pack.Purchase.Id] = new();

    static HelpPackDataRecord Pay(Call call, Running pack)
    {
        new Presents(call).Keep(Reward.Crystals(pack.Product.TicketIssuingGem), pack.Product.Name);
        // The ticket ends at 23:59:59 of LastDay, and only on that day may the next one be bought.
        return new()
        {
            issuingResult = Issued,
            amenityLabel = pack.Product.AmenityLabel,
            ticketStartDatetime = pack.Purchase.At,
            ticketEndDatetime = pack.LastDay.AddDays(1).AddSeconds(-1),
            validDays = pack.Product.TicketValidDays,
            allowNextPurchase = pack.LastDay == call.Calendar.Today ? 1 : 0,
            amount = pack.Product.TicketIssuingGem,
            assetBundleName = FrameBundle,
            resourceName = Frame,
        };
    }

    /// The latest that the player has reached; 0 before the first.
    static int PosterDay(Call call) =>
        PosterDays.LastOrDefault(day => day <= (call.Calendar.Today - call.User.tutorialFinishTime.Date).Days);
}
