/*
 * Runs the tutorial's free draw. Each call goes through OfferAt, which refuses players who aren't
 * at a fitting step and builds the offer straight from its row. DrawOnce then draws and stores the
 * cards in the player's FirstDraw, or describes those already there. Nothing is paid, and
 * DrawBook.Count isn't called, so the offer's own count stays as it was.
 */
using Duzoru.Config.Gacha;
using Duzoru.Data.Gacha;
using Duzoru.Data.Mst;
using Duzoru.Net.Common;
using Duzoru.Net.Http.Gacha;
using Server.Tutorial;

namespace Server.Lottery;

/// The ten cards of the tutorial, kept so that whoever asks again sees the same.
sealed class FirstDraw
{
    /// <summary>
    /// An empty list means that the draw hasn't happened yet.
    /// </summary>
    public List<GachaDetailLogRecord> Cards { get; set; } = [];
}

/// The tutorial's draw. It looks like the newcomers' offer, but is free and leaves that unused.
static class FirstDrawCalls
{
    public const int NewcomersOffer = 11;
    /// <summary>
    /// Always the last card of this draw, whatever the dice say.
    /// </summary>
    const int CardOfTheGuide = 3190;

    [Answers("/api/tutorial/get_tutorial_gacha")]
    static object Top(Call call) => Showcase.Of(call, [OfferAt(call, Step.Draw, Step.DrawResult)]);

    [Answers("/api/tutorial/get_tutorial_gacha_rate")]
    static object Rates(Call call) =>
        RateCalls.Describe(call.Master, OfferAt(call, Step.Draw, Step.DrawResult).Row.gachaSeriesMstId, member: 0);

    /// <summary>
    /// The members are evaluated in order: the cards are drawn while the step still allows it, and
    /// only then is the step passed. DrawResult is accepted too, so a repeated request gets the
    /// stored cards.
    /// </summary>
    [Answers("/api/tutorial/tutorial_gacha_exec", Changes = true)]
    static object Exec(Call call) => new
    {
        gachaExecRes = DrawOnce(call, OfferAt(call, Step.Draw, Step.DrawResult)),
        nextTutorialMstId = new Way(call).Pass(Step.Draw),
    };

    /// Saved, since whoever has reported the step without drawing gets her cards here.
    [Answers("/api/tutorial/get_tutorial_gacha_result", Changes = true)]
    static object Result(Call call)
    {
        // Here the step must already be passed, unlike in the calls above.
        var offer = OfferAt(call, Step.DrawResult);
        return new { gachaExecRes = DrawOnce(call, offer), gachaTopRes = Showcase.Of(call, [offer]) };
    }

    static Offer OfferAt(Call call, params Step[] steps)
    {
        Require.That(steps.Contains(new Way(call).Step), "このトリベルははじめの1回だけです", NetErrorCode.GACHA_NEW_USER_FAILED);
        var row = call.Master.Row<GachaMstRecord>(NewcomersOffer);
        // Taken from the master data and not from the running offers, so the step alone decides
        // whether it is open. It belongs to no member and has no end.
        return new(row, call.Master.Row<GachaSeriesMstRecord>(row.gachaSeriesMstId), Member: 0, End: default);
    }

    static GachaExecRes DrawOnce(Call call, Offer offer)
    {
        var first = call.Player.Get<FirstDraw>();
        if (first.Cards.Count == 0)
        {
            // Made only for the first request, since each Haul uses up a draw number.
            var haul = new Haul(call, offer);
            var odds = Odds.Of(call.Master, offer.Row, offer.Member).Usual;
            // Starts at 1 to leave room for the guide's card: a repeatCount of 10 rolls nine.
            for (var i = 1; i < offer.Row.repeatCount; i++) haul.Give(odds.Roll(call.Dice), medals: 0);
            haul.Give(call.Master.Row<CardMstRecord>(CardOfTheGuide), medals: 0);
            first.Cards = haul.Cards;
        }
        var answer = Haul.Describe(call, offer, first.Cards);
        // Replaces the value worked out from the cards, so the animation promises the most even if
        // they are plain.
        answer.expectedType = (int)GachaAnimType.High;
        return answer;
    }
}
