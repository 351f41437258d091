using System.Collections;
using Engine;
using LumoCommon.Util;
using Zephan;
using Zephan.CdnToken;
using Zephan.Http.Util;

namespace LumoCommon.Manager;

/// <summary>Adds the pass that the server's files may ask for to their addresses.</summary>
public sealed class CdnManager : RootSingleton<CdnManager>
{
    bool isAsking;

    /// <param name="onBuilt">Gets the bare address when no pass could be had: the download will tell.</param>
    public Routine BuildShortTimeTokenUrl(string url, Action<string>? onBuilt) => Run(Build(url, onBuilt));

    /// <summary>Whoever still waits is not called back.</summary>
    public void CancelAllUndoneRequest() => World.Routines.StopAll(this);

    IEnumerator Build(string url, Action<string>? onBuilt)
    {
        if (string.IsNullOrEmpty(url) || onBuilt == null) yield break;
        // one pass serves all who came meanwhile
        while (isAsking) yield return null;
        var pass = IsValid(STTokenManager.Instance.Token) ? STTokenManager.Instance.Token!.ToString() : null;
        if (pass == null)
        {
            isAsking = true;
            try
            {
                STTokenManager.GetToken(text => pass = text, () => pass = "");
                yield return Wait.Until(() => pass != null);
            }
            finally { isAsking = false; }
        }
        onBuilt(pass == "" ? url : $"{url}?{pass}");
    }

    /// <summary>By the server's clock, which wrote it.</summary>
    static bool IsValid(STToken? token) => token != null && token.exp >= DateUtil.DateTimeToUnixTime(ServerTime.Now);
}
