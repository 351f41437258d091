/*
 * Carries the answers of the three guild gacha calls as plain data. GetTopRes, GachaExecRes and
 * GetContentListRes are what the callbacks receive, and the other classes are nested in them.
 * Arrays and nested objects may be null, so the controllers fall back to an empty array or to the
 * TopInfo they already have.
 */
using Duzoru.Data.Item;
using Duzoru.Data.PresentBox;
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.GuildGacha;

public static partial class GuildGachaApi
{
    public sealed class TopInfo
    {
        public int gvgWarmootMstId { get; set; }
        public int guildGachaMstId { get; set; }
        public int payItemMstId { get; set; }
        /// <summary>
        /// Compared with the player's stock of payItemMstId: a price of 5 with 4 in stock doesn't
        /// satisfy the draw button's condition.
        /// </summary>
        public int payItemNum { get; set; }
        public string? description { get; set; }
        public DateTime startTime { get; set; }
        public DateTime endTime { get; set; }
        public string? assetBundleName { get; set; }
        public string? resourceName { get; set; }
        public int announceMstId { get; set; }
        /// <summary>
        /// When false, the draw button's condition fails however many tickets there are.
        /// </summary>
        public bool isJoinGuild { get; set; }
        public string? gachaNotice { get; set; }
    }

    public sealed class GetTopRes : AppResBase
    {
        public TopInfo? topInfo { get; set; }
    }

    public sealed class GainObject
    {
        public int guildGachaContentMstId { get; set; }
        public int objectType { get; set; }
        public int objectId { get; set; }
        public int objectRarity { get; set; }
        public int num { get; set; }
        public int rareType { get; set; }
        public int isChanceUp { get; set; }
        public int objectExpectedType { get; set; }
        public int beforeObjectRarity { get; set; }
    }

    public sealed class GachaExecRes : AppResBase
    {
        public GainObject[]? gainObjectList { get; set; }
        public int expectedType { get; set; }
        public bool isSendPresentBox { get; set; }
        public PresentBoxValue? presentBoxValue { get; set; }
        /// <summary>
        /// GuildGachaApi.Keep writes these to Rdb, taking null as an empty array.
        /// </summary>
        public ItemDataRecord[]? itemDataList { get; set; }
        public TopInfo? topInfo { get; set; }
    }

    /// <summary>One kind of prize. What was drawn of it counts only for members of a guild.</summary>
    public sealed class Content
    {
        public int guildGachaMstId { get; set; }
        public int guildGachaContentMstId { get; set; }
        public int objectType { get; set; }
        public int objectId { get; set; }
        public int num { get; set; }
        public int rareType { get; set; }
        public int priority { get; set; }
        /// <summary>
        /// The list shows limitCount less drawCount: 10 and 3 leave 7 for a member, while anyone
        /// else sees 10.
        /// </summary>
        public int limitCount { get; set; }
        public int drawCount { get; set; }
    }

    public sealed class GetContentListRes : AppResBase
    {
        public bool isJoinGuild { get; set; }
        public Content[]? contentList { get; set; }
    }
}
