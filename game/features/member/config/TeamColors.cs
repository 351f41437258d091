using Duzoru.Model.QiraMember;
using Engine;

namespace Duzoru.Config.Member;

/// <summary>The colours that run through a team's costumes and pages.</summary>
public static class TeamColors
{
    static readonly Color None = Color.Parse("#8a7796");
    static readonly Color[] ofTeams = [.. new[] { "#e5484d", "#2f9e6e", "#c9a227", "#f2762e", "#3d8bd4" }.Select(Color.Parse)];

    /// <summary>Of the member's first team, where she has two. Graduates have left theirs.</summary>
    public static Color Of(QiraMemberMstModel member) =>
        !member.IsDeleted && Enum.IsDefined(member.TeamId) ? ofTeams[(int)member.TeamId % 10 - 1] : None;
}
