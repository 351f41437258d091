/*
 * Groups the job roles with two separate sets of their parameters, one for quests and one for gvg.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Job;

public class JobRoleConfigValue : StoredValueBase
{
    /// <summary>
    /// Each of the three arrays may be null on its own.
    /// </summary>
    public JobRoleRecord[]? jobRole { get; set; }
    public JobRoleParameterRecord[]? questParameter { get; set; }
    public JobRoleParameterRecord[]? gvgParameter { get; set; }
}

public class JobRoleRecord
{
    public int roleType { get; set; }
    public string? type { get; set; }
    public string? roleName { get; set; }
    public string? description { get; set; }
}

/// <summary>
/// Its roleType is the value to match with that of a JobRoleRecord.
/// </summary>
public class JobRoleParameterRecord
{
    public int roleType { get; set; }
    public int attack { get; set; }
    public int recovery { get; set; }
    public int buff { get; set; }
}
