using System.Text.Encodings.Web;
using System.Text.Json;

namespace Server;

/// JSON text, as the relay speaks it. Records keep their wire names, as in packed answers.
public static class WireText
{
    static readonly JsonSerializerOptions Form = new(JsonSerializerDefaults.Web)
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        IncludeFields = true,
    };

    public static string Write(object? value) => JsonSerializer.Serialize(value, Form);

    public static object? Read(string text, Type type) => JsonSerializer.Deserialize(text, type, Form);
}
