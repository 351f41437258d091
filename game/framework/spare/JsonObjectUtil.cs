/*
 * Turns a Hashtable into a flat JsonObject by testing the type of each value.
 */
using System.Collections;
using System.Text.Json.Nodes;

namespace LumoCommon.Util;

public static class JsonObjectUtil
{
    /// <summary>Carries texts, doubles and booleans; everything else is left out.</summary>
    public static JsonObject ConvertHashtableToJsonObject(Hashtable dic)
    {
        var json = new JsonObject();
        foreach (DictionaryEntry entry in dic)
        {
            // A key that isn't a string throws here, even if its value would be left out, as the
            // int 3 is.
            var key = (string)entry.Key;
            if (entry.Value is string text) json[key] = text;
            else if (entry.Value is double number) json[key] = number;
            else if (entry.Value is bool flag) json[key] = flag;
        }
        return json;
    }
}
