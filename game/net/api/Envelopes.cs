/*
 * Wraps what a call sends and receives. A request envelope adds the player's identity and an
 * action time to the payload; an answer envelope adds a tag, a status and errors. NubboAPI builds
 * the request envelope once per call, and asks HasError of the answer to choose between success
 * and refusal.
 */
using System.Text;
using Zephan.Http.Util;

namespace Zephan.Http;

public interface ReqBase;
public interface ResBase;
public interface NubboReqBase;
public interface NubboResBase;

/// <summary>
/// Stands in the type arguments of a call without a request: the payload is then null, but the
/// envelope still carries the identity.
/// </summary>
public sealed class NubboEmptyReq : NubboReqBase, ReqBase;
public sealed class NubboEmptyRes : NubboResBase, ResBase;

/// <summary>What goes around every request. Who asks and when is noted once: a retry says the same again.</summary>
public class NubboReqContainer
{
    public string? uuid { get; set; } = NubboUserInfo.UUID;
    public uint userId { get; set; } = NubboUserInfo.UserId;
    public string? sessionId { get; set; } = NubboUserInfo.SessionId;
    public string? actionToken { get; set; } = NubboUserInfo.ActionToken;
    public string? ctag { get; set; }
    public long actionTime { get; set; } = ActionTime.GetTime();

    public override string ToString() => "NubboReqContainer={{}}";
}

public sealed class NubboReqContainer<T>(T? payload) : NubboReqContainer
{
    public T? payload { get; set; } = payload;

    public override string ToString() => $"NubboReqContainer={{{payload}}}";
}

/// <summary>What comes around every answer.</summary>
public class NubboResContainer
{
    public string? ctag { get; set; }
    public int status { get; set; }
    public NubboResError[]? errors { get; set; }

    /// <summary>
    /// Null and an empty array both count as success; the status plays no part.
    /// </summary>
    public bool HasError() => errors is { Length: > 0 };

    public override string ToString() => Describe("");

    /// <summary>
    /// A break goes only before a line that follows other text, so an empty payload leaves no blank
    /// line: tag "a" without errors gives just ctag = "a".
    /// </summary>
    protected string Describe(string payload)
    {
        var text = new StringBuilder(payload);
        if (!string.IsNullOrEmpty(ctag)) Line($"ctag = \"{ctag}\"");
        foreach (var error in errors ?? []) Line($"[error] {error}");
        return text.ToString();

        void Line(string line) => text.Append(text.Length > 0 ? "\n" : "").Append(line);
    }
}

public sealed class NubboResContainer<T> : NubboResContainer
{
    public T? payload { get; set; }

    public override string ToString() => Describe(payload?.ToString() ?? "(null)");
}

/// <summary>One reason why the server refused; the range of the code decides what happens.</summary>
public sealed class NubboResError
{
    public string? domain { get; set; }
    public int code { get; set; }
    public string? field { get; set; }
    public string? reason { get; set; }

    public override string ToString() => string.IsNullOrEmpty(field) ? $"{domain}({code}) {reason}" : $"{domain}({code})@{field} {reason}";
}
