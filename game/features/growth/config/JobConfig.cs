namespace Duzoru.Config.Job;

public static partial class JobConfig
{
    /// <summary>What a job is good at.</summary>
    public enum JobRoleType { None = 0, Attack = 1, Recovery = 2, Support = 3 }
}
