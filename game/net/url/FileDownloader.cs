/*
 * Fetches a file by copying or downloading it, depending on the source. Start picks the operation,
 * queues it and returns it unfinished, so the caller follows it through its status. Both
 * operations do their work across repeated update calls and end with either a succeeded status or
 * an Error.
 */
using Engine;

namespace Zephan.Http;

/// <summary>Brings a file to a place on this machine, from here or from a server. It's whole at that place, or not there.</summary>
public sealed class FileDownloader(IUrl srcUrl, string destPath, Dictionary<string, string>? headers = null)
{
    public BasicOperation Start()
    {
        // The type alone doesn't settle it: UniversalUrl is an ILocalUrl even when it holds a web
        // address. Copies and downloads go to different schedulers.
        if (srcUrl is ILocalUrl local && srcUrl.IsLocalPath)
        {
            var copy = new FileCopyOperation(local.LocalPath, destPath);
            DefaultOperationScheduler.Enqueue(copy);
            return copy;
        }
        var download = new FileDownloadOperation(srcUrl, destPath, headers);
        ConnectionOperationScheduler.Enqueue(download);
        return download;
    }
}

public sealed class FileCopyOperation(string srcPath, string destPath) : BasicOperation
{
    bool started;

    /// <summary>A file that is there already is not replaced.</summary>
    protected override void update()
    {
        if (started) return;
        // Set before the work is handed over, because update can come round again while the copy
        // still runs.
        started = true;
        World.Current.Outside.Run($"copying {srcPath}", () =>
        {
            try
            {
                if (Path.GetDirectoryName(destPath) is { Length: > 0 } folder) Directory.CreateDirectory(folder);
                // Throws if the target exists, so that case ends as an Error and the old file
                // stays.
                File.Copy(srcPath, destPath);
                resultStatus = OperationResultStatus.Succeeded;
            }
            catch (Exception exception) { Error = exception; }
        });
    }
}

public class FileDownloadOperation(IUrl srcUrl, string destPath, Dictionary<string, string>? headers) : BasicOperation
{
    /// <summary>
    /// Fixed when the operation is made, not when the transfer starts; waiting in the queue doesn't
    /// count against it.
    /// </summary>
    readonly float timeout = DefaultContainer.Resolve<IConnectionConfig>().GetRequestTimeout();
    HttpTransfer? request;
    /// <summary>
    /// Time of the last rise in progress, or of the start; the timeout is measured from here.
    /// </summary>
    double lastMove;

    public float Progress { get; private set; }

    protected override void update()
    {
        var now = World.Current.Now;
        if (request == null) (request, lastMove) = (HttpTransfer.Download(srcUrl.AbsoluteUrl, headers ?? [], destPath), now);
        if (request.Progress > Progress) (Progress, lastMove) = (request.Progress, now);
        // A slow transfer survives as long as it moves: with a timeout of 10, a rise at 8 puts the
        // limit off to 18.
        var isStuck = !request.IsDone && now - lastMove >= timeout;
        if (!request.IsDone && !isStuck) return;

        if (isStuck) Error = new ZephanHttpException(ZephanHttpException.Reason.Timeout, "Request timeout", request);
        // an error page is not the file
        else if (request.Error != null) Error = new ZephanHttpException(ZephanHttpException.Reason.Unknown, request);
        else resultStatus = OperationResultStatus.Succeeded;
        // Comes last, because the exceptions above are built from the request.
        request.Dispose();
    }

    protected override bool cancel()
    {
        // Null if cancelled before the first update, when there is no transfer to dispose of.
        request?.Dispose();
        return true;
    }
}
