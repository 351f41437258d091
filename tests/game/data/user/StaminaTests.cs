/*
 * Checks how a player's stamina grows with elapsed time, at the ordinary rate and at the
 * campaign's rates per level. The constructor sets both rates in the loaded config; tests that
 * depend on time stop the clock first, then ask CampaignConfig or the user repository.
 */
using Duzoru.Config;
using Duzoru.Config.Campaign;
using Duzoru.Data.User;
using Duzoru.Model.User;
using LumoCommon.Core.Local;

namespace Tests.Data.User;

public sealed class StaminaTests : IDisposable
{
    // a point takes 300 s, and 120 or 180 s while the campaign lasts
    static readonly DateTime Start = new(2030, 5, 1, 12, 0, 0);
    static readonly DateTime End = new(2030, 5, 2, 12, 0, 0);

    readonly GameWorld world = new();

    public StaminaTests() => LoadedConfig.SetLoadedConfig(new()
    {
        userConfig = new() { staminaRecoverSec = 300 },
        campaignConfig = new()
        {
            staminaStartTime = Start, staminaEndTime = End,
            staminaRecoverSecList = [new() { userLevel = 10, recoverSec = 120 }, new() { userLevel = 30, recoverSec = 180 }]
        },
    });

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData("unchanged above the limit", 50, 40, 3600, 180, 50)]
    [InlineData("a part of a point doesn't count", 10, 100, 1000, 180, 15)]
    [InlineData("no more than the limit", 95, 100, 3600, 180, 100)]
    [InlineData("a clock that runs behind", 10, 100, -1000, 180, 10)]
    [InlineData("no time for a point", 10, 100, 1000, 0, 10)]
    [InlineData("a player back after decades", 10, 100, 2_000_000_000, 1, 100)]
    public void It_comes_back_by_the_servers_clock(string why, int stamina, int limit, int secondsSince, int secondsForPoint, int expected)
    {
        // A year before the campaign, so the rate stored in Kvs decides: 1000 s at 180 s a point
        // is 5 whole points, and 10 becomes 15.
        var now = Start.AddYears(-1);
        using var clock = new StoppedClock(now);
        Kvs.Instance.SetData(new UserConfigValue { staminaRecoverSec = secondsForPoint });
        var user = UserModelRepository.Instance.GetByRecord(new()
        { stamina = stamina, staminaMax = limit, staminaUpdatedTime = now.AddSeconds(-secondsSince) });
        Assert.True(expected == user!.Stamina, $"{why}: {user.Stamina}");
    }

    [Theory]
    [InlineData("before and in", -400, 200, 2)]
    [InlineData("in", 10, 370, 2)]
    [InlineData("in and after", 86400 - 200, 86400 + 500, 2)]
    [InlineData("in, the clock behind", 500, 100, 0)]
    public void A_campaign_counts_for_its_own_time_only(string when, int updated, int now, int points)
    {
        using var clock = new StoppedClock(Start.AddSeconds(now));
        Assert.True(CampaignConfig.IsStaminaCampaignEvent(Start.AddSeconds(updated)));
        // Level 30 takes 180 s a point inside and 300 s outside. From 200 s before the end to 500
        // s after it, that makes 2 points; the campaign's rate throughout would give 3.
        var regained = CampaignConfig.GetCampaignRecoveryStamina(30, Start.AddSeconds(updated));
        Assert.True(points == regained, $"{when}: {regained}");

        var user = UserModelRepository.Instance.GetByRecord(new()
        { level = 30, stamina = 7, staminaMax = 50, staminaUpdatedTime = Start.AddSeconds(updated) });
        Assert.Equal(7 + points, user!.Stamina);
    }

    /// <summary>
    /// userLevel is an inclusive upper bound: 10 still gets 120 s, 11 moves on to the next entry,
    /// and 31 is past the list and falls back to the ordinary 300 s.
    /// </summary>
    [Theory]
    [InlineData(5, 120)]
    [InlineData(10, 120)]
    [InlineData(11, 180)]
    [InlineData(31, 300)]
    public void A_point_takes_as_long_as_the_players_level_says(int level, int seconds) =>
        Assert.Equal(seconds, CampaignConfig.GetRecoverSec(level));

    /// <summary>
    /// With 400 s left only 2 points of 180 s fit in. The other 40 s shorten nothing, and 3 points
    /// at 300 s follow: 360 + 900 = 1260.
    /// </summary>
    [Theory]
    [InlineData(1000, 900)]
    [InlineData(400, 2 * 180 + 3 * 300)]
    public void The_wait_for_five_points_goes_beyond_the_campaign(int secondsLeft, double wait)
    {
        using var clock = new StoppedClock(End.AddSeconds(-secondsLeft));
        Assert.Equal(wait, CampaignConfig.GetCampaignStaminaRecoverSec(30, 5));
    }
}
