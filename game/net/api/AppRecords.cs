/*
 * Gives requests and answers of the game server their common bases, plus two plain answers with a
 * flag and an optional message.
 */
using Zephan.Http;

namespace Duzoru.Net.Common;

public abstract class AppReqBase : NubboReqBase, ReqBase;

public abstract class AppResBase : NubboResBase, ResBase;

public class BasicResponce : AppResBase
{
    public bool result { get; set; }
    public string? message { get; set; }
}

/// <summary>What many changes answer with.</summary>
public class CommonRes : AppResBase
{
    public bool success { get; set; }
    public string? message { get; set; }
}
