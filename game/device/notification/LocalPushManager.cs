/*
 * Sets, replaces and removes the game's reminders as the switches of player and server allow. What
 * this class sets goes through AddLocalNotification, which removes the old reminder, has the
 * factory build a new one, computes its time and hands it to LocalNotificationManager. The methods
 * for stamina and guild battles first fetch the user or the guild, because the factory reads them
 * from the repositories. On start the class gives NotificationPlugin its rules for reminders that
 * disturb or are over, and begins a loop that renews the battle reminders when the day changes.
 */
using System.Collections;
using System.Globalization;
using Duzoru.Controller.Common;
using Duzoru.Model.GlobalConfig;
using Duzoru.Model.Guild;
using Duzoru.Model.User;
using Duzoru.Util;
using Engine;
using LumoCommon;
using LumoCommon.Util;
using Zephan;
using Zephan.Http;
using Zephan.Http.Util;
using Zephan.LocalNotification;
using static Duzoru.Config.AppDefine;
using static Duzoru.Manager.Common.LocalPushManager.LocalNotificationFactory;

namespace Duzoru.Manager.Common;

/// <summary>Sets the game's own reminders: that stamina is full, a guild battle is about to begin, or a quest event to end.</summary>
public sealed partial class LocalPushManager : SceneSingleton<LocalPushManager>
{
    /// <summary>The device knows a reminder by the name of its member.</summary>
    public enum LocalNotificationId
    {
        /// <summary>
        /// Each Second member has to follow its First directly, because the factory counts on from
        /// the First. Renaming a member would put reminders already set under the old name out of
        /// reach of RemoveLocalNotification.
        /// </summary>
        ApFullRecoverNotificationId, GvgFirstBattleSoonNotificationId, GvgSecondBattleSoonNotificationId, EventEndsSoonNotificationId,
        GvgFirstBattleCallNotificationId, GvgSecondBattleCallNotificationId,
    }

    public enum GvGNumber { First, Second }

    /// <summary>
    /// These four are set and removed together; a further battle reminder has to be entered here to
    /// be renewed with the day.
    /// </summary>
    static readonly LocalNotificationId[] ofBattles =
    [
        LocalNotificationId.GvgFirstBattleSoonNotificationId, LocalNotificationId.GvgSecondBattleSoonNotificationId,
        LocalNotificationId.GvgFirstBattleCallNotificationId, LocalNotificationId.GvgSecondBattleCallNotificationId,
    ];

    LocalNotificationManager? manager;

    /// <summary>
    /// The first use binds the configuration and creates the manager, later ones return the same.
    /// </summary>
    public LocalNotificationManager LocalNotificationManagerInstance => manager ??= InitializeLocalNotificationManager();

    public void AddApFullRecoverLocalNotifications()
    {
        // Settings that aren't loaded count as switched off. A reminder already set stays
        // untouched here; CheckNotificationSettings removes it when the switch is off.
        if (NotificationHelper.GetPushNotificationConfigRes is not { isStaminaNotification: true } || IsNotSendNotificationAll())
            Log.Warning("体力回復の通知をプッシュOFF");
        else
            UserModelRepository.Instance.GetUserDataFromCacheOrDownload(
                _ => AddLocalNotification(LocalNotificationId.ApFullRecoverNotificationId), Tell, isBackgroundConnection: true);
    }

    public void AddGvgBattleStartTimeLocalNotifications()
    {
        if (!NotificationHelper.TellsOfBattles || IsNotSendNotificationAll())
        {
            Log.Warning("全Gvg関連の通知をプッシュOFF");
            return;
        }
        // The reminders are set in the callback, when the guild is there, since the factory takes
        // its name and call comment from the cache.
        Run(GuildDataModelRepository.Instance.GetGuildDataModel(_ => RemindOfTodaysBattles(), null, Tell));
    }

    public void AddEventLocalNotifications()
    {
        // Asks only the server's switch, and removes the reminder when that is off. The player's
        // main switch is dealt with in CheckNotificationSettings before it calls this.
        if (IsNotSendNotificationAll()) RemoveLocalNotification(LocalNotificationId.EventEndsSoonNotificationId);
        else AddLocalNotification(LocalNotificationId.EventEndsSoonNotificationId);
    }

    /// <summary>After the switches have changed. Stamina's reminder, switched on, comes with the next quest.</summary>
    public void CheckNotificationSettings()
    {
        // Without loaded settings the reminders stay as they are.
        if (NotificationHelper.GetPushNotificationConfigRes is not { } switches) return;
        if (!switches.isNotification)
        {
            // The main switch outranks the single ones: everything goes, and the return keeps the
            // steps below from setting reminders again.
            RemoveAllLocalNotifications();
            return;
        }
        if (!switches.isStaminaNotification) RemoveLocalNotification(LocalNotificationId.ApFullRecoverNotificationId);
        AddEventLocalNotifications();
        if (NotificationHelper.TellsOfBattles) AddGvgBattleStartTimeLocalNotifications();
        else RemoveGvgBattleStartTimeLocalNotifications();
    }

    /// <summary>Takes the place of the one with this id, also when none is due any more.</summary>
    public void AddLocalNotification(LocalNotificationId id)
    {
        RemoveLocalNotification(id);
        if (SubscribeLocalNotification(id) is { } data) LocalNotificationManagerInstance.SetLocalNotification(data);
    }

