/*
 * Plays the part of a push service with a token and tags kept in a file, which is read once and
 * rewritten on each change. Register makes a token if there is none and reports it through an
 * event; Deliver passes messages on only while a token exists. Events are raised on the next
 * frame, so a listener may still subscribe right after its call.
 */
using Zephan.Services;

namespace Zephan.Push;

/// <summary>Keeps this machine's token and tags. A desktop has no service that would send to them.</summary>
public sealed class PushService : ZephanSingleton<PushService>
{
    public const string FileName = "push.json";

    sealed class Registration
    {
        public string? Token { get; set; }
        public Dictionary<string, int> Tags { get; set; } = [];
    }

    readonly Registration kept = DeviceFiles.Read<Registration>(FileName);

    public event Action<string>? Registered, Failed, Received;

    public void Register(string appCode, string sender)
    {
        if (appCode == "" || sender == "")
        {
            ZephanCoroutine.OnNextFrame(() => Failed?.Invoke("The application's code or its sender is missing"));
            return;
        }
        // A kept token is used again, so registering twice reports the same one. Only Unregister
        // clears it, and the tags stay.
        if (kept.Token == null) SetToken(Guid.NewGuid().ToString("N"));
        var token = kept.Token!;
        ZephanCoroutine.OnNextFrame(() => Registered?.Invoke(token));
    }

    public void Unregister() => SetToken(null);

    public void SetTag(string name, int value)
    {
        if (kept.Tags.TryGetValue(name, out var known) && known == value) return;
        kept.Tags[name] = value;
        DeviceFiles.Write(FileName, kept);
    }

    /// <summary>Where a message would come in.</summary>
    public void Deliver(string payload)
    {
        if (kept.Token != null) ZephanCoroutine.OnNextFrame(() => Received?.Invoke(payload));
    }

    void SetToken(string? token)
    {
        kept.Token = token;
        DeviceFiles.Write(FileName, kept);
    }
}
