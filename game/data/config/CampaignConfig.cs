using Zephan.Http.Util;

namespace Duzoru.Config.Campaign;

/// <summary>
/// While the server's campaign lasts, stamina comes back faster. What doesn't make a whole point is carried over its borders.
/// </summary>
public static class CampaignConfig
{
    static DateTime Start => LoadedConfig.StaminaCampaignStartTime;
    static DateTime End => LoadedConfig.StaminaCampaignEndTime;

    public static bool IsStaminaCampaignEvent() => IsOn(ServerTime.Now);
    public static bool IsStaminaCampaignEvent(DateTime staminaUpdatedTime) => IsOn(staminaUpdatedTime) || IsStaminaCampaignEvent();

    /// <summary>Seconds for a point. The list's levels are upper limits, in ascending order.</summary>
    public static int GetRecoverSec(int userLevel) =>
        LoadedConfig.StaminaCampaignRecoverSecList.FirstOrDefault(entry => entry.userLevel >= userLevel)?.recoverSec
            ?? LoadedConfig.StaminaRecoverSec;

    /// <summary>Points that came back since then.</summary>
    public static int GetCampaignRecoveryStamina(int userLevel, DateTime staminaUpdatedTime)
    {
        var now = ServerTime.Now;
        var usual = LoadedConfig.StaminaRecoverSec;
        var fast = GetRecoverSec(userLevel);
        if (staminaUpdatedTime < Start) return Across(Start, usual, fast);
        return now <= End ? Points((now - staminaUpdatedTime).TotalSeconds, fast) : Across(End, fast, usual);

        int Across(DateTime border, int before, int after)
        {
            var seconds = (border - staminaUpdatedTime).TotalSeconds;
            var rest = before > 0 ? seconds % before : 0;
            return Points(seconds, before) + Points(rest + (now - border).TotalSeconds, after);
        }
    }

    /// <summary>Seconds until so many more points are back.</summary>
    public static double GetCampaignStaminaRecoverSec(int userLevel, int recover)
    {
        var (now, fast) = (ServerTime.Now, GetRecoverSec(userLevel));
        var seconds = recover * fast;
        if (now.AddSeconds(seconds) <= End) return seconds;
        var inTime = Points((End - now).TotalSeconds, fast);
        return inTime * fast + (recover - inTime) * LoadedConfig.StaminaRecoverSec;
    }

    /// <summary>None when the clock runs behind the last update, or when the server named no time for a point.</summary>
    internal static int Points(double seconds, int secondsForPoint) =>
        secondsForPoint > 0 ? Math.Max(0, (int)(seconds / secondsForPoint)) : 0;

    static bool IsOn(DateTime time) => Start <= time && time <= End;
}
