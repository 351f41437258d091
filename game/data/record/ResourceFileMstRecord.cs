using LumoCommon.Core.Local;
using SQLite;

namespace LumoCommon.Data.Mst;

// A loose file on the server, such as a cue sheet: its path on both sides, and the MD5 that tells whether ours is current.
public class ResourceFileMstRecord : RecordBase
{
    [PrimaryKey] public int resourceFileMstId { get; set; }
    public string? resourceName { get; set; }
    public string? androidHash { get; set; }
    public string? iosHash { get; set; }
    public int type { get; set; } // 0 before login, 1 at login, 2 with its card
}
