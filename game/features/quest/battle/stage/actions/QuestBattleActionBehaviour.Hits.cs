/*
 * Shows the result of a coach's act on its targets, and holds the helpers for hits, numbers and
 * card grades that other actions share. Health changes go in two steps: EntryActionHpVariationData
 * registers them with the bars when the act begins, and ExecuteActionHpVariationData releases each
 * one when its hit is seen. Between the two, PlayerSkeletonAnimatorEventOnAction plays the details
 * in phases. Damage also passes through React, which queues a flinch or, for a busy character, may
 * clear her slayer.
 */
using System.Collections;
using Duzoru.Config.Battle;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Duzoru.Model.Card;
using Duzoru.Model.QuestBattle;
using Duzoru.View.Battle;
using Duzoru.View.Chat;
using Engine;
using static Duzoru.Config.QuestBattle.ActionDetailFlag;
using static Duzoru.View.QuestBattle.QuestBattleCharacterBase;

namespace Duzoru.View.QuestBattle;

// The moment at which a coach's song lands: effects, numbers, bars and flinches.
public sealed partial class QuestBattleActionBehaviour
{
    /// <summary>
    /// Seconds between phases. An act with all four kinds shows its last 0.9 seconds after its
    /// first.
    /// </summary>
    const float intervalActionTime = 0.3f;

    /// <summary>Tells the bars what is coming, so that they hold still until it is seen.</summary>
    public void EntryActionHpVariationData(ActionData act)
    {
        foreach (var detail in act.ActionDetailDataList.Where(detail => detail.ActionDetailFlag is Damage or Recovery))
        {
            // Bars take signed changes: damage of 30 is registered as -30, a heal of 30 as 30.
            var change = detail.ActionDetailFlag == Damage ? -detail.ActionValue : detail.ActionValue;
            // The index is the link to the later release. Without a bar nothing is registered and
            // the detail keeps the index it had.
            if (Characters.GetTarget(detail)?.StatusPartsView is { } bar)
                detail.HpVariationIndex = bar.RegistHpVariationData(change, detail.BeforeHp, act.QuestHistoryId);
        }
    }

    public void ExecuteActionHpVariationData(ActionDetailData detail)
    {
        // An index of -1 means that there is no registered change to release, so callers may pass
        // any detail without checking its kind.
        if (detail.HpVariationIndex == -1) return;
        Characters.GetTarget(detail)?.StatusPartsView?.StartUpdateHpFromVariationData(detail.HpVariationIndex);
    }

    /// <summary>Hits, heals, changes of attack, changes of defence: each kind that there is, a moment after the one before.</summary>
    public IEnumerator PlayerSkeletonAnimatorEventOnAction(ActionData act)
    {
        // A phase without details costs no time: an act with damage and a defence change shows the
        // hits at once and the change 0.3 seconds later. A detail that changes both levels appears
        // in the attack phase and again in the defence phase.
        if (Phase(flag => flag == Damage, Hit)) yield return Wait.Seconds(intervalActionTime);
        if (Phase(flag => flag == Recovery, Heal)) yield return Wait.Seconds(intervalActionTime);
        if (Phase(ChangesAttack, detail => EventOnAttackBuff(detail, act.CardMstId, act.ActionUserId)))
            yield return Wait.Seconds(intervalActionTime);
        Phase(ChangesDefence, detail => EventOnDefenceBuff(detail, act.CardMstId, act.ActionUserId));

        bool Phase(Func<ActionDetailFlag, bool> belongs, Action<ActionDetailData> show)
        {
            // Targets are checked when each phase begins, not once for the whole act, so a
            // character who left during an earlier pause is skipped. Hit relies on this when it
            // takes its target as present.
            var details = act.ActionDetailDataList.FindAll(detail => belongs(detail.ActionDetailFlag) && HasTarget(detail));
            details.ForEach(show);
            return details.Count > 0;
        }

        void Hit(ActionDetailData detail)
        {
            Ui.UpdateComboCount();
            EventOnDamage(act, detail, Characters.GetTarget(detail)!);
            ExecuteActionHpVariationData(detail);
        }

        void Heal(ActionDetailData detail)
        {
            EventOnRecovery(act, detail);
            ExecuteActionHpVariationData(detail);
        }
    }

    public void EventOnDamage(ActionData act, ActionDetailData detail, QuestBattleCharacterBase target)
    {
        var card = CardOf(act.CardMstId);
        // The name is built from the card's attribute and its grade in two digits, so grade 3 ends
        // in 03. With no card, or no template of that name, the first general damage effect is
        // used.
        var own = card == null ? null : Resources.GetEffectTemplateByName($"CommonPunch{card.Attribute}{GradeOf(act.CardMstId):00}");
        ShowHit(own ?? Resources.DamageEffect[0], target);
        var attribute = (BattleConfig.AttributeType)(card?.Attribute ?? 0);
        BattleSounds.Play(target.PlayActionSoundForAttack(act.ActionUserSide, act.AttackEffect, attribute, SoundRankOf(act.CardMstId)));
        ShowNumber(detail, NumberScaleOf(act));
        React(act, detail, target);
    }

