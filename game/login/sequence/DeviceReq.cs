/*
 * Describes the machine for the requests that derive from DeviceReq: the board and the graphics
 * card from system files, the rest from the runtime and constants. Describe creates the request of
 * the wanted type with the shared fields filled, and a derived type such as LoginReq then adds its
 * own. A file that is missing or can't be read leads to a fallback value, so it doesn't keep a
 * request from being made.
 */
using System.Globalization;
using System.Runtime.InteropServices;
using Zephan.Http;
using Zephan.NativeInterfaces;

namespace Zephan.GameLib.Login;

/// <summary>What a request tells of the machine. A desktop has no sensors, and the game draws nothing in depth.</summary>
public abstract class DeviceReq : NubboReqBase, ReqBase
{
    /// <summary>
    /// Linux shows hardware as small text files here. Where they don't exist, Fact gives null and
    /// the fallbacks apply.
    /// </summary>
    const string Board = "/sys/class/dmi/id", Graphics = "/sys/class/drm/card0/device";

    public string? appVersion { get; set; }
    public string? urlParam { get; set; }
    public string? deviceModel { get; set; }
    public OsType osType { get; set; }
    public string? osVersion { get; set; }
    /// <summary>
    /// Both graphics ids go through Number, which reads hexadecimal text: "0x10de" becomes 4318.
    /// Text without the 0x, or with other signs after it, gives 0.
    /// </summary>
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

    /// <summary>What the servers know the game as, wherever it runs.</summary>
    public static OsType GetOsType() => OsType.Android;

    /// <summary>
    /// Fields that aren't named here keep their defaults: urlParam stays null, and flags such as
    /// supports3DTextures and supportsGyroscope stay false.
    /// </summary>
    protected static T Describe<T>() where T : DeviceReq, new() => new()
    {
        // When its file is missing or can't be read, the model becomes "PC" and a graphics id 0.
        appVersion = NativeUtilitiesPluginInterface.GetVersionName(),
        deviceModel = Fact($"{Board}/product_name") ?? "PC",
        osType = GetOsType(),
        osVersion = RuntimeInformation.OSDescription,
        graphicsDeviceId = Number($"{Graphics}/device"),
        graphicsDeviceVendorId = Number($"{Graphics}/vendor"),
        processorCount = Environment.ProcessorCount,
        processorType = RuntimeInformation.ProcessArchitecture.ToString(),
        supportedRenderTargetCount = 1,
        supportsImageEffects = true,
        supportsRenderTextures = true,
        supportsStencil = 1,
    };

    /// <summary>The system writes it as "0x10de".</summary>
    static int Number(string file) =>
        Fact(file) is ['0', 'x', .. var digits] && int.TryParse(digits, NumberStyles.HexNumber, null, out var number) ? number : 0;

    /// <summary>Nothing on a machine that doesn't tell.</summary>
    static string? Fact(string file)
    {
        // Trim takes off the line break that would otherwise end up in the model's name. The catch
        // is needed beside the check, since a file can exist and still be closed to this user.
        try { return File.Exists(file) ? File.ReadAllText(file).Trim() : null; }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException) { return null; }
    }
}

[MsgpackTypemap("login/register.req")]
public sealed class UserStatusReq : DeviceReq
{
    /// <summary>
    /// Describe is protected, so callers get a filled request here; a bare constructor would leave
    /// the machine's fields at their defaults.
    /// </summary>
    public static UserStatusReq Create() => Describe<UserStatusReq>();
}
