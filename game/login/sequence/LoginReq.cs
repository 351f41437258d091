/*
 * Defines the login request and its answer. Create takes the machine's fields from Describe and
 * adds the store, leaving uuid null and xuid 0 for the caller to fill.
 */
using System.Text.Json;
using Zephan.Http;

namespace Zephan.GameLib.Login;

public enum OsType { iOS = 1, Android = 2, PC = 99 }

public enum StoreType { Apple = 1, Google = 2, KDDI = 3, None = 99 }

/// <summary>The SDK gets it as JSON, the game server packed.</summary>
public sealed class LoginReq : DeviceReq
{
    public StoreType storeType { get; set; }

    /// <summary>Only for the moderation.</summary>
    public string? uuid { get; set; }

    /// <summary>Only for the game server.</summary>
    public int xuid { get; set; }

    public static LoginReq Create()
    {
        var request = Describe<LoginReq>();
        request.storeType = GetStoreType();
        return request;
    }

    public static StoreType GetStoreType() => StoreType.Google;

    /// <summary>
    /// Inherited properties are written too, under their C# names, and enums as numbers: storeType
    /// goes out as 2. Renaming a property changes the JSON.
    /// </summary>
    public string ToJson() => JsonSerializer.Serialize(this);
}

[MsgpackTypemap("login/login")]
public sealed class LoginRes : NubboResBase, ResBase
{
    public string? sessionId { get; set; }
    public uint userId { get; set; }
    public EUserStatus status { get; set; }
    public BanType banType { get; set; }
}
