using System.Globalization;

namespace Server;

public enum MishapKind
{
    /// the line breaks before the call is heard
    Cut,
    /// the call is carried out, but the line breaks before its answer is out
    Lost,
    /// the line stays open and nothing ever comes back
    Silent,
    /// the server answers well, but with nothing in it
    Empty,
    /// a file of the right length arrives with wrong bytes
    Wrong,
    /// an HTTP status without a word
    Status,
    /// the server refuses with a code
    Refused,
    /// the account is banned, for a number of seconds or, at 0, for good
    Ban,
}

/// What befalls one call.
public readonly record struct Mishap(MishapKind Kind, int Number = 0)
{
    /// Reads "cut", "lost", "silent", "wrong", "ban", "ban:3600", an HTTP status such as "502" or an error code such as "30000".
    public static bool TryParse(string text, out Mishap mishap)
    {
        var (name, rest) = text.Split(':', 2) is [var a, var b] ? (a, b) : (text, "0");
        var ban = name == "ban";
        if (int.TryParse(ban ? rest : name, NumberStyles.None, CultureInfo.InvariantCulture, out var number))
        {
            mishap = new(ban ? MishapKind.Ban : number < 1000 ? MishapKind.Status : MishapKind.Refused, number);
            return true;
        }
        var read = Enum.TryParse<MishapKind>(name, ignoreCase: true, out var kind) && kind is not (MishapKind.Status or MishapKind.Refused);
        mishap = new(kind);
        return read;
    }

    internal Refusal ToRefusal() => Kind == MishapKind.Ban
        ? new(41001, "この端末では遊べません", domain: Refusal.AccountDomain) { BanExpire = Number }
        : new(Number, "switched on for this run", field: Number is 2001 or 2002 ? "12:00～14:00" : "");
}
