/*
 * Hands out friend passes and finds coaches by them, over one dictionary shared by the whole
 * world. Issue returns the caller's living number or draws a new one. Find looks among the
 * players' passes first and among the fixed numbers of fellows second.
 */
using Duzoru.Net.Common;

namespace Server.Social;

/// The passes that players have handed out, by their numbers.
sealed class FriendPasses
{
    public sealed record Pass(int UserId, DateTime Until);

    public Dictionary<int, Pass> ByNumber { get; set; } = [];
}

/// A pass is a short number by which a coach can be found for a day. Entering it changes nothing.
static class PassCalls
{
    const int Highest = 99_999;

    sealed record Entered(int FriendPass);

    [Answers("/api/relationship/generate_pass_number", Changes = true)]
    static object Issue(Call call)
    {
        var (passes, now) = (call.World.Shared<FriendPasses>().ByNumber, call.Now.DateTime);
        // Has to come before the search below, which doesn't look at the time and would return an
        // expired pass of the caller's.
        foreach (var (old, _) in passes.Where(pass => pass.Value.Until <= now).ToList()) passes.Remove(old);
        // Without a match the default pair has the key 0, which can't be a real pass because draws
        // start at 1.
        var number = passes.FirstOrDefault(pass => pass.Value.UserId == call.UserId).Key;
        while (number == 0)
        {
            var drawn = call.Dice.Next(1, Highest + 1);
            if (FellowWith(call, drawn) == null && passes.TryAdd(drawn, new(call.UserId, now.AddHours(24)))) number = drawn;
        }
        return new { passNumber = number };
    }

    [Answers("/api/relationship/input_pass_number")]
    static object Find(Call call, Entered entered)
    {
        var pass = call.World.Shared<FriendPasses>().ByNumber.GetValueOrDefault(entered.FriendPass);
        // A missing pass compares as false with the time, so it goes on to the fellows just as an
        // expired one does.
        var userId = pass?.Until > call.Now.DateTime ? pass.UserId : FellowWith(call, entered.FriendPass)?.Id;
        Require.That(userId != null, "そのフレンドパスは見つからないか、\n期限が切れています", NetErrorCode.NOT_FOUND_INPUT_RELATIONSHIP_PASS_DATA);
        Require.That(userId != call.UserId, "自分のフレンドパスです", NetErrorCode.INPUT_RELATIONSHIP_PASS_FAILED);
        return new { targetUserId = userId.Value };
    }

    static Fellow? FellowWith(Call call, int number) =>
        Town.Of(call.Master).Fellows.FirstOrDefault(fellow => FellowPass.Of(fellow) == number);
}
