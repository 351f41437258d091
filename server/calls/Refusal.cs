using Duzoru.Net.Common;

namespace Server;

/// Thrown by a call to refuse what was asked. The code's range decides what the client does with it.
public sealed class Refusal(int code, string reason, string field = "", string domain = "game") : Exception(reason)
{
    public const string AccountDomain = "nubbo/plugin/account";

    /// For what went wrong in the server itself. The cause stands in its log and doesn't travel.
    internal static Refusal Fault => new(50000, "サーバーでエラーが起きました");

    public int Code => code;
    public string Field => @field;
    public string Domain => domain;

    /// The disk didn't take what was asked for. Nothing else is wrong with it, so it may be asked for again.
    public bool IsUnsaved => code == NetErrorCode.DB_REGISTER_ERROR;

    /// Seconds until a ban ends; none or zero means never.
    public int? BanExpire { get; init; }
}

/// Thrown where a call needs a player and the session names none: the client returns to its title.
sealed class SessionOver() : Exception("No such session");
