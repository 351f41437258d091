/*
 * Wraps one member's record with its rewards, boosts and enemy master, and holds the battle's
 * rules for health, targets and automatic play. Health changes pass through one clamped addition.
 * Targets are kept as a pair, which for the player is also stored in the data manager, since her
 * choice must survive a new snapshot. The effect list is parsed once for each model, on first use.
 */
using Duzoru.Config.Battle;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.Mst;
using Duzoru.Data.QuestBattle;

namespace Duzoru.Model.QuestBattle;

/// <summary>A coach or a shadow. It reads and writes the snapshot's record, so all models of one member agree.</summary>
public sealed class QuestBattleMemberModel(
    QuestBattleMemberRecord member, IEnumerable<QuestBattleEnemyRewardRecord> reward,
    IEnumerable<QuestBattleBoostItemData> boostItemList, QuestEnemyMstRecord? enemyMst)
{
    /// <summary>
    /// Null until the first request; an empty list afterwards means that there are no effects.
    /// </summary>
    List<AnimationStateEffectData>? animationStateEffectDatas;

    internal QuestBattleMemberRecord Record => member;

    public int UserId => member.userId;
    public SideType Side => (SideType)member.guildDataId;
    public string Name => member.name ?? "";
    [Spare] public int QuestEnemyMstId => member.questEnemyMstId;
    public bool IsRetire => member.isRetire;
    public int ModeType => member.modeType;
    public int MaxModeChangeNum => member.maxModeChangeNum;

    /// <summary>The place within the side, from 1.</summary>
    public int MemberRank => member.memberRank;

    /// <summary>
    /// Setting this directly applies no limits. Damage and healing go through AddHp, which keeps
    /// the value in range.
    /// </summary>
    public int Hp { get => member.hp; set => member.hp = value; }
    public int QuestSp { get => member.questSp; set => member.questSp = value; }
    public int MaxHp => member.maxHp;
    public int QuestSpMax => member.questSpMax;
    public int Attack => member.attack;
    public int Defence => member.defence;
    public int AttackEffectLevel => member.attackEffectLevel;
    public int DefenceEffectLevel => member.defenceEffectLevel;

    /// <summary>
    /// Each setter rewrites the pair and keeps the other half: with own 2 and enemy 3, setting the
    /// enemy to 1 stores (2, 1).
    /// </summary>
    public int EnemyTargetMemberRank { get => Aim.Enemy; set => Aim = (OwnTargetMemberRank, value); }
    public int OwnTargetMemberRank { get => Aim.Own; set => Aim = (value, EnemyTargetMemberRank); }

    public int CurrentCostumeMstId => member.currentCostumeMstId;
    public int FavoriteQiraMember1 => member.favoriteQiraMember1;
    public int RoleType => member.roleType;
    public int Size => member.size;
    public int Attribute => member.attribute;
    public int Kind => member.kind;
    public string SkeletonResourceName => member.skeletonResourceName ?? "";
    public string AssetBundleName => member.assetBundleName ?? "";

    /// <summary>The server acts for this member: a helper, or a coach on auto.</summary>
    public bool IsAi { get => member.isAi > 0; set => member.isAi = value ? 1 : 0; }
    /// <summary>
    /// Changing this leaves the AI flag as it is, and IsCpu depends on both: with AI on, switching
    /// auto off makes the member count as a helper.
    /// </summary>
    public bool IsAuto { get => member.isAuto > 0; set => member.isAuto = value ? 1 : 0; }
    public bool IsCpu => IsAi && !IsAuto;
    [Spare] public bool IsNoDamage => member.isNoDamage > 0;
    public bool IsBoss => member.isBoss > 0;
    public bool IsOurSide => Side == SideType.Lhs;
    public bool IsEnemySide => Side == SideType.Rhs;

    /// <summary>
    /// Built anew at each read, so changing the returned list doesn't touch the snapshot.
    /// </summary>
    public List<QuestRewardType> RewardTypeList => [.. reward.Select(chest => (QuestRewardType)chest.treasureType)];
    public List<int> BoostItemMstIdList => [.. boostItemList.Select(boost => boost.effectItemMstId)];

    public bool IsOwn() => UserId == QuestBattleDataManager.Instance.OwnUserId;

    /// <summary>A boss with a form left isn't dead at 0.</summary>
    public bool IsDead() => Hp < 1 && (ModeType == MaxModeChangeNum || MaxModeChangeNum == 0);

    /// <summary>
    /// Only marks the record; the member stays in the snapshot, so searches for living fellows must
    /// check this too.
    /// </summary>
    public void Retire() => member.isRetire = true;

    /// <summary>
    /// Widened to long before the sign is turned, because the lowest int has no positive
    /// counterpart.
    /// </summary>
    public void AttackMember(QuestBattleMemberModel receiver, int value) => receiver.AddHp(-(long)value);
    public void RecoveryMember(QuestBattleMemberModel receiver, int value) => receiver.AddHp(value);

    // An act changes no level by itself: the levels come with the next schedule push.
    public void AttackBuff(QuestBattleMemberModel receiver, int value) { }
    /// <summary>
    /// Does nothing to the receiver, so don't expect the effect levels to differ right after the
    /// call.
    /// </summary>
    public void DefenceBuff(QuestBattleMemberModel receiver, int value) { }

    public List<AnimationStateEffectData> FindEffectDataListByEnemyAnimationState(EnemyAnimationType type)
    {
        // Parsing waits for the first request and its result serves all states. A member without
        // an enemy master gets an empty list.
        animationStateEffectDatas ??= EffectList.Read<EnemyAnimationType, AnimationStateEffectData>(enemyMst?.effectName,
            (state, bone, effect) => new() { animationStateType = state, boneName = bone, effectName = effect });
        return animationStateEffectDatas.FindAll(effect => effect.animationStateType == type);
    }

    /// <summary>
    /// Coaches, and shadows without a master row, keep their natural size; the others are scaled by
    /// the kind and size in the master, not by those in the record.
    /// </summary>
    public float GetViewScale() =>
        IsOurSide || enemyMst == null ? 1 : BattleConfig.EnemyRatio(BattleConfig.EnemySizeRatio, enemyMst.kind, enemyMst.size);

    /// <summary>The player's is her own choice, by rank; the others' is what the server tells of them.</summary>
    (int Own, int Enemy) Aim
    {
        // For the player the manager's pair wins over the record, which may have come fresh from
        // the server with an older target.
        get => IsOwn() ? QuestBattleDataManager.Instance.Aim : (member.ownTargetMemberRank, member.enemyTargetMemberRank);
        set
        {
            (member.ownTargetMemberRank, member.enemyTargetMemberRank) = value;
            // The record is written for every member, the manager only for the player; without
            // this line her new target would be lost at the next read.
            if (IsOwn()) QuestBattleDataManager.Instance.Aim = value;
        }
    }

    /// <summary>
    /// The sum is made in long, so it can't overflow before it is clamped. With 30 of 100 health, a
    /// hit of 50 gives 0 and a recovery of 90 gives 100. A negative maximum is raised to 0, since
    /// Clamp throws when its upper limit is below the lower.
    /// </summary>
    void AddHp(long change) => Hp = (int)Math.Clamp(Hp + change, 0, Math.Max(MaxHp, 0));
}
