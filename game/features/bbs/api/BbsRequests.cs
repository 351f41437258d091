/*
 * Holds the bodies of the board's requests, which BbsApi fills from its arguments and posts.
 * Numbers that a caller leaves unset go out as 0, and the thread limit check relies on that by
 * sending the favourite request empty. Ids name a thread or reply as a record, while numbers count
 * the replies within one thread; the two must not be mixed up.
 */
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.Bbs;

/// <summary>Which replies are asked for, counted from a number or from an end.</summary>
public enum DateDirection { Newer = 1, Older = 2, Newest = 3, Oldest = 4 }

public sealed class BbsThreadListReq : AppReqBase
{
    public int category { get; set; }
}

public sealed class BbsFavoriteThreadListReq : AppReqBase;

public sealed class BbsNewFavoriteThreadReq : AppReqBase
{
    public int bbsThreadDataId { get; set; }
}

public sealed class BbsDeleteFavoriteThreadReq : AppReqBase
{
    public int bbsThreadDataId { get; set; }
}

public sealed class BbsNewThreadReq : AppReqBase
{
    public int category { get; set; }
    public int icon { get; set; }
    public string? title { get; set; }
    public string? description { get; set; }
}

public sealed class BbsSearchThreadReq : AppReqBase
{
    public string? title { get; set; }
}

public sealed class BbsReplyListReq : AppReqBase
{
    public int bbsThreadDataId { get; set; }
    /// <summary>
    /// The reply to count from: a page whose lowest reply is 21 is asked for with 20 and Newer, the
    /// newest replies with 0.
    /// </summary>
    public int fromNumber { get; set; }
    public int type { get; set; }
}

public sealed class BbsConversationListReq : AppReqBase
{
    public int bbsThreadDataId { get; set; }
    public int ownerNumber { get; set; }
    public int offset { get; set; }
    public int type { get; set; }
}

public sealed class BbsNewReplyReq : AppReqBase
{
    public int bbsThreadDataId { get; set; }
    /// <summary>
    /// The last reply number in the sender's store, 0 if it has none.
    /// </summary>
    public int lastNumber { get; set; }
    public int toNumber { get; set; }
    public string? comment { get; set; }
}

public sealed class BbsDeleteReplyReq : AppReqBase
{
    public int bbsThreadDataId { get; set; }
    public int bbsReplyDataId { get; set; }
}

public sealed class BbsReportReplyReq : AppReqBase
{
    public int bbsThreadDataId { get; set; }
    public int bbsReplyDataId { get; set; }
    public string? reason { get; set; }
}

public sealed class BbsReportThreadReq : AppReqBase
{
    public int bbsThreadDataId { get; set; }
    public string? reason { get; set; }
}
