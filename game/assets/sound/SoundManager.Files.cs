/*
 * Brings the packaged sound files to their local place and adds cue sheets to World.Sounds or
 * removes them. Init first runs ExtractSoundDatasets and then UseSettings, before anything may
 * play. Later, sheets are loaded by name, with paths that ResourceFileManager gives. Missing
 * sheets and failed reads or writes are logged and not thrown.
 */
using System.Collections;
using Engine;
using LumoCommon.Config;
using LumoCommon.Manager.ResourceFile;
using Zephan;

namespace LumoCommon.Manager.Sound;

// Sheets lie among the downloaded files. Those that must sound before any download come with the package.
public sealed partial class SoundManager
{
    /// <param name="isStreamingFiles">The sheet has longer pieces in a file of their own.</param>
    public void LoadCueSheet(string cueSheetName, bool isStreamingFiles)
    {
        if (!IsAcbFileExist(cueSheetName)) Log.Error($"The sounds of {cueSheetName} aren't on this machine");
        else
        {
            // A path to the second file is handed on for streaming sheets alone; for others it is
            // null.
            var music = isStreamingFiles ? GetCueSheetAwbFilePath(cueSheetName) : null;
            World.Sounds.AddSheet(cueSheetName, GetCueSheetAcbFilePath(cueSheetName), music);
        }
    }

    public string GetCueSheetAcbFilePath(string cueSheetName) => PathOf(SoundFiles.SheetOf(cueSheetName));
    public string GetCueSheetAwbFilePath(string cueSheetName) => PathOf(SoundFiles.MusicOf(cueSheetName));

    /// <summary>
    /// Doesn't touch workList: sources that play from the sheet are not stopped here.
    /// </summary>
    public void UnloadCueSheet(string cueSheetName) => World.Sounds.RemoveSheet(cueSheetName);

    public IEnumerable<string> GetCueSheetNames() => World.Sounds.Sheets.Select(static sheet => sheet.Name);

    public bool IsAcbFileExist(string cueSheetName) => ResourceFileManager.Instance.IsExist(SoundFiles.SheetOf(cueSheetName));
    public bool IsAwbFileExist(string cueSheetName) => ResourceFileManager.Instance.IsExist(SoundFiles.MusicOf(cueSheetName));

    static string PathOf(string file) => ResourceFileManager.Instance.GetLocalPath(file);

    /// <summary>
    /// Runs while isInit is still false, so Play refuses every sound until the files are in place.
    /// </summary>
    IEnumerator ExtractSoundDatasets()
    {
        var package = new SoundFolder($"{EngineApplicationVariables.streamingAssetsPath}/sounds");
        var files = DefaultContainer.Resolve<IResourceFileConfig>().soundFiles;
        // a download may be newer than the package; a damaged file would keep the game silent until its next start
        var downloaded = ResourceFileMstModelRepository.Instance.GetByResourceNames([.. files])
            .Where(static row => !ResourceFileManager.Instance.IsRequireDownload(row)).Select(static row => row.ResourceFileName).ToList();
        // A file is left alone if it exists and its row in the repository needs no download. One
        // without a row is written again from the package each time this runs.
        foreach (var file in files)
        {
            var output = PathOf(file);
            if (File.Exists(output) && downloaded.Contains(file)) continue;
            // Waits for one file before it begins the next.
            yield return Wait.For(World.Outside.Run(file, () => SaveSoundDatasets(package, file, output)));
        }
    }

    /// <summary>Writes only what could be read whole.</summary>
    static void SaveSoundDatasets(SoundFolder package, string file, string output)
    {
        // An unreadable package file or a refused write is logged here, so the loop in
        // ExtractSoundDatasets goes on to the next file. Other exceptions pass through.
        try
        {
            if (SoundFiles.Read(package, file) is { } content) WholeFile.Write(output, content);
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{file}: {problem.Message}");
        }
        if (File.Exists(output)) Log.Debug($"File successfully saved at: {output}");
        else Log.Error($"Failure!! - File does not exist at: {output}");
    }

    /// <summary>
    /// A failure to read the settings ends in the log, so Init still finishes and IsReady becomes
    /// true.
    /// </summary>
    void UseSettings(string file)
    {
        try { World.Sounds.Use(SoundSettings.Read(file)); }
        catch (Exception problem)
            when (problem is IOException or SoundTextException)
        { Log.Error($"The game stays silent: {problem.Message}"); }
    }
}
