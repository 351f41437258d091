/*
 * Posts the question of what waits behind the footer's tabs, and hands the answer on once it is
 * stored.
 */
using Duzoru.Config;
using Duzoru.Data.Footer;
using Duzoru.Net.Common;
using LumoCommon.Core.Local;
using Zephan.Http;

namespace Duzoru.Net.Http.Footer;

public static class FooterApi
{
    const string GetFooterBadgeListUrl = AppConfig.BadgePoll;

    public sealed class GetFooterBadgeListRes : AppResBase
    {
        public FooterBadgeValue? footerBadge { get; set; }
    }

    /// <summary>Never keeps the player waiting.</summary>
    public static INubboAPI GetFooterBadgeList(Action<GetFooterBadgeListRes?> callback, Errors? onError) =>
        AppMsgPackDataApi.Post<GetFooterBadgeListRes>(GetFooterBadgeListUrl, answer =>
        {
            // Stored before the callback runs, so that whatever the callback reads from Kvs
            // already includes this answer.
            Kvs.Instance.SetDataRecursive(answer);
            callback(answer);
        }, onError, isWithoutMask: true);
}
