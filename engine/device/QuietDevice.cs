namespace Engine;

/// <summary>A device without a screen or a keyboard, for tests and for runs without a window. It remembers what was asked of it.</summary>
public class QuietDevice(string folder) : IDevice
{
    public string Clipboard { get; set; } = "";
    public string Machine => "quiet";
    public string DataFolder { get; } = folder;
    public string CacheFolder { get; } = Path.Combine(folder, "cache");
    public bool KeepAwake { get; set; }

    public List<string> OpenedLinks { get; } = [];
    public bool HasQuit { get; private set; }
    public Rect? TypingAt { get; private set; }

    public void OpenLink(string address) => OpenedLinks.Add(address);
    public void Vibrate() { }
    public void Notify(string title, string body) { }
    public void Quit() => HasQuit = true;
    public void StartTyping(Rect caret) => TypingAt = caret;
    public void StopTyping() => TypingAt = null;
}
