/*
 * Keeps one row for each achievementId, so storing an achievement again replaces its earlier
 * progress.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.Achievement;

public class AccomplishRecord : RecordBase
{
    [PrimaryKey] public string? achievementId { get; set; }
    public bool isComplete { get; set; }
    public double progress { get; set; }
}
