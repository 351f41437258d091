/*
 * Looks up battle members in the list that QuestBattleDataManager holds and wraps the rows it
 * finds as models. The finders differ in their test on a record; First and All add the test for
 * the side and pass the hits to the factory. The factory joins a member on the Rhs side to her
 * chests and enemy master row. The repository keeps no list of its own, so each search sees the
 * manager's list as it is then.
 */
using System.Diagnostics.CodeAnalysis;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.Mst;
using Duzoru.Data.QuestBattle;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.QuestBattle;

public sealed class QuestBattleMemberModelRepository : ZephanSingleton<QuestBattleMemberModelRepository>
{
    static List<QuestBattleMemberRecord> Records => QuestBattleDataManager.Instance.QuestBattleGuildMember;

    public QuestBattleMemberModel? FindByUserIdAndSide(int userId, SideType side) => First(side, record => record.userId == userId);

    /// <summary>
    /// The rank comes before the side in the parameters. Retired members stay in the list and can
    /// still be found by user id, but not by rank.
    /// </summary>
    public QuestBattleMemberModel? FindBySideAndMemberRank(int memberRank, SideType side) =>
        First(side, record => record.memberRank == memberRank && !record.isRetire);

    public QuestBattleMemberModel? FindOwn() => FindByUserIdAndSide(QuestBattleDataManager.Instance.OwnUserId, SideType.Lhs);

    /// <summary>
    /// Retired and dead members are included.
    /// </summary>
    public List<QuestBattleMemberModel> FindBySide(SideType side) => All(side, _ => true);

    /// <summary>
    /// Unlike <see cref="QuestBattleMemberModel.IsDead"/>, this counts any form but the last as alive, also where there are none.
    /// </summary>
    public List<QuestBattleMemberModel> FindBySideIsAlive(SideType side) =>
        All(side, record => record.hp > 0 || record.modeType != record.maxModeChangeNum);

    /// <summary>Adds a member to the snapshot, or brings her record up to date if she has been there before.</summary>
    public void Regist(QuestBattleMemberModel newModel)
    {
        // A known record is updated in place, so the list keeps the same object for her.
        if (Records.Find(record => record.userId == newModel.UserId) is { } known) known.LoadSameMember(newModel.Record);
        else Records.Add(newModel.Record);
    }

    /// <summary>
    /// Find gives null when nothing fits, and Create passes that null on to the caller.
    /// </summary>
    static QuestBattleMemberModel? First(SideType side, Func<QuestBattleMemberRecord, bool> fits) =>
        QuestBattleMemberModelFactory.Instance.Create(Records.Find(record => record.guildDataId == (int)side && fits(record)));

    static List<QuestBattleMemberModel> All(SideType side, Func<QuestBattleMemberRecord, bool> fits) =>
        [.. Records.Where(record =>
            record.guildDataId == (int)side && fits(record)).Select(record => QuestBattleMemberModelFactory.Instance.Create(record))];
}

public sealed class QuestBattleMemberModelFactory : ZephanSingleton<QuestBattleMemberModelFactory>
{
    readonly RowIndex<QuestEnemyMstRecord> enemies = new(row => row.questEnemyMstId);

    [return: NotNullIfNotNull(nameof(member))]
    public QuestBattleMemberModel? Create(QuestBattleMemberRecord? member)
    {
        if (member == null) return null;
        var snapshot = QuestBattleDataManager.Instance;
        // Members on other sides get no chests and no enemy row.
        if (member.guildDataId != (int)SideType.Rhs) return new QuestBattleMemberModel(member, [], snapshot.QuestBattleBoostItem, null);
        // An enemy's userId is the enemyDataId that its chests carry.
        var chests = snapshot.QuestBattleEnemyReward.Where(chest => chest.enemyDataId == member.userId);
        return new QuestBattleMemberModel(member, chests, snapshot.QuestBattleBoostItem, enemies.Find(member.questEnemyMstId));
    }
}
