/*
 * Asks the server which achievements the player has reached, naming the scene she is in. The
 * answer goes to the caller's callback, and the store step also puts it into both local stores,
 * Rdb and Kvs.
 */
using Duzoru.Data.Achievement;
using Duzoru.Net.Common;
using Duzoru.Net.Http.Bbs;
using LumoCommon.Core.Local;
using Zephan.Http;

namespace Duzoru.Manager.Achievement
{
    public static class AchievementApi
    {
        public const string CheckRankupUrl = "/api/achievement/check_achievement";

        public static INubboAPI CheckAchievement(string sceneName, Action<AchievementRes> callback,
            Errors? onError) =>
            FeatureApi.Post(CheckRankupUrl, new AchievementReq { sceneName = sceneName }, callback, onError, store: static answer =>
            {
                Rdb.Instance.RegistrationDataAtLocalDB(answer);
                Kvs.Instance.SetDataRecursive(answer);
            });
    }
}

namespace Duzoru.Net.Http.Bbs
{
    public sealed class AchievementReq : AppReqBase
    {
        public int targetUserId { get; set; }
        public string? sceneName { get; set; }
    }

    public sealed class AchievementRes : AppResBase
    {
        /// <summary>
        /// May be missing from an answer; AchievementManager reads null as an empty list.
        /// </summary>
        public AccomplishRecord[]? accomplishList { get; set; }
    }
}
