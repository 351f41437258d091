using System.Text;

namespace Server.Download;

static class VersionFile
{
    /// Names the version that a store is reviewing, which would then be sent to another server. None is.
    [Answers("/web-resource/version/*")]
    static Document Reviewed() => new("application/json", Encoding.UTF8.GetBytes(
        WireText.Write(new { version = "0.0", reviewValidDateFrom = "2000-01-01", reviewValidDateTo = "2000-01-01" })));
}
