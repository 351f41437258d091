using System.Runtime.InteropServices;
using System.Text.Json;
using Zephan.Http;
using Zephan.NativeInterfaces;

namespace Zephan.GameLib.Login;

public enum OsType { iOS = 1, Android = 2, PC = 99 }

public enum StoreType { Apple = 1, Google = 2, KDDI = 3, None = 99 }

/// <summary>Describes the machine. The SDK gets it as JSON, the game server packed.</summary>
public sealed class LoginReq : NubboReqBase, ReqBase
{
    public string? appVersion { get; set; }
    public string? urlParam { get; set; }
    public string? deviceModel { get; set; }
    public OsType osType { get; set; }
    public string? osVersion { get; set; }
    public StoreType storeType { get; set; }
    public int graphicsDeviceId { get; set; }
    public int graphicsDeviceVendorId { get; set; }
    public int processorCount { get; set; }
    public string? processorType { get; set; }
    public int supportedRenderTargetCount { get; set; }
    public bool supports3DTextures { get; set; }
    public bool supportsAccelerometer { get; set; }
    public bool supportsComputeShaders { get; set; }
    public bool supportsGyroscope { get; set; }
    public bool supportsImageEffects { get; set; }
    public bool supportsInstancing { get; set; }
    public bool supportsLocationService { get; set; }
    public bool supportsRenderTextures { get; set; }
    public bool supportsRenderToCubemap { get; set; }
    public bool supportsShadows { get; set; }
    public bool supportsSparseTextures { get; set; }
    public int supportsStencil { get; set; }
    public bool supportsVibration { get; set; }

    /// <summary>Only for the moderation.</summary>
    public string? uuid { get; set; }

    /// <summary>Only for the game server.</summary>
    public int xuid { get; set; }

    public static LoginReq Create() => new()
    {
        appVersion = NativeUtilitiesPluginInterface.GetVersionName(),
        deviceModel = RuntimeInformation.OSArchitecture.ToString(),
        osType = GetOsType(),
        osVersion = RuntimeInformation.OSDescription,
        storeType = GetStoreType(),
        processorCount = Environment.ProcessorCount,
        processorType = RuntimeInformation.ProcessArchitecture.ToString(),
        supportedRenderTargetCount = 1,
        supportsRenderTextures = true,
        supportsStencil = 1,
    };

    // what the servers know the game as, wherever it runs
    public static OsType GetOsType() => OsType.Android;
    public static StoreType GetStoreType() => StoreType.Google;

    public string ToJson() => JsonSerializer.Serialize(this);
}

public sealed class LoginRes : NubboResBase, ResBase
{
    public string? sessionId { get; set; }
    public uint userId { get; set; }
    public EUserStatus status { get; set; }
    public BanType banType { get; set; }
}
