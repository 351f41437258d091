/*
 * Turns the history records held by GvgBattleDataManager into log lines that know their player's
 * name. GetAll pairs each record with the guild member of the same userId and has the factory
 * build the model. Nothing is cached here, so each call reads the manager's current lists.
 */
using Duzoru.Data.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Zephan;

namespace Duzoru.Model.GvgBattle;

/// <summary>A line of the running battle's log.</summary>
public sealed class GvgBattleHistoryModel(GvgBattleHistoryRecord history, GvgBattleGuildMemberRecord? member)
{
    public int GvgHistoryId => history.gvgHistoryId;
    public int UserId => history.userId;
    /// <summary>
    /// Without a matching member the name is empty, and the line itself is still listed.
    /// </summary>
    public string UserName => member?.name ?? "";
    public string Message => history.readableText ?? "";
    public DateTime Time => history.actTime;
    public bool IsOwnGuild => history.isOwnGuild == 1;
}

public sealed class GvgBattleHistoryModelFactory : ZephanSingleton<GvgBattleHistoryModelFactory>
{
    public GvgBattleHistoryModel Create(GvgBattleHistoryRecord record, GvgBattleGuildMemberRecord? member) => new(record, member);
}

public sealed class GvgBattleHistoryModelRepository : ZephanSingleton<GvgBattleHistoryModelRepository>
{
    static GvgBattleDataManager Held => GvgBattleDataManager.Instance;

    /// <summary>
    /// Gives null when no line has this id, and the first line if several do.
    /// </summary>
    public GvgBattleHistoryModel? FindByGvgHistoryId(int id) => GetAll().FirstOrDefault(line => line.GvgHistoryId == id);

    /// <summary>
    /// Lazy: models are built and members looked up while the result is enumerated, and again at
    /// each new enumeration. A missing history gives no lines.
    /// </summary>
    public IEnumerable<GvgBattleHistoryModel> GetAll() =>
        (Held.gvgBattleHistory ?? []).Select(line => GvgBattleHistoryModelFactory.Instance.Create(line, Member(line.userId)));

    static GvgBattleGuildMemberRecord? Member(int userId) => Held.gvgBattleGuildMember?.FirstOrDefault(member => member.userId == userId);
}
