/*
 * Sets how long a player is left alone after she answers a review prompt: Reviews.Invite gives her
 * no invitation before the time stored here.
 */
using Duzoru.View.Gacha;

namespace Server.Shop;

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
