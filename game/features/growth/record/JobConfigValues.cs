/*
 * Holds the job level settings apart from the state of the job badge.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Job;

public class JobConfigValue : StoredValueBase
{
    public int maxJobLevel { get; set; }
    /// <summary>
    /// Null until filled, so check before indexing.
    /// </summary>
    public int[]? jobLevelExp { get; set; }
}

public class JobBadgeConfigValue : ExcludeDeleteStoredValueBase
{
    public int currentJobLastLevel { get; set; }
    public bool isShowJobLevelMaxBalloon { get; set; }
}