    public void EventOnRecovery(ActionData act, ActionDetailData detail)
    {
        if (Characters.GetTarget(detail) is not { } target) return;
        ShowHit(Resources.HealEffect[0], target).Get<Effect>()?.Play(GradeOf(act.CardMstId));
        BattleSounds.Play(target.HealSound(SoundRankOf(act.CardMstId)));
        ShowNumber(detail, NumberScaleOf(act));
        // Thanks are for help from others: a coach who heals herself says nothing.
        if (target.IsOwnSide && target.UserId != act.ActionUserId) Bubbles.ShowAutoWord(target.UserId, AutoWordMessage.RecoveryFromUser);
    }

    public void EventOnAttackBuff(ActionDetailData detail, int cardMstId, int ownerUserId)
    {
        // ActionValue holds the attack change. Zero is drawn as a buff, but only a value above
        // zero earns a word from the receiver, and only if somebody else gave it.
        ShowChange(detail, detail.ActionValue < 0, BattleConfig.BuffDebuffVisualEffectType.Attack, cardMstId);
        if (detail is { ActionValue: > 0, TargetSide: SideType.Lhs } && detail.TargetUserId != ownerUserId)
            Bubbles.ShowAutoWord(detail.TargetUserId, AutoWordMessage.BuffFromUser);
    }

    /// <summary>
    /// The defence change is in SubActionValue, which lets one detail carry both changes.
    /// </summary>
    public void EventOnDefenceBuff(ActionDetailData detail, int cardMstId, int ownerUserId) =>
        ShowChange(detail, detail.SubActionValue < 0, BattleConfig.BuffDebuffVisualEffectType.Defence, cardMstId);

    /// <summary>
    /// Both effect arrays are indexed by the same attack or defence type, so their order must match
    /// that enum.
    /// </summary>
    static void ShowChange(ActionDetailData detail, bool isDebuff, BattleConfig.BuffDebuffVisualEffectType of, int cardMstId)
    {
        if (Characters.GetTarget(detail) is not { } target) return;
        ShowHit((isDebuff ? Resources.DebuffEffect : Resources.BuffEffect)[(int)of], target).Get<Effect>()?.Play(GradeOf(cardMstId));
        BattleSounds.Play(target.BuffSound(isDebuff, SoundRankOf(cardMstId)));
    }

    /// <summary>A character who is busy doesn't flinch; if this blow was her end, she falls with the next push instead.</summary>
    void React(ActionData act, ActionDetailData detail, QuestBattleCharacterBase target)
    {
        // The detail goes first in the queued arguments, because the queue's judgement and its
        // drop handler look only at the first one. Enemies get the act as well, since
        // ActionEnemyDamage needs to know who struck.
        if (!target.IsDamageMotionModifiableState())
        {
            if (target.CompSlayerUser(act.ActionUserId) == 1) target.ResetSlayerUserId();
        }
        else if (target.IsEnemySide) EnqueueAction(QuestActionType.ActionEnemyDamage, (int)target.Side, target.UserId, null, detail, act);
        else EnqueueAction(QuestActionType.ActionPlayerDamage, (int)target.Side, target.UserId, null, detail);
    }

    /// <summary>
    /// The effect follows the bone, so it stays on a target who is moving; a skeleton without that
    /// bone uses the character's node.
    /// </summary>
    static Node ShowHit(Node template, QuestBattleCharacterBase target) =>
        template.ShowFollowing(Resources.EffectViewSlot, target.GetBoneTransform(hitEffectFollowBoneName) ?? target.Node);

    static void ShowNumber(ActionDetailData detail, float scale) => Ui.ShowDamage(
        detail.TargetSide, detail.TargetUserId, detail.ActionValue,
        detail.ActionDetailFlag == Recovery ? DamageType.Recovery : DamageType.Damage, scale);

    static float NumberScaleOf(ActionData act) =>
        act.ActionUserId == QuestBattleDataManager.Instance.OwnUserId ? largeDamageScale : miniDamageScale;

    /// <summary>
    /// Depends on the order of the enum: every flag from AttackBuffDefenceBuff upwards counts as
    /// changing both. A new flag of another kind must be placed below it.
    /// </summary>
    static bool ChangesBoth(ActionDetailFlag flag) => flag >= AttackBuffDefenceBuff;
    static bool ChangesAttack(ActionDetailFlag flag) => flag is AttackBuff or AttackDebuff || ChangesBoth(flag);
    static bool ChangesDefence(ActionDetailFlag flag) => flag is DefenceBuff or DefenceDebuff || ChangesBoth(flag);

    /// <summary>
    /// Zero stands for no card. RarityOf turns a missing card into rarity 0, and grade and sound
    /// rank are derived from that, so plain blows need no special case.
    /// </summary>
    static CardMstModel? CardOf(int cardMstId) => cardMstId == 0 ? null : CardMstModelRepository.Instance.GetByCardMstId(cardMstId);
    static int RarityOf(int cardMstId) => (int)(CardOf(cardMstId)?.Rarity ?? 0);
    static int GradeOf(int cardMstId) => QuestBattleActionEffectHelper.ConvertCardRarityToEffectTriggerNum(RarityOf(cardMstId));
    static int SoundRankOf(int cardMstId) => ConvertCardRarityToSoundRankNum(RarityOf(cardMstId));
}
