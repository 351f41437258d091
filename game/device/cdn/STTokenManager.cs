/*
 * Hands out the token as text, from memory, from the preferences or, if neither has a valid one,
 * from the server through STTokenAPI. The Token property ties the first two together: what is set
 * there is stored as well, and null deletes it.
 */
using System.Collections;
using Engine;

namespace Zephan.CdnToken;

/// <summary>Keeps the last token between runs and asks for another one once it has expired.</summary>
public sealed class STTokenManager : RootSingleton<STTokenManager>
{
    const string _tokenKey = "cdn-shorttime-token";

    STToken? _token;

    public STToken? Token
    {
        get => _token ??= World.Preferences.GetText(_tokenKey) is { Length: > 0 } text ? STToken.Parse(text) : null;
        set
        {
            _token = value;
            if (value != null) World.Preferences.Set(_tokenKey, value.ToString());
            else World.Preferences.Delete(_tokenKey);
        }
    }

    [Spare]
    public static void GetToken(Action<string> onSuccess, Action? onError = null) =>
        Instance.Run(Instance.GetTokenRoutine(onSuccess, onError));

    IEnumerator GetTokenRoutine(Action<string> onSuccess, Action? onError)
    {
        // True for no token as well as for an expired one, because null isn't false either.
        if (Token?.IsExpired() != false)
        {
            // Clears memory and preferences, so that a Token which isn't null can only be the new
            // answer when the wait checks it.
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
