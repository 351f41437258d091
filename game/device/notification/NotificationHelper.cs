using System.Globalization;
using Duzoru.Config;
using Duzoru.Config.Campaign;
using Duzoru.Config.Guild;
using Duzoru.Model.Guild;
using Duzoru.Model.QuestOutBattle;
using Duzoru.Model.User;
using Duzoru.Net.Http.Config;
using LumoCommon.Util;
using Zephan;
using Zephan.Http.Util;

namespace Duzoru.Util;

/// <summary>When the player is to be reminded. The least date stands for not at all.</summary>
public static class NotificationHelper
{
    const int gvgBattleBeforeStartMinutes = 3, EventBeforeEndHours = 4;

    public const int SecondsToBattle = gvgBattleBeforeStartMinutes * DateUtil.SecondsPerMinute;

    /// <summary>What the player wants to be told of, as of the last login or change.</summary>
    public static ref GetPushNotificationConfigRes? GetPushNotificationConfigRes => ref RunningGame.Keeps<GetPushNotificationConfigRes?>();

    /// <summary>Whether the player wants to hear of guild battles, from the game or from the guild itself.</summary>
    public static bool TellsOfBattles =>
        GetPushNotificationConfigRes is { isGvgNotification: true } or { isGvgCallMemberNotification: true };

    public static DateTime GetStaminaFullRecoverTime()
    {
        if (GetPushNotificationConfigRes is not { isNotification: true, isStaminaNotification: true }) return DateTime.MinValue;
        if (UserModelRepository.Instance.GetOwn() is not { } user) return DateTime.MinValue;
        var missing = Math.Clamp(user.MaxStamina - user.Stamina, 0, Math.Max(0, user.MaxStamina));
        if (missing == 0) return DateTime.MinValue;
        return user.StaminaUpdatedTime.AddSeconds(CampaignConfig.IsStaminaCampaignEvent()
            ? CampaignConfig.GetCampaignStaminaRecoverSec(user.Level, missing)
            : missing * LoadedConfig.StaminaRecoverSec);
    }

    /// <summary>On the last evening of a quest event, while there is time to sing.</summary>
    public static DateTime GetEventReminderTime()
    {
        if (GetPushNotificationConfigRes is not { isNotification: true, isEventNotification: true }) return DateTime.MinValue;
        return QuestEventMstModelRepository.Instance.GetOpenEvent()?.EndTime.AddHours(-EventBeforeEndHours) ?? DateTime.MinValue;
    }

    /// <param name="index">0 for the first battle of the day, 1 for the second.</param>
    public static DateTime GetGvgBattleStartTime(int index) =>
        GetPushNotificationConfigRes is { isNotification: true, isGvgNotification: true } ? BeforeBattle(index) : DateTime.MinValue;

    /// <summary>For the guild's own call, which has a switch of its own.</summary>
    public static DateTime GetGvgCallTime(int index) =>
        GetPushNotificationConfigRes is { isNotification: true, isGvgCallMemberNotification: true }
            && GuildDataModelRepository.Instance.GetOwnGuildDataModelFromCache() is { IsGvgPushCall: true, GvgPushCallComment.Length: > 0 }
            ? BeforeBattle(index)
            : DateTime.MinValue;

    static DateTime BeforeBattle(int index)
    {
        var guild = GuildDataModelRepository.Instance.GetOwnGuildDataModelFromCache();
        if (guild is not { IsAffiliation: true, HasJoinedToday: false }) return DateTime.MinValue;
        var begins = GuildConfig.GetGuildSettingGvgTimeList(guild.GvgTimeTypeToday).ElementAtOrDefault(index * 2);
        if (!TimeSpan.TryParse(begins, CultureInfo.InvariantCulture, out var hour)) return DateTime.MinValue;
        var start = ServerTime.Now.Date + hour;
        return DateUtil.IsPastDate(start) ? DateTime.MinValue : start.AddMinutes(-gvgBattleBeforeStartMinutes);
    }
}
