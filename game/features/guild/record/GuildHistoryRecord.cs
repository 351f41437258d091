/*
 * Holds one guild's result in one event, which GuildHistoryModel wraps; name and detail may be
 * null.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Guild;

public class GuildHistoryRecord : RecordBase
{
    public int guildDataId { get; set; }
    public string? eventName { get; set; }
    public int eventRank { get; set; }
    public string? eventDetail { get; set; }
    public int guildTitleMstId { get; set; }
}
