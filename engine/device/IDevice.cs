namespace Engine;

/// <summary>What the game asks of the machine it runs on.</summary>
public interface IDevice
{
    string Clipboard { get; set; }

    /// <summary>Tells this machine from others. Empty where nothing does.</summary>
    string Machine { get; }

    /// <summary>Where the game keeps what must stay, and what may be thrown away.</summary>
    string DataFolder { get; }
    string CacheFolder { get; }

    bool KeepAwake { get; set; }

    void OpenLink(string address);
    void Vibrate();
    void Quit();

    /// <summary>Reaches a player who is busy with another window; does nothing while she looks at the game.</summary>
    void Notify(string title, string body);

    /// <summary>Text is typed from now on; the input method shows its candidates at the caret.</summary>
    /// <param name="caret">In pixels of the told screen, y upwards.</param>
    void StartTyping(Rect caret);
    void StopTyping();
}
