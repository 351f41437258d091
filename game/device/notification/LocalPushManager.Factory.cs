using Duzoru.Model.QiraMember;
using Duzoru.Model.User;
using Duzoru.Util;
using Zephan.LocalNotification;

namespace Duzoru.Manager.Common;

public sealed partial class LocalPushManager
{
    /// <summary>What the reminders say: in the voice of the first favourite, where there is one.</summary>
    public static class LocalNotificationFactory
    {
        const string StaminaIsFull = "お疲れ様ですコーチ！体力満タンです！一緒にクエストに行きましょう！";
        const string BattleIsNear = "コーチ、ギルドバトルの時間ですよ！よっしゃいくぞー！";

        public sealed record LocalNotificationElement(LocalNotificationInfo Info, Func<DateTime> ComputeLaunchTime);

        public static LocalNotificationElement CreateAPFullRecoverNotification() =>
            new(Saying(LocalNotificationId.ApFullRecoverNotificationId, StaminaIsFull), NotificationHelper.GetStaminaFullRecoverTime);

        public static LocalNotificationElement CreateGvgBattleNotification(GvGNumber number) => new(
            Saying(LocalNotificationId.GvgFirstBattleSoonNotificationId + (int)number, BattleIsNear),
            () => NotificationHelper.GetGvgBattleStartTime((int)number));

        static LocalNotificationInfo Saying(LocalNotificationId id, string words)
        {
            var favourite = UserModelRepository.Instance.GetOwn()?.FavoriteQiraMember1 ?? 0;
            var speaker = favourite >= 1 ? QiraMemberMstModelRepository.Instance.GetByQiraMemberId(favourite) : null;
            return new()
            {
                id = id.ToString(),
                title = "ワームート",
                body = speaker == null ? words : $"{speaker.NickName}「{words}」",
                sound = "default",
                action = "ワームート通知",
                s_icon = "pw_notification",
            };
        }
    }
}
