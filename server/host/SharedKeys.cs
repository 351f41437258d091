/*
 * Gives both sides the same texts through one JSON file. In returns what Read finds there; if that
 * is null, it draws a new set, writes it and returns it. Reading and writing share the options in
 * Form, so what is written can be read back.
 */
using System.Security.Cryptography;
using System.Text.Json;

namespace Server;

/// The texts that client and server must both know to read each other. The first start draws them and writes them to a file for both.
public sealed record SharedKeys(string HashKey, string HashSalt, string PayloadKey,
    string PaymentAppId, string PaymentAppSecret, string ModerationAppId, string ModerationAppSecret)
{
    const string Letters = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";

    /// <summary>
    /// With required parameters respected, a file that lacks one of the texts raises a
    /// JsonException instead of leaving that text null.
    /// </summary>
    static readonly JsonSerializerOptions Form =
        new(JsonSerializerDefaults.Web) { WriteIndented = true, RespectRequiredConstructorParameters = true };

    public static SharedKeys In(string path)
    {
        if (Read(path) is { } known) return known;
        var made = new SharedKeys(Draw(64), Draw(8), Draw(16), DrawBytes(16), DrawBytes(48), DrawBytes(16), DrawBytes(48));
        WholeFile.Write(path, JsonSerializer.SerializeToUtf8Bytes(made, Form));
        return made;
    }

    static SharedKeys? Read(string path)
    {
        try
        {
            return File.Exists(path) ? JsonSerializer.Deserialize<SharedKeys>(File.ReadAllBytes(path), Form) : null;
        }
        catch (JsonException)
        {
            // Broken JSON counts as no file, so In replaces the whole set.
            return null;
        }
    }

    static string Draw(int length) => RandomNumberGenerator.GetString(Letters, length);
    static string DrawBytes(int count) => Convert.ToBase64String(RandomNumberGenerator.GetBytes(count));
}
