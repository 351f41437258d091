/*
 * Turns the exceptions that the log announces into files, and on the next start turns those files
 * into JSON reports. Create adds one lasting component, which first takes stock of the files left
 * waiting and only then subscribes to Log.Thrown. From there OnThrown writes through
 * WriteLogToDisk, which stops at a limit, while the coroutine Upload converts the waiting files
 * and trims the old reports.
 */
using System.Collections;
using Engine;
using LumoCommon.Core.Common;
using Zephan.Login;
using Zephan.NativeInterfaces;
using Zephan.Services;

namespace Zephan.CrashReport;

/// <summary>Keeps the exceptions of hooks, tasks and handlers as files. The next start files them as reports, on this machine.</summary>
public sealed class ZephanCrashReporter : Component
{
    public const string Reports = "reports";

    const string ObjectName = "CrashReporter";
    const int ReportsKept = 50;

    CrashFiles files = null!;
    ICrashReportConfig? config;

    /// <summary>
    /// The ref lets Create assign straight into the slot that RunningGame keeps.
    /// </summary>
    static ref ZephanCrashReporter? instance => ref RunningGame.Keeps<ZephanCrashReporter?>();

    public static void Create()
    {
        // While the component lives a second call does nothing, so the login handler below isn't
        // added twice.
        if (instance.IsAlive()) return;
        var reporter = instance = World.Current.Lasting.Add(ObjectName).Add<ZephanCrashReporter>();
        reporter.StartZephanCrashReport();
        LoginAPI.OnLoggedIn += () => reporter.config?.SetUserId(DraxwellIdentifierManager.UUID ?? "");
    }

    /// <summary>For crashes outside the game's own code, whose reports are made without it.</summary>
    public static void SetNativePluginUserId(string userId) => DeviceFiles.Write("crash-user.json", userId);

    public void StartZephanCrashReport()
    {
        config = DefaultContainer.Instance.Find<ICrashReportConfig>();
        DontDestroyWrapper.DontDestroyOnLoad(Node);
        files = new CrashFiles(World.Device.DataFolder);
        DeviceFiles.Try(() => Directory.CreateDirectory(files.Folder));
        if (files.Waiting is { Length: > 0 } waiting) Run(Upload(waiting));
        Log.Thrown += OnThrown;
    }

    public void WriteExceptionLog(string logString, string stackTrace) => WriteLogToDisk(logString, stackTrace);

    public void WriteLogToDisk(string logString, string stackTrace)
    {
        // Counts the files at each call: with the default limit of 20, a new exception is dropped
        // while 20 files wait, until Upload has made room.
        if (files.Waiting.Length < (config ?? new CrashReportConfigDefault()).GetMaxLogCount()) files.Write(logString, stackTrace);
    }

    public Dictionary<string, string> CreateForm(string log)
    {
        var form = new Dictionary<string, string> { ["package"] = EngineApplicationVariables.bundleIdentifier, ["log"] = log };
        if (config != null)
        {
            form["appId"] = config.GetAppId();
            form["userID"] = config.GetUserId();
            form["contact"] = "ManagedException";
        }
        return form;
    }

    protected override void OnDestroyed() => Log.Thrown -= OnThrown;

    /// <summary>
    /// An exception that was never thrown has no stack trace; the empty text makes CrashFiles name
    /// the file after the message.
    /// </summary>
    void OnThrown(string where, Exception exception) =>
        WriteExceptionLog($"{where}: {exception.GetType().Name}: {exception.Message}", exception.StackTrace ?? "");

    IEnumerator Upload(string[] logs)
    {
        foreach (var log in logs)
        {
            yield return null;
            DeviceFiles.Try(() =>
            {
                // The report comes before the deletion: if writing it throws, the log stays and is
                // taken up again at the next start.
                DeviceFiles.Write($"{Reports}/{System.IO.Path.GetFileNameWithoutExtension(log)}.json", CreateForm(File.ReadAllText(log)));
                File.Delete(log);
            });
        }
        DeviceFiles.Try(static () =>
        {
            // Sorted by last write, so that Skip passes over the 50 newest: of 53 reports the
            // three oldest go.
            var newestFirst = new DirectoryInfo(DeviceFiles.PathOf(Reports)).GetFiles()
                .Where(static file => CrashFiles.IsOwn(file.Name))
                .OrderByDescending(static file => file.LastWriteTimeUtc);
            foreach (var old in newestFirst.Skip(ReportsKept)) old.Delete();
        });
    }
}
