using System.Globalization;
using LumoCommon.Util;

namespace Zephan.CdnToken;

/// <summary>A pass for the server's files: "name=st=…~exp=…~acl=…~hmac=…", appended to their addresses as it is.</summary>
public sealed class STToken
{
    const char seperator = '~';

    public string? name, acl, hmac;
    public int st, exp;

    /// <summary>What can't be read stays unset, and the token counts as expired.</summary>
    public static STToken Parse(string szToken)
    {
        var token = new STToken();
        if (szToken.Split('=', 2) is not [var name, var rest]) return token;
        token.name = name;
        foreach (var part in rest.Split(seperator))
        {
            if (part.Split('=') is not [var key, var value]) continue;
            switch (key)
            {
                case "st": _ = int.TryParse(value, CultureInfo.InvariantCulture, out token.st); break;
                case "exp": _ = int.TryParse(value, CultureInfo.InvariantCulture, out token.exp); break;
                case "acl": token.acl = value; break;
                case "hmac": token.hmac = value; break;
            }
        }
        return token;
    }

    public bool IsExpired() => UnixTimeNow() >= exp;

    public static long UnixTimeNow() => new DateTimeOffset(DeviceClock.UtcNow).ToUnixTimeSeconds();

    public override string ToString() => FormattableString.Invariant($"{name}=st={st}~exp={exp}~acl={acl}~hmac={hmac}");
}
