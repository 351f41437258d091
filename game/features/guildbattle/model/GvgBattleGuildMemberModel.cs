/*
 * Reads and changes one guild member through her held record and that of her guild. Since nothing
 * is copied, a change made here is seen by other models over the same record. Affect is the way in
 * for effects that arrive ahead of a tick: it finds the receiver, picks the case by the action
 * flag, and goes through AttackMember, RecoveryMember or AttackSiege, which keep HP within its
 * limits. The member's chosen target is the exception, held in the data manager's shared list.
 */
using Duzoru.Config.GvgBattle;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.GvgBattle;
using Duzoru.Manager.GvgBattle;

namespace Duzoru.Model.GvgBattle;

/// <summary>A member of either guild. What is changed here is changed in the held record, until the next tick tells the truth.</summary>
public sealed class GvgBattleGuildMemberModel(GvgBattleGuildMemberRecord member, GvgBattleGuildRecord guild, int ownUserId)
{
    public const int SiegeAttackSp = 10, RecoveryMemberSp = 40;

    public int UserId => member.userId;
    public string Name => member.name ?? "";
    public int GuildDataId => member.guildDataId;
    public GvgBattleGuildSide Side => (GvgBattleGuildSide)guild.side;
    public int RoleType => member.roleType;
    [Spare] public int UseJobArtMstId => member.jobMstId;
    public int FavoriteQiraMember => member.favoriteQiraMember;
    public int CurrentCostumeMstId => member.currentCostumeMstId;

    public int Attack => member.attack;
    public int Defence => member.defence;
    public int AttackEffectLevel => member.attackEffectLevel;
    public int DefenceEffectLevel => member.defenceEffectLevel;
    public int CardBonusEffectLevel => member.cardBonusEffectLevel;

    public PartySequenceType PartySequence { get => (PartySequenceType)member.partySequence; set => member.partySequence = (int)value; }

    /// <summary>1 to 5 in front, from 6 behind.</summary>
    public int MemberRank { get => member.memberRank; set => member.memberRank = value; }

    public int Hp { get => member.hp; set => member.hp = value; }
    public int MaxHp => member.maxHp;
    /// <summary>
    /// HP of 0 counts as dead, and recovery above 0 makes the member alive again, as there is no
    /// separate flag.
    /// </summary>
    public bool IsDie => Hp < 1;

    public int GvgSp { get => member.gvgSp; set => member.gvgSp = value; }
    public int GvgSpMax => member.gvgSpMax;
    public bool IsMaxSp => GvgSp == GvgSpMax;

    /// <summary>The server plays this member: she is on auto, or away.</summary>
    public bool IsAi { get => member.isAi == 1; set => member.isAi = value ? 1 : 0; }

    public bool IsAuto { get => member.isAuto == 1; set => member.isAuto = value ? 1 : 0; }
    /// <summary>
    /// Played by the server without auto being on. With isAi 1 and isAuto 1 this is false, though
    /// IsAi is true.
    /// </summary>
    public bool IsCpu => IsAi && member.isAuto == 0;
    public int AiModeStatus => member.aiModeStatus;
    public DateTime NextAiActivateTime => member.nextAiActivateTime;

    /// <summary>-1 until the member has told one.</summary>
    public int EnemyTargetMemberRank
    {
        // Looked up by user id, so a target outlives this model and is forgotten when the data
        // manager is cleared.
        get => Held.gvgBattleSharedFromUser.Find(shared => shared.userId == UserId)?.enemyTargetMemberRank ?? -1;
        set => Held.ShareTarget(new() { userId = UserId, enemyTargetMemberRank = value });
    }

    static GvgBattleDataManager Held => GvgBattleDataManager.Instance;

    public bool IsFront() => PartySequence == PartySequenceType.Front;
    public bool IsBack() => PartySequence == PartySequenceType.Back;
    public bool IsOwn() => UserId == ownUserId;
    /// <summary>
    /// Goes by the guild's id, while IsLhs and IsRhs go by its side, so ours need not be the left.
    /// With no battle held, both this and IsEnemySide are false.
    /// </summary>
    public bool IsOurSide() => GuildDataId == Held.gvgBattle?.ownGuildDataId;
    public bool IsEnemySide() => GuildDataId == Held.gvgBattle?.enemyGuildDataId;
    public bool IsLhs() => Side == GvgBattleGuildSide.Lhs;
    public bool IsRhs() => Side == GvgBattleGuildSide.Rhs;

