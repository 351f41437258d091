/*
 * Defines the request and answer bodies for the chat's phrases and its push setting, as used by
 * ChatApi. Edits go out as FixedMessage or AutoWord entries, while answers bring data records that
 * ChatApi stores locally.
 */
using Duzoru.Data.Chat;
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.Chat;

public sealed class GetFixedMessageListReq : AppReqBase;

public sealed class GetFixedMessageListRes : AppResBase
{
    /// <summary>
    /// May be null; ChatApi then stores an empty list.
    /// </summary>
    public ChatFixedMessageDataRecord[]? chatFixedMessageDataList { get; set; }
}

public sealed class SetFixedMessageReq : AppReqBase
{
    public FixedMessage[]? chatFixedMessageList { get; set; }
}

public sealed class SetFixedMessageRes : AppResBase
{
    public bool success { get; set; }
}

/// <summary>
/// Answers both setting and resetting, so its list must be the full state after either one.
/// </summary>
public sealed class SetFixedMessageListRes : AppResBase
{
    public ChatFixedMessageDataRecord[]? chatFixedMessageDataList { get; set; }
    public string? message { get; set; }
}

public sealed class GetAutoWordListRes : AppResBase
{
    public ChatAutoWordDataRecord[]? chatAutoWordDataList { get; set; }
}

public sealed class SetAutoWordReq : AppReqBase
{
    public AutoWord[]? chatAutoWordList { get; set; }
}

/// <summary>
/// The auto words' counterpart, likewise shared by SetAutoWord and ResetAutoWord.
/// </summary>
public sealed class SetAutoWordListRes : AppResBase
{
    public ChatAutoWordDataRecord[]? chatAutoWordDataList { get; set; }
    public string? message { get; set; }
}

public sealed class SetIsChatPushCallReq : AppReqBase
{
    public bool isChatPushCall { get; set; }
}

public sealed class SetIsChatPushCallRes : AppResBase
{
    public bool success { get; set; }
}
