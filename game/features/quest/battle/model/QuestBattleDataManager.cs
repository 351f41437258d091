using Duzoru.Data.QuestBattle;
using Duzoru.Model.User;
using Engine;
using Zephan;

namespace Duzoru.Model.QuestBattle;

/// <summary>
/// The snapshot of the running battle, in the server's own records. Answers replace them and pushes change them in place; models are
/// views of them, so a model that is kept across a new snapshot goes on showing the old one.
/// </summary>
public sealed class QuestBattleDataManager : ZephanSingleton<QuestBattleDataManager>
{
    int ownUserId;

    public IEnumerable<QuestBattleCardRecord>? QuestBattleCard { get; set; }

    /// <summary>Coaches and shadows alike.</summary>
    public List<QuestBattleMemberRecord> QuestBattleGuildMember { get; set; } = [];

    /// <summary>The combo of each side.</summary>
    public IEnumerable<QuestBattleGuildRecord>? QuestBattleGuild { get; set; }

    public List<QuestBattleSharedFromUserRecord> QuestBattleSharedFromUser { get; set; } = [];
    public IEnumerable<QuestBattleEnemyRewardRecord> QuestBattleEnemyReward { get; set; } = [];
    public IEnumerable<QuestBattleAutoWordRecord> QuestBattleAutoWord { get; set; } = [];
    public IEnumerable<QuestBattleBoostItemData> QuestBattleBoostItem { get; set; } = [];
    public QuestBattleGeneralValue? QuestBattleGeneral { get; set; }
    public QuestBattleValue? QuestBattle { get; set; }
    public QuestBattleRoomValue? QuestBattleRoom { get; set; }
    public QuestBattleSituationTeamBurstValue QuestBattleTeamBurst { get; set; } = new();

    /// <summary>Whom the player aims at. It outlives every answer: her record tells only whom her last act was for.</summary>
    internal (int Own, int Enemy) Aim { get; set; }

    /// <summary>
    /// Read from the store once for each snapshot: it is asked for in every frame, and the next battle may be another player's.
    /// </summary>
    public int OwnUserId
    {
        get => ownUserId != 0 ? ownUserId : ownUserId = UserModelRepository.Instance.GetOwn()?.UserId ?? 0;
        set => ownUserId = value;
    }

    /// <summary>The room stays: only the start of a battle tells it.</summary>
    public void Clear()
    {
        QuestBattleCard = null;
        QuestBattleGuild = null;
        QuestBattleGeneral = null;
        QuestBattle = null;
        QuestBattleGuildMember.Clear();
        QuestBattleSharedFromUser.Clear();
        QuestBattleEnemyReward = [];
        QuestBattleAutoWord = [];
        QuestBattleBoostItem = [];
        QuestBattleTeamBurst = new();
        ownUserId = 0;
    }

    /// <summary>Takes over what a schedule push tells. It adds nobody: newcomers are fetched by the battle's states.</summary>
    public void LoadSituation(QuestBattleSituationHistoryInfluenceData situation)
    {
        QuestBattle?.LoadSituation(situation.questData);
        QuestBattleGeneral?.LoadSituation(situation.general);
        foreach (var member in situation.member == null ? [] : QuestBattleGuildMember)
        {
            if (Array.Find(situation.member!, told => told?.userId == member.userId) is { } told) member.LoadSituation(told);
            else if (!member.isRetire && !HasSuccessor(member, situation.member!)) Log.Warning("situation guildmember data was wrong");
        }
        foreach (var side in situation.guild == null ? [] : QuestBattleGuild ?? [])
        {
            if (Array.Find(situation.guild!, told => told?.guildDataId == side.guildDataId) is { } told) side.LoadSituation(told);
            else Log.Warning("situation guild data was wrong");
        }
        QuestBattleTeamBurst.LoadSituation(situation.teamBurst);
    }

    /// <summary>
    /// The shadows of the next wave, and a fellow who takes a helper's place, are in the pushes before they have been fetched. Whom they
    /// replace is rightly missing then.
    /// </summary>
    bool HasSuccessor(QuestBattleMemberRecord missing, QuestBattleSituationGuildMemberData[] pushed) => Array.Exists(pushed, told =>
        told?.guildDataId == missing.guildDataId && !QuestBattleGuildMember.Exists(known => known.userId == told.userId));

    /// <summary>Notes whom a coach aims at.</summary>
    public void ShareTarget(QuestBattleSharedFromUserRecord user)
    {
        if (QuestBattleSharedFromUser.Find(known => known.userId == user.userId) is { } known) known.Load(user);
        else QuestBattleSharedFromUser.Add(user);
    }
}
