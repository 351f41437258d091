/*
 * Names the game server's own calls for joining and leaving a room, while the timeout of 30
 * seconds and the namespace /trellis stay inherited.
 */
using Zephan.Reflector;

namespace Duzoru.Config.Chat;

public class LumoReflectorConfig : ReflectorConfigDefault
{
    public override string GetSslCertListUrl() => "/api/server/cert_hash_list";
    public override string GetJoinRoomRedirectUrl(string roomId) =>
        AppUrl.GetRelayReflectorApiUrl("/json/lumo/join_room?room_id=" + roomId);
    public override string GetLeaveRoomRedirectUrl(string roomId) =>
        AppUrl.GetRelayReflectorApiUrl("/json/lumo/leave_room?room_id=" + roomId);
}
