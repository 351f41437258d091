namespace Zephan.Reflector;

public interface IReflectorConfig
{
    string GetSslCertListUrl();

    /// <summary>What the relay calls on the game server when this client joins a room.</summary>
    string GetJoinRoomRedirectUrl(string roomId);

    string GetLeaveRoomRedirectUrl(string roomId);

    /// <summary>Seconds that opening a line may take.</summary>
    int GetReflecorTimeout();

    string GetDefaultNamespace();
}

public class ReflectorConfigDefault : IReflectorConfig
{
    const string Manager = "http://localhost:8080/reflector-manager/";

    public virtual string GetSslCertListUrl() => Manager + "cert_list";
    public virtual string GetJoinRoomRedirectUrl(string roomId) => Manager + "mgmt/auth";
    public virtual string GetLeaveRoomRedirectUrl(string roomId) => Manager + "mgmt/roomLeave";
    public virtual int GetReflecorTimeout() => 30;
    public string GetDefaultNamespace() => "/trellis";
}
