/*
 * Reads the X-SERVERTIME header of an answer, turns it into the device's local time and stores it
 * in ServerTime.Now. A missing or unreadable header changes nothing, so the clock runs on from the
 * last good reading.
 */
using System.Globalization;
using LumoCommon.Util;

namespace Zephan.Http.Util;

/// <summary>Sets the server clock by what each answer says in its headers.</summary>
public sealed class ServerTimeUpdator
{
    const string Format = "ddd, d MMM yyyy HH':'mm':'ss zzz";

    public void Handle(Connection connection) => Read(connection.ResponseHeaders);
    public void Handle(INubboAPI call) => Read(call.ResponseHeader);

    static void Read(IReadOnlyDictionary<string, string> headers)
    {
        if (headers.TryGetValue("X-SERVERTIME", out var text)
            && DateTimeOffset.TryParseExact(text, Format, CultureInfo.InvariantCulture, DateTimeStyles.None, out var time))
            ServerTime.Now = DeviceClock.ToLocal(time);
    }
}