    /// <summary>
    /// Exactly 10 SP is enough.
    /// </summary>
    public bool CanAttackSiege() => !IsDie && GvgSp >= SiegeAttackSp;
    /// <summary>
    /// Asks only about SP; unlike CanAttackSiege it doesn't look at the member's HP.
    /// </summary>
    public bool CanRecoveryMember() => GvgSp >= RecoveryMemberSp;

    /// <summary>
    /// Entering and leaving change only who plays; IsAuto keeps its value. ChangeAiMode sets both.
    /// </summary>
    public void JoinRoom() => IsAi = false;
    public void ExitRoom() => IsAi = true;
    public void ChangeAiMode(bool isAi, bool isAuto) => (IsAi, IsAuto) = (isAi, isAuto);

    public void SetPartySequence(int memberRank, PartySequenceType partySequence) =>
        (MemberRank, PartySequence) = (memberRank, partySequence);

    /// <param name="usedSp">Comes off with the next tick.</param>
    public void ChangePartySequence(GvgBattleGuildMemberModel receiver, int usedSp)
    {
        // Rank and row are noted first, because the next line overwrites them. If rank 2 in front
        // changes with rank 7 behind, this member ends as 7 behind and the receiver as 2 in front.
        var (rank, row) = (MemberRank, PartySequence);
        SetPartySequence(receiver.MemberRank, receiver.PartySequence);
        receiver.SetPartySequence(rank, row);
    }

    /// <summary>
    /// Damage is recovery with the sign turned, so both share one clamp: 500 damage on 300 HP
    /// leaves 0, not -200.
    /// </summary>
    public void AttackMember(GvgBattleGuildMemberModel receiver, int value) => RecoveryMember(receiver, -value);

    /// <summary>
    /// Stops at the receiver's maximum: 900 HP plus 300 with a maximum of 1000 gives 1000.
    /// </summary>
    public void RecoveryMember(GvgBattleGuildMemberModel receiver, int value) =>
        receiver.Hp = Math.Clamp(receiver.Hp + value, 0, receiver.MaxHp);

    /// <summary>
    /// Stops at 0 and has no upper limit. It changes the guild model only; Affect hands that model
    /// to Save afterwards.
    /// </summary>
    public void AttackSiege(GvgBattleGuildModel besieged, int value) => besieged.SiegeHp = Math.Max(besieged.SiegeHp - value, 0);

    // Levels come with the next tick.
    public void AttackBuff(GvgBattleGuildMemberModel receiver, int value) { }
    public void DefenceBuff(GvgBattleGuildMemberModel receiver, int value) { }

    /// <summary>Counts one effect of this member's act that no tick has told yet.</summary>
    public void Affect(int receivedUserId, int actionFlag, int value)
    {
        // May be null, for an id that belongs to no member. The cases below ask for it, so such an
        // effect, like an unknown flag, changes nothing.
        var receiver = GvgBattleGuildMemberModelRepository.Instance.FindByUserId(receivedUserId);
        switch ((ActionFlag)actionFlag)
        {
            // The statue has a user id of its own and no HP as a member; its damage goes to a
            // guild's siege HP. This case stands before the general one so that the statue's id is
            // never treated as a member's.
            case ActionFlag.Damage when receivedUserId == GvgBattleDefalutConfig.GvgStatueUserId:
                var guilds = GvgBattleGuildModelRepository.Instance;
                // A member strikes the statue of the other guild, so the side of the one who acts
                // decides which guild loses HP.
                var besieged = IsOurSide() ? guilds.FindEnemy() : guilds.FindOwn();
                AttackSiege(besieged, value);
                guilds.Save(besieged);
                break;
            case ActionFlag.Damage when receiver != null: AttackMember(receiver, value); break;
            case ActionFlag.Recovery when receiver != null: RecoveryMember(receiver, value); break;
            case ActionFlag.AttackBuff when receiver != null: AttackBuff(receiver, value); break;
            case ActionFlag.DefenceBuff when receiver != null: DefenceBuff(receiver, value); break;
        }
    }
}
