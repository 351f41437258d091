using System.ComponentModel;
using System.Diagnostics;
using System.Security.Cryptography;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>The machine behind a native window.</summary>
/// <param name="folder">Where the player's data lie; made when it's missing.</param>
public sealed unsafe class SdlDevice(GameWindow window, string folder) : IDevice
{
    bool keepAwake;

    public string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    public string Machine { get; } = ReadMachine();

    public string DataFolder { get; } = Directory.CreateDirectory(folder).FullName;
    public string CacheFolder { get; } = Directory.CreateDirectory(Path.Combine(folder, "cache")).FullName;

    public bool KeepAwake
    {
        get => keepAwake;
        set
        {
            keepAwake = value;
            if (value) SDL_DisableScreenSaver();
            else SDL_EnableScreenSaver();
        }
    }

    /// <summary>The system's own number is nobody else's business: only a print of it leaves this.</summary>
    static string ReadMachine()
    {
        const string number = "/etc/machine-id";
        try { return File.Exists(number) ? Convert.ToHexString(SHA256.HashData(File.ReadAllBytes(number)).AsSpan(0, 8)) : ""; }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException) { return ""; }
    }

    bool HasFocus => SDL_GetWindowFlags(window.Handle).HasFlag(SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS);

    public void OpenLink(string address)
    {
        // a text from a server must not start a program
        if (!Uri.TryCreate(address, UriKind.Absolute, out var link) || link.Scheme is not ("http" or "https" or "mailto"))
            Log.Warning($"Not a link to open: {address}");
        else if (!SDL_OpenURL(link.AbsoluteUri))
            Log.Warning($"{address} can't be opened: {SDL_GetError()}");
    }

    /// <summary>A desktop has nothing that shakes: the window asks for a look instead, unless the player is in it.</summary>
    public void Vibrate()
    {
        if (!HasFocus) SDL_FlashWindow(window.Handle, SDL_FlashOperation.SDL_FLASH_UNTIL_FOCUSED);
    }

    public void Quit() => window.Close();

    public void Notify(string title, string body)
    {
        if (HasFocus) return;
        try
        {
            Process.Start("notify-send", ["--", title, body]).Dispose();
        }
        catch (Win32Exception)
        {
            // this desktop has no notifications of its own
            Vibrate();
        }
    }

    public void StartTyping(Rect caret)
    {
        var place = window.Box.ToWindow(caret);
        var area =
            new SDL_Rect { x = (int)place.X, y = (int)place.Y, w = (int)MathF.Max(1, place.Width), h = (int)MathF.Max(1, place.Height) };
        SDL_SetTextInputArea(window.Handle, &area, 0);
        if (!SDL_TextInputActive(window.Handle)) SDL_StartTextInput(window.Handle);
    }

    public void StopTyping() => SDL_StopTextInput(window.Handle);
}
