using Duzoru.Data.StoreReview;
using Duzoru.View.Gacha;

namespace Server.Shop;

/// When a player may be asked for a review of the game: seldom, and never against her wish.
sealed class Reviews
{
    public const string Picture = "gacha_poster_review";
    const int FirstLevel = 10;

    public DateTime PausedUntil { get; set; }
    public Turn Asked { get; set; } = new();

    /// For a moment of joy. Null when she is to be left alone.
    public static ReviewDataValue? Invite(Call call)
    {
        var reviews = call.Player.Get<Reviews>();
        var isDue = call.User.level >= FirstLevel && call.Calendar.Now >= reviews.PausedUntil && reviews.Asked.To(call.Calendar.Today);
        return isDue ? new() { isReviewPopup = true, resourceName = Picture } : null;
    }
}

static class ReviewCalls
{
    sealed record Pause(AppReviewDataType StopDaysType);

    [Answers("/api/store_review/set_review_data", Changes = true)]
    static object SetPause(Call call, Pause pause)
    {
        call.Player.Get<Reviews>().PausedUntil = Require.Known(pause.StopDaysType) switch
        {
            AppReviewDataType.ThirtyShow => call.Calendar.Now.AddDays(30),
            AppReviewDataType.SixtyShow => call.Calendar.Now.AddDays(60),
            _ => Calendar.Never,
        };
        return new { success = true };
    }
}
