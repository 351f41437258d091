/*
 * Finds guild members in the data manager's current records and wraps them in models. Every search
 * goes through First or All, which filter the raw records and leave the building of models to the
 * factory. Nothing is cached: each search makes new models, but they stand on the same records, so
 * changes made through one show in the others.
 */
using Duzoru.Data.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Zephan;

namespace Duzoru.Model.GvgBattle;

public sealed class GvgBattleGuildMemberModelRepository : ZephanSingleton<GvgBattleGuildMemberModelRepository>
{
    /// <summary>
    /// Before a battle is held there are no records, and searches find nothing instead of failing.
    /// </summary>
    static IEnumerable<GvgBattleGuildMemberRecord> Records => GvgBattleDataManager.Instance.gvgBattleGuildMember ?? [];

    public GvgBattleGuildMemberModel? FindByUserId(int userId) => First(member => member.userId == userId);

    /// <summary>
    /// Null when the player isn't known or isn't among the members of this battle.
    /// </summary>
    public GvgBattleGuildMemberModel? FindOwn() => GvgBattleDataManager.Instance.user is { } player ? FindByUserId(player.userId) : null;

    [Spare]
    public GvgBattleGuildMemberModel? FindByMemberRank(int rank, int guildDataId) =>
        First(member => member.memberRank == rank && member.guildDataId == guildDataId);

    /// <summary>That row of both guilds.</summary>
    [Spare]
    public IEnumerable<GvgBattleGuildMemberModel> FindBySequence(PartySequenceType type) =>
        All(member => member.partySequence == (int)type);

    /// <summary>
    /// Evaluated as it is walked through, so walking the result twice filters again and builds new
    /// models.
    /// </summary>
    public IEnumerable<GvgBattleGuildMemberModel> FindByGuildDataId(int guildDataId) => All(member => member.guildDataId == guildDataId);

    public IEnumerable<GvgBattleGuildMemberModel> AliveFrontMemberByGuildDataId(int guildDataId) =>
        FindByGuildDataId(guildDataId).Where(member => member.IsFront() && !member.IsDie);

    public int CountAliveFrontMemberByGuildDataId(int guildDataId) => AliveFrontMemberByGuildDataId(guildDataId).Count();

    static GvgBattleGuildMemberModel? First(Func<GvgBattleGuildMemberRecord, bool> fits) =>
        GvgBattleGuildMemberModelFactory.Instance.Create(Records.FirstOrDefault(fits));

    /// <summary>
    /// Create gives null for a member whose guild has no record; OfType drops those, so callers get
    /// no nulls.
    /// </summary>
    static IEnumerable<GvgBattleGuildMemberModel> All(Func<GvgBattleGuildMemberRecord, bool> fits) =>
        Records.Where(fits).Select(GvgBattleGuildMemberModelFactory.Instance.Create).OfType<GvgBattleGuildMemberModel>();
}

public sealed class GvgBattleGuildMemberModelFactory : ZephanSingleton<GvgBattleGuildMemberModelFactory>
{
    /// <summary>
    /// A model needs both records. If the player isn't known her id is taken as 0, so IsOwn is
    /// false for a member with any other id.
    /// </summary>
    public GvgBattleGuildMemberModel? Create(GvgBattleGuildMemberRecord? member) =>
        member != null && GvgBattleGuildModelRepository.Record(member.guildDataId) is { } guild
            ? new(member, guild, GvgBattleDataManager.Instance.user?.userId ?? 0)
            : null;
}
