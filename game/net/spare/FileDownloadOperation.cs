/*
 * Downloads a file as an operation that is moved on by repeated update calls: the first starts the
 * transfer, later ones watch its progress, and the last sets a status or an Error and disposes of
 * it.
 */
using Engine;

namespace Zephan.Http;

public class FileDownloadOperation(IUrl srcUrl, string destPath, Dictionary<string, string>? headers) : BasicOperation
{
    readonly float timeout = DefaultContainer.Resolve<IConnectionConfig>().GetRequestTimeout();
    HttpTransfer? request;
    double lastMove;

    public float Progress { get; private set; }

    protected override void update()
    {
        var now = World.Current.Now;
        if (request == null)
        {
            request = HttpTransfer.Download(srcUrl.AbsoluteUrl, headers ?? [], destPath, buffer: getDownloadBuffer());
            lastMove = now;
        }
        // Only a rise in progress renews the time limit, so a long download may exceed it in
        // total. With a timeout of 30 and the last rise at 100, it counts as stuck from 130.
        if (request.Progress > Progress) (Progress, lastMove) = (request.Progress, now);
        var isStuck = !request.IsDone && now - lastMove >= timeout;
        if (!request.IsDone && !isStuck) return;

        if (isStuck) Error = new ZephanHttpException(ZephanHttpException.Reason.Timeout, "Request timeout", request);
        // an error page is not the file
        else if (request.Error != null) Error = new ZephanHttpException(ZephanHttpException.Reason.Unknown, request);
        else resultStatus = OperationResultStatus.Succeeded;
        request.Dispose();
    }

    /// <summary>
    /// Called once per operation, as the transfer starts; an override can supply a buffer of its
    /// own.
    /// </summary>
    protected virtual byte[] getDownloadBuffer() => new byte[DefaultContainer.Resolve<IConnectionConfig>().GetDownloaderBufferSize()];

    protected override bool cancel()
    {
        request?.Dispose();
        return true;
    }
}
