/*
 * Sends cookies as plain request headers, because the shared HTTP client has its own cookie
 * handling switched off. Cookie refills its jar from finished transfers, while PHPSession sends
 * one id, if set.
 */
using System.Net;

namespace Zephan.Http;

/// <summary>A jar that connections may be given, so that a server's cookies come back to it.</summary>
public static class Cookie
{
    static CookieContainer cookie => RunningGame.Owns<CookieContainer>();

    [Spare]
    public static void AddCookieSupport(Connection connection)
    {
        var header = cookie.GetCookieHeader(new Uri(connection.Url));
        if (header.Length > 0) connection.AddHeader("Cookie", header);
        connection.OnFinish += SaveCookie;
    }

    public static void SaveCookie(HttpTransfer transfer)
    {
        // Several Set-Cookie headers arrive here joined by commas, a form that SetCookies can take
        // apart.
        if (transfer.ResponseHeaders.TryGetValue("SET-COOKIE", out var value)) cookie.SetCookies(new Uri(transfer.Url), value);
    }
}

public static class PHPSession
{
    public static ref string SessionId => ref RunningGame.Keeps(static () => "");

    [Spare]
    public static void AddSessionIdSupport(Connection connection)
    {
        if (SessionId.Length > 0) connection.AddHeader("Cookie", $"PHPSESSID={SessionId};");
    }
}
