using Duzoru.Data.StoreReview;

namespace Server.Shop;

/// When a player may be asked for a review of the game: seldom, and never against her wish.
sealed class Reviews
{
    public const string Picture = "gacha_poster_review";
    const int FirstLevel = 10;

    public DateTime PausedUntil { get; set; }
    public Turn Asked { get; set; } = new();

    /// For a moment of joy. Null when the player is to be left alone.
    public static ReviewDataValue? Invite(Call call)
    {
        var reviews = call.Player.Get<Reviews>();
        var isDue = call.User.level >= FirstLevel && call.Calendar.Now >= reviews.PausedUntil && reviews.Asked.To(call.Calendar.Today);
        return isDue ? new() { isReviewPopup = true, resourceName = Picture } : null;
    }
}
