/*
 * Copies a local file outside the main thread and reports the end through the status or Error.
 */
using Engine;

namespace Zephan.Http;

public sealed class FileCopyOperation(string srcPath, string destPath) : BasicOperation
{
    bool started;

    /// <summary>A file that is there already is not replaced.</summary>
    protected override void update()
    {
        // The copy outlasts this call, so the flag keeps a later update from starting a second
        // one.
        if (started) return;
        started = true;
        World.Current.Outside.Run($"copying {srcPath}", () =>
        {
            try
            {
                if (Path.GetDirectoryName(destPath) is { Length: > 0 } folder) Directory.CreateDirectory(folder);
                File.Copy(srcPath, destPath);
                resultStatus = OperationResultStatus.Succeeded;
            }
            catch (Exception exception) { Error = exception; }
        });
    }
}
