using System.Collections;
using Duzoru.Util;
using Zephan.Reflector;

namespace Duzoru.Net.Socket.Battle;

/// <summary>The way into a battle's room on the relay. Both steps go on trying for as long as the battle is on the screen.</summary>
public static class BattleLine
{
    const float Patience = 5;

    public static IEnumerator Open(string url)
    {
        var connector = ReflectorConnector.Instance;
        return Again.Until(connector.IsOpen, () =>
        {
            connector.Close();
            connector.Open(url);
        }, Patience);
    }

    /// <param name="makeRoom">Each attempt gets a room of its own; the one before it has been left.</param>
    public static IEnumerator Join(Func<ReflectorRoom> makeRoom)
    {
        ReflectorRoom? room = null;
        return Again.Until(() => room is { HasJoinedRoom: true }, () =>
        {
            room?.Leave(null);
            room?.Dispose();
            room = makeRoom();
            room.Join();
        }, Patience);
    }
}
