namespace Zephan.Http;

/// <summary>Brings a file to a place on this machine, from here or from a server. It's whole at that place, or not there.</summary>
public sealed class FileDownloader(IUrl srcUrl, string destPath, Dictionary<string, string>? headers = null)
{
    public BasicOperation Start()
    {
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
