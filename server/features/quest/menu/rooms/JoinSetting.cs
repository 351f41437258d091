using Duzoru.Config.QuestMenu;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;

namespace Server.Quest;

sealed class ChosenHelpers
{
    public JoinStatusType Status { get; set; } = JoinStatusType.Enable;
    public int[] Ids { get; set; } = [];
}

/// Who may come to help in the caller's own quests.
sealed class JoinSetting(Call call)
{
    readonly ChosenHelpers kept = call.Player.Get<ChosenHelpers>();
    readonly Company company = new(call);

    public JoinStatusType Status => kept.Status;

    /// In the order in which the player chose them, without those who are no candidates any more.
    public IEnumerable<Coach> Chosen => kept.Ids.Join(company.Candidates, id => id, coach => coach.Id, (_, coach) => coach);

    /// The fellows whom the setting lets in.
    public IEnumerable<Coach> Admitted => kept.Status switch
    {
        JoinStatusType.OnlyGuildFriend => company.Followed.UnionBy(company.GuildMates, coach => coach.Id),
        JoinStatusType.OnlyGuild => company.GuildMates,
        JoinStatusType.OnlyFriend => company.Followed,
        JoinStatusType.OnlyChoiceFriend => Chosen.Where(coach => coach.Fellow != null),
        _ => call.Fellows.Where(coach => !company.IsBlocked(coach.Id)),
    };

    public void Set(int status, int[] ids)
    {
        kept.Status = (JoinStatusType)Require.Within(status, (int)JoinStatusType.Enable, (int)JoinStatusType.OnlyChoiceFriend);
        kept.Ids = kept.Status != JoinStatusType.OnlyChoiceFriend ? []
            : Require.Different(ids.Where(id => id != 0), 1, QuestMenuConfig.JoinCoachMax, "コーチを1人から4人まで選んでください");
        Require.That(Chosen.Count() == kept.Ids.Length, "選べないコーチが含まれています");
    }
}
