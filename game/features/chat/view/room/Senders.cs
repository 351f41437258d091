using System.Globalization;
using System.Text.Json;
using Duzoru.Data.Chat;
using Zephan.Chat;

namespace Duzoru.View.Chat;

public static class Senders
{
    /// <summary>How the sender looked when she wrote. A message that doesn't say is from nobody: member 0, costume 0.</summary>
    public static QiraAvatarData Avatar(this Message message)
    {
        try
        {
            return string.IsNullOrEmpty(message.parameter) ? new() : JsonSerializer.Deserialize<QiraAvatarData>(message.parameter) ?? new();
        }
        catch (JsonException)
        {
            return new();
        }
    }

    public static string Time(this Message message) => message.createdTime.ToString("HH:mm", CultureInfo.InvariantCulture);
}
