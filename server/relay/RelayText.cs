using System.Text.Encodings.Web;
using System.Text.Json;

namespace Server;

/// The relay speaks JSON text, and text within text. Records keep their wire names, as in packed answers.
public static class RelayText
{
    static readonly JsonSerializerOptions Form = new(JsonSerializerDefaults.Web)
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        IncludeFields = true,
    };

    public static string Write(object? value) => JsonSerializer.Serialize(value, Form);

    public static object? Read(string text, Type type) => JsonSerializer.Deserialize(text, type, Form);
}
