using System.Text.Json;

namespace Duzoru.Config;

/// <summary>
/// The secrets that a deployment's client and server share. They never stand in code: the local server draws its own at
/// its first start, any other deployment comes with its file.
/// </summary>
public sealed record DeploymentKeys(string HashKey, string HashSalt, string PayloadKey,
    string PaymentAppId, string PaymentAppSecret, string ModerationAppId, string ModerationAppSecret)
{
    static readonly JsonSerializerOptions form = new(JsonSerializerDefaults.Web) { RespectRequiredConstructorParameters = true };

    public static DeploymentKeys Read(string path)
    {
        using var file = File.OpenRead(path);
        return JsonSerializer.Deserialize<DeploymentKeys>(file, form)!;
    }
}
