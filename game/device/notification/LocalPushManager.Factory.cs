/*
 * Builds the reminders that LocalPushManager sets. Each element pairs the finished words with a
 * function for the due time, which LocalPushManager calls to fill in the info's time, still zero
 * here. The words are put together at the time of the call from what the repositories hold, so a
 * new favourite or event shows only in an element made afterwards.
 */
using Duzoru.Model.Guild;
using Duzoru.Model.QiraMember;
using Duzoru.Model.QuestOutBattle;
using Duzoru.Model.User;
using Duzoru.Util;
using Zephan.LocalNotification;

namespace Duzoru.Manager.Common;

public sealed partial class LocalPushManager
{
    /// <summary>What the reminders say: in the voice of the first favourite, where there is one, or of the guild.</summary>
    public static class LocalNotificationFactory
    {
        const string StaminaIsFull = "お疲れ様ですコーチ！体力満タンです！一緒にクエストに行きましょう！";
        const string BattleIsNear = "コーチ、ギルドバトルの時間ですよ！よっしゃいくぞー！";
        const string EventEndsSoon = "コーチ、『{0}』は{1:H:mm}までです！歌い残しはありませんか？";

        /// <summary>
        /// DateTime.MinValue from ComputeLaunchTime means that nothing is due.
        /// </summary>
        public sealed record LocalNotificationElement(LocalNotificationInfo Info, Func<DateTime> ComputeLaunchTime);

        public static LocalNotificationElement CreateAPFullRecoverNotification() =>
            new(Saying(LocalNotificationId.ApFullRecoverNotificationId, StaminaIsFull, FavouritesName),
                NotificationHelper.GetStaminaFullRecoverTime);

        /// <summary>
        /// Adding the number to the first id picks the battle's own: First is 0 and stays at
        /// GvgFirstBattleSoonNotificationId, Second is 1 and gives
        /// GvgSecondBattleSoonNotificationId.
        /// </summary>
        public static LocalNotificationElement CreateGvgBattleNotification(GvGNumber number) =>
            new(Saying(LocalNotificationId.GvgFirstBattleSoonNotificationId + (int)number, BattleIsNear, FavouritesName),
                () => NotificationHelper.GetGvgBattleStartTime((int)number));

        public static LocalNotificationElement CreateGvgCallNotification(GvGNumber number)
        {
            var guild = GuildDataModelRepository.Instance.GetOwnGuildDataModelFromCache();
            // Without a guild in the cache both words and speaker are missing, and the body is
            // empty until LocalNotificationAndroid makes it a blank.
            return new(Saying(LocalNotificationId.GvgFirstBattleCallNotificationId + (int)number, guild?.GvgPushCallComment ?? "",
                guild?.GuildName), () => NotificationHelper.GetGvgCallTime((int)number));
        }

        public static LocalNotificationElement CreateEventNotification()
        {
            var contest = QuestEventMstModelRepository.Instance.GetOpenEvent();
            return new(Saying(LocalNotificationId.EventEndsSoonNotificationId, EventEndsSoon.Filled(contest?.Name, contest?.EndTime),
                FavouritesName), NotificationHelper.GetEventReminderTime);
        }

        /// <summary>
        /// Null without an own user, with a favourite below 1 or with an unknown member; Saying
        /// then gives the bare words without name and brackets.
        /// </summary>
        static string? FavouritesName => UserModelRepository.Instance.GetOwn() is { FavoriteQiraMember1: >= 1 and var favourite }
            ? QiraMemberMstModelRepository.Instance.GetByQiraMemberId(favourite)?.NickName
            : null;

        static LocalNotificationInfo Saying(LocalNotificationId id, string words, string? speaker) => new()
        {
            id = id.ToString(),
            title = "ワームート",
            body = speaker == null ? words : $"{speaker}「{words}」",
            sound = "default",
            action = "ワームート通知",
            s_icon = "pw_notification",
        };
    }
}
