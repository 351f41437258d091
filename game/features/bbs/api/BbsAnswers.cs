/*
 * Carries the answers of the board's calls to the callbacks in BbsApi, where the type of a
 * callback's parameter decides which class is read. The thread, reply and author records are bound
 * for the local store, so several callbacks hand none of them on and the scenes read the
 * repositories instead. Arrays and records may be null, and a reader has to allow for that.
 */
using Duzoru.Data.Bbs;
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.Bbs;

public sealed class BbsThreadListRes : AppResBase
{
    public BbsThreadDataRecord[]? bbsThreadDataList { get; set; }
    public BbsUserDataRecord[]? bbsUserDataList { get; set; }
}

public sealed class BbsFavoriteThreadListRes : AppResBase
{
    public BbsThreadDataRecord[]? bbsThreadDataList { get; set; }
}

/// <summary>
/// Serves the check of the thread limit too, which takes nothing from it but the fact that it came.
/// </summary>
public sealed class BbsNewFavoriteThreadRes : AppResBase
{
    public bool isSuccess { get; set; }
}

public sealed class BbsDeleteFavoriteThreadRes : AppResBase
{
    public bool isSuccess { get; set; }
}

public sealed class BbsNewThreadRes : AppResBase
{
    /// <summary>
    /// Where this is null, BbsApi.NewThread reports the id 0.
    /// </summary>
    public BbsThreadDataRecord? bbsThreadData { get; set; }
}

public sealed class BbsSearchThreadRes : AppResBase
{
    public BbsThreadDataRecord[]? bbsThreadDataList { get; set; }
    public BbsUserDataRecord[]? bbsUserDataList { get; set; }
}

public sealed class BbsReplyListRes : AppResBase
{
    public BbsReplyDataRecord[]? bbsReplyDataList { get; set; }
    public BbsUserDataRecord[]? bbsUserDataList { get; set; }
    public BbsReplyDataRecord[]? originalReplyDetailList { get; set; }
}

public sealed class BbsConversationListRes : AppResBase
{
    public BbsReplyDataRecord[]? bbsReplyDataList { get; set; }
    public BbsReplyDataRecord[]? originalReplyDetailList { get; set; }
    public BbsUserDataRecord[]? bbsUserDataList { get; set; }
}

public sealed class BbsNewReplyRes : AppResBase
{
    public BbsThreadDataRecord? bbsThreadData { get; set; }
    public BbsReplyDataRecord[]? bbsReplyDataList { get; set; }
    public BbsUserDataRecord[]? bbsUserDataList { get; set; }
}

public sealed class BbsDeleteReplyRes : AppResBase
{
    /// <summary>The deleted reply, whatever the key says.</summary>
    public BbsReplyDataRecord? bbsThreadData { get; set; }
    /// <summary>
    /// Shown to the player by the reply list; null is shown as an empty text.
    /// </summary>
    public string? message { get; set; }
}

public sealed class BbsReportReplyRes : AppResBase
{
    /// <summary>
    /// Has to be true before BbsApi marks the stored reply as reported.
    /// </summary>
    public bool isSuccess { get; set; }
    public string? message { get; set; }
}

public sealed class BbsReportThreadRes : AppResBase
{
    public bool isSuccess { get; set; }
    public string? message { get; set; }
}
