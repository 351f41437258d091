/*
 * Gets, keeps and renews the short-lived token for the server's files. STTokenManager.GetToken
 * starts a routine that hands out the kept token while it is valid; otherwise
 * STTokenAPI.CreateToken asks the address named by ISTTokenConfig for a new one. STToken.Parse
 * takes the answer apart, and the Token property keeps it in memory and in the preferences.
 * Callers get it as text, put together again by ToString.
 */
using System.Collections;
using System.Globalization;
using Engine;
using LumoCommon.Util;
using Zephan.Http;

namespace Zephan.CdnToken;

public interface ISTTokenConfig
{
    /// <summary>Where the game server hands out short-lived tokens for its files.</summary>
    string CreateTokenUrl();
}

/// <summary>Stands in until a game names its own server.</summary>
public class STTokenConfig : ISTTokenConfig
{
    public string CreateTokenUrl() => "http://localhost/api/create_token";
}

/// <summary>A pass for the server's files: "name=st=…~exp=…~acl=…~hmac=…", appended to their addresses as it is.</summary>
public sealed class STToken
{
    const char seperator = '~';

    public string? name, acl, hmac;
    /// <summary>
    /// Both in Unix seconds. An exp that couldn't be read is 0, which IsExpired takes as long past.
    /// </summary>
    public int st, exp;

    /// <summary>What can't be read stays unset, and the token counts as expired.</summary>
    public static STToken Parse(string szToken)
    {
        var token = new STToken();
        // Only the first equals sign splits here: "cdn=st=1~exp=9" gives the name cdn and the rest
        // "st=1~exp=9". Without one, the token comes back empty.
        if (szToken.Split('=', 2) is not [var name, var rest]) return token;
        token.name = name;
        foreach (var part in rest.Split(seperator))
        {
            // A part needs exactly one equals sign; others are passed over, as are unknown keys.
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

    /// <summary>
    /// The second of exp itself is already too late: with exp 100 the token is good at 99 and
    /// expired at 100.
    /// </summary>
    public bool IsExpired() => UnixTimeNow() >= exp;

    public static long UnixTimeNow() => new DateTimeOffset(DeviceClock.UtcNow).ToUnixTimeSeconds();

    /// <summary>
    /// Has to stay readable for Parse, since this text is also what the preferences keep. Parts
    /// that Parse passed over are not in it.
    /// </summary>
    public override string ToString() => FormattableString.Invariant($"{name}=st={st}~exp={exp}~acl={acl}~hmac={hmac}");
}

public static class STTokenAPI
{
    public sealed class CreateTokenReq;

    public sealed class CreateTokenRes
    {
        public string? token { get; set; }
    }

    public static void CreateToken(Action<string> onSuccess, Action? onError = null)
    {
        // A missing config is reported like a failed request. An answer without a token still
        // counts as a success and passes on an empty text.
        if (DefaultContainer.Instance.Find<ISTTokenConfig>() is not { } config) onError?.Invoke();
        else
            NubboDataAPI.Post<CreateTokenReq, CreateTokenRes>(config.CreateTokenUrl(), new(),
                answer => onSuccess(answer?.token ?? ""), (_, _) => onError?.Invoke(), onError);
    }
}

/// <summary>Keeps the last token between runs and asks for another one once it has expired.</summary>
public sealed class STTokenManager : RootSingleton<STTokenManager>
{
    const string _tokenKey = "cdn-shorttime-token";

    STToken? _token;

    public STToken? Token
    {
        // Read from the preferences at first use and then kept in memory. A missing or empty text
        // gives null and is looked up again the next time.
        get => _token ??= World.Preferences.GetText(_tokenKey) is { Length: > 0 } text ? STToken.Parse(text) : null;
        set
        {
            _token = value;
            if (value != null) World.Preferences.Set(_tokenKey, value.ToString());
            else World.Preferences.Delete(_tokenKey);
        }
    }

    public static void GetToken(Action<string> onSuccess, Action? onError = null) =>
        Instance.Run(Instance.GetTokenRoutine(onSuccess, onError));

    IEnumerator GetTokenRoutine(Action<string> onSuccess, Action? onError)
    {
        // Without a token the left side is null, which also differs from false, so a missing token
        // is fetched just like an expired one.
        if (Token?.IsExpired() != false)
        {
            // The wait below takes any token as the answer, so the old one has to go first. The
            // setter deletes the stored text as well, or the getter would load it again.
            Token = null;
            var failed = false;
            STTokenAPI.CreateToken(text => Token = STToken.Parse(text), () => failed = true);
            yield return Wait.Until(() => Token != null || failed);
            if (failed)
            {
                onError?.Invoke();
                yield break;
            }
        }
        onSuccess(Token!.ToString());
    }
}
