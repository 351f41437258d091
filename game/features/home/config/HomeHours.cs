using Duzoru.Data.MyPage;

namespace Duzoru.Config.Login;

/// <summary>The home's light and music by the hour. The server names them at each visit; whoever stays sees them change.</summary>
public static class HomeHours
{
    const int Dawn = 6, Dusk = 18;

    public static string Hall(DateTime now) => now.DayOfWeek is DayOfWeek.Saturday or DayOfWeek.Sunday ? "Festival"
        : IsDay(now) ? "DefaultDaytime" : "DefaultNight";

    public static MyPageBgmSettingValue Music(DateTime now) => new() { cueSheetName = "login/bgm_common", cueName = Cue(now) };

    public static string Cue(DateTime now) => IsDay(now) ? "bgm_common_001" : "bgm_common_002";

    static bool IsDay(DateTime now) => now.Hour is >= Dawn and < Dusk;
}
