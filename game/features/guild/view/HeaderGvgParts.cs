/*
 * Shows one of four header buttons for guild battles and keeps its countdown current.
 * StartGvgTimer runs Count, which calls SetupGvg once a second; that picks the state for the guild
 * and hands over to one of the Display methods. These work out the time left and end in ShowOnly,
 * which hides the other buttons. The guild is fixed for a run, so a changed guild needs a new
 * StartGvgTimer.
 */
using System.Collections;
using System.Globalization;
using Duzoru.Config.Guild;
using Duzoru.Model.GlobalConfig;
using Duzoru.Model.Guild;
using Engine;
using LumoCommon.Core.Extension;
using Zephan.Http.Util;

namespace Duzoru.View.Common.Header;

/// <summary>Counts down to the end of the guild's battle or to its next one.</summary>
public sealed class HeaderGvgParts : Component
{
    const string UntilEnd = "終了まで", UntilStart = "開戦まで";

    /// <summary>The festival of guild battles takes place.</summary>
    const int In = 2;

    /// <summary>
    /// Write through GvgCoroutine and not here, or the routine before it goes on running.
    /// </summary>
    Routine? gvgCoroutine;

    // while a battle runs or is about to
    [Authored] Node headerOnTimeGvgButton = null!;
    [Authored] Text headerOnTimeGvgTitleText = null!;
    [Authored] Text headerOnTimeGvgValueText = null!;

    // the same in the festival
    [Authored] Node headerOnTimeGvgBattleEventButton = null!;
    [Authored] Text headerOnTimeGvgBattleEventTitleText = null!;
    [Authored] Text headerOnTimeGvgBattleEventValueText = null!;

    [Authored] Node headerOutTimeGvgEnabledButton = null!;
    [Authored] Text headerOutTimeGvgEnabledValueText = null!;

    /// <summary>The player has no battle to go to.</summary>
    [Authored] Node headerOutTimeGvgDisabledButton = null!;

    public Routine? GvgCoroutine
    {
        get => gvgCoroutine;
        // Stops the old routine first, since two would write to the same texts each second.
        // Assigning null just stops the countdown.
        set
        {
            gvgCoroutine?.Stop();
            gvgCoroutine = value;
        }
    }

    public void StartGvgTimer(GuildDataModel? guild) => GvgCoroutine = Run(Count(guild));

    public void SetupGvg(GuildDataModel? guild, GlobalConfigMstModel? gvgEnableSetting)
    {
        // A missing setting does not block battles; only one that is present and false does.
        if (guild is not { MayFightToday: true } || gvgEnableSetting is { BoolValue: false }) DisplayForNoGuild();
        else if (GuildConfig.IsBattleStart(guild.GvgTimeTypeToday)) DisplayForGvgOnTime(guild, Phase);
        else if (GuildConfig.IsPreBattleStart(guild.GvgTimeTypeToday)) DisplayForGvgPrepareTime(guild, Phase);
        else DisplayForGvgOutTime(guild);
    }

    public void DisplayForNoGuild() => ShowOnly(headerOutTimeGvgDisabledButton);

    public void DisplayForGvgOnTime(GuildDataModel guild, int scheduleType)
    {
        // With no started slot this is null, and the countdown shows 00:00:00.
        var end = GuildConfig.GetTimetableNowStarted(guild.GvgTimeTypeToday)?.battleEndTime.OfToday();
        ShowCountdown(scheduleType, UntilEnd, end - ServerTime.Now);
    }

    public void DisplayForGvgPrepareTime(GuildDataModel guild, int scheduleType) =>
        ShowCountdown(scheduleType, UntilStart, UntilNext(guild));

    public void DisplayForGvgOutTime(GuildDataModel guild)
    {
        // No next start in today's or tomorrow's slots means there is nothing to count down to.
        if (UntilNext(guild) is not { } left)
        {
            // a guild that has chosen no times
            DisplayForNoGuild();
            return;
        }
        // A wait of one day, six hours, five minutes and nine seconds reads 30:05:09.
        headerOutTimeGvgEnabledValueText.Content = FormatTime(left);
        ShowOnly(headerOutTimeGvgEnabledButton);
    }

    /// <summary>Days count as hours.</summary>
    public string FormatTime(TimeSpan span) =>
        string.Create(CultureInfo.InvariantCulture, $"{(int)span.TotalHours:D2}:{span.Minutes:D2}:{span.Seconds:D2}");

    /// <summary>
    /// Without a header this is 0, which is not In, so the ordinary button is used.
    /// </summary>
    static int Phase => HeaderCanvas.Instance?.GvgWarmootScheduleType ?? 0;

    /// <summary>
    /// A missing slot makes the whole subtraction null, which callers have to handle.
    /// </summary>
    static TimeSpan? UntilNext(GuildDataModel guild) =>
        GuildConfig.GetTimetableNextStart(guild.GvgTimeTypeToday, guild.GvgTimeTypeTommorow)?.battleStartTime - ServerTime.Now;

    IEnumerator Count(GuildDataModel? guild)
    {
        GlobalConfigMstModel? setting = null;
        while (true)
        {
            // A setting is kept as long as it reports itself enabled. Otherwise it is looked up
            // again on each pass, so one that arrives late is still noticed.
            if (setting is not { IsEnable: true }) setting = GlobalConfigMstModelRepository.Instance.GetGvgEnableModel();
            SetupGvg(guild, setting);
            // The loop has no exit of its own and runs until the routine is stopped.
            yield return Wait.Seconds(1);
        }
    }

    void ShowCountdown(int scheduleType, string title, TimeSpan? left)
    {
        // Picks button, title and value together, so the texts written belong to the button shown.
        var (button, titleText, valueText) = scheduleType == In
            ? (headerOnTimeGvgBattleEventButton, headerOnTimeGvgBattleEventTitleText, headerOnTimeGvgBattleEventValueText)
            : (headerOnTimeGvgButton, headerOnTimeGvgTitleText, headerOnTimeGvgValueText);
        titleText.Content = title;
        valueText.Content = FormatTime(left ?? default);
        ShowOnly(button);
    }

    /// <summary>
    /// The node has to be one of the four, otherwise all of them are hidden.
    /// </summary>
    void ShowOnly(Node shown)
    {
        Node[] buttons =
            [headerOnTimeGvgButton, headerOnTimeGvgBattleEventButton, headerOutTimeGvgEnabledButton, headerOutTimeGvgDisabledButton];
        foreach (var button in buttons)
            button.Active = button == shown;
    }
}
