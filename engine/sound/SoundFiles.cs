using System.Text;

namespace Engine;

/// <summary>What the files of sounds are called, the same way in the package, on the server and among the downloads.</summary>
public static class SoundFiles
{
    const string Folder = "engine/sound/", SheetEnding = ".acb", MusicEnding = ".awb";

    /// <summary>The volume groups and instruments that all sheets share.</summary>
    public const string Settings = Folder + "login/LumoA_Sound";

    public static string SheetOf(string cueSheetName) => Folder + cueSheetName + SheetEnding;

    /// <summary>The longer pieces of a sheet that is streamed.</summary>
    public static string MusicOf(string cueSheetName) => Folder + cueSheetName + MusicEnding;

    /// <summary>
    /// What such a file holds, made from the sounds as their authors write them. Nothing for a name that they don't know.
    /// </summary>
    public static byte[]? Read(SoundFolder sounds, string path)
    {
        if (path == Settings) return File.ReadAllBytes(sounds.SettingsFile);
        if (!path.StartsWith(Folder, StringComparison.Ordinal)) return null;
        var sheet = sounds.Find(Path.ChangeExtension(path[Folder.Length..], null));
        var text = Path.GetExtension(path) switch
        {
            SheetEnding => sheet?.Text,
            MusicEnding => sheet?.Music,
            _ => null,
        };
        return text == null ? null : Encoding.UTF8.GetBytes(text);
    }
}
