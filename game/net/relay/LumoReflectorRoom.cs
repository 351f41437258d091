using Duzoru.Config;
using Zephan.Reflector;

namespace Duzoru.Net.Common;

/// <summary>A room of a battle: joined and left through the battle's own part of the relay API.</summary>
public class LumoReflectorRoom(string ns, string id, ReflectorConnection con) : ReflectorRoom(id, con)
{
    /// <summary>"quest_battle", for example.</summary>
    public string Namespae { get; } = ns;

    public override void Join() => Join(Url("join_room"));

    public override void Leave(Action? ackCallback) => Leave(Url("leave_room"), ackCallback);

    string Url(string action) => AppUrl.GetRelayReflectorApiUrl($"/json/{Namespae}/{action}?room_id={RoomId}");
}