    public void RemoveLocalNotification(LocalNotificationId id) => LocalNotificationManagerInstance.RemoveLocalNotification(id.ToString());
    public void RemoveAllLocalNotifications() => LocalNotificationManagerInstance.RemoveAllLocalNotifications();

    public void RemoveGvgBattleStartTimeLocalNotifications()
    {
        foreach (var id in ofBattles) RemoveLocalNotification(id);
    }

    /// <summary>Whether the server has switched all reminders off.</summary>
    public bool IsNotSendNotificationAll() => GlobalConfigMstModelRepository.Instance.GetSendNotificationModel() is { } entry
        && !(int.TryParse(entry.Value, CultureInfo.InvariantCulture, out var sends) && sends != 0);

    // the reminders of the last run ring without anybody setting a new one
    protected override void OnStarted()
    {
        _ = LocalNotificationManagerInstance;
        // These two can wait: they disturb a busy player and are never over. For the battle
        // reminders it is the other way round, as they are of use only near their time.
        string[] patient =
            [nameof(LocalNotificationId.ApFullRecoverNotificationId), nameof(LocalNotificationId.EventEndsSoonNotificationId)];
        NotificationPlugin.Instance.Disturbs = info => IsBusy && patient.Contains(info.id);
        // Both times are Unix seconds, so the difference is how late the reminder is. One due at
        // 1000 and looked at at 1060 is 60 seconds late, and is over only if that is more than
        // SecondsToBattle.
        NotificationPlugin.Instance.IsOver = info => !patient.Contains(info.id)
            && DateUtil.DateTimeToUnixTime(DeviceClock.Now) - info.time > NotificationHelper.SecondsToBattle;
        Run(FollowTheDays());
    }

    /// <summary>A visit at home reminds of that day's guild battles only, and the game may stay open overnight.</summary>
    IEnumerator FollowTheDays()
    {
        while (true)
        {
            var day = ServerTime.Now.Date;
            // Any change of the server's date ends the wait, also a step back. The next round
            // takes the new date as its own.
            yield return Wait.Until(() => ServerTime.Now.Date != day);
            // With the server's switch off only this renewal is left out; the loop goes on and
            // asks again at the next change of date.
            if (!IsNotSendNotificationAll()) RemindOfTodaysBattles();
        }
    }

    void RemindOfTodaysBattles()
    {
        // Each reminder is replaced by itself, so a battle that has no time any more loses its old
        // one while the others are renewed.
        foreach (var id in ofBattles) AddLocalNotification(id);
    }

    /// <summary>The player fights, looks at what it brought, or is still being shown round.</summary>
    bool IsBusy => UserModelRepository.Instance.GetOwn() is { IsFinishTutorial: false } || World.Main?.Name
        is nameof(SceneType.QuestPlayBattleController) or nameof(SceneType.QuestOutBattleResult) or nameof(SceneType.GvgBattleController);

    static LocalNotificationManager InitializeLocalNotificationManager()
    {
        // Has to come before Instance, because the manager's creation resolves this configuration.
        DefaultContainer.Bind<ILocalNotificationConfig>(new LocalNotificationConfigDefault());
        return LocalNotificationManager.Instance;
    }

    /// <summary>
    /// Wraps the one reminder in the list that the back end expects, or gives null when nothing is
    /// due, so that AddLocalNotification only removes.
    /// </summary>
    static LocalNotificationData? SubscribeLocalNotification(LocalNotificationId id) =>
        CreateLocalNotificationInfo(id) is { } info ? new() { localNotifications = [info] } : null;

    static LocalNotificationInfo? CreateLocalNotificationInfo(LocalNotificationId id)
    {
        var element = GetTargetLocalNotificationElement(id);
        var launch = element.ComputeLaunchTime();
        // MinValue stands for no due time. Turned into Unix time it would be a large negative
        // number and pass for a reminder long overdue.
        if (launch == DateTime.MinValue) return null;
        element.Info.time = DateUtil.DateTimeToUnixTime(launch);
        return element.Info;
    }

    /// <summary>
    /// The last arm stands for EventEndsSoonNotificationId, the only member not named above it. A
    /// new member without an arm of its own would also get the event's reminder, under the event's
    /// id, and removing it by its own name would miss it.
    /// </summary>
    static LocalNotificationElement GetTargetLocalNotificationElement(LocalNotificationId id) => id switch
    {
        LocalNotificationId.ApFullRecoverNotificationId => CreateAPFullRecoverNotification(),
        LocalNotificationId.GvgFirstBattleSoonNotificationId => CreateGvgBattleNotification(GvGNumber.First),
        LocalNotificationId.GvgSecondBattleSoonNotificationId => CreateGvgBattleNotification(GvGNumber.Second),
        LocalNotificationId.GvgFirstBattleCallNotificationId => CreateGvgCallNotification(GvGNumber.First),
        LocalNotificationId.GvgSecondBattleCallNotificationId => CreateGvgCallNotification(GvGNumber.Second),
        _ => CreateEventNotification(),
    };

    /// <summary>
    /// Without a current controller there is nobody to show the errors, and they are dropped.
    /// </summary>
    static void Tell(IEnumerable<NubboResError> errors) => BaseController.Instance?.OnShowErrorPopup(errors);
}
