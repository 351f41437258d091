/*
 * Finds the content folder once, and builds from it the ContentFiles that scenes and templates
 * come from. Open makes one picture store and shares it among the picture readers it registers,
 * which turn a name into a sprite, a texture or a picture sheet; another reader does so for
 * sounds. It also hands the sprites and the folder to static places outside this class.
 */
using Engine;
using LumoCommon.Manager.Sound;
using Zephan;

namespace App;

/// <summary>Opens the content folder with all that the game's files may name.</summary>
public static class GameContent
{
    /// <summary>Beside the program, or above it while it runs from where it was built.</summary>
    public static string Folder { get; } = Find();

    public static ContentFiles Open(Action<Problem>? complain = null) => Open(complain, null);

    public static ContentFiles Open(Action<Problem>? complain, KeptPixels? kept)
    {
        var drawings = new PictureStore(Path.Combine(Folder, "pictures"), Log.Error) { Kept = kept };
        var pictures = new Sprites(drawings);
        DefaultContainer.Bind(pictures);
        EngineApplicationVariables.streamingAssetsPath = Folder;
        var cues = new CueNames(new SoundFolder(Path.Combine(Folder, "sounds")));
        complain ??= static problem => Log.Error(problem.ToString());
        var files = new ContentFiles(Folder, typeof(ZephanCoroutine).Assembly) { Complain = complain };
        files.Values.Add(pictures.Read);
        files.Values.Add(name => pictures.Read(name).Texture);
        files.Values.Add(name => cues.Read(name) is var (sheet, cue) ? new SoundPlayData(sheet, cue) : null);
        files.Values.Add(name => new PictureSheet(drawings.Shape(name), drawings.Cells(name)));
        return files;
    }

    static string Find()
    {
        // Climbs to the root and takes the nearest: from /a/bin/x it looks for content/pictures in
        // /a/bin/x, then /a/bin, then /a.
        for (var folder = AppContext.BaseDirectory; folder != null; folder = Path.GetDirectoryName(folder))
            if (Directory.Exists(Path.Combine(folder, "content", "pictures"))) return Path.Combine(folder, "content");
        throw new DirectoryNotFoundException($"The content folder is missing beside {AppContext.BaseDirectory}");
    }
}
