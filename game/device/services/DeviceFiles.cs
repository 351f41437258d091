using System.Text.Encodings.Web;
using System.Text.Json;
using Engine;

namespace Zephan.Services;

/// <summary>
/// Where the services of this machine keep what a phone's would send away. None of it matters enough to stop the game:
/// what is damaged begins anew, and what can't be written is skipped.
/// </summary>
public static class DeviceFiles
{
    static readonly JsonSerializerOptions Form = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static string PathOf(string name) => Path.Combine(World.Current.Device.DataFolder, "device", name);

    public static string Json<T>(T value) => JsonSerializer.Serialize(value, Form);

    public static T Read<T>(string name) where T : class, new()
    {
        T? read = null;
        if (File.Exists(PathOf(name))) Try(() => read = JsonSerializer.Deserialize<T>(File.ReadAllBytes(PathOf(name)), Form));
        return read ?? new();
    }

    public static void Write<T>(string name, T value) =>
        Try(() => WholeFile.Write(PathOf(name), JsonSerializer.SerializeToUtf8Bytes(value, Form)));

    /// <returns>Whether it went well.</returns>
    public static bool Try(Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException or JsonException)
        {
            Log.Warning($"A service of the device goes on without its file: {problem.Message}");
            return false;
        }
    }
}
