/*
 * Splits packet text into four fields and joins them again, so that a reply can be a copy of the
 * request with some changed.
 */
namespace Server;

/// A Socket.IO packet: "2/trellis,7[...]" is event 2 of the namespace "/trellis" that asks for acknowledgement 7.
readonly record struct Packet(char Type, string Namespace, string Number, string Json)
{
    public const char Connect = '0', Disconnect = '1', Event = '2', Acknowledgement = '3', Refused = '4';

    /// <summary>
    /// The text must hold at least the type.
    /// </summary>
    public static Packet Read(string text)
    {
        var rest = text.AsSpan(1);
        var space = "/";
        if (rest is ['/', ..])
        {
            // Without a comma all the rest is namespace: "0/trellis?a=1" gives "/trellis" and an
            // empty Json.
            var end = rest.IndexOf(',');
            space = (end < 0 ? rest : rest[..end]).ToString().Split('?')[0];
            rest = end < 0 ? default : rest[(end + 1)..];
        }
        var digits = rest.IndexOfAnyExceptInRange('0', '9');
        if (digits < 0) digits = rest.Length;
        return new(text[0], space, rest[..digits].ToString(), rest[digits..].ToString());
    }

    public override string ToString() => $"{Type}{(Namespace == "/" ? "" : $"{Namespace},")}{Number}{Json}";
}
