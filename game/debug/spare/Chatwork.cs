using System.Collections;
using Engine;
using Zephan.Http;

namespace Zephan.DebugUtilities;

/// <summary>Posts a line to the team's chat. The game comes without host, token and room, and so sends nothing.</summary>
public sealed class Chatwork : Component
{
    /// <summary>With its scheme: "https://chat.example".</summary>
    [Authored(Optional = true)] public string Host { get; set; } = "";
    [Authored(Optional = true)] public string Token { get; set; } = "";
    [Authored(Optional = true)] public string RoomId { get; set; } = "";

    public void PostAsync(string message)
    {
        if (Host == "" || Token == "" || RoomId == "") Log.Error("[chatwork] please set Token and RoomId in the scene's file, and Host");
        else Run(Post(message));
    }

    IEnumerator Post(string message)
    {
        var url = $"{Host}/v1/rooms/{Uri.EscapeDataString(RoomId)}/messages";
        yield return PostConnection.Create(url, new PostForm().AddField("body", message)).AddHeader("X-ChatWorkToken", Token).Start();
    }
}
