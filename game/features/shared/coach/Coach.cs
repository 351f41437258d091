using Duzoru.Data.User;
using static Duzoru.Config.Job.JobConfig;

namespace Duzoru.Model.Common;

/// <summary>What a row tells of a coach, whichever record she came in. What isn't set isn't shown.</summary>
public sealed record Coach(int UserId, string? Name, int Level)
{
    /// <summary>The coach's appeal card. Without one, the row shows the face of <see cref="MemberId"/>.</summary>
    public int CardMstId { get; init; }

    public int MemberId { get; init; }
    public JobRoleType Role { get; init; }
    public DateTime LastAccess { get; init; }

    /// <summary>The coach's power, or whatever the list is ranked by.</summary>
    public long? Figure { get; init; }

    public string FigureName { get; init; } = "戦闘力";

    /// <summary>A line below: the coach's comment, guild or office. Shown as typed.</summary>
    public string? Note { get; init; }

    public static Coach Of(UserDataRecord user) => new(user.userId, user.name, user.level)
    {
        CardMstId = user.leaderCardMstId,
        MemberId = user.favoriteQiraMember1,
        Role = (JobRoleType)user.currentJobRoleType,
        LastAccess = user.lastAccessTime,
        Figure = user.currentTotalPower,
        Note = user.comment,
    };
}
